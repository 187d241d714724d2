import { StatusLine } from '../../components/status-line.tsx';
import { Lockout, lockoutOf } from './lockout.tsx';

/** Why the last try did not open the vault. */
export function UnlockError({ error }: { error: { readonly message: string; readonly count: number } }) {
  const wait = lockoutOf(error.message);
  if (wait > 0) return <Lockout key={error.count} milliseconds={wait} />;
  return <StatusLine key={error.count} className="error" message={error.message} />;
}
