import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { POSES } from '@/api/contract/kycRoutes';
import { kycTable } from '@/store/slices/kyc';
import { store } from '@/store/store';
import { ActionInstruction } from './ActionInstruction';

test('every pose is told in words of its own to those who can’t see its picture', () => {
  render(
    <Provider store={store}>
      <ActionInstruction />
    </Provider>,
  );
  const told = Array.from({ length: POSES }, (_, at) => {
    act(
      () =>
        void store.dispatch(
          kycTable.successGetActionKyc({ status: 200, data: { success: true, action: at + 1 } }),
        ),
    );
    return screen.getByLabelText(/^[A-Z][^.]+\. [A-Z][^.]+\.$/).props.accessibilityLabel;
  });
  expect(new Set(told).size).toBe(POSES);
  expect(told[2]).toBe('Give a thumbs-up beside your head. Smile and show your teeth.');
});
