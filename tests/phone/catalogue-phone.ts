import { randomUUID } from 'node:crypto';
import type { CatalogSnapshot } from '@korvano/main/store/catalog/catalog-snapshot.ts';
import type { Command, DocumentRef, Effect } from '@korvano/shared/sync/catalog/operations.ts';
import type { Phone, PhoneAnswer } from './phone.ts';

const PATHS = { trash: '/documents/delete', restore: '/documents/restore', purge: '/documents/purge' };

/** Changes the paper's life as phones do that follow the catalogue: by a command about the life that they know. */
export async function changeLife(
  phone: Phone,
  documentId: string,
  change: keyof typeof PATHS,
): Promise<PhoneAnswer> {
  const { life, snapshot } = await findLife(phone, documentId);
  const previous = life.target as DocumentRef;
  const deletionId =
    snapshot.barriers.find(({ target }) => target.incarnationId === previous.incarnationId)?.deletionId ?? '';
  const command: Command =
    change === 'restore'
      ? {
          type: 'document.restore',
          deletionId,
          previous,
          target: { ...previous, incarnationId: randomUUID() },
        }
      : { type: `document.${change}`, target: previous };
  const effect: Effect = deletionId
    ? { type: 'deleted', target: previous, deletionId }
    : { type: 'live', target: previous };
  const { vaultId, authorityGeneration } = snapshot;
  const context = { schemaVersion: 1, vaultId, authorityGeneration };
  const operation = {
    ...context,
    capabilityVersion: 1,
    originDeviceId: phone.code.id,
    operationId: randomUUID(),
    deviceSeq: String(Date.now() % 1_000_000),
    command,
    dependencies: [],
    expected: [{ effect, revision: life.revision }],
    extensions: {},
  };
  return phone.call('POST', PATHS[change], { context, operations: [operation] });
}

/** The paper's present life, which phones name with whatever they change about it. */
export async function findLife(phone: Phone, documentId: string) {
  const snapshot = await fetchCatalogue(phone);
  // A restored paper has its earlier lives beside the present one.
  const [life] = snapshot.lifetimes
    .filter(
      ({ lifecycle, target }) => target.entityId === documentId && ['live', 'trashed'].includes(lifecycle),
    )
    .sort((left, right) => Number(right.revision) - Number(left.revision));
  if (!life) throw new Error('The phone does not know this paper.');
  return { life, snapshot };
}

/** All that the catalogue holds, as a new phone gets it. */
export async function fetchCatalogue(phone: Phone): Promise<CatalogSnapshot> {
  const { capabilities } = (await phone.handshake()).json as {
    capabilities: { catalogue_ops_v1: { vaultId: string; authorityGeneration: string } };
  };
  const { vaultId, authorityGeneration } = capabilities.catalogue_ops_v1;
  const asked = { schemaVersion: 1, vaultId, authorityGeneration, mode: 'snapshot', afterCommitSeq: '0' };
  const { token, snapshotId } = (await phone.call('POST', '/catalog-sync/delivery', asked)).json;
  const parts: Buffer[] = [];
  for (let index = 0, count = 1; index < count; index++) {
    const path = `/catalog-sync/snapshots/${String(snapshotId)}/chunks/${index}?token=${String(token)}`;
    const chunk = (await phone.call('GET', path)).json;
    parts.push(Buffer.from(String(chunk['bytesBase64']), 'base64'));
    count = Number(chunk['count']);
  }
  return JSON.parse(Buffer.concat(parts).toString());
}
