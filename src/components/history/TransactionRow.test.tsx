import { render, screen } from '@testing-library/react-native';
import { TransactionRow } from './TransactionRow';

const item = {
  ...{ type: 'transfer', amount: 12.5, memo: 'Tea', from: 'alice', to: 'bruno', hash: 'hash' },
  created: Date.parse('2027-01-01T02:05:00Z'),
} as const;

test.each([
  ['sent', true, 'bruno', '-12.5ϟ'],
  ['received', false, 'alice', '+12.5ϟ'],
])(
  'what was %s shows the other side, the amount and the phone’s own time',
  (_, isSent, ...texts) => {
    render(<TransactionRow item={item} from={isSent} symbol="ϟ" />);
    for (const text of [...texts, '2026-12-31 18:05']) {
      expect(screen.getByText(text)).toBeOnTheScreen();
    }
  },
);
