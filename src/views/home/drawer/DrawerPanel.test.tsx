import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { setReducedMotion } from '@/platform/testReducedMotion';
import { DrawerPanel } from './DrawerPanel';

jest.mock('@/platform/useBackKey');
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test.each([
  ['slides in', false, [{ translateX: -320 }]],
  ['is in its place at once for users who want less motion', true, undefined],
])('the drawer %s', async (_, isReduced, transform) => {
  jest.useFakeTimers();
  await setReducedMotion(isReduced);
  render(
    <DrawerPanel isOpen onClose={jest.fn()}>
      <Text>Profile</Text>
    </DrawerPanel>,
  );
  expect(StyleSheet.flatten(screen.getByTestId('drawer').props.style).transform).toEqual(transform);
});
