import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** Which of a page's lists of coins is open. Leaving the page closes it. */
export function useOpenList<List extends string>() {
  const [openList, setOpenList] = useState<List | null>(null);
  const close = () => setOpenList(null);
  useFocusEffect(useCallback(() => () => setOpenList(null), []));

  return {
    openList,
    close,
    toggle: (list: List) => setOpenList(openList === list ? null : list),
    /** For touches elsewhere. They go on to what was touched. */
    closeOnTouch: () => {
      close();
      return false;
    },
  };
}
