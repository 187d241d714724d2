import { describe, expect, it } from 'vitest';
import {
  type AdmissionResult,
  compareUtf8,
  isId,
  isUuid,
  validateBatch,
  validateDocumentOperation,
  validateOperation,
} from './admission.ts';
import type { Command, EntityKind, EntityRef } from './operations.ts';

const uuid = (number: number) => `00000000-0000-4000-8000-${String(number).padStart(12, '0')}`;
const ref = <Kind extends EntityKind>(kind: Kind, entityId = 'e', life = 1): EntityRef<Kind> => ({
  kind,
  entityId,
  incarnationId: uuid(life),
});
const stamp = { deviceSeq: '5', originDeviceId: 'phone' };
const stamped = <Value>(value: Value) => ({ stamp, value });
const digest = 'ab'.repeat(32);

const operation = (command: object, change: object = {}) => ({
  schemaVersion: 1,
  capabilityVersion: 1,
  vaultId: 'vault',
  authorityGeneration: uuid(90),
  originDeviceId: 'phone',
  operationId: uuid(91),
  deviceSeq: '5',
  command,
  dependencies: [],
  expected: [],
  extensions: {},
  ...change,
});

const folder = ref('folder');
const collection = ref('collection');
const document = ref('document');
const expected = (effect: object) => ({ effect, revision: '1' });
const liveDocument = { expected: [expected({ type: 'live', target: document })] };
const fieldOf = (field: string) => expected({ type: 'field', field, target: folder, valueDigest: digest });

const createFolder: Command<'folder.create'> = {
  type: 'folder.create',
  target: folder,
  name: stamped('Car'),
  parent: stamped(null),
};
const patchFolder = (changes: object) => ({ type: 'folder.patch', target: folder, changes });
const trash = { type: 'document.trash', target: document };
const manifestOf = (entries: object[], count = entries.length) => ({ count, entries, sha256: digest });
const entry = (id: string, parent: string | null = null) => ({
  folder: ref('folder', id),
  parent: parent === null ? null : ref('folder', parent),
});
const deleteFolder = (observedSubtree: object, target = folder) => ({
  type: 'folder.delete',
  target,
  observedSubtree,
});
const restore = (entityId: string) => ({
  deletionId: uuid(4),
  parent: null,
  previous: ref('folder', entityId, 1),
  target: ref('folder', entityId, 2),
});

/** "ok", or what is refused and where. */
function told(result: AdmissionResult): string {
  if (result.ok) return 'ok';
  return `${result.level === 'envelope' ? result.code : result.reason} ${result.path}`;
}

describe('an operation', () => {
  it.each<[string, object, string]>([
    ['whole', {}, 'ok'],
    ['a version as text', { schemaVersion: '1' }, 'INVALID_REQUEST version'],
    ['a sequence of 0', { deviceSeq: '0' }, 'INVALID_REQUEST deviceSeq'],
    ['an unknown member', { more: 1 }, 'INVALID_REQUEST operation'],
    ['what has no canonical text', { extensions: { a: 1.5 } }, 'INVALID_REQUEST operation'],
    ['too many bytes', { extensions: { a: 'a'.repeat(65_536) } }, 'LIMIT_EXCEEDED operation'],
    ['extensions at the limit', { extensions: { a: 'a'.repeat(8184) } }, 'ok'],
    ['extensions beyond it', { extensions: { a: 'a'.repeat(8185) } }, 'limit_exceeded extensions'],
    [
      'a dependency on itself',
      {
        dependencies: [
          {
            operation: { originDeviceId: 'phone', operationId: uuid(91) },
            requiredEffect: { type: 'live', target: folder },
          },
        ],
      },
      'invalid_command dependencies[0].operation',
    ],
    [
      'two expectations of one lifetime',
      {
        expected: [
          expected({ type: 'live', target: folder }),
          expected({ type: 'deleted', target: folder, deletionId: uuid(1) }),
        ],
      },
      'invalid_command expected[1]',
    ],
  ])('with %s', (_, change, answer) => {
    expect(told(validateOperation(operation(createFolder, change)))).toBe(answer);
  });

  it('belongs to its vault and generation', () => {
    const context = { vaultId: 'other', authorityGeneration: uuid(90) };
    expect(told(validateOperation(operation(createFolder), context))).toBe('INVALID_REQUEST context');
  });
});

