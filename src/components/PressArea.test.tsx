/*
 * Checks that the drawn size of a button plus its `hitSlop` on both sides gives the expected touch
 * size, as with the low pill: 30 high, and 7 more above and below, make 44.
 */
import { render, screen } from '@testing-library/react-native';
import type { ViewStyle } from 'react-native';
import { PressArea } from './PressArea';

test.each<[string, ViewStyle | undefined, number, number]>([
  ['a usual button', undefined, 44, 44],
  ['a low pill', { width: 80, height: 30, minHeight: 0 }, 80, 44],
  ['a small sign', { minWidth: 28, minHeight: 20 }, 44, 44],
  ['a height that only keeps the least one', { height: 30 }, 44, 44],
])('%s takes the touches of a whole thumb', (_, style, width, height) => {
  render(<PressArea style={style} testID="area" />);
  const { hitSlop, style: drawn } = screen.getByTestId('area').props;
  // Later styles win, as on the screen; an unset style or a `false` adds nothing.
  const size = Object.assign({}, ...[drawn].flat(3)) as ViewStyle;
  const longest = (...lengths: unknown[]) =>
    Math.max(...lengths.map((length) => Number(length ?? 0)));
  expect(longest(size.width, size.minWidth) + hitSlop.left + hitSlop.right).toBe(width);
  expect(longest(size.height, size.minHeight) + hitSlop.top + hitSlop.bottom).toBe(height);
});
