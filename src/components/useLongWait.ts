import { useState } from 'react';
import { motion } from '@/config/theme';
import { useTimeout } from './useTimeout';

/** True once something has taken so long that the user should see it. Most of it ends at once. */
export function useLongWait(isWaiting: boolean): boolean {
  const [isLong, setIsLong] = useState(false);
  useTimeout(() => setIsLong(true), isWaiting ? motion.usual : null);
  if (!isWaiting && isLong) setIsLong(false);
  return isLong;
}
