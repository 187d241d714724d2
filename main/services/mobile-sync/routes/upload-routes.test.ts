import { createHash, randomUUID } from 'node:crypto';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { membersOf } from '@korvano/shared/json/records.ts';
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import type { Phone } from '../../../../tests/phone/phone.ts';
import { openVaultForPhones, type VaultForPhones } from '../../../../tests/phone/vault-with-phones.ts';
import { vaultIdFor } from '../../../store/vault-identity.ts';
import { encryptDocument } from '../../document-bodies/document-crypto.ts';
import { mendFarStamps } from '../edits/mend-far-stamps.ts';

let desktop: VaultForPhones;
let phone: Phone;
beforeEach(async () => {
  desktop = await openVaultForPhones(onTestFinished);
  phone = await desktop.pairPhone();
});

async function stage(bytes: Uint8Array, originalName = 'Letter.txt', from = phone): Promise<unknown> {
  const { uploadId } = (await from.call('POST', '/upload/init', { originalName })).json;
  const half = Math.ceil(bytes.length / 2);
  for (const [offset, end] of [
    [0, half],
    [half, bytes.length],
  ] as const) {
    const data = Buffer.from(bytes.subarray(offset, end)).toString('base64');
    expect((await from.call('POST', '/upload/chunk', { uploadId, offset, data })).status).toBe(204);
  }
  return uploadId;
}

const stagedFiles = () => readdirSync(join(desktop.vault.paths.readerTempDir, 'uploads'));

function encryptedOnPhone(content: string, id: string = randomUUID()) {
  const { store, session } = desktop.vault;
  const plain = Buffer.from(content);
  const { encrypted, ...sealed } = encryptDocument(
    plain,
    session.getVaultKeyOrThrow(),
    id,
    vaultIdFor(store.db),
  );
  const document = {
    ...sealed,
    id,
    originalName: 'Policy ../1.txt',
    extension: 'txt',
    sizeBytes: plain.length,
    sha256: createHash('sha256').update(plain).digest('hex'),
    importedAt: '2026-01-02T03:04:05.000Z',
    deviceSeq: 3,
    originDeviceId: 'phone-a',
  };
  return { encrypted, document };
}

it('a file that a phone uploads is imported and filed, and never twice', async () => {
  const { vault, changes } = desktop;
  const folder = vault.store.createFolder({ name: 'Letters' });
  const uploadId = await stage(Buffer.from('a letter'), '../../meta.txt');
  const { json } = await phone.call('POST', '/upload/commit', { uploadId, folderId: folder.id });
  expect(json).toMatchObject({ ok: true, documentStatus: 'queued', filed: true });
  const id = String(json['documentId']);
  expect(await vault.read(id)).toBe('a letter');
  expect(vault.store.getDocument(id)).toMatchObject({ folderId: folder.id });
  expect([changes.at(-1), stagedFiles()]).toEqual(['documents', []]);

  const again = await phone.call('POST', '/upload/commit', {
    uploadId: await stage(Buffer.from('a letter')),
    folderId: folder.id,
  });
  expect(again.json).toMatchObject({ documentId: id, filed: false, filingReason: 'duplicate' });
  const lost = { uploadId: await stage(Buffer.from('another')), folderId: randomUUID() };
  expect((await phone.call('POST', '/upload/commit', lost)).json).toMatchObject({
    filed: false,
    filingReason: 'folder_missing',
  });
});

it('a phone reaches its own uploads alone', async () => {
  const uploadId = await stage(Buffer.from('a letter'));
  const other = await desktop.pairPhone('other');
  const chunk = { uploadId, offset: 0, data: 'AAAA' };
  const attempts = [
    await other.call('POST', '/upload/chunk', chunk),
    await other.call('POST', '/upload/commit', { uploadId }),
    await phone.call('POST', '/upload/chunk', { ...chunk, uploadId: '../../auth.json' }),
    await phone.call('POST', '/upload/chunk', { ...chunk, offset: 1024 ** 3 }),
    await phone.call('POST', '/upload/chunk', { ...chunk, offset: 0.5 }),
  ];
  expect(attempts.map(({ status, json }) => [status, json['error']])).toEqual([
    [400, 'Unknown uploadId.'],
    [400, 'Unknown uploadId.'],
    [400, 'Invalid uploadId.'],
    [400, 'Upload exceeds maximum size.'],
    [400, 'Invalid offset.'],
  ]);
});

it('a name without end is shortened, and still tells what the file is', async () => {
  const uploadId = await stage(Buffer.from('a letter'), `${'📄'.repeat(500_000)}.txt`);
  const { json } = await phone.call('POST', '/upload/commit', { uploadId });
  const { originalName } = desktop.store.getDocument(String(json['documentId']))!;
  expect(originalName).toBe(`${'📄'.repeat(125)}.txt`);
});

it.each<[string, readonly (readonly [number, string])[], string | null]>([
  [
    'come in any order and twice',
    [
      [4, 'tter'],
      [0, 'a le'],
      [2, 'lett'],
      [4, 'tter'],
    ],
    'a letter',
  ],
  [
    'leave a hole',
    [
      [0, 'a le'],
      [1024 ** 3 - 8, 'tter'],
    ],
    null,
  ],
  ['lack the beginning', [[4, 'tter']], null],
])('parts that %s count by what they cover', async (_what, parts, content) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { uploadId } = (await phone.call('POST', '/upload/init', { originalName: 'Letter.txt' })).json;
  for (const [offset, text] of parts) {
    const data = Buffer.from(text).toString('base64');
    expect((await phone.call('POST', '/upload/chunk', { uploadId, offset, data })).status).toBe(204);
  }
  const { status, json } = await phone.call('POST', '/upload/commit', { uploadId });
  // The phone sends it anew.
  expect(status).toBe(content ? 200 : 500);
  expect(stagedFiles()).toEqual([]);
  if (content) expect(await desktop.vault.read(String(json['documentId']))).toBe(content);
  else expect(desktop.vault.files()).toEqual([]);
});

