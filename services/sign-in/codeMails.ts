/*
 * Makes a code for an account, counts it against the limits and mails it, with wording that
 * depends on the app and the purpose.
 */
import { APP_NAMES } from '@/api/contract/signInRoutes';
import { APP_NAME, COMPANY_NAME } from '@/config/textConstants';
import { countCode, makeCode, plainAddress } from '../accounts/codes';
import type { Call } from '../server/service';
import type { Account, CodePurpose } from '../state';

const USES: Record<CodePurpose, string> = {
  email: 'verify this email address',
  password: 'set a new password',
};

export function mailCode(
  call: Pick<Call<{ app: string }>, 'body' | 'now' | 'send' | 'rateLimit'>,
  account: Account,
  purpose: CodePurpose,
  email: string,
): void {
  const { text } = makeCode(call, account, purpose, email);
  // Counted before sending, so a refusal here mails nothing. One count follows the address across
  // accounts, the other the account across addresses.
  countCode(call, [`mails to ${plainAddress(email)}`, `mails for ${account.user.userId}`]);
  const app = call.body.app === APP_NAMES.base ? COMPANY_NAME : APP_NAME;
  call.send({
    kind: 'mail',
    to: email,
    subject: `Your ${app} code`,
    text: `Type ${text} in the app to ${USES[purpose]}. The code works for ten minutes. If you did not ask for it, you can ignore this mail.`,
  });
}
