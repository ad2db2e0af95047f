import { RequestError, send } from '@/api/http';
import { TOAST_COLOR } from '@/config/colorPalette';
import { colors } from '@/config/theme';
import { toastActions } from '@/store/actionCreators';
import { rootReducer } from '@/store/rootReducer';
import { reLoginApp } from './session';
import { showError, showRequestError } from './showError';

const refused = (status: number, message: string) =>
  new RequestError('refused', { status, data: { success: false, message } });

/** Reports an error. Gives the store afterwards, and what was logged. */
function report(error: unknown, options: Partial<Parameters<typeof showError>[0]> = {}) {
  const log = jest.spyOn(console, 'log').mockImplementation();
  let state = rootReducer(undefined, toastActions.updateToast({ backgroundColor: 'red' }));
  const dispatch: Parameters<typeof showError>[0]['dispatch'] = (action) => {
    state = rootReducer(state, action);
    return action;
  };
  showError({ error, dispatch, ...options });
  const logged = JSON.stringify(log.mock.calls);
  log.mockRestore();
  return { state: () => state, logged };
}

test('a refusal shows the message of the service, or else a general one', () => {
  const own = report(refused(400, 'Not enough coin'), { textColor: 'blue' }).state();
  expect(own.messageToast).toMatchObject({
    visible: true,
    message: 'Not enough coin',
    textColor: 'blue',
  });
  expect(own.messageToast.backgroundColor).toBe(TOAST_COLOR);

  const general = report(refused(500, '')).state().messageToast;
  expect(general).toMatchObject({ visible: true, message: expect.stringMatching(/\w+ \w+/) });
});

test('an ended session shows a popup whose button opens the sign-in page', () => {
  const popup = { title: 'Session', message: 'It has ended', btnText: 'Sign in' };
  const { state } = report(refused(401, 'Token'), { popup });
  expect(state().popup).toMatchObject({ visible: true, title: 'Session', message: 'It has ended' });
  expect(state().messageToast.visible).toBe(false);

  state().popup.buttons.confirm.onPress?.();
  expect(state().popup).toMatchObject({ visible: false, title: '' });
  expect(state().splash).toMatchObject({ isAuth: true });
});

test.each([
  ['an ended session', refused(401, 'Token'), { popup: { visible: true, title: 'Notice' } }],
  [
    'a refusal',
    refused(400, 'Not enough coin'),
    { messageToast: { message: 'Not enough coin', textColor: colors.danger } },
  ],
  ['no answer', new RequestError('No answer'), { messageToast: { visible: true } }],
])('showRequestError shows the right toast or popup for %s', (_, error, shown) => {
  let state = rootReducer(undefined, { type: 'start' });
  jest.spyOn(console, 'log').mockImplementation();
  showRequestError((action) => {
    state = rootReducer(state, action);
    return action;
  }, error);
  expect(state).toMatchObject(shown);
});

test.each([
  ['no connection', new RequestError('No answer')],
  ['an error that has nothing to do with a request', new TypeError('x is not a function')],
  ['nothing', undefined],
])('%s shows nothing', (_, error) => {
  const { messageToast, popup } = report(error).state();
  expect([messageToast.visible, popup.visible]).toEqual([false, false]);
});

test('the log contains neither the request nor the answer', () => {
  const error = Object.assign(new Error('Request failed'), {
    config: { data: '{"password":"open-sesame"}' },
    response: { status: 400, config: { data: 'open-sesame' }, data: { token: 'open-sesame' } },
  });
  const { logged } = report(error);
  expect(logged).toContain('400');
  expect(logged).not.toContain('open-sesame');
});

test('the late end of an earlier session neither ends the next one nor tells of a lost connection', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const late = [Response.json({ success: false }, { status: 401 }), undefined].map((answer) => {
    jest
      .spyOn(globalThis, 'fetch')
      .mockImplementationOnce(() => (answer ? Promise.resolve(answer) : Promise.reject()));
    return send('https://main.example/score', { userId: 'anna' });
  });
  const dispatch = jest.fn();
  reLoginApp(dispatch);
  dispatch.mockClear();
  for (const request of late) await request.catch((error) => showRequestError(dispatch, error));
  expect(dispatch).not.toHaveBeenCalled();
});
