import { PANEL_BARS } from '@korvano/shared/duplicates/duplicate-edges.ts';
import { isRecord, type JsonRecord } from '@korvano/shared/json/records.ts';
import { type Tag, tagNamed } from '@korvano/shared/organization/tags.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { replaceTags } from '../../../store/phone-edits/document-tags.ts';
import { isLiveDocument } from '../../../store/phone-edits/edited-documents.ts';
import type { DocumentRelationshipService } from '../../organization/document-relationship-service.ts';
import { settleDuplicate } from '../../organization/relationship-requests.ts';
import type { SmartOrganizationService } from '../../organization/smart-organization-service.ts';
import {
  decideEach,
  type EditedVault,
  logChange,
  pushedItems,
  pushedTime,
  trimmed,
} from '../edits/pushed-items.ts';
import type { SyncRoute } from '../server/sync-route.ts';
import { BadRequestError } from '../sync-errors.ts';

export interface OrganizationRouteParts extends EditedVault {
  readonly documentRelationshipService: DocumentRelationshipService;
  readonly smartOrganizationService: Pick<
    SmartOrganizationService,
    | 'createCollection'
    | 'updateCollection'
    | 'deleteCollection'
    | 'updateMembership'
    | 'updateLabel'
    | 'fileAnew'
  >;
  readonly documentsChanged: () => void;
}

const MAX_TAGS = 100;
const LISTED_GROUPS = Object.freeze({ ...PANEL_BARS, maxClusters: 100, withMatchPercent: true });
const LISTED_PAIRS = 50;

/** How people keep their documents in order from their phones. What they decide counts as if they had done it here. */
export function organizationRoutes(parts: OrganizationRouteParts): SyncRoute[] {
  const { documentStoreService: store, documentsChanged, smartOrganizationService: organization } = parts;
  const post = (path: string, handle: SyncRoute['handle']): SyncRoute => ({ method: 'POST', path, handle });
  return [
    post('/organization/tags', async (request) => {
      const items = pushedItems(request);
      const accepted = await decideEach(parts, items, (item) => setTags(store, item), documentsChanged);
      const counts = { accepted, skipped: items.length - accepted };
      logChange(request, counts);
      request.answer.sealed({ ok: true, ...counts });
    }),

    {
      ...post('/organization/collections/membership', (request) => {
        const { documentId: document, collectionId: collection, present } = request.json();
        const [documentId, collectionId] = [trimmed(document), trimmed(collection)];
        if (!documentId || !collectionId || typeof present !== 'boolean')
          throw new BadRequestError('Invalid collection membership.');
        const accepted =
          isLiveDocument(store.db, documentId) && store.getSmartCollectionById(collectionId) !== undefined;
        if (accepted) {
          organization.updateMembership(
            documentId,
            collectionId,
            present ? 'add' : 'remove',
            'mobile_manual',
          );
          documentsChanged();
        }
        request.answer.sealed({ ok: true, accepted });
      }),
      underCatalogue: 'replaced',
    },

    {
      ...post('/organization/collections/manage', (request) => {
        const collection = changeCollection(organization, request.json());
        documentsChanged();
        request.answer.sealed({ ok: true, collection });
      }),
      underCatalogue: 'replaced',
    },

    {
      method: 'GET',
      path: '/organization/duplicates',
      async handle({ answer }) {
        const relationships = parts.documentRelationshipService;
        const clusters = await relationships.listSemanticClusters(LISTED_GROUPS);
        const keptApart = await relationships.listWithheldDuplicatePairs({ limit: LISTED_PAIRS });
        answer.sealed({ clusters, keptApart });
      },
    },

    post('/organization/duplicates/resolve', (request) => {
      const { documentId: document, targetDocumentId: target, action: asked } = request.json();
      const [documentId, targetDocumentId] = [trimmed(document), trimmed(target)];
      const action = trimmed(asked).toLowerCase();
      if (!documentId || !targetDocumentId || (action !== 'keep_both' && action !== 'set_latest'))
        throw new BadRequestError('Invalid duplicate decision.');
      const result = settleDuplicate(parts, documentId, {
        action,
        targetDocumentId,
        ...(action === 'set_latest' && { latestDocumentId: targetDocumentId }),
      });
      for (const id of [documentId, targetDocumentId]) organization.fileAnew(id);
      documentsChanged();
      request.answer.sealed({ ok: true, result });
    }),

    {
      ...post('/organization/labels', (request) => {
        const { documentId: document, labelId: label, action: asked } = request.json();
        const [documentId, labelId] = [trimmed(document), trimmed(label)];
        const action = trimmed(asked).toLowerCase();
        if (!documentId || !labelId || (action !== 'accept' && action !== 'reject'))
          throw new BadRequestError('Invalid filing decision.');
        const accepted = isLiveDocument(store.db, documentId);
        if (accepted) {
          organization.updateLabel(documentId, { labelId, action });
          documentsChanged();
        }
        request.answer.sealed({ ok: true, accepted });
      }),
      underCatalogue: 'needs-context',
    },
  ];
}

/** The phone sends all tags of the document. One that can't be makes the whole item wrong. */
function setTags(store: DocumentStoreService, item: JsonRecord): boolean {
  const documentId = trimmed(item['documentId']);
  const editedAt = pushedTime(item['editedAt']);
  const { tags: sent } = item;
  if (!editedAt || !Array.isArray(sent) || sent.length > MAX_TAGS || !isLiveDocument(store.db, documentId))
    return false;
  const tags = new Map<string, Tag>();
  for (const value of sent) {
    const tag = tagNamed(isRecord(value) ? value['name'] : value);
    if (!tag) return false;
    if (!tags.has(tag.key)) tags.set(tag.key, tag);
  }
  return replaceTags(store.db, documentId, [...tags.values()], editedAt);
}

function changeCollection(
  organization: OrganizationRouteParts['smartOrganizationService'],
  request: JsonRecord,
): object | null {
  const [id, name] = [trimmed(request['collectionId']), trimmed(request['name'])];
  switch (trimmed(request['action']).toLowerCase()) {
    case 'create':
      if (!name) throw new BadRequestError('Collection name is required.');
      return organization.createCollection({ name });
    case 'rename':
      if (!id || !name) throw new BadRequestError('Collection and name are required.');
      return organization.updateCollection(id, { name });
    case 'delete':
      if (!id) throw new BadRequestError('Collection is required.');
      organization.deleteCollection(id);
      return null;
    default:
      throw new BadRequestError('Unsupported collection action.');
  }
}
