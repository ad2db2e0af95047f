/*
 * Checks that confirmEmail writes the address to both the store and the stored row, and only for
 * the user who sent the code. The answer's result decides what is returned, even if somebody else
 * has signed in meanwhile.
 */
import { legacy_createStore as createStore } from 'redux';
import { realmGetAll, realmUpsert } from '@/database/realmStore';
import { accountActions } from '@/store/actionCreators';
import { rootReducer } from '@/store/rootReducer';
import { confirmEmail } from './confirmEmail';

const email = 'anna@velmora.example';

test.each([
  ['a right code', true, 1, 'anna'],
  ['a code that the service doesn’t call right', false, 0, 'anna'],
  ['a right code whose answer comes when ben has signed in', false, 1, 'ben'],
])('after %s the signed-in user has the address: %s', async (_, hasIt, result, signedIn) => {
  jest.spyOn(console, 'log').mockImplementation();
  const store = createStore(rootReducer);
  store.dispatch(accountActions.updateAccount({ userId: 'anna', token: 'x' }));
  // The sign-in happens while the request is under way, after confirmEmail has read anna's userId.
  // With ben as signedIn, neither the row nor the account matches anna any more, so both stay
  // without the address.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    store.dispatch(accountActions.updateAccount({ userId: signedIn }));
    await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify({ userId: signedIn }) });
    return Response.json({ success: true, result });
  });
  expect(await confirmEmail(store, email, '123456')).toBe(result === 1);

  const user = { userId: signedIn, ...(hasIt && { email }) };
  // The token x is still there because updateAccount merges its fields into the account.
  expect(store.getState().account).toEqual({ ...user, token: 'x' });
  const [stored] = (await realmGetAll('USER_SCHEMA')) ?? [];
  expect(JSON.parse(stored?.data ?? '')).toEqual(user);
});
