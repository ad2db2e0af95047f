import { buildCKovaTxDetail } from './buildCKovaTxDetail';

const row = { amount: 9, hash: 'h', from: 'Orbisfeld', to: 'alice', created: 5, memo: 'Land' };
const settlement = {
  amount: 3.7,
  created: 5,
  rewardAmount: 3.7,
  rewardHash: 'r',
  feeAmount: 1,
  feeHash: 'f',
  days: [
    { amount: 1.2, landCount: 4, date: 20231231 },
    { amount: 2.5, landCount: 5, date: 20240105 },
  ],
};

test('a settlement takes its amount and days from the answer, the rest from its row', () => {
  expect(buildCKovaTxDetail('alice', row, settlement)).toEqual({
    detailsId: 'Orbisfeld',
    detailAmount: 3.7,
    detailType: 'from',
    detailMemo: 'Land',
    detailCreated: 5,
    detailsDataList: [
      { amount: 1.2, landCount: 4, date: 20231231, potaAmount: 1.2, potaDate: '2023-12-31' },
      { amount: 2.5, landCount: 5, date: 20240105, potaAmount: 2.5, potaDate: '2024-01-05' },
    ],
  });
  expect(buildCKovaTxDetail('Orbisfeld', row, settlement)).toMatchObject({
    detailsId: 'alice',
    detailType: 'to',
  });
});
