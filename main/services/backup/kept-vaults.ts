import { statSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { FormerVault } from '@korvano/shared/bridge/backup.ts';
import type { AuthService } from '../auth/auth-service.ts';
import { siblingIds, siblingPath } from './root-siblings.ts';
import { removeSnapshot } from './safety-snapshots.ts';
import { AUTH_RECORD } from './vault-contents.ts';

const KINDS = { snapshot: 'replaced', aside: 'set_aside' } as const;

function keptOf(root: string, kind: keyof typeof KINDS): string[] {
  return siblingIds(root, kind).map((id) => siblingPath(root, kind, id));
}

/** The folders of all vaults that are kept beside the live one. */
export function keptVaults(root: string): string[] {
  return [...keptOf(root, 'snapshot'), ...keptOf(root, 'aside')];
}

type SecretCheck = Pick<AuthService, 'opensWithOtherSecrets'>;

/** Those that still open this vault's papers with a password or recovery key that is not today's. */
export function listFormerVaults(root: string, auth: SecretCheck): FormerVault[] {
  return (['snapshot', 'aside'] as const).flatMap((kind) =>
    keptOf(root, kind)
      .filter((path) => auth.opensWithOtherSecrets(join(path, AUTH_RECORD)))
      .map((path) => ({
        name: basename(path),
        keptSince: statSync(path).mtime.toISOString(),
        kind: KINDS[kind],
      })),
  );
}

/** Removes those of them that bear one of the names. Throws when one could not be removed. */
export function removeFormerVaults(root: string, auth: SecretCheck, names: readonly unknown[]): void {
  const chosen = listFormerVaults(root, auth).filter(({ name }) => names.includes(name));
  const left = chosen.filter(({ name }) => !removeSnapshot(join(root, '..', name)));
  if (left.length > 0) throw new Error('Not all of it could be removed. Close other programs and try again.');
}
