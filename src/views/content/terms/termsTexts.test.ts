import { termsTextTable } from './termsTextTable';

/** The tags that are opened but not closed, or closed but not opened. */
function strayTags(html: string): string[] {
  const open: string[] = [];
  for (const [tag, slash, name = ''] of html.matchAll(/<(\/?)(\w+)[^>]*>/g)) {
    if (!slash) open.push(name);
    else if (open.pop() !== name) return [tag];
  }
  return open;
}

describe.each(termsTextTable)('the terms in "$code"', ({ translate }) => {
  const own = translate('Velmora');
  const general = translate();

  it('close every HTML tag in both versions', () => {
    expect(strayTags(own)).toEqual([]);
    expect(strayTags(general)).toEqual([]);
  });

  it('name the app only when they are asked for with its exact name', () => {
    expect(own).toContain('Velmora');
    expect(general).not.toContain('Velmora');
    expect(translate('velmora')).toBe(general);
  });
});
