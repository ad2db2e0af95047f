import { useEffect, useRef, useState } from 'react';

/** Follows a value, but changes at most once in this time. The last value always comes through. */
export function useThrottled<Value>(value: Value, ms: number): Value {
  const [passed, setPassed] = useState(value);
  const passedAt = useRef(0);

  useEffect(() => {
    const pass = () => {
      passedAt.current = Date.now();
      setPassed(value);
    };
    const timer = setTimeout(pass, Math.max(passedAt.current + ms - Date.now(), 0));
    return () => clearTimeout(timer);
  }, [value, ms]);

  return passed;
}
