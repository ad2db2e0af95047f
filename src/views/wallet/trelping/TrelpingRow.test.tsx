import { render, screen } from '@testing-library/react-native';
import type { TrelpingRecord } from '@/database/userSchemas';
import { TrelpingListRow } from './TrelpingRow';

const asked: TrelpingRecord = {
  ...{ id: 3, munber: 3, type: 0, assignNum: 1, lock: false, coinTxHash: null, errorMemo: null },
  createdTimestamp: Date.parse('2027-01-01T02:05:00Z'),
  ...{ trelpingTimestamp: 0, endTimestamp: 0, processing: true, amount: 0 },
};

test('a row has the dates of the phone’s calendar, and after its end all that was paid', () => {
  const { rerender } = render(<TrelpingListRow record={asked} />);
  for (const text of ['2026-12-31', 'Processing', '-']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }

  const endTimestamp = Date.parse('2027-01-02T02:05:00Z');
  rerender(<TrelpingListRow record={{ ...asked, endTimestamp, amount: 0.030185 }} />);
  for (const text of ['2026-12-31', '2027-01-01', '0.030185ϟ']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

test('a failed Trelping says so, and when to ask again', () => {
  const endTimestamp = asked.createdTimestamp + 30_000;
  render(<TrelpingListRow record={{ ...asked, endTimestamp, errorMemo: 'The chain was busy.' }} />);
  expect(screen.getByText('Failed. You can ask again the next day.')).toBeOnTheScreen();
});
