import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { computeKovaCoin } from '@/rules/accrual';
import { rootReducer } from '@/store/rootReducer';
import { systemActions } from '@/store/slices/system';
import { BalanceText } from './BalanceText';

jest.mock('@/rules/accrual');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const shown = () => screen.getAllByText(/./).map((text) => text.props.children);

it('grows while it is shown, with the decimals that the user has chosen', () => {
  const store = createStore(rootReducer);
  const accrual = { me: { start: 1 }, witness: [] };
  render(
    <Provider store={store}>
      <BalanceText accrualRecord={{ accrual }} />
    </Provider>,
  );
  expect(shown()).toEqual(['0', '.', '000000', 'ϟ']);

  jest.mocked(computeKovaCoin).mockReturnValue(1234.5);
  act(() => jest.advanceTimersByTime(500));
  expect(shown()).toEqual(['1,234', '.', '500000', 'ϟ']);

  jest.mocked(computeKovaCoin).mockReturnValue(0);
  act(() => jest.advanceTimersByTime(500));
  expect(shown()[0]).toBe('1,234');

  act(() => {
    store.dispatch(systemActions.systemSettingAction({ decimalBool: 0 }));
  });
  expect(shown()).toEqual(['1,234', 'ϟ']);
});
