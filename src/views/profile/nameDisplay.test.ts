import { nameDisplay } from './nameDisplay';

const NAMES = { name: 'Hana_Maria_Sato', birthName: '佐藤_マリア_花' };

test.each([
  ['JP', '佐藤 花', 'JP'],
  ['VN', '佐藤 マリア 花', 'VN'],
  // There is no such country.
  ['UK', 'Hana Maria Sato', 'EN'],
])('a name stands in the order of %s', (nationality, name, country) => {
  const user = { ...NAMES, nationality };
  expect(nameDisplay(user, true)).toEqual({ name, country });
  expect(nameDisplay(user, false)).toEqual({ name: 'Hana Maria Sato', country: 'EN' });
});

test('a missing middle name leaves no gap', () => {
  const user = { name: 'Bruno__Costa', birthName: 'Bruno__Costa', nationality: 'PT' };
  expect(nameDisplay(user, false).name).toBe('Bruno Costa');
  expect(nameDisplay(user, true).name).toBe('Bruno Costa');
});
