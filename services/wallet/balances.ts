import type { Balance } from '@/api/contract/walletRoutes';
import type { PurseKind, Wallets } from '../state';
import { readPurse } from './ledger';
import { fromMillionths } from './millionths';

export function balanceOf(wallets: Wallets, userId: string, kind: PurseKind): Balance {
  const { balance, reserved } = readPurse(wallets, userId, kind);
  return { balance: fromMillionths(balance), reserved: fromMillionths(reserved) };
}
