import { emptyTables } from '@/database/userTables';

/** A table's name, or a whole record or list of names; what is no name is skipped. */
type Names = string | boolean | null | undefined | readonly Names[] | { [key: string]: Names };

const namesIn = (names: Names): string[] => {
  if (typeof names === 'string') return [names];
  return typeof names === 'object' && names !== null ? Object.values(names).flatMap(namesIn) : [];
};

/** Empties the tables with these names. What is read afterwards finds them empty. */
export async function removeAllData(...names: Names[]): Promise<void> {
  await emptyTables(namesIn(names));
}
