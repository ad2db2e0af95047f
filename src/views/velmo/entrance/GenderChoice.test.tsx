import { fireEvent, screen } from '@testing-library/react-native';
import { GenderChoice } from './GenderChoice';
import { enter } from './testEntrance';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  ['refusal', 'Not now'],
  ['lost answer', 'Please check time or network in your device'],
] as const)('after a %s the user sees a toast, and can choose again', (answer, message) => {
  const { answerChoice, requests, state } = enter(<GenderChoice />);
  expect(screen.queryByRole('button')).toBeNull();

  fireEvent.press(screen.getByRole('radio', { name: 'Boy' }));
  press('Start the game');
  press('Start the game');
  const choice = { userId: 'ann', token: 'pass-1', userGender: 1 };
  expect(requests()).toEqual([{ type: 'CHOOSE_CHARACTER', data: choice }]);

  answerChoice(answer);
  expect(state().messageToast).toMatchObject({ visible: true, message });
  fireEvent.press(screen.getByRole('radio', { name: 'Girl' }));
  expect(screen.getByRole('radio', { name: 'Girl' })).toBeChecked();
  press('Start the game');
  expect(requests()).toEqual([{ type: 'CHOOSE_CHARACTER', data: { ...choice, userGender: 2 } }]);
});
