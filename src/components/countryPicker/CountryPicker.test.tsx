/*
 * Drives the picker as a user would: opens it by its text, searches, chooses a row, and looks at
 * which rows are on the screen.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { CountryPicker } from './CountryPicker';

/**
 * Germany has a row text that differs from its label, so the tests can tell what is listed from
 * what is searched and shown.
 */
const data = [
  { rowKey: 'DE', label: 'Germany', rowText: 'Deutschland' },
  { rowKey: 'NO', label: 'Norway' },
  { rowKey: 'RO', label: 'Romania' },
];

const picker = (props: Partial<Parameters<typeof CountryPicker>[0]> = {}) => (
  <CountryPicker data={data} filter initValue="Where?" {...props} />
);

/**
 * The texts of the rows now on the screen, in the order of `data`.
 */
const rows = () => ['Deutschland', 'Norway', 'Romania'].filter((row) => screen.queryByText(row));
const open = (shown: string) => userEvent.press(screen.getByText(shown));

test('the chosen row is reported and shown, until `initValue` changes', async () => {
  const onChange = jest.fn();
  render(picker({ onChange }));
  await open('Where?');
  await userEvent.press(screen.getByText('Deutschland'));
  expect(onChange).toHaveBeenCalledWith(data[0]);
  expect(screen.getByText('Germany')).toBeVisible();

  // A new `initValue` must replace the choice made before.
  screen.rerender(picker({ onChange, initValue: 'And now?' }));
  expect(screen.getByText('And now?')).toBeVisible();
});

// "MAN" finds Deutschland through its label Germany. A space at the end counts as part of the
// search.
test.each([
  ['MAN', ['Deutschland', 'Romania']],
  ['way', ['Norway']],
  ['way ', []],
  ['', ['Deutschland', 'Norway', 'Romania']],
])('a search for "%s" leaves %j', async (text, left) => {
  render(picker());
  await open('Where?');
  if (text) await userEvent.type(screen.getByLabelText('Enter a country'), text);
  expect(rows()).toEqual(left);
});

test('a disabled picker stays closed', async () => {
  render(picker({ disable: true }));
  await open('Where?');
  expect(rows()).toEqual([]);
});
