import { createHashRouter, type RouteObject } from 'react-router';

/**
 * The page's router. What follows the browser's step back or forth, React draws at once and in one piece, so that the
 * browser finds the old scroll position; this page keeps that by itself. In a task of its own it is drawn in steps, as
 * everything else.
 */
export function createRouter(routes: RouteObject[]) {
  const router = createHashRouter(routes);
  const subscribe = router.subscribe.bind(router);
  return Object.assign(router, {
    subscribe: (tell: Parameters<typeof subscribe>[0]) => {
      let waiting: ReturnType<typeof setTimeout> | undefined;
      const unsubscribe = subscribe((state, options) => {
        // Each state holds all that the one before told.
        clearTimeout(waiting);
        if (state.historyAction === 'POP') waiting = setTimeout(() => tell(state, options));
        else tell(state, options);
      });
      return () => {
        clearTimeout(waiting);
        unsubscribe();
      };
    },
  });
}
