import { useEffect, useEffectEvent, useRef, useState } from 'react';

const COUNTING_MS = 600;

/** Fast at first, and slower towards the end. */
const eased = (part: number) => 1 - (1 - part) ** 3;

interface CountUpOptions {
  /** Where to begin when the figure first shows. Usually it begins at its value. */
  from?: number;
  /** Nobody sees the figure of a hidden screen count, so it changes at once. */
  isSeen?: boolean;
}

/** The text of a figure that counts up when it grows. When it falls, it changes at once. */
export function useCountUp(
  value: number,
  format: (value: number) => string,
  { from = value, isSeen = true }: CountUpOptions = {},
): string {
  const reached = useRef(from);
  // As a text, since most steps don't change it, and then nothing is drawn again.
  const [text, setText] = useState(() => format(from));
  const reach = useEffectEvent((figure: number) => {
    reached.current = figure;
    setText(format(figure));
  });

  useEffect(() => {
    const start = reached.current;
    if (value <= start || !isSeen) return reach(value);

    let began: number | undefined;
    const step = (now: number) => {
      began ??= now;
      const part = (now - began) / COUNTING_MS;
      if (part >= 1) return reach(value);
      reach(Math.floor(start + (value - start) * eased(part)));
      frame = requestAnimationFrame(step);
    };
    let frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, [value, isSeen]);

  return text;
}
