import { useLayoutEffect } from 'react';
import type { NavigateFunction } from 'react-router';
import type { SessionStatus } from './app-data-loader.ts';

export const UNLOCK_ROUTE = '/setup/secure-access';

/** The screen that the vault's state asks for in place of this one; undefined where a person may stay. */
export function redirectFor(
  { loading, isSetup, isUnlocked }: Pick<SessionStatus, 'loading' | 'isSetup' | 'isUnlocked'>,
  path: string,
): string | undefined {
  if (loading) return undefined;
  if (!isSetup) return path.startsWith('/setup') && path !== UNLOCK_ROUTE ? undefined : '/setup/start';
  if (!isUnlocked) return path === UNLOCK_ROUTE ? undefined : UNLOCK_ROUTE;
  return path === '/' || path === UNLOCK_ROUTE ? '/vault' : undefined;
}

/** Keeps the person on the screens that the vault's state allows, before any other is drawn. */
export function useRouteGuard(status: SessionStatus, path: string, navigate: NavigateFunction): void {
  const target = redirectFor(status, path);
  useLayoutEffect(() => {
    // Another navigation may have overtaken the last one, and led elsewhere.
    if (target && target !== path) void navigate(target, { replace: true });
  }, [target, path, navigate]);
}
