import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** Which of a page's dropdowns is open, if any. Leaving the page closes it. */
export function useDropdowns<List extends string>() {
  const [openDropdown, setOpenList] = useState<List | null>(null);
  const close = () => setOpenList(null);
  useFocusEffect(useCallback(() => () => setOpenList(null), []));

  return {
    openDropdown,
    close,
    toggle: (list: List) => setOpenList(openDropdown === list ? null : list),
    /** For touches elsewhere. They go on to what was touched. */
    closeOnTouch: () => {
      close();
      return false;
    },
  };
}