describe('a command', () => {
  it.each<[string, object, object, string]>([
    [
      'an unnormalised name',
      { ...createFolder, name: stamped('a ') },
      {},
      'invalid_command command.name.value',
    ],
    [
      "another edit's stamp",
      { ...createFolder, name: { stamp: { ...stamp, deviceSeq: '6' }, value: 'a' } },
      {},
      'invalid_clock command.name.stamp',
    ],
    ['one changed field', patchFolder({ name: stamped('a') }), {}, 'ok'],
    [
      'a field it does not have',
      patchFolder({ constructor: stamped('a') }),
      {},
      'invalid_command command.changes',
    ],
    [
      'two changed fields and one expectation',
      patchFolder({ name: stamped('a'), parent: stamped(null) }),
      { expected: [fieldOf('name')] },
      'invalid_command expected(parent)',
    ],
    [
      'two changed fields as they were seen',
      patchFolder({ name: stamped('a'), parent: stamped(null) }),
      { expected: [fieldOf('name'), fieldOf('parent')] },
      'ok',
    ],
    ['a subtree', deleteFolder(manifestOf([entry('e', 'above'), entry('f', 'e')])), {}, 'ok'],
    [
      'a subtree out of order',
      deleteFolder(manifestOf([entry('f', 'e'), entry('e')])),
      {},
      'invalid_command command.observedSubtree.entries[1].folder',
    ],
    [
      'two subtrees',
      deleteFolder(manifestOf([entry('e'), entry('f')])),
      {},
      'invalid_command command.observedSubtree.entries',
    ],
    [
      'a long list of folders',
      deleteFolder(manifestOf(Array.from({ length: 129 }, () => entry('e')))),
      {},
      'invalid_command command.observedSubtree.entries',
    ],
    [
      'more folders than a vault has',
      deleteFolder({ count: 10_001, sha256: digest, uploadId: uuid(1) }),
      {},
      'limit_exceeded command.observedSubtree.count',
    ],
    ['nothing to restore', { type: 'folder.restore', items: [] }, {}, 'invalid_command command.items'],
    [
      'too much to restore',
      { type: 'folder.restore', items: Array(257).fill(null) },
      {},
      'limit_exceeded command.items',
    ],
    [
      'one folder restored twice',
      { type: 'folder.restore', items: [restore('e'), restore('e')] },
      {},
      'invalid_command command.items[1].target',
    ],
    [
      'a description with a carriage return',
      {
        type: 'collection.patch',
        target: collection,
        changes: { description: stamped('a\r\nb') },
      },
      {},
      'invalid_command command.changes.description.value',
    ],
    [
      'a description of two lines',
      { type: 'collection.patch', target: collection, changes: { description: stamped('a\n\tb') } },
      {},
      'ok',
    ],
    [
      'extensions about a document',
      { type: 'membership.set', document, collection, choice: stamped('include') },
      { extensions: { a: 1 } },
      'invalid_command extensions',
    ],
    ['the life of a document', trash, liveDocument, 'invalid_command command.type'],
  ])('with %s', (_, command, change, answer) => {
    expect(told(validateOperation(operation(command, change)))).toBe(answer);
  });

  it('that ends a document names the lifetime it ends', () => {
    const other = { expected: [expected({ type: 'live', target: ref('document', 'e', 2) })] };
    const deleted = { expected: [expected({ type: 'deleted', target: document, deletionId: uuid(1) })] };
    const answers = [liveDocument, deleted, other, {}].map((change) =>
      told(validateDocumentOperation(operation(trash, change))),
    );
    expect(answers).toEqual(['ok', 'ok', ...Array(2).fill('invalid_command expected(lifetime)')]);
  });
});

describe('a batch', () => {
  const batch = (operations: object[]) => ({
    schemaVersion: 1,
    vaultId: 'vault',
    authorityGeneration: uuid(90),
    operations,
  });
  const numbered = (number: number, change: object = {}) =>
    operation(createFolder, { operationId: uuid(number), ...change });

  it('survives a refused command', () => {
    const admission = validateBatch(batch([operation(trash, liveDocument), numbered(1)]));
    expect(admission).toMatchObject({ ok: true, results: [{ ok: false, level: 'command' }, { ok: true }] });
  });

  it.each([
    [Array.from({ length: 33 }, (_, index) => numbered(index)), 'LIMIT_EXCEEDED batch.operations'],
    [[numbered(1), numbered(2), numbered(3, { vaultId: 'x' })], 'INVALID_REQUEST operations[2].context'],
    [[numbered(1), numbered(1)], 'INVALID_REQUEST operations[1]'],
    [[], 'INVALID_REQUEST batch'],
  ])('fails whole', (operations, answer) => {
    expect(told(validateBatch(batch(operations)) as AdmissionResult)).toBe(answer);
  });
});

it('knows identifiers', () => {
  expect(['é'.repeat(64), 'a b'].every(isId)).toBe(true);
  expect(['', `${'é'.repeat(64)}a`, 'a\u0085', 5].some(isId)).toBe(false);
  expect(isUuid(uuid(1))).toBe(true);
  expect([uuid(1).replace('4000', '1000'), 'ABCDEF00-0000-4000-8000-000000000000'].some(isUuid)).toBe(false);
});

it('orders texts by their UTF-8 bytes', () => {
  const texts = ['\u{10000}', 'ab', '\uffff', 'a', '\u{1f601}', '\u{1f600}', ''];
  expect(texts.sort(compareUtf8)).toEqual(['', 'a', 'ab', '\uffff', '\u{10000}', '\u{1f600}', '\u{1f601}']);
});
