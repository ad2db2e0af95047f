import { useState } from 'react';
import { useVisibleInterval } from '@/components/useVisibleInterval';
import { serviceNow } from '@/helpers/time/serviceClock';

/** The time left, in its largest unit and the one below: `1 h 5 m`, `7 m 04 s`. */
export function remainingText(seconds: number): [string, string?] {
  const d = Math.floor(seconds / 86_400);
  const h = Math.floor(seconds / 3600) % 24;
  const m = Math.floor(seconds / 60) % 60;
  const s = `${String(Math.floor(seconds) % 60).padStart(2, '0')} s`;
  if (d) return [`${d} d`, `${h} h`];
  if (h) return [`${h} h`, `${m} m`];
  return m ? [`${m} m`, s] : [s];
}

/** How long it takes until then by the service's clock. Undefined once the time has come, or if it never comes. */
export function useTimeLeft(end = 0): string | undefined {
  const [now, setNow] = useState(serviceNow);
  const left = Number.isFinite(end) ? end - now : 0;
  useVisibleInterval(() => setNow(serviceNow()), left > 0 ? 1000 : null);
  return left > 0 ? remainingText(left / 1000).join(' ') : undefined;
}
