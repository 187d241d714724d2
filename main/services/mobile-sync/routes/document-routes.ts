import type { JsonRecord } from '@korvano/shared/json/records.ts';
import type { DocumentCommand } from '../../../store/catalog/catalog-write-service.ts';
import type { DeviceClockService } from '../../../store/device-clock.ts';
import { isLiveDocument } from '../../../store/phone-edits/edited-documents.ts';
import type { SmartOrganizationService } from '../../organization/smart-organization-service.ts';
import type { VaultService } from '../../vault/vault-service.ts';
import { answerDocumentCommands, type CatalogueParts } from '../catalogue/catalogue-batch.ts';
import { answerCatalogueFailure } from '../catalogue/catalogue-failure.ts';
import { DocumentEdits } from '../edits/document-edits.ts';
import { decideRename } from '../edits/document-renames.ts';
import { EditOrder } from '../edits/edit-order.ts';
import { decideEach, type EditedVault, logChange, pushedItems, trimmed } from '../edits/pushed-items.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import type { SyncRoute } from '../server/sync-route.ts';
import { BadRequestError } from '../sync-errors.ts';

export interface DocumentRouteParts extends EditedVault, CatalogueParts {
  readonly deviceClock: DeviceClockService;
  readonly vaultService: Pick<VaultService, 'deleteDocument' | 'restoreDocument' | 'purgeDocument'> &
    CatalogueParts['vaultService'];
  readonly smartOrganizationService: Pick<SmartOrganizationService, 'fileRelatedAnew'>;
  readonly isCatalogueActive: () => boolean;
  /** After changes of documents: the window follows, and alerts are planned anew. */
  readonly documentsChanged: () => void;
}

/** What phones do with documents as a whole: into the trash, back and away, moves, stars and names. */
export function documentRoutes(parts: DocumentRouteParts): SyncRoute[] {
  const { documentStoreService: store, documentsChanged, smartOrganizationService } = parts;
  const order = new EditOrder(parts.deviceClock);
  const edits = new DocumentEdits({ ...parts, order });
  const post = (path: string, handle: SyncRoute['handle']): SyncRoute => ({ method: 'POST', path, handle });

  /** Once the catalogue decides about lifetimes, phones send its commands instead. */
  const lifetime = (
    path: string,
    command: DocumentCommand,
    decide: (item: JsonRecord) => string | null,
  ): SyncRoute =>
    post(path, async (request) => {
      if (await answerDocumentCommands(request, parts, command)) return;
      if (parts.isCatalogueActive()) {
        answerCatalogueFailure(request.answer, { code: 'UPDATE_REQUIRED' });
        return;
      }
      const items = pushedItems(request);
      const decideOne = (item: JsonRecord) => {
        const documentId = decide(item);
        // A copy or an earlier version may be the only one now.
        if (documentId !== null) smartOrganizationService.fileRelatedAnew(documentId);
        return documentId !== null;
      };
      const accepted = await decideEach(parts, items, decideOne, documentsChanged);
      const counts = { accepted, skipped: items.length - accepted };
      logChange(request, counts);
      request.answer.sealed({ ok: true, ...counts });
    });

  return [
    lifetime('/documents/delete', 'document.trash', (item) => edits.trash(item)),
    lifetime('/documents/restore', 'document.restore', (item) => edits.restore(item)),
    lifetime('/documents/purge', 'document.purge', (item) => edits.purge(item)),

    {
      ...post('/documents/move', async (request) => {
        const items = pushedItems(request);
        const skippedDocumentIds: string[] = [];
        const skippedReasons = new Map<string, string>();
        const move = (item: JsonRecord) => {
          const reason = edits.move(item);
          const documentId = trimmed(item['documentId']);
          if (reason && documentId) {
            skippedDocumentIds.push(documentId);
            skippedReasons.set(documentId, reason);
          }
          return !reason;
        };
        const accepted = await decideEach(parts, items, move, documentsChanged);
        const counts = { accepted, skipped: items.length - accepted };
        logChange(request, counts);
        request.answer.sealed({
          ok: true,
          ...counts,
          skippedDocumentIds,
          skippedReasons: Object.fromEntries(skippedReasons),
        });
      }),
      underCatalogue: 'replaced',
    },

    post('/documents/starred', (request) => {
      const { documentId: id, starred } = request.json();
      const documentId = trimmed(id);
      if (!documentId || typeof starred !== 'boolean')
        throw new BadRequestError('Document and starred state are required.');
      const accepted = isLiveDocument(store.db, documentId);
      if (accepted) {
        store.setDocumentStarred(documentId, starred);
        logChange(request, { document: documentId, starred });
        documentsChanged();
      }
      request.answer.sealed({ ok: true, accepted });
    }),

    post('/documents/rename', (request: PhoneRequest) => {
      const { response, isChanged } = decideRename({ ...parts, order }, request.pairingId, request.json());
      if (isChanged) documentsChanged();
      request.answer.sealedBytes(Buffer.from(response));
    }),
  ];
}
