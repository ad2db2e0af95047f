import { type Action, applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { roomActions } from '@/store/actionCreators';
import { actionTypes } from '@/store/actionTypes';
import { rootReducer } from '@/store/rootReducer';
import { rootSaga } from '@/store/rootSaga';
import { kycActions } from '@/store/slices/kyc';

const session = { userId: 'alice', token: 'secret-token' };
const proven = { ...session, otpKey: 'secret-value' };
const photos = { action: 'secret-photo', selfie: '', front: '' };

const answering = (status: number, body: object) => () =>
  Promise.resolve(Response.json(body, { status }));
const noConnection = () => Promise.reject(new TypeError('Network request failed'));

let post: jest.SpyInstance;
let log: jest.SpyInstance;
beforeEach(() => {
  post = jest.spyOn(globalThis, 'fetch');
  log = jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

function start({ refusing }: { refusing?: string } = {}) {
  const seen: Action[] = [];
  const saga = createSagaMiddleware();
  const reduce = (state: ReturnType<typeof rootReducer> | undefined, action: Action) => {
    seen.push(action);
    if (action.type === refusing) throw new Error('The reducer failed');
    return rootReducer(state, action);
  };
  const store = createStore(reduce, applyMiddleware(saga));
  saga.run(rootSaga);
  /** What follows the action, once nothing more does. */
  const outcome = async (action: Action) => {
    seen.length = 0;
    store.dispatch(action);
    await new Promise((resolve) => setTimeout(resolve, 20));
    return seen.slice(1);
  };
  return { store, outcome };
}

const refused = { status: 401, data: { message: 'Over' } };

test.each([
  [
    'the score',
    roomActions.getApiGetScore(session),
    { type: 'SUCCESS_GET_SCORE', getApiDataScore: { status: 200, data: { success: true } } },
    { type: 'ERROR_GET_SCORE', e: { response: refused } },
    { type: 'ERROR_GET_SCORE', e: { response: undefined } },
  ],
  [
    'the invited list',
    roomActions.getApiGetInvitedList(session),
    { type: 'SUCCESS_GET_INVITED_LIST', getApiDataInvited: { data: { success: true } } },
    { type: 'ERROR_GET_INVITED_LIST', err: refused },
    { type: 'ERROR_GET_INVITED_LIST', err: undefined },
  ],
  [
    'the coin',
    roomActions.dataGetKova(session),
    { type: 'SUCCESS_GET_KOVA', getApiGetKova: { data: { success: true } } },
    { type: 'ERROR_GET_KOVA', e: { response: refused } },
    { type: 'ERROR_GET_KOVA', e: { response: undefined } },
  ],
  [
    'the verification of identity',
    kycActions.getActionKyc(proven),
    { type: 'SUCCESS_GET_ACTION_KYC', getApiGetActionKyc: { data: { success: true } } },
    { type: 'ERROR_GET_ACTION_KYC', err: { response: refused } },
    { type: 'ERROR_GET_ACTION_KYC', err: { response: undefined } },
  ],
  [
    'an upload',
    kycActions.uploadKyc({ ...proven, ...photos }),
    { type: 'SUCCESS_UPLOAD_KYC', getApiUploadKyc: { data: { success: true } } },
    { type: 'ERROR_UPLOAD_KYC', err: refused },
    { type: 'ERROR_UPLOAD_KYC', err: undefined },
  ],
])('%s: one request, and its outcome in the store', async (_, request, success, error, silence) => {
  const { outcome } = start();
  post.mockImplementation(answering(200, { success: true }));
  await expect(outcome(request)).resolves.toMatchObject([success]);
  expect(post).toHaveBeenCalledTimes(1);
  expect(JSON.parse(post.mock.calls[0][1].body)).toEqual(request.data);

  post.mockImplementation(answering(401, { success: false, message: 'Over' }));
  await expect(outcome(request)).resolves.toMatchObject([error]);
  post.mockImplementation(noConnection);
  await expect(outcome(request)).resolves.toMatchObject([silence]);
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});

test('a notice comes into the state without a request', async () => {
  const { store, outcome } = start();
  const notice = roomActions.dataMessageNoti('Hello');
  await expect(outcome(notice)).resolves.toEqual([
    { type: 'SUCCESS_DATA_MESSAGE_NOTI', data: notice },
  ]);
  expect(store.getState().view.dataMessageNoti).toBe('Hello');
  expect(post).not.toHaveBeenCalled();
});

test('an answer that the store can not take counts as a failure', async () => {
  post.mockImplementation(answering(200, { success: true }));
  const { outcome } = start({ refusing: actionTypes.SUCCESS_GET_SCORE });
  await expect(outcome(roomActions.getApiGetScore(session))).resolves.toMatchObject([
    { type: 'SUCCESS_GET_SCORE' },
    { type: 'ERROR_GET_SCORE', e: expect.any(Error) },
  ]);
});

test('a worker that fails altogether leaves the others at work', async () => {
  post.mockImplementation(noConnection);
  const { outcome } = start({ refusing: actionTypes.ERROR_GET_SCORE });
  await outcome(roomActions.getApiGetScore(session));
  post.mockImplementation(answering(200, { success: true }));
  await expect(outcome(roomActions.getApiGetInvitedList(session))).resolves.toMatchObject([
    { type: 'SUCCESS_GET_INVITED_LIST' },
  ]);
  await expect(outcome(roomActions.getApiGetScore(session))).resolves.toHaveLength(1);
});
