import type { AssetKind } from '@/api/contract/records';
import type { Balance } from '@/api/contract/walletRoutes';
import { readPurse, type Wallets } from './ledger';
import { fromMillionths } from './millionths';

export function balanceOf(wallets: Wallets, userId: string, kind: AssetKind): Balance {
  const { balance, reserved } = readPurse(wallets, userId, kind);
  return { balance: fromMillionths(balance), reserved: fromMillionths(reserved) };
}
