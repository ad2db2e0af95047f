import type { InvitedEntry } from '@/api/contract/records';
import { sumActived, sumKycUser } from '@/helpers/user/invitedCounts';
import { PAGE_LENGTH, pageOf, totalOf } from './invitedFigures';

test('everybody stands on one page and counts, also who brings nothing any more', () => {
  const list = Array.from({ length: 2 * PAGE_LENGTH + 1 }, (_, at): InvitedEntry => {
    const [verified, stopped] = [at < 3, at < 2];
    return { userId: `friend${at}`, start: 0, amount: verified ? 0.5 : 0, verified, stopped };
  });
  expect([1, 2, 3].flatMap((page) => pageOf(list, page))).toEqual(list);
  expect([totalOf(list), sumKycUser(list), sumActived(list)]).toEqual([1.5, 3, list.length - 2]);
});
