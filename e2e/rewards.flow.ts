import { signInRoutes } from '@/api/contract/signInRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { expect, test } from './flow';
import { passwordOf } from './people';

test('twelve watched advertisements give one reward', async ({ page, bench }) => {
  const answer = await page.request.post(
    bench.origin + SERVICE_PATHS.main + signInRoutes.signIn.path,
    {
      data: {
        ...{ userId: 'alice', pass: passwordOf('alice'), loginType: 'password' },
        ...{ fcmToken: '', appVersion: '1.0.7' },
      },
    },
  );
  const { token } = await answer.json();
  const claim = page.getByRole('button', { name: 'Get gift' });
  await page.goto(`${bench.origin}/app/?userId=alice&token=${token}#rewards`);
  await page.getByRole('button', { name: 'Advertisements' }).click();

  await page.route('**/ad-reward/claim', (route) => route.abort(), { times: 1 });
  await claim.click();
  await expect(page.getByText('An error occurred')).toBeVisible();
  await page.getByRole('button', { name: 'Ok' }).click();

  await claim.click();
  await expect(page.getByText('You will receive 5 Gems')).toBeVisible();
  await page.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByText('0 / 12')).toBeVisible();
  await expect(claim).toBeHidden();
});
