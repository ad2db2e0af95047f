/*
 * Builds the accounts with which fresh services begin: those that can sign in, and the users whom
 * alice invited. Both kinds go through account, which joins defaults, a profile, a public key
 * derived from the ID and a password hash prepared when the module loads. demoAccounts then adds
 * what differs between the two and keys the result by user ID. All times are counted back from the
 * given now.
 */
import { DAY_MS } from '@/rules/dates';
import { hashPassword, NO_PASSWORD } from '../accounts/passwords';
import type { Account, Accounts } from '../state';
import { demoKeys, TEST_ACCOUNTS } from './credentials';

type Profile = Partial<Account['user']>;

/**
 * The key type is taken from TEST_ACCOUNTS, so a new test account without a profile here does not
 * compile.
 */
const PROFILES: Record<(typeof TEST_ACCOUNTS)[number]['userId'], Profile> = {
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
    isKycDirect: 0,
    profileUpdated: 1,
    attendanceNotices: true,
    witnessNotices: true,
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
  julia: {
    email: 'julia@velmora.example',
    name: 'Julia__Novak',
    birthName: 'Julia__Nováková',
    nationality: 'CZ',
    birthday: '1999-08-21',
    gender: 2,
    class: 0,
    kycAdCount: 5,
    isKycDirect: 0,
  },
  kevin: {
    email: 'kevin@velmora.example',
    name: 'Kevin__Murphy',
    birthName: 'Kevin__Murphy',
    nationality: 'IE',
    birthday: '1991-03-09',
    gender: 1,
    class: 0,
    kycAdCount: 5,
    isKycDirect: 1,
  },
  chidi: {
    email: 'chidi@velmora.example',
    name: 'Chidi__Okafor',
    birthName: 'Chidi__Okafor',
    nationality: 'NG',
    birthday: '1996-06-30',
    gender: 1,
    class: 0,
    kycAdCount: 5,
    isKycDirect: 0,
  },
  david: { email: 'david@velmora.example', nationality: 'FR' },
};

/** Users whom alice invited: how many days ago they joined, and stopped earning coin for her. */
const INVITED = [
  { userId: 'emily', came: 340, verified: true },
  { userId: 'felix', came: 210, verified: true },
  { userId: 'grace', came: 150, stopped: 30, verified: true },
  { userId: 'henry', came: 60, verified: false },
  { userId: 'irene', came: 4, verified: false },
];

// Hashing a password is slow on purpose, so it is done once, not for every test's services.
const hashes = new Map<string, string>(
  TEST_ACCOUNTS.map(({ userId, password }) => [userId, hashPassword(password)]),
);

/**
 * The profile is spread last and so wins over the defaults: carol's isNonKycUser replaces the
 * false. Spreading also makes a new user object each time, so a later write, such as the class set
 * by classOf, does not reach PROFILES.
 */
function account(userId: string, created: number, profile: Profile): Account {
  const { publicKey } = demoKeys(userId);
  return {
    user: { userId, publicKey, isNonKycUser: false, hasPassword: true, created, ...profile },
    // Nobody can sign in as one of the invited users.
    passwordHash: hashes.get(userId) ?? NO_PASSWORD,
  };
}

export function demoAccounts(now: number): Accounts {
  // 400 days lie before the earliest invited user, who came 340 days ago, so alice's account is
  // older than those that name her as witness.
  const known = TEST_ACCOUNTS.map(({ userId }) => ({
    ...account(userId, now - 400 * DAY_MS, PROFILES[userId]),
    mustComplete: userId === 'david',
  }));
  // Grace came 150 days ago and stopped 30 days ago, so her earnsUntil lies 120 days after her
  // witnessSince. For the others stopped is undefined, the spread adds nothing, and earnsUntil
  // stays absent.
  const invited = INVITED.map(({ userId, came, stopped, verified }) => ({
    ...account(userId, now - came * DAY_MS, { verified, isNonKycUser: !verified }),
    witness: 'alice',
    witnessSince: now - came * DAY_MS,
    witnessPaidUntil: now - came * DAY_MS,
    ...(stopped && { earnsUntil: now - stopped * DAY_MS }),
  }));
  // IDs must differ between the two lists, because a later entry with the same ID would replace
  // the earlier one.
  return Object.fromEntries([...known, ...invited].map((one) => [one.user.userId, one]));
}
