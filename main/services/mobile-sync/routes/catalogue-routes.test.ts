import { randomUUID } from 'node:crypto';
import type { EventGroup } from '@korvano/shared/sync/catalog/events.ts';
import type {
  CatalogueOperation,
  Command,
  DocumentRef,
  Effect,
} from '@korvano/shared/sync/catalog/operations.ts';
import { formatSeq } from '@korvano/shared/sync/catalog/seq.ts';
import { parseStrict } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import { beforeEach, expect, it, onTestFinished } from 'vitest';
import { changeLife, fetchCatalogue, findLife } from '../../../../tests/phone/catalogue-phone.ts';
import type { Phone } from '../../../../tests/phone/phone.ts';
import { openVaultForPhones, type VaultForPhones } from '../../../../tests/phone/vault-with-phones.ts';
import { createDesktopCatalogCrypto } from '../../../store/catalog/catalog-crypto.ts';
import type { CatalogSnapshot } from '../../../store/catalog/catalog-snapshot.ts';
import { deletionIdOf, lifetimeOf } from '../../../store/catalog/lifetimes.ts';
import { CatalogReplica } from '../../../store/catalog/testing/catalog-replica.ts';
import { newRef, TestPhone } from '../../../store/catalog/testing/test-catalogue.ts';
import { DatabaseHandle } from '../../../store/db/database-handle.ts';
import { DeviceClockService } from '../../../store/device-clock.ts';
import { insertDocument } from '../../../store/testing/test-vault.ts';
import { vaultIdFor } from '../../../store/vault-identity.ts';
import { CatalogueService } from '../../catalogue/catalogue-service.ts';
import { writeResetFence } from '../../catalogue/reset-fence.ts';

type Json = Record<string, unknown>;

let desktop: VaultForPhones;
let phone: Phone;
let catalogueService: CatalogueService;
let commands: TestPhone;
const [A, B] = [randomUUID(), randomUUID()];

beforeEach(async () => {
  desktop = await openVaultForPhones(onTestFinished);
  const { store, vault, catalogue } = desktop;
  for (const id of [A, B]) insertDocument(store.db, id, { status: 'ready' });
  const service = new CatalogueService({
    appPaths: vault.paths,
    authService: vault.session,
    documentStoreService: store,
    deviceClock: new DeviceClockService(store.db, 'desktop'),
    installId: 'desktop',
    untilFirstScreen: async () => {},
  });
  service.attachCatalogue(vault.session.getVaultKeyOrThrow());
  catalogueService = service;
  catalogue.service = service;
  catalogue.isActive = true;
  phone = await desktop.pairPhone();
  const writeService = service.forPhones?.writeService;
  if (!writeService) throw new Error('The catalogue is not attached.');
  commands = new TestPhone(store.db, writeService);
});

const operation = (command: Parameters<TestPhone['operation']>[0], from = phone): CatalogueOperation =>
  commands.operation(command, { originDeviceId: from.code.id });
const contextOf = ({ vaultId, authorityGeneration }: CatalogueOperation) => ({
  schemaVersion: 1,
  vaultId,
  authorityGeneration,
});
const submit = async (...operations: [CatalogueOperation, ...CatalogueOperation[]]) =>
  phone.call('POST', '/catalog-sync/operations', { ...contextOf(operations[0]), operations });
/** The command is about what the phone has seen of the paper's life. */
const decide = async (
  path: string,
  command: Command,
  seen: Extract<Effect, { readonly target: unknown }>,
) => {
  const revision = formatSeq(lifetimeOf(desktop.store.db, seen.target)?.revision ?? 0);
  const sent = { ...operation(() => command), expected: [{ effect: seen, revision }] };
  const answer = await phone.call('POST', path, { context: contextOf(sent), operations: [sent] });
  const [result] = answer.json['results'] as { receipt: { outcome: string } }[];
  return result?.receipt.outcome;
};
const documentRef = (entityId: string): DocumentRef => ({
  kind: 'document',
  entityId,
  incarnationId: String(
    desktop.store.db.value(
      'SELECT current_incarnation FROM catalog_identities WHERE entity_id = ?',
      entityId,
    ),
  ),
});

