import type { UserRecord } from '@/api/contract/records';
import type { TakenPhoto } from '@/platform/pictureFiles';
import {
  accountActions,
  adRewardActions,
  popupActions,
  roomActions,
  settingActions,
  splashActions,
  systemActions,
  toastActions,
  walletActions,
} from './actionCreators';
import { actionTypes, allActionCreators } from './actionTypes';
import { gameActions } from './game/gameActions';
import { gameActionTypes } from './game/gameActionTypes';
import { type RootState, rootReducer } from './rootReducer';
import { kycActions, kycTable } from './slices/kyc';
import { landMapActions } from './slices/orbisfeld';
import { viewTable } from './slices/view';

type AnyAction = Parameters<typeof rootReducer>[1];

const after = (...actions: AnyAction[]): RootState =>
  actions.reduce<RootState>(rootReducer, rootReducer(undefined, { type: 'START' }));

const user: UserRecord = { userId: 'ann', publicKey: 'key', token: 'pass', isNonKycUser: false };
const photo: TakenPhoto = { uri: 'file:a', width: 30, height: 20, base64: 'AAAA' };
const refusal = { status: 401, data: { success: false, message: 'Sign in again' } } as const;
const invited = { success: true, me: { start: 1 }, data: [] };
const confirm = { text: 'OK', onPress: null };

const log = jest.spyOn(console, 'debug').mockImplementation();

const { updateToast } = toastActions;
const { updatePopup } = popupActions;

it('has its slices in this order, and returns the same state for an unknown action', () => {
  const state = after();
  expect(Object.keys(state)).toEqual([
    'setting',
    'view',
    'system',
    'Ads',
    'orbisfeld',
    'splash',
    'kyc',
    'messageToast',
    'popup',
    'account',
    'wallets',
    'notice',
    'userVelmoReducer',
    'itemsVelmoReducer',
    'statusVelmoReducer',
    'tokenVelmoReducer',
    'adsVelmo',
  ]);
  expect(rootReducer(state, { type: 'UNKNOWN' })).toBe(state);
  expect(rootReducer(state, roomActions.dataMessageNoti('x'))).toBe(state);
});

it('has a name of its own for every action', () => {
  const { showModalStatus, getNoteInfo, getBuildings } = gameActions;
  const beside = [showModalStatus(), getNoteInfo(), getBuildings()].map(({ type }) => type);
  const game = [...Object.values(gameActionTypes), ...beside];
  expect(game).toHaveLength(111 + 3);
  expect(new Set([...Object.keys(actionTypes), ...game]).size).toBe(
    allActionCreators.length + game.length,
  );
});

