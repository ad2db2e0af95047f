import { useEffect, useState } from 'react';
import { useAppSelector } from '@/store';
import { loadTerms, type Terms } from './loadTerms';

/** The terms of use in the app's language. They are undefined while they load. */
export function useTerms(): Terms | undefined {
  const language = useAppSelector(({ setting }) => setting.language);
  const [loaded, setLoaded] = useState<{ language: string; terms: Terms }>();
  useEffect(() => {
    let isCurrent = true;
    loadTerms(language).then((terms) => isCurrent && setLoaded({ language, terms }));
    return () => {
      isCurrent = false;
    };
  }, [language]);
  return loaded?.language === language ? loaded.terms : undefined;
}