it('a phone files papers, once for each command, and learns at the handshake where the history stands', async () => {
  const folder = newRef('folder');
  const create = operation((stamped) => ({
    type: 'folder.create',
    target: folder,
    name: stamped('Home'),
    parent: stamped(null),
  }));
  const file = operation((stamped) => ({
    type: 'document.file',
    target: documentRef(A),
    folder: stamped(folder),
  }));
  const first = await submit(create, file);
  expect(first.json['results']).toMatchObject([
    { replayed: false, receipt: { outcome: 'accepted' } },
    { replayed: false, receipt: { outcome: 'accepted' } },
  ]);
  expect((await submit(create, file)).json['results']).toMatchObject([
    { replayed: true },
    { replayed: true },
  ]);
  expect(desktop.store.getDocument(A)?.folderId).toBe(folder.entityId);
  expect(desktop.changes).toContain('documents');
  const capabilities = (await phone.handshake()).json['capabilities'] as Json;
  expect(capabilities['catalogue_ops_v1']).toMatchObject({ version: 1, highWater: '2', acceptWrites: true });
});

it('a paper goes into the trash, comes back, and is deleted for good also when it lay in no trash', async () => {
  const { store } = desktop;
  const target = documentRef(A);
  expect(
    await decide('/documents/delete', { type: 'document.trash', target }, { type: 'live', target }),
  ).toBe('accepted');
  expect(store.getDocument(A, { includeDeleted: true })?.deletedAt).toBeTruthy();
  const deletionId = deletionIdOf(store.db, target) ?? '';
  expect(
    await decide(
      '/documents/restore',
      { type: 'document.restore', previous: target, deletionId, target: newRef('document', A) },
      { type: 'deleted', target, deletionId },
    ),
  ).toBe('accepted');
  expect(store.getDocument(A)).toMatchObject({ status: 'ready', folderId: null });
  expect(store.db.column('SELECT document_id FROM document_deletions')).toEqual([]);

  const again = documentRef(A);
  const purge = { type: 'document.purge', target: again } as const;
  expect(await decide('/documents/purge', purge, { type: 'live', target: again })).toBe('accepted');
  expect(store.getDocument(A, { includeDeleted: true })).toBeNull();
  expect(store.db.column('SELECT document_id FROM document_deletions')).toEqual([A]);
});

it('papers that were trashed and taken back follow a phone into the history after a restored backup', async () => {
  const { vault } = desktop;
  const lifeOf = async (id: string) => (await findLife(phone, id)).life.lifecycle;
  const outcomeOf = async (id: string, change: 'trash' | 'restore') => {
    const { results } = (await changeLife(phone, id, change)).json as {
      results: { receipt: { outcome: string } }[];
    };
    return results[0]?.receipt.outcome;
  };
  for (const change of ['trash', 'restore', 'trash', 'restore'] as const)
    expect(await outcomeOf(A, change)).toBe('accepted');
  for (const change of ['trash', 'restore', 'trash'] as const) await changeLife(phone, B, change);
  const stamps = async () =>
    (await fetchCatalogue(phone)).projections.flatMap((projection) =>
      'fields' in projection ? [projection.fields.map(({ stamp }) => stamp)] : [],
    );
  const before = await stamps();
  writeResetFence(vault.paths, { cause: 'backup_restore' });
  catalogueService.attachCatalogue(vault.session.getVaultKeyOrThrow());
  expect([await lifeOf(A), await lifeOf(B)]).toEqual(['live', 'trashed']);
  expect(before.flat().some(({ deviceSeq }) => deviceSeq === '0')).toBe(true);
  expect(await stamps()).toEqual(before);
  expect([await outcomeOf(A, 'trash'), await outcomeOf(B, 'restore')]).toEqual(['accepted', 'accepted']);
});