// Each case: the actions, a part of the state, and its content after them.
it.each<[string, AnyAction[], (state: RootState) => unknown, unknown]>([
  [
    'splash keeps the flag that is not given',
    [splashActions.updateSplash({ isSplash: false }), splashActions.updateSplash({ isAuth: true })],
    (state) => state.splash,
    { isSplash: false, isAuth: true },
  ],
  [
    'an account keeps the fields that are not given',
    [accountActions.updateAccount(user), accountActions.updateAccount({ email: 'a@b.c' })],
    (state) => state.account,
    { ...user, email: 'a@b.c' },
  ],
  [
    'a hidden toast keeps its text and colours',
    [
      updateToast({ visible: true, message: 'Sent', textColor: 'red' }),
      updateToast({ visible: false }),
    ],
    ({ messageToast: { visible, message, textColor } }) => ({ visible, message, textColor }),
    { visible: false, message: 'Sent', textColor: 'red' },
  ],
  [
    'a popup keeps nothing of the one before',
    [
      updatePopup({
        visible: true,
        title: 'Old',
        message: '',
        buttons: { confirm, cancel: confirm },
      }),
      updatePopup({ visible: true, title: 'New', message: '', buttons: { confirm } }),
    ],
    (state) => state.popup,
    { visible: true, title: 'New', message: '', buttons: { confirm } },
  ],
  [
    'the switches are replaced, and unknown ones left out',
    [
      settingActions.settingIOS({ version: 2, pageChat: { onOffChat: 1 } }),
      settingActions.settingIOS(Object.assign({ version: 3 }, { unknown: 1 })),
    ],
    (state) => state.setting.stateIos,
    { version: 3 },
  ],
  [
    'the settings take only their own fields of a stored row',
    [systemActions.systemSettingAction(Object.assign({ id: 1, dollar: true }, { other: 1 }))],
    (state) => state.system.settings,
    { id: 1, dollar: true },
  ],
  [
    'each refresh of the histories raises the counter',
    [walletActions.refreshHistory(), walletActions.refreshHistory()],
    (state) => state.wallets,
    { history: { refresh: 2 } },
  ],
  [
    'a report of an advertisement network changes only the fields that it has',
    [
      adRewardActions.loadedRewardsIron({ luckyBox: { rewardIndex: 3 } }),
      adRewardActions.loadedRewardsIron({ isAvailable: true }),
    ],
    (state) => [state.Ads.ironSource, state.Ads.ironSourceNonKycIos.isAvailable],
    [
      {
        isAvailable: true,
        isRVAvailable: false,
        luckyBox: { isAvailable: false, rewardIndex: 3 },
      },
      false,
    ],
  ],
  [
    'failed loads are counted until one succeeds, separately for each reward',
    [
      adRewardActions.increaseScoreSpin('ERROR_INCREASE_SCORE_SPIN'),
      adRewardActions.increaseAKovaSpin('ERROR_INCREASE_AKOVA_SPIN'),
      adRewardActions.increaseScoreSpin('SUCCESS_INCREASE_SCORE_SPIN'),
      adRewardActions.increateGKova(),
    ],
    ({ Ads }) => [Ads.scoreAds, Ads.aKovaAds],
    [
      { totalSpin: 0, isAvailable: false, scoreSpin: 2, loadError: 0 },
      { totalGKova: 1, isAvailable: false, aKovaSpin: 1, loadError: 1 },
    ],
  ],
  [
    'the count of the service replaces that of the phone',
    [
      adRewardActions.increateGKova(),
      adRewardActions.totalChallengeGKova({ totalGKova: 7 }),
      adRewardActions.totalChallengeSpin({ totalSpin: 3 }),
    ],
    ({ Ads }) => [Ads.aKovaAds.totalGKova, Ads.scoreAds.totalSpin],
    [7, 3],
  ],
  [
    'a failure leaves the last invited list in place, and can be marked as shown',
    [
      viewTable.successGetInvitedList({ status: 200, data: invited }),
      viewTable.errorGetInvitedList({ err: refusal }),
      roomActions.removeErrInvited(null),
    ],
    ({ view }) => [view.fthDataInvited, view.susDataInvited, view.errDataInvited],
    [false, invited, { type: 'ERROR_GET_INVITED_LIST', data: null }],
  ],
  [
    'a verification without an answer gets a refusal in its place',
    [kycTable.errorGetActionKyc({})],
    (state) => state.kyc,
    { getActionKyc: { success: false, message: expect.any(String) }, actionKycErr: {} },
  ],
  [
    'a new question about a verification forgets the last answer',
    [
      kycActions.saveImageFull(photo),
      kycTable.errorGetActionKyc({}),
      kycActions.getActionKyc({ userId: 'anna', token: 'x', otpKey: 'y' }),
    ],
    (state) => state.kyc,
    { imgFull: expect.anything() },
  ],
  [
    'the full photo is kept without its content, the front one with it and its size',
    [kycActions.saveImageFull(photo), kycActions.saveImageFront(photo)],
    (state) => state.kyc,
    {
      imgFull: { uri: 'file:a', type: 'image/jpeg', name: expect.stringMatching(/^\d+\.jpg$/) },
      imgFront: expect.objectContaining({ base64: 'AAAA' }),
      widthCamera: 30,
      heightCamera: 20,
    },
  ],
  [
    'a verification can be removed as a whole',
    [
      kycActions.saveImageSelfie(photo),
      kycTable.errorGetActionKyc({}),
      kycActions.deleteStateKyc(),
    ],
    (state) => state.kyc,
    {},
  ],
  [
    'land popups open and close by name, each with its data',
    [
      landMapActions.addPopup({ names: ['myLandPopup', 'selectTypePopup'], data: 'x' }),
      landMapActions.removePopup({ names: ['myLandPopup'] }),
    ],
    ({ orbisfeld: { myLandPopup, myLandPopupData, selectTypePopup, selectTypePopupData } }) => [
      myLandPopup,
      myLandPopupData,
      selectTypePopup,
      selectTypePopupData,
    ],
    [undefined, undefined, {}, 'x'],
  ],
  [
    'a land notice is a text, or fields of the slice',
    [
      landMapActions.setNotification('Full'),
      landMapActions.setNotification({ NOTIFICATION_CONFIRM: '' }),
    ],
    ({ orbisfeld }) => [orbisfeld.NOTIFICATION, orbisfeld.NOTIFICATION_CONFIRM],
    ['Full', ''],
  ],
  [
    'updating an entry of the land map replaces that one only',
    [
      landMapActions.setMap([{ id: 1 }, { id: 2 }]),
      landMapActions.updateMap({ id: 2, entry: { id: 3 } }),
      landMapActions.updateMap({ id: 9, entry: { id: 4 } }),
    ],
    (state) => state.orbisfeld.MAP,
    [{ id: 1 }, { id: 3 }],
  ],
  [
    'the land map keeps no token and no order from an ended session',
    [
      landMapActions.setUser({ mainnetId: 'ann', token: 'land' }),
      landMapActions.setNotification({ NOTIFICATION_CONFIRM: 'purchase' }),
      splashActions.updateSplash({ isAuth: true }),
    ],
    ({ orbisfeld }) => [orbisfeld.USER, orbisfeld.NOTIFICATION_CONFIRM],
    [{}, undefined],
  ],
  [
    'an empty land notice removes the last one',
    [
      landMapActions.openNotification({ type: 'error', key: 'full' }),
      landMapActions.openNotification(null),
    ],
    ({ orbisfeld }) => 'notification' in orbisfeld,
    false,
  ],
  [
    'clearing removes the fields that have a value, and the loading flag',
    [
      landMapActions.setAction('relogin'),
      landMapActions.setMaintenance(false),
      landMapActions.setLoading(true),
      landMapActions.clearField(['ACTION', 'isMaintenance', 'CELL']),
    ],
    ({ orbisfeld }) => [
      'ACTION' in orbisfeld,
      orbisfeld.isMaintenance,
      orbisfeld.CELL,
      orbisfeld.LOADING,
    ],
    [false, false, null, undefined],
  ],
])('%s', (_, actions, slice, expected) => {
  expect(slice(after(...actions))).toEqual(expected);
});

it('removes everything of the user together with the account', () => {
  const start = after();
  const left = after(
    settingActions.changeLanguage('es'),
    splashActions.updateSplash({ isSplash: false }),
    accountActions.updateAccount(user),
    viewTable.successGetInvitedList({ status: 200, data: invited }),
    landMapActions.setUser({ mainnetId: 'ann', token: 'land' }),
    kycActions.saveImageSelfie(photo),
    accountActions.removeAccount(),
  );
  expect(left).toEqual({
    ...start,
    setting: { ...start.setting, language: 'es' },
    splash: { isSplash: false, isAuth: false },
  });
});

it('logs some actions, without photos, orders or tokens', () => {
  after(
    kycActions.saveImageSelfie(photo),
    landMapActions.setUser({ token: 'land' }),
    landMapActions.setNotification({ NOTIFICATION_CONFIRM: 'land' }),
    landMapActions.setLoading(true),
  );
  expect(log.mock.calls).toEqual([
    ['[store]', 'SAVE_IMAGE_SELFIE'],
    ['[store]', 'SET_NOTIFICATION'],
    ['[store]', { type: 'SET_LOADING', data: true }],
  ]);
});
