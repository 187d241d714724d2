import { SYNC_PROTOCOL_VERSION } from '@korvano/shared/protocol-versions.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { sealTransport } from '@korvano/vault-core/pairing/sealed-body.ts';
import type { DatabaseHandle } from '../../../store/db/database-handle.ts';
import { type FeedSpan, readDocumentPage } from '../../../store/phone-feed/document-page.ts';
import type { TaskAnswers } from '../../../workers/answer-tasks.ts';
import type { Sealing } from '../server/answer.ts';

export type FeedTasks = {
  readonly page: {
    /** The key is the thread's own, which overwrites it. */
    readonly request: { readonly span: FeedSpan; readonly sealing: Sealing };
    readonly answer: { readonly sealed: Uint8Array; readonly cursor: string };
  };
};

export function createFeedTasks(db: DatabaseHandle): TaskAnswers<FeedTasks> {
  return {
    page: ({ span, sealing: { key, aad } }) => {
      try {
        const page = readDocumentPage(db, span);
        const text = JSON.stringify({ protocolVersion: SYNC_PROTOCOL_VERSION, ...page });
        return {
          sealed: sealTransport(Buffer.from(text), key, nodeAdapter, { aad }),
          cursor: page.cursor,
        };
      } finally {
        key.fill(0);
      }
    },
  };
}
