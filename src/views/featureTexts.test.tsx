import { act, render, screen } from '@testing-library/react-native';
import { type ByLanguage, LANGUAGE_CODES } from '@/config/languages';
import { switchLanguage } from '@/locales/switchLanguage';
import { LOCKED_KEY_TEXTS } from './account/keys/lockedKeyTexts';
import { UNFINISHED_REISSUE } from './account/keys/unfinishedReissue';
import { VERIFICATION_HINTS } from './home/verificationHint';
import { CAMERA_PROBLEMS } from './kyc/camera/cameraProblems';
import { RESULT_TEXTS } from './kyc/result/resultTexts';
import { WITHDRAWAL_TEXTS } from './kyc/withdraw/withdrawalTexts';
import { PURCHASE_TEXTS } from './land/purchase/purchaseTexts';
import { ASSET_MEANINGS } from './wallet/assets/assetMeanings';
import { NO_WAY_BACK } from './wallet/exchange/form/useExchangeWarning';
import { PendingPaymentNotice } from './wallet/payment/PendingPaymentNotice';
import { PENDING_PAYMENT_TEXTS } from './wallet/payment/pendingPaymentTexts';
import { TOKENIZING_MEANING } from './wallet/tokenizing/address/tokenizingMeaning';
import { UNVERIFIED_RECEIVER_TEXTS } from './wallet/transfer/form/unverifiedReceiver';
import { TRELPING_TEXTS } from './wallet/trelping/trelpingTexts';

const TABLES: Record<string, ByLanguage<object | string>> = {
  LOCKED_KEY_TEXTS,
  UNFINISHED_REISSUE,
  VERIFICATION_HINTS,
  CAMERA_PROBLEMS,
  RESULT_TEXTS,
  WITHDRAWAL_TEXTS,
  PURCHASE_TEXTS,
  ASSET_MEANINGS,
  NO_WAY_BACK,
  PENDING_PAYMENT_TEXTS,
  TOKENIZING_MEANING,
  TRELPING_TEXTS,
  UNVERIFIED_RECEIVER_TEXTS,
};

const textsOf = (texts: object | string): string[] =>
  typeof texts === 'string' ? [texts] : Object.values(texts);

const coinsIn = (text: string) => [...new Set(text.match(/[a-z]?Kova|KOVA|Zibu/g))].sort();

test.each(Object.entries(TABLES))('%s names the same coins in all languages', (_, table) => {
  const expected = textsOf(table.en).map(coinsIn);
  for (const code of LANGUAGE_CODES) {
    expect([code, textsOf(table[code]).map(coinsIn)]).toEqual([code, expected]);
  }
});

// A phone reads a line from the side of its first letter.
test.each(Object.entries(TABLES))('%s has no Arabic text that begins in Latin', (_, table) => {
  for (const text of [table.ar, table.fa, table.ur].flatMap(textsOf)) {
    expect(text).toMatch(/^\p{Script=Arabic}/u);
  }
});

// Else the mark may stand alone in the next line.
test.each(Object.entries(TABLES))('%s has French marks that stay with their words', (_, table) => {
  for (const text of textsOf(table.fr)) expect(text).not.toMatch(/ [?!:;»]|« /);
});

test('an open screen follows the language of the app', async () => {
  await render(<PendingPaymentNotice isChecking={false} check={jest.fn()} />);
  for (const code of ['de', 'en'] as const) {
    await act(() => switchLanguage(code));
    expect(screen.getByText(PENDING_PAYMENT_TEXTS[code].title)).toBeOnTheScreen();
  }
});
