import { createContext, useContext } from 'react';
import type { Session } from './use-session-presenter.ts';

export const SessionContext = createContext<Session | null>(null);

/** The one session of the page, for screens at any depth. */
export function useSession(): Session {
  const session = useContext(SessionContext);
  if (!session) throw new Error('useSession needs a SessionContext above it.');
  return session;
}
