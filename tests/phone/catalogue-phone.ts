import { randomUUID } from 'node:crypto';
import type { CatalogSnapshot } from '@korvano/main/store/catalog/catalog-snapshot.ts';
import type { Command, DocumentRef, Effect } from '@korvano/shared/sync/catalog/operations.ts';
import type { Phone, PhoneAnswer } from './phone.ts';

/** Has the paper trashed as phones do that follow the catalogue: by a command about the life that they know. */
export async function trashByCatalogue(phone: Phone, documentId: string): Promise<PhoneAnswer> {
  const { life, snapshot } = await findLife(phone, documentId);
  const target = life.target as DocumentRef;
  const command: Command = { type: 'document.trash', target };
  const effect: Effect = { type: 'live', target };
  const { vaultId, authorityGeneration } = snapshot;
  const context = { schemaVersion: 1, vaultId, authorityGeneration };
  const operation = {
    ...context,
    capabilityVersion: 1,
    originDeviceId: phone.code.id,
    operationId: randomUUID(),
    deviceSeq: '1000',
    command,
    dependencies: [],
    expected: [{ effect, revision: life.revision }],
    extensions: {},
  };
  return phone.call('POST', '/documents/delete', { context, operations: [operation] });
}

/** The paper's present life, which phones name with whatever they change about it. */
export async function findLife(phone: Phone, documentId: string) {
  const snapshot = await fetchCatalogue(phone);
  const life = snapshot.lifetimes.find(({ target }) => target.entityId === documentId);
  if (!life) throw new Error('The phone does not know this paper.');
  return { life, snapshot };
}

/** All that the catalogue holds, as a new phone gets it. */
async function fetchCatalogue(phone: Phone): Promise<CatalogSnapshot> {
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
