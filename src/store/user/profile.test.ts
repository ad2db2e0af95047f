/*
 * Runs loadProfile and refreshProfile against the real reducer and database, with only fetch
 * replaced. Answers are queued with answerOnce, a user is stored with keepUser, and each test then
 * compares two places: the row that keptUser reads back and the account in the local state
 * variable. The two may differ, since the store gets just the new fields while the row keeps its
 * older ones as well.
 */
import { realmGetAll, realmUpsert } from '@/database/realmStore';
import { emptyTables } from '@/database/userTables';
import { rootReducer } from '@/store/rootReducer';
import { loadProfile, refreshProfile } from './profile';

const ask = jest.spyOn(globalThis, 'fetch');
const log = jest.spyOn(console, 'log').mockImplementation();

let state = rootReducer(undefined, { type: 'start' });
const dispatch: Parameters<typeof loadProfile>[0] = (action) => {
  state = rootReducer(state, action);
  return action;
};

const answerOnce = (body: object, status = 200) =>
  ask.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));

/**
 * The row always has id 1, so a second call replaces the user.
 */
const keepUser = (user: object) =>
  realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(user) });

async function keptUser(): Promise<unknown> {
  const [stored] = (await realmGetAll('USER_SCHEMA')) ?? [];
  return stored && JSON.parse(stored.data);
}

beforeEach(async () => {
  // This also drops answers that an earlier test queued but didn't use.
  ask.mockReset();
  await emptyTables();
  state = rootReducer(undefined, { type: 'start' });
});

test('the private key gets the profile, and the phone adds its own score', async () => {
  await keepUser({ userId: 'anna', token: 't', phoneAuth: '1' });
  answerOnce({ success: true, data: { userId: 'anna', isNonKycUser: false } });
  await loadProfile(dispatch, 'anna', 'private-key', 'ATTENDANCE_SCHEMA');

  // The answer has no score; loadProfile adds the 100 from mathScore. The token and phoneAuth
  // survive in the row because the patch spreads over the old record.
  const user = { userId: 'anna', isNonKycUser: false, score: 100 };
  expect(await keptUser()).toEqual({ ...user, token: 't', phoneAuth: '1' });
  expect(state.account).toEqual(user);
  expect(JSON.stringify(log.mock.calls)).not.toContain('private-key');
});

// The second case shows that status 200 alone isn't enough: success must be true as well.
test.each([
  ['a refusal', { success: false, message: 'Wrong key' }, 403],
  ['a refusal with status 200', { success: false, message: 'Wrong key' }, 200],
])('after %s the user stays as it was', async (_, body, status) => {
  await keepUser({ userId: 'anna' });
  answerOnce(body, status);
  await expect(
    loadProfile(dispatch, 'anna', 'private-key', 'ATTENDANCE_SCHEMA'),
  ).rejects.toMatchObject({ response: { data: { message: 'Wrong key' } } });
  expect(await keptUser()).toEqual({ userId: 'anna' });
  expect(state.account).toEqual({});
});

test('a refresh changes the fields that it gets, but not those of another user', async () => {
  await keepUser({ userId: 'anna', email: 'a@example.com' });
  const data = { profile: { profileUpdated: 1 }, standing: { class: 3 } };
  answerOnce({ success: true, data });
  await refreshProfile(dispatch, { userId: 'anna', token: 't' }, undefined);
  expect(await keptUser()).toMatchObject({ email: 'a@example.com', profileUpdated: 1, class: 3 });
  expect(state.account).toEqual({ profileUpdated: 1, class: 3 });

  // The row still belongs to anna, so patchStoredUser returns false for ben and updateUser stops
  // before the dispatch. The class stays 3, not 4.
  answerOnce({ success: true, data: { ...data, standing: { class: 4 } } });
  await refreshProfile(dispatch, { userId: 'ben', token: 't' }, undefined);
  expect(state.account.class).toBe(3);
});
