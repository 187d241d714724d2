import { useCallback } from 'react';
import { useNavigate } from 'react-router';

/**
 * Leads to a route, and tells whether it does. The second press of a double click comes when the way there has begun:
 * followed as well, it would have the way back lead to the same page.
 */
export function useOpenOnce(): (route: string) => boolean {
  const navigate = useNavigate();
  return useCallback(
    (route) => {
      if (window.location.hash === `#${route}`) return false;
      void navigate(route);
      return true;
    },
    [navigate],
  );
}
