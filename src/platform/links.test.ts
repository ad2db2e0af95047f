import { Linking } from 'react-native';
import { openLink } from './links';

const openURL = jest.spyOn(Linking, 'openURL');

test.each([
  ['https://velmora.example/?a=1', true],
  ['HTTP://velmora.example', true],
  ['mailto:help@velmora.example', true],
  ['market://details?id=app.velmora', true],
  ['tel:+4930123456', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)//https://', false],
  ['intent://scan/#Intent;scheme=zxing;end', false],
  ['file:///data/data/app.velmora/keys', false],
  ['/terms', false],
  ['', false],
])('the link %j is opened: %s', async (address, opened) => {
  openURL.mockReset().mockResolvedValue(true);
  await expect(openLink(address)).resolves.toBe(opened);
  expect(openURL).toHaveBeenCalledTimes(opened ? 1 : 0);
});

test('a link for which the phone has no app gives false', async () => {
  openURL.mockReset().mockRejectedValue(new Error('No Activity found'));
  await expect(openLink('market://details?id=app.velmora')).resolves.toBe(false);
});
