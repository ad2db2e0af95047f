import { useEffect, useState } from 'react';
import { fetchIpCountry } from '@/api/ipLocation';
import { countryTable } from '@/components/countries/countryTable';
import { logFailure } from '@/helpers/logFailure';

const rowOf = (code?: string) => countryTable.find((country) => country.code === code);

/** The country of the phone's network address. Until the answer comes it is Vietnam. */
export function useGeoCountry() {
  const [country, setCountry] = useState(() => rowOf('VN'));
  useEffect(() => {
    fetchIpCountry().then(
      (code) => setCountry(rowOf(code)),
      (error) => logFailure('asking for the country', error),
    );
  }, []);
  return { country, setCountry };
}
