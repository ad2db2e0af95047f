import type { Account, Accounts } from '../state';

/**
 * Whether the inviter is the user, or was invited by them: directly, or by somebody whom they have
 * invited. Such a circle would let people earn by each other.
 */
export function closesCircle(accounts: Accounts, userId: string, inviter: string): boolean {
  // Accounts of earlier versions may have closed one already, so nobody is looked at twice.
  const seen = new Set<string>();
  for (let id: string | undefined = inviter; id && !seen.has(id); id = accounts[id]?.witness) {
    if (id === userId) return true;
    seen.add(id);
  }
  return false;
}

/** From now on the inviter earns by this user. Whoever is named again goes on as before. */
export function setWitness(account: Account, inviter: string | undefined, now: number): void {
  if (!inviter || inviter === account.witness) return;
  Object.assign(account, { witness: inviter, witnessSince: now, witnessPaidUntil: now });
}

export function removeWitness(account: Account): void {
  delete account.witness;
  delete account.witnessSince;
  delete account.witnessPaidUntil;
}
