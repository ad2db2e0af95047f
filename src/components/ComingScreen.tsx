import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import { AppButton, BUTTON_TYPE } from './AppButton';
import { AppText } from './AppText';
import { Ground } from './Ground';

/** The way on, where the screen itself will have one. */
interface Door {
  title: string;
  open: (navigation: NavigationProp<Routes>) => void;
}

function ComingScreen({ name, door }: { name: string; door?: Door }) {
  const navigation = useNavigation<NavigationProp<Routes>>();
  return (
    <View style={styles.screen}>
      <Ground />
      <AppText tone="quiet" style={styles.line}>{`${name} is on its way.`}</AppText>
      {door && (
        <View style={styles.door}>
          <AppButton
            title={door.title}
            lowerCase
            type={BUTTON_TYPE.cancel}
            onPress={() => door.open(navigation)}
          />
        </View>
      )}
    </View>
  );
}

/** Holds the place of a screen that a coming version brings. */
export const comingScreen = (name: string, door?: Door) => () => (
  <ComingScreen name={name} door={door} />
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { textAlign: 'center' },
  door: { flexDirection: 'row', alignSelf: 'stretch', marginTop: spacing.section },
});
