import { useState } from 'react';
import { motion } from '@/config/theme';
import { useTimeout } from './useTimeout';

/** For a spinner: true once loading has taken a moment, so that quick answers don't make it flicker. */
export function useDelayedLoading(isLoading: boolean): boolean {
  const [isDelayed, setIsDelayed] = useState(false);
  useTimeout(() => setIsDelayed(true), isLoading ? motion.usual : null);
  if (!isLoading && isDelayed) setIsDelayed(false);
  return isDelayed;
}
