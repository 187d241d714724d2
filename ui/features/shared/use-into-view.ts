import { useEffect, useRef } from 'react';

/** Brings the element with this ref into sight when it has something new to say. */
export function useIntoView(news: unknown) {
  const element = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (news) element.current?.scrollIntoView({ block: 'nearest' });
  }, [news]);
  return element;
}
