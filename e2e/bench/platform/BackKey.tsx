/*
 * Makes the handling of the back key visible on a stack of three screens. The first two each carry
 * a handler that counts its calls on screen; the third starts without one, and can add one later
 * or open a window. The container and the navigator's back key hook share one ref, so that the
 * hook can reach the navigator.
 */
import {
  NavigationContainer,
  useNavigation,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Button, Text, View } from 'react-native';
import { useNavigatorBackKey } from '@/platform/backKey';
import { ModalWindow } from '@/platform/ModalWindow';
import { useBackKey } from '@/platform/useBackKey';

type Routes = { First: undefined; Second: undefined; Third: undefined };

const Stack = createNativeStackNavigator<Routes>();

function Handler({ name }: { name: string }) {
  const [calls, setCalls] = useState(0);
  useBackKey(() => {
    setCalls(calls + 1);
    // `calls` is the count before this press: the first press sees 0 and returns true, the second
    // sees 1 and returns false. One handler thus shows both answers, and the count still rises
    // when it returns false.
    return calls < 1;
  });
  return (
    <Text>
      {name} called {calls}
    </Text>
  );
}

function Screen({ name, next }: { name: string; next?: keyof Routes }) {
  const navigation = useNavigation<{ navigate(route: keyof Routes): void }>();
  return (
    <View>
      <Text>screen {name}</Text>
      <Handler name={name} />
      {next && <Button title={`open ${next}`} onPress={() => navigation.navigate(next)} />}
    </View>
  );
}

const First = () => <Screen name="first" next="Second" />;
const Second = () => <Screen name="second" next="Third" />;

function Third() {
  // 'closable' and 'fixed' show the same window, but only 'closable' passes onRequestClose. The
  // fixed one has to be closed by the button inside it.
  const [window, setWindow] = useState<'none' | 'closable' | 'fixed'>('none');
  // Nothing sets this back, so the late handler stays until the screen unmounts.
  const [late, setLate] = useState(false);
  return (
    <View>
      <Text>screen third</Text>
      <Button title="add a handler" onPress={() => setLate(true)} />
      {late && <Handler name="late" />}
      <Button title="open window" onPress={() => setWindow('closable')} />
      <Button title="open fixed window" onPress={() => setWindow('fixed')} />
      <ModalWindow
        visible={window !== 'none'}
        onRequestClose={window === 'closable' ? () => setWindow('none') : undefined}
      >
        <Text>window</Text>
        <Button title="close window" onPress={() => setWindow('none')} />
      </ModalWindow>
    </View>
  );
}

export default function BackKey() {
  const navigator = useNavigationContainerRef<Routes>();
  // On the first render the container has not mounted yet, so the ref is still unfilled when this
  // hook is called.
  useNavigatorBackKey(navigator);
  return (
    <NavigationContainer ref={navigator} documentTitle={{ enabled: false }}>
      <Stack.Navigator>
        <Stack.Screen name="First" component={First} />
        <Stack.Screen name="Second" component={Second} />
        <Stack.Screen name="Third" component={Third} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
