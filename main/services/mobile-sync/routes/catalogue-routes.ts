import { isRecord } from '@korvano/shared/json/records.ts';
import type { CatalogDeliveryService } from '../../../store/catalog/catalog-delivery-service.ts';
import { answerOperations, type CatalogueParts, strictBody } from '../catalogue/catalogue-batch.ts';
import { answerCatalogueFailure } from '../catalogue/catalogue-failure.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import type { SyncRoute } from '../server/sync-route.ts';

const CHUNK = /^\/catalog-sync\/(groups|snapshots)\/([0-9a-f-]{1,64})\/chunks\/(0|[1-9]\d{0,6})$/;

type Delivered = Awaited<ReturnType<CatalogDeliveryService['start' | 'ack' | 'changes' | 'chunk']>>;

/** The history of folders, collections and papers: phones add to it, and follow it. */
export function catalogueRoutes(parts: CatalogueParts): SyncRoute[] {
  /** Reading on is no write, also where it is a POST. */
  const delivery = (
    method: 'GET' | 'POST',
    path: SyncRoute['path'],
    ask: (service: CatalogDeliveryService, request: PhoneRequest) => Promise<Delivered> | null,
  ): SyncRoute => ({
    method,
    path,
    withStalePassword: true,
    async handle(request) {
      const { answer } = request;
      const service = parts.catalogue()?.deliveryService;
      const asked = service && ask(service, request);
      if (!service) answerCatalogueFailure(answer, { code: 'TEMPORARILY_UNAVAILABLE', retryable: true });
      else if (!asked) answerCatalogueFailure(answer, { code: 'INVALID_REQUEST' });
      else {
        const delivered = await asked;
        if ('failure' in delivered) answerCatalogueFailure(answer, delivered.failure);
        else answer.sealed(delivered);
      }
    },
  });
  const withBody = (path: string, ask: 'start' | 'ack') =>
    delivery('POST', path, (service, request) => {
      const body = strictBody(request);
      return isRecord(body) ? service[ask](request.pairingId, body) : null;
    });
  return [
    {
      method: 'POST',
      path: '/catalog-sync/operations',
      handle: (request) => answerOperations(request, parts),
    },
    withBody('/catalog-sync/delivery', 'start'),
    withBody('/catalog-sync/ack', 'ack'),
    delivery('GET', '/catalog-sync/changes', (service, { pairingId, query }) =>
      hasExactly(query, ['afterCommitSeq', 'token'])
        ? service.changes(pairingId, query.get('token'), query.get('afterCommitSeq'))
        : null,
    ),
    delivery('GET', CHUNK, (service, { pairingId, path, query }) => {
      const [, kind, objectId, index] = CHUNK.exec(path) ?? [];
      if (!hasExactly(query, ['token'])) return null;
      const objectType = kind === 'groups' ? 'group' : 'snapshot';
      return service.chunk(pairingId, query.get('token'), objectType, objectId, Number(index));
    }),
  ];
}

/** Each parameter once, and no other. */
function hasExactly(query: URLSearchParams, names: readonly string[]): boolean {
  return query.size === names.length && names.every((name) => query.has(name));
}
