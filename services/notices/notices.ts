import type { ServiceNotice } from '@/api/contract/notices';

/** What users are told in English, the newest first. A phone recognises a notice by its time. */
const ENGLISH: readonly ServiceNotice[] = [
  {
    timestamp: Date.UTC(2026, 5, 8, 9),
    title: 'Bring a friend',
    content:
      'Share your invitation link: you earn a little more for every friend who joins. Thank you for spreading the word!',
  },
  {
    timestamp: Date.UTC(2026, 4, 18, 9),
    title: 'Your key is yours alone',
    content:
      'Save your key file where only you can reach it. It brings you back in on a new phone, and nobody at Velmora will ever ask you for it.',
  },
  {
    timestamp: Date.UTC(2026, 3, 2, 9),
    title: 'Welcome to Velmora',
    content:
      'Good to have you here. Check in once a day in the attendance calendar, and watch your score grow.',
  },
];

/** By language. A map, because in an object a request could also find `constructor`. */
export const NOTICES: ReadonlyMap<string, readonly ServiceNotice[]> = new Map([['en', ENGLISH]]);
