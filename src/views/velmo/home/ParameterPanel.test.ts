import { progressText } from './ParameterPanel';

test.each([
  [500, 900, '500/900'],
  [0, 100, '0/100'],
  [999, 1500, '999/\n1,500'],
  [1000, 999, '1,000/\n999'],
  [99_999, 116_391, '99,999/\n116.3K'],
])('%s of %s is written as %p', (value, max, text) => {
  expect(progressText(value, max)).toBe(text);
});
