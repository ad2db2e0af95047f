/*
 * Renders the hook under a small Redux store and changes the account step by step, from an unknown
 * kind of user to verified to unverified. Each update merges into the account, so earlier fields
 * stay.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { useSchemaNames } from './useSchemaNames';

/** Stands for the app's store. */
const reducer = (state = { account: {} }, { fields }: { type: string; fields?: object }) => ({
  account: { ...state.account, ...fields },
});

test('the names follow the kind of user, and stay the same object until it changes', () => {
  const store = createStore(reducer);
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useSchemaNames, { wrapper });
  const update = (fields: object) => act(() => store.dispatch({ type: 'update', fields }));

  // The account starts empty, so `isNonKycUser` is undefined and no other table has a name yet.
  expect(result.current).toEqual({ USER_SCHEMA: 'USER_SCHEMA' });
  update({ isNonKycUser: false });
  expect(result.current).toMatchObject({ isNonKycUser: false, SKOVA_SCHEMA: 'SKOVA_SCHEMA' });
  const before = result.current;
  update({ name: 'Anna' });
  // `toBe` compares identity: an equal copy would make effects that depend on the names run again.
  expect(result.current).toBe(before);
  update({ isNonKycUser: true });
  expect(result.current).toMatchObject({
    isNonKycUser: true,
    USER_SCHEMA: 'USER_SCHEMA',
    DAYBYDAY_SCHEMA: 'DAYBYDAY_SCHEMA',
    SKOVA_SCHEMA: 'SKOVA_SCHEMA_NON_KYC',
  });
});
