import { legacy_createStore as createStore } from 'redux';
import { submitPhoneIdToken } from '@/api/phoneOtpApi';
import { confirmCode } from '@/api/smsCodeAuth';
import { rootReducer } from '@/store/rootReducer';
import { accountActions } from '@/store/slices/account';
import { refreshProfile } from '@/store/user/profile';
import { updateUser } from '@/store/user/storedUser';
import { confirmPhone } from './confirmPhone';

jest.mock('@/api/phoneOtpApi');
jest.mock('@/api/smsCodeAuth');
jest.mock('@/store/user/profile');
jest.mock('@/store/user/storedUser');

const store = createStore(rootReducer);
const phone = '+4915112345678';
const confirm = () =>
  confirmPhone(
    store,
    { verificationId: '1', formatPhoneNumber: phone, countryCode: 'DE' },
    '123456',
  );

beforeEach(() => {
  store.dispatch(accountActions.updateAccount({ userId: 'ann', phoneAuth: false }));
  const signInData = { user: { phoneNumber: phone } };
  jest.mocked(confirmCode).mockResolvedValue({ success: true, signInData });
});

test('a confirmed number is stored with the user', async () => {
  jest.mocked(submitPhoneIdToken).mockResolvedValue({ success: true });
  expect(await confirm()).toBe(true);
  expect(updateUser).toHaveBeenCalledWith(store.dispatch, 'ann', { phoneAuth: true });
});

test.each([true, false])(
  'after a lost answer the profile says whether it is: %s',
  async (phoneAuth) => {
    jest.mocked(submitPhoneIdToken).mockResolvedValue(undefined);
    jest.mocked(refreshProfile).mockImplementation(async (dispatch) => {
      dispatch(accountActions.updateAccount({ phoneAuth }));
    });
    expect(await confirm()).toBe(phoneAuth);
  },
);
