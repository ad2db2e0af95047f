import { AppText, type AppTextProps } from '@/components/AppText';
import { useTimeLeft } from './useTimeLeft';

interface ReadyInProps extends Omit<AppTextProps, 'children'> {
  /** What the player lacks, as a whole sentence. */
  reason: string;
  /** When the player will have it, in ms. */
  time: number | undefined;
}

/** Why the player can't do something now, and how long they have to wait. The time stays in one line. */
export function ReadyIn({ reason, time, ...text }: ReadyInProps) {
  const left = useTimeLeft(time);
  const wait = left && `Ready in ${left}.`.replaceAll(' ', '\u00A0');
  return <AppText {...text}>{wait ? `${reason} ${wait}` : reason}</AppText>;
}
