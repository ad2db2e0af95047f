import { DAY_MS } from '@/rules/dates';
import type { Account, Accounts } from '../accounts/accounts';
import { hashPassword, NO_PASSWORD } from '../accounts/passwords';
import { DEMO_ACCOUNTS, demoKeys } from './people';

type Profile = Partial<Account['user']>;

const PROFILES: Record<(typeof DEMO_ACCOUNTS)[number]['userId'], Profile> = {
  alice: {
    email: 'alice@velmora.example',
    name: 'Alice_Marie_Weber',
    birthName: 'Alice_Marie_Weber',
    nationality: 'DE',
    birthday: '1994-05-17',
    gender: 2,
    verified: true,
    class: 2,
    kycAdCount: 5,
    profileUpdated: 1,
  },
  bruno: {
    name: 'Bruno__Costa',
    birthName: 'Bruno__Costa',
    nationality: 'PT',
    birthday: '1988-11-02',
    gender: 1,
    verified: true,
    class: 1,
  },
  carol: { email: 'carol@velmora.example', isNonKycUser: true, kycAdCount: 3 },
  david: { email: 'david@velmora.example', nationality: 'FR' },
};

/** Those who followed alice's invitation, by the days since they came and since they stopped. */
const INVITED = [
  { userId: 'emily', came: 340, verified: true },
  { userId: 'felix', came: 210, verified: true },
  { userId: 'grace', came: 150, stopped: 30, verified: true },
  { userId: 'henry', came: 60, verified: false },
  { userId: 'irene', came: 4, verified: false },
];

// Hashing takes its time on purpose, so each process does it once.
const hashes = new Map<string, string>(
  DEMO_ACCOUNTS.map(({ userId, password }) => [userId, hashPassword(password)]),
);

function account(userId: string, created: number, profile: Profile): Account {
  const { publicKey } = demoKeys(userId);
  return {
    user: { userId, publicKey, isNonKycUser: false, hasPassword: true, created, ...profile },
    // Nobody signs in as the invited.
    passwordHash: hashes.get(userId) ?? NO_PASSWORD,
  };
}

export function demoAccounts(now: number): Accounts {
  const known = DEMO_ACCOUNTS.map(({ userId }) => ({
    ...account(userId, now - 400 * DAY_MS, PROFILES[userId]),
    mustComplete: userId === 'david',
  }));
  const invited = INVITED.map(({ userId, came, stopped, verified }) => ({
    ...account(userId, now - came * DAY_MS, { verified, isNonKycUser: !verified }),
    witness: 'alice',
    ...(stopped && { earnsUntil: now - stopped * DAY_MS }),
  }));
  return Object.fromEntries([...known, ...invited].map((one) => [one.user.userId, one]));
}
