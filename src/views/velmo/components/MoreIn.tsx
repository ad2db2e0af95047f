import { AppText, type AppTextProps } from '@/components/AppText';
import { useTimeLeft } from './useTimeLeft';

interface MoreInProps extends Omit<AppTextProps, 'children'> {
  /** When the service gives more, in ms. */
  time: number | undefined;
}

/** The countdown to the next refill: `More in 7 m 04 s`. */
export function MoreIn({ time, ...text }: MoreInProps) {
  const left = useTimeLeft(time);
  return left && <AppText {...text}>{`More in ${left}`}</AppText>;
}
