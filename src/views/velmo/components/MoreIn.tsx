import { AppText, type AppTextProps } from '@/components/AppText';
import { useTimeLeft } from './useTimeLeft';

interface MoreInProps extends Omit<AppTextProps, 'children'> {
  /** When the service gives more, in ms. */
  time: number | undefined;
  /** What the player lacks, as a whole sentence. */
  reason?: string;
}

/** The countdown to the next refill, with what the player lacks: `More in 7 m 04 s`. */
export function MoreIn({ time, reason, ...text }: MoreInProps) {
  const left = useTimeLeft(time);
  const more = left && `More in ${left}`;
  if (!reason) return more && <AppText {...text}>{more}</AppText>;
  return <AppText {...text}>{more ? `${reason} ${more}.` : reason}</AppText>;
}
