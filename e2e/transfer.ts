import type { Page } from '@playwright/test';
import { expect } from './flow';
import { button, press } from './page';

/** Fills in the form on a coin's page and confirms it. */
export async function send(page: Page, to: string, amount: string, password: string, memo = '') {
  await page.getByTestId('receiverId').fill(to);
  await page.getByTestId('checkReceiver').click();
  await expect(page.getByText('ID available').last()).toBeVisible();
  await page.getByTestId('amount').fill(amount);
  await page.getByTestId('memo').fill(memo);
  await confirmTransfer(page, password);
}

export async function confirmTransfer(page: Page, password: string) {
  // The question of an earlier try may still fade out, with a button of the same name.
  await expect(page.getByTestId('order')).toBeHidden();
  await press(page, 'Send');
  await expect(page.getByTestId('order')).toBeVisible();
  await button(page, 'Send').last().click();
  await page.getByTestId('passwordPrompt').fill(password);
  await button(page, 'Confirm').dblclick();
}
