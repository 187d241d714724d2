import { type RefObject, useLayoutEffect, useRef } from 'react';

/** Always holds the value of the last drawing, for handlers that stay the same while what they need changes. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
