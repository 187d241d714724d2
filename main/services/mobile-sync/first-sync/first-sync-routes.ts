import { readdir, stat } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { SYNC_PROTOCOL_VERSION } from '@korvano/shared/protocol-versions.ts';
import type { AppPaths } from '../../../config/app-paths.ts';
import { documentCursors } from '../../../store/phone-feed/document-cursors.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import type { SyncRoute } from '../server/sync-route.ts';
import type { SyncDatabase } from '../sync-database.ts';
import type { PhoneSnapshot } from './phone-snapshot.ts';

const MANIFEST_VERSION = 2;
const BODY = /^\/vault\/[^/]+\.enc$/;

type Paths = Pick<AppPaths, 'authFile' | 'vaultDir'>;

/** What a phone copies right after its pairing, before it syncs changes. */
export function firstSyncRoutes(paths: Paths, snapshot: PhoneSnapshot, database: SyncDatabase): SyncRoute[] {
  const get = (path: string, handle: SyncRoute['handle']): SyncRoute => ({
    method: 'GET',
    path,
    beforeHandshake: true,
    handle,
  });
  return [
    get('/manifest', (request) => answerManifest(request, paths, { snapshot, database })),
    get('/auth', ({ answer }) => answer.sealedFile(paths.authFile)),
    get('/db', ({ answer }) => answer.sealedFile(snapshot.path)),
    {
      method: 'ANY',
      path: BODY,
      beforeHandshake: true,
      // Whatever the name says, it is one of a file in this folder.
      handle: ({ answer, path }) => answer.sealedFile(join(paths.vaultDir, basename(path))),
    },
  ];
}

async function answerManifest(
  { answer }: PhoneRequest,
  paths: Paths,
  { snapshot, database }: { readonly snapshot: PhoneSnapshot; readonly database: SyncDatabase },
): Promise<void> {
  const copy = await snapshot.refresh();
  // The phone goes on from the newest change in its copy, which is no later than this.
  database.ask(({ handle }) => documentCursors(handle).takeCursor(Date.now()));
  const names = (await readdir(paths.vaultDir).catch(() => [])).filter((name) => name.endsWith('.enc'));
  const files: { name: string; size: number }[] = [];
  for (const name of names) {
    const size = await sizeOf(join(paths.vaultDir, name));
    if (size !== null) files.push({ name, size });
  }
  answer.sealed({
    version: MANIFEST_VERSION,
    protocolVersion: SYNC_PROTOCOL_VERSION,
    database_cipher: 'sqlcipher',
    auth_size: (await sizeOf(paths.authFile)) ?? 0,
    db_size: (await sizeOf(copy)) ?? 0,
    vault_files: files,
    total_files: files.length + 2,
  });
}

const sizeOf = (path: string): Promise<number | null> =>
  stat(path).then(
    ({ size }) => size,
    () => null,
  );
