import { useEffect, useState } from 'react';
import { type CountryRow, countryTable } from '@/components/countries/countryTable';
import { IP_LOCATION_URL } from '@/config/landMapConstants';
import { logFailure } from '@/helpers/logFailure';

const rowOf = (code: unknown) => countryTable.find((country) => country.code === code);

async function askForCountry(): Promise<CountryRow | undefined> {
  const answer = await fetch(IP_LOCATION_URL);
  if (!answer.ok) throw new Error(`Status ${answer.status}`);
  const { countryCode }: { countryCode?: unknown } = await answer.json();
  return rowOf(countryCode);
}

/** The country of the phone's network address. Until the answer comes it is Vietnam. */
export function useGeoCountry() {
  const [country, setCountry] = useState(() => rowOf('VN'));
  useEffect(() => {
    askForCountry().then(setCountry, (error) => logFailure('asking for the country', error));
  }, []);
  return { country, setCountry };
}
