/*
 * Checks which rows of personal data appear and with what text. Users are put into the real store,
 * and the component is drawn without navigation.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { UserRecord } from '@/api/contract/records';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { PersonalData } from './PersonalData';

// The component asks whether its screen has the focus, which would otherwise need a navigation
// container.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

function show(user: Partial<UserRecord>) {
  // Clears the account first, so that no field from an earlier case can show up in this one.
  store.dispatch(accountActions.removeAccount());
  store.dispatch(accountActions.updateAccount(user));
  render(
    <Provider store={store}>
      <PersonalData />
    </Provider>,
  );
}

test('what is not known yet has no row', () => {
  show({ userId: 'julia', isNonKycUser: false });
  expect(screen.getByText('julia')).toBeOnTheScreen();
  for (const label of [/Name/, /Nationality/, /Gender/, /birth/, /Registered/]) {
    expect(screen.queryByText(label)).toBeNull();
  }
});

// Only 1 stands for "Male". The 0 matters too: it is a known gender and must not hide the row.
test.each([
  [0, 'Female'],
  [1, 'Male'],
  [2, 'Female'],
])('the gender %i shows as %s', (gender, text) => {
  show({ gender });
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('the date of birth is the same everywhere, that of the registration is the phone’s own', () => {
  // In a zone five hours behind UTC this moment is 21:05 on 31 December 2026. The expected date
  // therefore needs a test clock that is more than 2 hours and 5 minutes behind UTC.
  const created = Date.parse('2027-01-01T02:05:00Z');
  show({ birthday: '1990-02-03', created });
  expect(screen.getByText('1990-02-03')).toBeOnTheScreen();
  expect(screen.getByText('2026-12-31')).toBeOnTheScreen();
});
