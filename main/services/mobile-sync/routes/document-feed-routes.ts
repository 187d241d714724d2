import { SYNC_PROTOCOL_VERSION } from '@korvano/shared/protocol-versions.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { documentCursors } from '../../../store/phone-feed/document-cursors.ts';
import { type VaultAccess, vaultThread } from '../../vault-thread.ts';
import type { FeedTasks } from '../feed/document-feed-tasks.ts';
import type { SyncRoute } from '../server/sync-route.ts';
import { DatabaseUnavailableError } from '../sync-errors.ts';

/** A phone that has much to read asks for one page after the other. */
const IDLE_MS = 10_000;
const READ_UP_TO = 'documents';

export interface FeedParts extends VaultAccess {
  readonly documentStoreService: DocumentStoreService;
}

/** What changed on this computer since a phone last asked, page by page. */
export function documentFeedRoutes(parts: FeedParts): SyncRoute[] {
  const thread = vaultThread<FeedTasks>('document-feed-worker', IDLE_MS, parts);
  const cursors = () => documentCursors(parts.documentStoreService.db);
  return [
    {
      method: 'GET',
      path: '/sync-status',
      // Also a phone that is too old may ask whether it misses anything.
      beforeHandshake: true,
      handle({ answer, notes, pairingId }) {
        const { cursor, ...counts } = cursors().countWaiting(pairingId, notes.get(READ_UP_TO));
        const hasChanges = Object.values(counts).some((count) => count > 0);
        answer.sealed({ protocolVersion: SYNC_PROTOCOL_VERSION, hasChanges, ...counts, cursor });
      },
    },
    {
      method: 'GET',
      path: '/delta',
      async handle({ answer, notes, pairingId, query }) {
        const since = cursors().startFor(pairingId, query.get('since'));
        const until = cursors().takeCursor(Date.now());
        await answer.sealedBy(async (sealing) => {
          const page = await thread
            .run('page', { span: { since, until }, sealing })
            .catch((error: unknown) => Promise.reject(new DatabaseUnavailableError(error)));
          cursors().noteGiven(pairingId, page.cursor);
          notes.set(READ_UP_TO, page.cursor, () => cursors().note(pairingId, page.cursor));
          return page.sealed;
        });
      },
    },
  ];
}
