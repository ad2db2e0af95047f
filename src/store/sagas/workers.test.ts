import { postForm } from '@/api/transport';
import { roomActions } from '../actionCreators';
import { actionTypes } from '../actionTypes';
import { kycActions } from '../slices/kyc';
import { answering, noConnection, startWorkers } from './testWorkers';

jest.mock('@/api/transport', () => ({
  ...jest.requireActual('@/api/transport'),
  postForm: jest.fn(),
}));

const session = { userId: 'alice', token: 'secret-token' };
const proven = { ...session, otpKey: 'secret-value' };

let post: jest.SpyInstance;
let log: jest.SpyInstance;
beforeEach(() => {
  post = jest.spyOn(globalThis, 'fetch');
  log = jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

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
    { type: 'SUCCESS_GET_INVITED_LIST', getApiDataInvited: { data: { success: true, data: [] } } },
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
])(
  '%s: sends one request and reports its outcome',
  async (_, request, success, error, noAnswer) => {
    const { outcome } = startWorkers();
    post.mockImplementation(answering(200, { success: true, data: [] }));
    await expect(outcome(request)).resolves.toMatchObject([success]);
    expect(post).toHaveBeenCalledTimes(1);
    expect(JSON.parse(post.mock.calls[0][1].body)).toEqual(request.data);

    post.mockImplementation(answering(401, { success: false, message: 'Over' }));
    await expect(outcome(request)).resolves.toMatchObject([error]);
    post.mockImplementation(noConnection);
    await expect(outcome(request)).resolves.toMatchObject([noAnswer]);
    expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
  },
);

test('photos are sent as a form, and who sends them in the headers', async () => {
  const { outcome } = startWorkers();
  const photo = { uri: 'secret-photo', type: 'image/jpeg', name: '1.jpg' };
  const upload = kycActions.uploadKyc({
    ...proven,
    photos: { action: photo, selfie: photo, front: photo },
  });
  const sent = jest.mocked(postForm);
  const data = JSON.stringify({ success: true });
  sent.mockResolvedValue({ status: 200, data });
  await expect(outcome(upload)).resolves.toMatchObject([
    { type: 'SUCCESS_UPLOAD_KYC', getApiUploadKyc: { data: { success: true } } },
  ]);
  const [, form, { headers } = { headers: {} }] = sent.mock.lastCall ?? [];
  expect(headers).toEqual({
    ...{ userid: 'alice', token: 'secret-token', otpKey: 'secret-value' },
    'Idempotency-Key': expect.any(String),
  });
  expect([...(form?.keys() ?? [])]).toEqual(['action', 'selfie', 'front']);

  sent.mockResolvedValue({ status: 413, data });
  await expect(outcome(upload)).resolves.toMatchObject([
    { type: 'ERROR_UPLOAD_KYC', err: { status: 413 } },
  ]);
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});

test('a notice is put into the store without a request', async () => {
  const { store, outcome } = startWorkers();
  const notice = roomActions.dataMessageNoti('Hello');
  await expect(outcome(notice)).resolves.toEqual([
    { type: 'SUCCESS_DATA_MESSAGE_NOTI', data: notice },
  ]);
  expect(store.getState().view.dataMessageNoti).toBe('Hello');
  expect(post).not.toHaveBeenCalled();
});

test('an answer at which a reducer throws counts as a failure', async () => {
  post.mockImplementation(answering(200, { success: true, data: [] }));
  const { outcome } = startWorkers({ refusing: actionTypes.SUCCESS_GET_SCORE });
  await expect(outcome(roomActions.getApiGetScore(session))).resolves.toMatchObject([
    { type: 'SUCCESS_GET_SCORE' },
    { type: 'ERROR_GET_SCORE', e: expect.any(Error) },
  ]);
});

test('an error in one worker does not stop the others', async () => {
  post.mockImplementation(noConnection);
  const { outcome } = startWorkers({ refusing: actionTypes.ERROR_GET_SCORE });
  await outcome(roomActions.getApiGetScore(session));
  post.mockImplementation(answering(200, { success: true, data: [] }));
  await expect(outcome(roomActions.getApiGetInvitedList(session))).resolves.toMatchObject([
    { type: 'SUCCESS_GET_INVITED_LIST' },
  ]);
  await expect(outcome(roomActions.getApiGetScore(session))).resolves.toHaveLength(1);
});
