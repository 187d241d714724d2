import { type RefObject, useEffect, useState } from 'react';

/** Whether the element has been in sight, or nearly so. */
export function useSeen(place: RefObject<Element | null>): boolean {
  const [wasSeen, setSeen] = useState(false);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) setSeen(true);
      },
      { rootMargin: NEAR },
    );
    if (place.current) observer.observe(place.current);
    return () => observer.disconnect();
  }, [place]);
  return wasSeen;
}

const NEAR = '200px';