it('refuses what it can’t decide by a code that phones know', async () => {
  const other = await desktop.pairPhone('other');
  const target = documentRef(A);
  const trash = () => operation(() => ({ type: 'document.trash', target }));
  const sent = trash();
  const context = contextOf(sent);
  const foreign = operation(() => ({ type: 'document.trash', target }), other);
  const post = (path: string, body: object) => phone.call('POST', path, body);
  const answers = [
    await post('/documents/delete', { items: [{ documentId: A }] }),
    await post('/documents/restore', { context, operations: [sent] }),
    await post('/documents/delete', { context, operations: [sent], more: 1 }),
    await post('/documents/delete', { context, operations: [foreign] }),
    await post('/catalog-sync/operations', { ...context, operations: [] }),
    await post('/catalog-sync/operations', { text: 'x'.repeat(1_048_576) }),
    await phone.call('GET', '/catalog-sync/changes?token=a&afterCommitSeq=0&token=b'),
    await phone.call('GET', '/catalog-sync/delivery'),
  ];
  desktop.vault.session.lock();
  answers.push(await post('/catalog-sync/operations', { ...context, operations: [sent] }));
  expect(answers.map(({ status, json }) => [status, json['code']])).toEqual([
    [503, 'UPDATE_REQUIRED'],
    [400, 'INVALID_REQUEST'],
    [400, 'INVALID_REQUEST'],
    [403, 'AUTH_BLOCKED'],
    [400, 'INVALID_REQUEST'],
    [400, 'LIMIT_EXCEEDED'],
    [400, 'INVALID_REQUEST'],
    [404, undefined],
    [503, 'TEMPORARILY_UNAVAILABLE'],
  ]);
});

it('a phone that fetched everything follows the history', async () => {
  const { store, vault } = desktop;
  const catalogCrypto = createDesktopCatalogCrypto(vault.session.getVaultKeyOrThrow(), vaultIdFor(store.db));
  const context = contextOf(operation(() => ({ type: 'document.trash', target: documentRef(A) })));
  const start = async (mode: string, afterCommitSeq: string) =>
    (await phone.call('POST', '/catalog-sync/delivery', { ...context, mode, afterCommitSeq })).json;
  const ack = (token: unknown, committedThrough: unknown) =>
    phone.call('POST', '/catalog-sync/ack', { ...context, token, committedThrough });

  store.createFolder({ name: 'Home' });
  const whole = await start('snapshot', '0');
  const path = `/catalog-sync/snapshots/${String(whole['snapshotId'])}/chunks/0?token=${String(whole['token'])}`;
  const chunk = (await phone.call('GET', path)).json;
  expect(chunk['count']).toBe(1);
  const bytes = Buffer.from(String(chunk['bytesBase64']), 'base64');
  const db = new DatabaseHandle(':memory:');
  onTestFinished(() => db.close());
  const replica = new CatalogReplica({ db, catalogCrypto, deviceId: phone.code.id });
  replica.begin(parseStrict(bytes.toString()) as unknown as CatalogSnapshot);
  expect((await ack(whole['token'], whole['highWater'])).json).toMatchObject({ acknowledgedThrough: '1' });
  await expect.poll(() => store.db.value('SELECT COUNT(*) FROM catalog_delivery_chunks')).toBe(0);

  store.createFolder({ name: 'Car' });
  store.trashDocument(B);
  const { token } = await start('changes', String(whole['highWater']));
  const page = (await phone.call('GET', `/catalog-sync/changes?token=${String(token)}&afterCommitSeq=1`))
    .json;
  for (const group of page['groups'] as EventGroup[]) replica.apply(group);
  expect(page['more']).toBe(false);
  expect(db.value('SELECT COUNT(*) FROM catalog_folders')).toBe(2);
  expect(db.column('SELECT entity_id FROM catalog_documents')).toEqual([A]);
  expect(String(replica.cursor)).toBe(page['throughCommitSeq']);
});
