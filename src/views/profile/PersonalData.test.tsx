import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { PersonalData } from './PersonalData';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test('the date of birth is the same everywhere, that of the registration is the phone’s own', () => {
  const created = Date.parse('2027-01-01T02:05:00Z');
  store.dispatch(accountActions.updateAccount({ birthday: '1990-02-03', created }));
  render(
    <Provider store={store}>
      <PersonalData />
    </Provider>,
  );
  expect(screen.getByText('1990-02-03')).toBeOnTheScreen();
  expect(screen.getByText('2026-12-31')).toBeOnTheScreen();
});
