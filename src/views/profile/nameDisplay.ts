import type { UserRecord } from '@/api/contract/records';
import { splitName } from '@/components/countries/splitName';

interface NameDisplay {
  name: string;
  /** "EN", or the country in whose order the name stands. */
  country: string;
}

type Names = Pick<UserRecord, 'name' | 'birthName' | 'nationality'>;

/** The user's name in Latin letters or, if `isLocal`, as it is written in their own country. */
export function nameDisplay(
  { name = '', birthName, nationality = '' }: Names,
  isLocal: boolean,
): NameDisplay {
  const { nameSliced } = splitName(nationality, birthName);
  const local = nameSliced.trim().replace(/ +/g, ' ');
  return isLocal && local
    ? { name: local, country: nationality }
    : { name: name.replace(/_+/g, ' ').trim(), country: 'EN' };
}
