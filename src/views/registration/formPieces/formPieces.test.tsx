/*
 * Checks three parts of the registration form one by one: the rule for names, a radio group and
 * the hook that finds the country. The rule is a plain function fed from a table, the radio group
 * is rendered and pressed, and the hook runs against a replaced fetch whose answers are queued one
 * at a time.
 */
import { render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { RadioGroup } from './RadioGroup';
import { useGeoCountry } from './useGeoCountry';
import { validateName } from './validateName';

// The pattern needs at least one character, so the empty text passes by a condition of its own.
// Nothing is trimmed: two blanks match the pattern and pass too.
test.each([
  ['', true],
  ['Anna Maria', true],
  ['Doe, John', true],
  ['  ', true],
  ['Zoé', false],
  ['Anna2', false],
  ["O'Neill", false],
  ['Jean-Luc', false],
])('the name "%s" is allowed: %s', (name, isAllowed) => {
  expect(validateName(name)).toBe(isAllowed ? '' : 'invalidName');
});

test('a radio group reports every press, also one on the selected option', async () => {
  const options = [
    { id: 0, text: 'Female' },
    { id: 1, text: 'Male' },
  ] as const;
  // Both callbacks write to one list, so the expected value also fixes their order: for each press
  // the text comes before the index.
  const said: unknown[] = [];
  render(
    <RadioGroup
      options={options}
      selectedOption={options[1]}
      onSelect={({ text }) => said.push(text)}
      onSelectIndex={(index) => said.push(index)}
    />,
  );
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Male');
  await userEvent.press(screen.getByRole('radio', { name: 'Female' }));
  await userEvent.press(screen.getByRole('radio', { name: 'Male' }));
  expect(said).toEqual(['Female', 0, 'Male', 1]);
});

describe('the country of the network address', () => {
  const ask = jest.spyOn(globalThis, 'fetch');
  const log = jest.spyOn(console, 'log').mockImplementation();

  it.each([
    ['DE', 'DE'],
    ['de', undefined],
    [undefined, undefined],
  ])('for the answer %s is %s', async (countryCode, code) => {
    // JSON.stringify drops a key whose value is undefined, so the last row gets the body {}.
    ask.mockResolvedValueOnce(new Response(JSON.stringify({ countryCode })));
    const { result } = renderHook(useGeoCountry);
    expect(result.current.country?.code).toBe('VN');
    // The code is compared exactly with the table. For "de" no row is found, and the country
    // becomes undefined instead of going back to Vietnam.
    await waitFor(() => expect(result.current.country?.code).toBe(code));
  });

  it('stays Vietnam when no answer comes', async () => {
    ask.mockRejectedValueOnce(new Error('No connection'));
    const { result } = renderHook(useGeoCountry);
    // The country is VN before the failure and after it, so waiting for VN would prove nothing.
    // The log entry shows that the rejection has been handled.
    await waitFor(() => expect(log).toHaveBeenCalled());
    expect(result.current.country?.code).toBe('VN');
  });
});
