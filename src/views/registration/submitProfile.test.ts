import * as registrationApi from '@/api/registrationApi';
import { inEachTimeZone } from '@/rules/testTimeZone';
import { completeProfile } from './submitProfile';

jest.mock('@/platform/pushToken', () => ({ pushToken: async () => undefined }));

inEachTimeZone(() => {
  test('the date of birth arrives as it was typed', async () => {
    jest.spyOn(console, 'log').mockImplementation();
    const register = jest.spyOn(registrationApi, 'register').mockRejectedValue(new TypeError());
    await completeProfile(jest.fn(), {
      ...{ userId: 'anna1', password: 'sunny2026', token: 'token', witness: '', gender: 2 },
      ...{ name: 'Anna', birthName: 'Anna', nationality: 'DE', countryName: 'Germany' },
      birthday: '1990-02-03',
    });
    expect(register.mock.lastCall?.[0].birthday).toBe('1990-02-03T00:00:00.000Z');
  });
});
