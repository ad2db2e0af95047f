import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Routes } from '@/config/routes';
import { screenLayout } from './screenLayout';

const Stack = createNativeStackNavigator<Routes>();
const Tab = createBottomTabNavigator<Routes>();

let broken: string[] = [];
const pressed = jest.fn();

const named = (name: string) => () => {
  if (broken.includes(name)) throw new Error(`no ${name}`);
  return <Text onPress={pressed}>{name}</Text>;
};

const Home = named('home');
const Spin = named('spin');
const Land = named('land');
const Main = named('main');

const Tabs = () => (
  <Tab.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
    <Tab.Screen name="GameHomeScreen" component={Home} />
    <Tab.Screen name="SpinScreen" component={Spin} />
  </Tab.Navigator>
);

let navigation: NavigationContainerRefWithCurrent<Routes>;

/** The game with two tabs, and above it a page and the main pages. */
async function show(...failing: string[]) {
  broken = failing;
  navigation = createNavigationContainerRef<Routes>();
  render(
    <NavigationContainer ref={navigation} navigationInChildEnabled>
      <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="GameStart" component={Tabs} />
        <Stack.Screen name="Land" component={Land} />
        <Stack.Screen name="MainTabs" component={Main} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await settle();
}

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function go(route: 'SpinScreen' | 'Land') {
  act(() => navigation.navigate(route));
  await settle();
}

async function pressBack() {
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each(['SpinScreen', 'Land'] as const)(
  'when %s fails, its button leads back, and the next visit draws it again',
  async (route) => {
    await show('spin', 'land');
    await go(route);
    expect(screen.getByText(/contact admin/)).toBeVisible();
    await pressBack();
    expect(screen.getByText('home')).toBeVisible();

    broken = [];
    await go(route);
    expect(screen.getByText(route === 'Land' ? 'land' : 'spin')).toBeVisible();
  },
);

test('a screen that has just opened, or opened again, ignores the second of a double press', async () => {
  await show();
  await go('Land');
  act(() => navigation.goBack());
  fireEvent.press(screen.getByText('home'));
  act(() => navigation.navigate('Land'));
  fireEvent.press(screen.getByText('land'));
  expect(pressed).not.toHaveBeenCalled();
  await settle();
  fireEvent.press(screen.getByText('land'));
  expect(pressed).toHaveBeenCalledTimes(1);
});

test('a failed first screen is drawn again by its button, which else opens the main pages', async () => {
  await show('home');
  await pressBack();
  expect(screen.getByText('main')).toBeVisible();
  screen.unmount();

  await show('home');
  broken = [];
  await pressBack();
  expect(screen.getByText('home')).toBeVisible();
  expect(screen.queryByText('main')).toBeNull();
});

test('every navigator of the app uses it', () => {
  const source = join(__dirname, '..');
  const code = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.tsx') && !/\.test\.|\/test[A-Z]/.test(file))
    .map((file) => readFileSync(join(source, file), 'utf8'))
    .join('\n');
  const navigators = code.match(/<\w+\.Navigator[\s\S]*?<\w+\.Screen/g) ?? [];
  expect(navigators).not.toHaveLength(0);
  // The wallet's screens with tabs share their options.
  expect(code).toMatch(/const TOP_TABS = \{[^}]*\bscreenLayout,/);
  const uses = /screenLayout=\{screenLayout\}|\{\.\.\.TOP_TABS\}/;
  expect(navigators.filter((tag) => !uses.test(tag))).toEqual([]);
});