it('a document that a phone encrypted is taken in with its cloud reading, and again after a lost answer', async () => {
  const { vault } = desktop;
  const { encrypted, document } = encryptedOnPhone('Policy 42');
  const metadataCore = {
    extractionSource: 'cloud_ai',
    source: 'manual_review',
    docType: 'Insurance',
    providerName: 'Acme Insurance',
    expiryDate: '2027-05-06',
  };
  const adopt = async () =>
    phone.call('POST', '/documents/adopt', {
      uploadId: await stage(encrypted),
      document,
      reading: { reader: 'cloud', metadataCore },
    });
  expect((await adopt()).json).toEqual({ ok: true, documentId: document.id, status: 'adopted' });
  expect((await adopt()).json).toMatchObject({ status: 'already_present' });
  expect(await vault.read(document.id)).toBe('Policy 42');
  expect(vault.store.getDocument(document.id)).toMatchObject({
    docType: 'Insurance',
    providerName: 'Acme Insurance',
    expiryDate: '2027-05-06',
    extractionSource: 'cloud_ai',
    reviewRequired: true,
    status: 'queued',
  });
  expect(vault.queued.map(({ documentId }) => documentId)).toEqual([document.id]);
  expect(vault.store.listDocumentFacts(document.id)).not.toEqual([]);

  vault.store.deleteDocument(document.id);
  vault.service.purgeDocument(document.id);
  expect((await adopt()).json).toMatchObject({ status: 'adopted' });
  expect(vault.store.db.value('SELECT COUNT(*) FROM document_deletions')).toBe(0);
});

it('a paper whose phone counts wrongly is taken in, and every other phone can still change it', async () => {
  const { store } = desktop;
  const { encrypted, document } = encryptedOnPhone('Policy 42');
  const far = { sequence: 1e12, deviceId: 'wrong', tier: 1 };
  const metadataCore = {
    extractionSource: 'cloud_ai',
    providerName: 'Acme',
    fieldProvenance: { providerName: far },
  };
  const adopted = await phone.call('POST', '/documents/adopt', {
    uploadId: await stage(encrypted),
    document: { ...document, deviceSeq: 1e12 },
    reading: { reader: 'cloud', metadataCore },
  });
  expect(adopted.json).toMatchObject({ status: 'adopted' });
  const stampOf = () => ({
    document: store.db.value('SELECT device_seq FROM documents'),
    field: membersOf(
      membersOf(
        store.getDocumentAnnotationByType(document.id, 'metadata_core_v1')?.content['fieldProvenance'],
      )['providerName'],
    )['sequence'],
  });
  expect(stampOf()).toEqual({ document: 0, field: 0 });

  // As an earlier build stored it.
  store.db.run('UPDATE documents SET device_seq = 1000000000000');
  store.upsertDocumentAnnotation(document.id, 'metadata_core_v1', metadataCore);
  mendFarStamps(store);
  expect(stampOf()).toEqual({ document: 0, field: 0 });
  const other = await desktop.pairPhone('other');
  const deletion = { documentId: document.id, deletedAt: new Date().toISOString(), deviceSeq: 4 };
  expect((await other.call('POST', '/documents/delete', { items: [deletion] })).json).toMatchObject({
    accepted: 1,
  });
});

it.each<[string, string, (sent: ReturnType<typeof encryptedOnPhone>) => object]>([
  [
    'a kind that nothing reads',
    'Invalid document: extension is not supported.',
    () => ({ extension: 'exe' }),
  ],
  ['a file of another content', 'The document did not arrive intact.', () => ({ sha256: 'a'.repeat(64) })],
  [
    'another vault’s key',
    "The document could not be opened with this vault's key.",
    () => ({ wrappedDek: Buffer.alloc(60).toString('base64') }),
  ],
  [
    'a changed file',
    "The document could not be opened with this vault's key.",
    ({ encrypted }) => {
      encrypted[0] = Number(encrypted[0]) ^ 1;
      return {};
    },
  ],
  ['no id', 'Invalid document: id must be a UUID.', () => ({ id: '../x' })],
])('a handed-over document with %s is refused, and leaves nothing behind', async (_what, error, change) => {
  const sent = encryptedOnPhone('Policy 42');
  const document = { ...sent.document, ...change(sent) };
  const answer = await phone.call('POST', '/documents/adopt', {
    uploadId: await stage(sent.encrypted),
    document,
  });
  expect(answer).toMatchObject({ status: 400, json: { error } });
  expect(desktop.vault.files()).toEqual([]);
});

it('an id that is in use is never taken over', async () => {
  const first = encryptedOnPhone('first');
  await phone.call('POST', '/documents/adopt', { uploadId: await stage(first.encrypted), ...first });
  const second = encryptedOnPhone('second', first.document.id);
  const answer = await phone.call('POST', '/documents/adopt', {
    uploadId: await stage(second.encrypted),
    document: second.document,
  });
  expect(answer.json).toEqual({ error: 'A different document already uses this id.' });
  expect(await desktop.vault.read(first.document.id)).toBe('first');
});
