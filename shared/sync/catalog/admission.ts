import { canonicalize, isPlainObject, utf8Length } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import { displayNameProblem, type NameProblem } from './kv-name-v1.ts';
import {
  BATCH_KEYS,
  CATALOGUE_COMMANDS,
  type CommandType,
  type Dependency,
  DOCUMENT_COMMANDS,
  DOCUMENT_SUBJECT,
  type Effect,
  type EntityKind,
  type EntityRef,
  type ExpectedEntry,
  FIELD_NAMES,
  LIMITS,
  type ManifestEntry,
  OPERATION_KEYS,
  type OperationRef,
  type RestoreItem,
  type Stamp,
} from './operations.ts';
import { isSeq, parseSeq } from './seq.ts';

/**
 * Whether an operation can be decided about at all, from its shape alone: no stored state is read here. Devices refuse what
 * they would send by the same rules. The order of the checks is part of them.
 */

export type EnvelopeCode = 'INVALID_REQUEST' | 'LIMIT_EXCEEDED';
export type CommandProblem = 'invalid_command' | 'invalid_clock' | 'limit_exceeded';

/** The operation has no identity that a decision could be recorded under. */
export interface EnvelopeFailure {
  readonly ok: false;
  readonly level: 'envelope';
  readonly code: EnvelopeCode;
  /** The first element that failed, for diagnosis. */
  readonly path: string;
}

/** The operation is known, and is refused for good. */
export interface CommandFailure {
  readonly ok: false;
  readonly level: 'command';
  readonly reason: CommandProblem;
  readonly path: string;
}

export type AdmissionResult = { readonly ok: true } | EnvelopeFailure | CommandFailure;
export type BatchAdmission =
  { readonly ok: true; readonly results: readonly AdmissionResult[] } | EnvelopeFailure;

/** What the operation has to carry: its batch's members, or the authority's own. */
export interface AdmissionContext {
  readonly vaultId: string;
  readonly authorityGeneration: string;
}

export type Admit = (operation: unknown, context?: AdmissionContext) => AdmissionResult;

export const validateOperation: Admit = (operation, context) => admit(operation, CATALOGUE_COMMANDS, context);

export const validateDocumentOperation: Admit = (operation, context) =>
  admit(operation, DOCUMENT_COMMANDS, context);

/** One operation that is refused doesn't fail its batch; one without an identity does. */
export function validateBatch(batch: unknown, validate: Admit = validateOperation): BatchAdmission {
  const isBatch =
    hasExactly(batch, BATCH_KEYS) &&
    batch.schemaVersion === 1 &&
    isId(batch.vaultId) &&
    isUuid(batch.authorityGeneration) &&
    Array.isArray(batch.operations) &&
    batch.operations.length > 0;
  if (!isBatch) return envelopeFailure('INVALID_REQUEST', 'batch');
  const operations = batch.operations as unknown[];
  if (operations.length > LIMITS.commandsPerBatch) {
    return envelopeFailure('LIMIT_EXCEEDED', 'batch.operations');
  }

  const context = {
    vaultId: batch.vaultId as string,
    authorityGeneration: batch.authorityGeneration as string,
  };
  const seen = new Set<string>();
  const results: AdmissionResult[] = [];
  for (const [index, operation] of operations.entries()) {
    const result = validate(operation, context);
    if (!result.ok && result.level === 'envelope') {
      return envelopeFailure(result.code, `operations[${index}].${result.path}`);
    }
    const { originDeviceId, operationId } = operation as OperationRef;
    const identity = canonicalize([originDeviceId, operationId]);
    if (seen.has(identity)) return envelopeFailure('INVALID_REQUEST', `operations[${index}]`);
    seen.add(identity);
    results.push(result);
  }
  return { ok: true, results };
}

export function isId(value: unknown): value is string {
  return (
    typeof value === 'string' &&
    value !== '' &&
    value.length <= LIMITS.idBytes &&
    utf8Length(value) <= LIMITS.idBytes &&
    !/\p{Cc}/u.test(value)
  );
}

export function isUuid(value: unknown): value is string {
  return (
    typeof value === 'string' &&
    /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/.test(value)
  );
}

/** The order of the texts' UTF-8 bytes, which isn't the one of their UTF-16 units. */
export function compareUtf8(one: string, other: string): number {
  let index = 0;
  while (index < one.length && index < other.length && one[index] === other[index]) index += 1;
  // A difference within a pair of surrogates is one of the characters that begin before it.
  if (index > 0 && isHighSurrogate(one.charCodeAt(index - 1))) index -= 1;
  return (one.codePointAt(index) ?? -1) - (other.codePointAt(index) ?? -1);
}

function isHighSurrogate(unit: number): boolean {
  return unit >= 0xd800 && unit <= 0xdbff;
}

/** Null for a name in its stored form. */
export function nameShapeProblem(name: unknown): NameProblem | null {
  return displayNameProblem(name);
}

/** What an effect is about, whatever it expects of it. */
export function effectIdentity(effect: Effect): string {
  if (effect.type === 'membership') {
    return canonicalize({ t: 'membership', document: effect.document, collection: effect.collection });
  }
  if (effect.type === 'field') {
    return canonicalize({ t: 'field', target: effect.target, field: effect.field });
  }
  return canonicalize({ t: 'lifetime', target: effect.target });
}

/** Throws unless the entries are one tree below `target`, in their order. */
export function checkManifestEntries(entries: readonly unknown[], target: EntityRef, path: string): void {
  const folders = new Set<string>();
  let previous: EntityRef | undefined;
  for (const [index, entry] of entries.entries()) {
    const place = `${path}[${index}]`;
    const { folder, parent } = members(entry, ['folder', 'parent'], place);
    checkRef(folder, 'folder', `${place}.folder`);
    if (parent !== null) checkRef(parent, 'folder', `${place}.parent`);
    const isNext = !previous || compareRefs(previous, folder) < 0;
    if (folders.has(folder.entityId) || !isNext) throw invalid(`${place}.folder`);
    folders.add(folder.entityId);
    previous = folder;
  }
  const roots = (entries as readonly ManifestEntry[]).filter(
    ({ parent }) => parent === null || !folders.has(parent.entityId),
  );
  if (roots.length !== 1 || !isSameLifetime(roots[0]?.folder, target)) throw invalid(path);
}

function compareRefs(one: EntityRef, other: EntityRef): number {
  return compareUtf8(one.entityId, other.entityId) || compareUtf8(one.incarnationId, other.incarnationId);
}

/** What ends an admission. */
class Invalid extends Error {
  override readonly name = 'Invalid';
  readonly failure: EnvelopeFailure | CommandFailure;

  constructor(failure: EnvelopeFailure | CommandFailure) {
    const code = failure.level === 'envelope' ? failure.code : failure.reason;
    super(`${code} at ${failure.path || '<root>'}`);
    this.failure = failure;
  }
}

function envelopeFailure(code: EnvelopeCode, path: string): EnvelopeFailure {
  return { ok: false, level: 'envelope', code, path };
}

function invalid(path: string, reason: CommandProblem = 'invalid_command'): Invalid {
  return new Invalid({ ok: false, level: 'command', reason, path });
}

function admit(
  operation: unknown,
  commands: readonly CommandType[],
  context: AdmissionContext | undefined,
): AdmissionResult {
  try {
    const envelope = checkEnvelope(operation, context);
    if (!isOneOf(commands, envelope.command.type)) throw invalid('command.type');
    checkRelations(envelope);
    COMMAND_CHECKS[envelope.command.type as CommandType](envelope.command, envelope);
    return { ok: true };
  } catch (error) {
    if (error instanceof Invalid) return error.failure;
    throw error;
  }
}

/** An operation whose common members are sound. */
interface Envelope extends OperationRef, Stamp {
  readonly command: Members & { readonly type: string };
  readonly dependencies: readonly unknown[];
  readonly expected: readonly unknown[];
  readonly extensions: Members;
}

type Members = Readonly<Record<string, unknown>>;

function checkEnvelope(operation: unknown, context: AdmissionContext | undefined): Envelope {
  const demand = (isSound: boolean, path: string) => {
    if (!isSound) throw new Invalid(envelopeFailure('INVALID_REQUEST', path));
  };
  if (!hasExactly(operation, OPERATION_KEYS)) {
    throw new Invalid(envelopeFailure('INVALID_REQUEST', 'operation'));
  }
  const { command, deviceSeq } = operation;
  demand(operation.schemaVersion === 1 && operation.capabilityVersion === 1, 'version');
  demand(isId(operation.vaultId), 'vaultId');
  demand(isUuid(operation.authorityGeneration), 'authorityGeneration');
  demand(isId(operation.originDeviceId), 'originDeviceId');
  demand(isUuid(operation.operationId), 'operationId');
  demand(isSeq(deviceSeq) && parseSeq(deviceSeq) >= 1, 'deviceSeq');
  demand(isPlainObject(command) && typeof command.type === 'string', 'command');
  demand(Array.isArray(operation.dependencies), 'dependencies');
  demand(Array.isArray(operation.expected), 'expected');
  demand(isPlainObject(operation.extensions), 'extensions');
  if (context) {
    const isOfContext =
      operation.vaultId === context.vaultId && operation.authorityGeneration === context.authorityGeneration;
    demand(isOfContext, 'context');
  }
  const size = canonicalSize(operation);
  demand(size !== null, 'operation');
  if (size !== null && size > LIMITS.operationBytes) {
    throw new Invalid(envelopeFailure('LIMIT_EXCEEDED', 'operation'));
  }
  return operation as unknown as Envelope;
}

/** The bytes of a value's canonical text, or null when it has none. */
function canonicalSize(value: unknown): number | null {
  try {
    return utf8Length(canonicalize(value));
  } catch {
    return null;
  }
}

function checkRelations(operation: Envelope): void {
  checkDependencies(operation);
  checkExpected(operation);
  if (utf8Length(canonicalize(operation.extensions)) > LIMITS.extensionBytes) {
    throw invalid('extensions', 'limit_exceeded');
  }
  if (isOneOf(DOCUMENT_SUBJECT, operation.command.type) && Object.keys(operation.extensions).length > 0) {
    throw invalid('extensions');
  }
}

function checkDependencies(operation: Envelope): void {
  const { dependencies } = operation;
  if (dependencies.length > LIMITS.dependenciesPerCommand) throw invalid('dependencies', 'limit_exceeded');
  const seen = new Set<string>();
  for (const [index, entry] of dependencies.entries()) {
    const path = `dependencies[${index}]`;
    const dependency = members(entry, ['operation', 'requiredEffect'], path) as unknown as Dependency;
    checkOperationRef(dependency.operation, `${path}.operation`);
    const { originDeviceId, operationId } = dependency.operation;
    if (originDeviceId === operation.originDeviceId && operationId === operation.operationId) {
      throw invalid(`${path}.operation`);
    }
    checkEffect(dependency.requiredEffect, `${path}.requiredEffect`);
    const identity = canonicalize(dependency);
    if (seen.has(identity)) throw invalid(path);
    seen.add(identity);
  }
}

function checkExpected({ expected }: Envelope): void {
  if (expected.length > LIMITS.expectedPerCommand) throw invalid('expected', 'limit_exceeded');
  const seen = new Set<string>();
  for (const [index, entry] of expected.entries()) {
    const path = `expected[${index}]`;
    const { effect, revision } = members(entry, ['effect', 'revision'], path) as unknown as ExpectedEntry;
    checkEffect(effect, `${path}.effect`);
    if (isPlainObject(revision)) {
      const { fromOperation } = members(revision, ['fromOperation'], `${path}.revision`);
      checkOperationRef(fromOperation, `${path}.revision.fromOperation`);
    } else if (!isSeq(revision)) {
      throw invalid(`${path}.revision`);
    }
    const identity = effectIdentity(effect);
    if (seen.has(identity)) throw invalid(path);
    seen.add(identity);
  }
}

function checkOperationRef(value: unknown, path: string): void {
  const { originDeviceId, operationId } = members(value, ['originDeviceId', 'operationId'], path);
  if (!isId(originDeviceId)) throw invalid(`${path}.originDeviceId`);
  if (!isUuid(operationId)) throw invalid(`${path}.operationId`);
}

function checkEffect(value: unknown, path: string): void {
  if (!isPlainObject(value)) throw invalid(path);
  switch (value.type) {
    case 'live':
      checkAnyRef(members(value, ['target', 'type'], path).target, `${path}.target`);
      return;
    case 'deleted': {
      const { target, deletionId } = members(value, ['deletionId', 'target', 'type'], path);
      checkAnyRef(target, `${path}.target`);
      checkUuid(deletionId, `${path}.deletionId`);
      return;
    }
    case 'field': {
      const effect = members(value, ['field', 'target', 'type', 'valueDigest'], path);
      checkAnyRef(effect.target, `${path}.target`);
      if (!isOneOf(FIELD_NAMES, effect.field)) throw invalid(`${path}.field`);
      checkHexDigest(effect.valueDigest, `${path}.valueDigest`);
      return;
    }
    case 'membership': {
      const effect = members(value, ['choice', 'collection', 'document', 'type'], path);
      checkRef(effect.document, 'document', `${path}.document`);
      checkRef(effect.collection, 'collection', `${path}.collection`);
      checkChoice(effect.choice, `${path}.choice`);
      return;
    }
    default:
      throw invalid(`${path}.type`);
  }
}

type CommandCheck = (command: Members, operation: Envelope) => void;

const COMMAND_CHECKS: Readonly<Record<CommandType, CommandCheck>> = {
  'folder.create': (command, operation) => {
    const { target, name, parent } = commandMembers(command, ['name', 'parent', 'target']);
    checkRef(target, 'folder', 'command.target');
    checkStamped(name, operation, 'command.name', FOLDER_FIELDS.name);
    checkStamped(parent, operation, 'command.parent', FOLDER_FIELDS.parent);
  },
  'folder.patch': (command, operation) => checkPatch(command, operation, 'folder', FOLDER_FIELDS),
  'folder.delete': (command) => {
    const { target, observedSubtree } = commandMembers(command, ['observedSubtree', 'target']);
    checkRef(target, 'folder', 'command.target');
    checkManifest(observedSubtree, target, 'command.observedSubtree');
  },
  'folder.restore': (command) => checkRestoreItems(commandMembers(command, ['items']).items),
  'collection.create': (command, operation) => {
    const { target, ...fields } = commandMembers(command, ['description', 'name', 'pinned', 'target']);
    checkRef(target, 'collection', 'command.target');
    checkStamped(fields.name, operation, 'command.name', COLLECTION_FIELDS.name);
    checkStamped(fields.description, operation, 'command.description', COLLECTION_FIELDS.description);
    checkStamped(fields.pinned, operation, 'command.pinned', COLLECTION_FIELDS.pinned);
  },
  'collection.patch': (command, operation) => checkPatch(command, operation, 'collection', COLLECTION_FIELDS),
  'collection.delete': (command) =>
    checkRef(commandMembers(command, ['target']).target, 'collection', 'command.target'),
  'collection.restore': (command) => {
    checkRestoration(command, 'collection');
  },
  'document.file': (command, operation) => {
    const { target, folder } = commandMembers(command, ['folder', 'target']);
    checkRef(target, 'document', 'command.target');
    checkStamped(folder, operation, 'command.folder', checkFolderOrRoot);
  },
  'membership.set': (command, operation) => {
    const { document, collection, choice } = commandMembers(command, ['choice', 'collection', 'document']);
    checkRef(document, 'document', 'command.document');
    checkRef(collection, 'collection', 'command.collection');
    checkStamped(choice, operation, 'command.choice', checkChoice);
  },
  'membership.transfer': (command, operation) => {
    const transfer = commandMembers(command, ['destination', 'document', 'source', 'stamp']);
    checkRef(transfer.document, 'document', 'command.document');
    checkRef(transfer.source, 'collection', 'command.source');
    checkRef(transfer.destination, 'collection', 'command.destination');
    checkStamp(transfer.stamp, operation, 'command.stamp');
  },
  'document.trash': checkDocumentEnd,
  'document.purge': checkDocumentEnd,
  'document.restore': (command, operation) =>
    checkLifetimeExpected(checkRestoration(command, 'document'), operation),
  'document.register': (command) => {
    const { target, mutationSha256 } = commandMembers(command, ['mutationSha256', 'target']);
    checkRef(target, 'document', 'command.target');
    checkHexDigest(mutationSha256, 'command.mutationSha256');
  },
};

type ValueCheck = (value: unknown, path: string) => void;

const FOLDER_FIELDS: Readonly<Record<string, ValueCheck>> & Record<'name' | 'parent', ValueCheck> = {
  name: checkName,
  parent: checkFolderOrRoot,
};

const COLLECTION_FIELDS: Readonly<Record<string, ValueCheck>> &
  Record<'name' | 'description' | 'pinned', ValueCheck> = {
  name: checkName,
  description: checkDescription,
  pinned: (value, path) => {
    if (typeof value !== 'boolean') throw invalid(path);
  },
};

/** Of several fields that change together, each has to be as the sender saw it. */
function checkPatch(
  command: Members,
  operation: Envelope,
  kind: 'folder' | 'collection',
  fields: Readonly<Record<string, ValueCheck>>,
): void {
  const { target, changes } = commandMembers(command, ['changes', 'target']);
  checkRef(target, kind, 'command.target');
  const changed = isPlainObject(changes) ? Object.entries(changes) : [];
  if (changed.length === 0) throw invalid('command.changes');
  for (const [field, value] of changed) {
    const check = Object.hasOwn(fields, field) ? fields[field] : undefined;
    if (!check) throw invalid('command.changes');
    checkStamped(value, operation, `command.changes.${field}`, check);
  }
  if (changed.length < 2) return;
  for (const [field] of changed) {
    const isExpected = (operation.expected as readonly ExpectedEntry[]).some(
      ({ effect }) =>
        effect.type === 'field' && effect.field === field && isSameLifetime(effect.target, target),
    );
    if (!isExpected) throw invalid(`expected(${field})`);
  }
}

function checkDocumentEnd(command: Members, operation: Envelope): void {
  const { target } = commandMembers(command, ['target']);
  checkRef(target, 'document', 'command.target');
  checkLifetimeExpected(target, operation);
}

function checkLifetimeExpected(document: EntityRef, { expected }: Envelope): void {
  const isExpected = (expected as readonly ExpectedEntry[]).some(
    ({ effect }) =>
      (effect.type === 'live' || effect.type === 'deleted') &&
      effect.target.kind === 'document' &&
      isSameLifetime(effect.target, document),
  );
  if (!isExpected) throw invalid('expected(lifetime)');
}

/** Gives the lifetime that ended. */
function checkRestoration(command: Members, kind: EntityKind): EntityRef {
  const { previous, target, deletionId } = commandMembers(command, ['deletionId', 'previous', 'target']);
  checkRestorePair(previous, target, kind, 'command');
  checkUuid(deletionId, 'command.deletionId');
  return previous as EntityRef;
}

function checkRestorePair(previous: unknown, target: unknown, kind: EntityKind, path: string): void {
  checkRef(previous, kind, `${path}.previous`);
  checkRef(target, kind, `${path}.target`);
  if (previous.entityId !== target.entityId || previous.incarnationId === target.incarnationId) {
    throw invalid(`${path}.target`);
  }
}

function checkRestoreItems(items: unknown): void {
  if (!Array.isArray(items) || items.length === 0) throw invalid('command.items');
  if (items.length > LIMITS.restoreItems) throw invalid('command.items', 'limit_exceeded');
  const restored = new Set<string>();
  for (const [index, entry] of items.entries()) {
    const path = `command.items[${index}]`;
    const item = members(entry, ['deletionId', 'parent', 'previous', 'target'], path);
    checkRestorePair(item.previous, item.target, 'folder', path);
    checkUuid(item.deletionId, `${path}.deletionId`);
    checkFolderOrRoot(item.parent, `${path}.parent`);
    const { entityId } = (item as unknown as RestoreItem).target;
    if (restored.has(entityId)) throw invalid(`${path}.target`);
    restored.add(entityId);
  }
}

function checkManifest(value: unknown, target: EntityRef, path: string): void {
  const isInline = isPlainObject(value) && Object.hasOwn(value, 'entries');
  const form = isInline ? 'entries' : 'uploadId';
  const manifest = members(value, ['count', 'sha256', form], path);
  checkHexDigest(manifest.sha256, `${path}.sha256`);
  const count = manifest.count as number;
  if (!Number.isInteger(count) || count < 1) throw invalid(`${path}.count`);
  if (count > LIMITS.subtreeNodes) throw invalid(`${path}.count`, 'limit_exceeded');
  if (!isInline) {
    checkUuid(manifest.uploadId, `${path}.uploadId`);
    return;
  }
  const { entries } = manifest;
  if (!Array.isArray(entries) || entries.length !== count || count > LIMITS.inlineManifestEntries) {
    throw invalid(`${path}.entries`);
  }
  checkManifestEntries(entries, target, `${path}.entries`);
}

/** The operation's own actor and sequence stamp every field that it changes. */
function checkStamped(value: unknown, operation: Envelope, path: string, check: ValueCheck): void {
  const field = members(value, ['stamp', 'value'], path);
  checkStamp(field.stamp, operation, `${path}.stamp`);
  check(field.value, `${path}.value`);
}

function checkStamp(value: unknown, operation: Envelope, path: string): void {
  const stamp = members(value, ['deviceSeq', 'originDeviceId'], path);
  if (stamp.originDeviceId !== operation.originDeviceId || stamp.deviceSeq !== operation.deviceSeq) {
    throw invalid(path, 'invalid_clock');
  }
}

function checkAnyRef(value: unknown, path: string): void {
  const kind = isPlainObject(value) ? value.kind : undefined;
  if (!isOneOf(['folder', 'collection', 'document'] as const, kind)) throw invalid(`${path}.kind`);
  checkRef(value, kind, path);
}

function checkRef(value: unknown, kind: EntityKind, path: string): asserts value is EntityRef {
  const ref = members(value, ['entityId', 'incarnationId', 'kind'], path);
  if (ref.kind !== kind) throw invalid(`${path}.kind`);
  if (!isId(ref.entityId)) throw invalid(`${path}.entityId`);
  checkUuid(ref.incarnationId, `${path}.incarnationId`);
}

function checkFolderOrRoot(value: unknown, path: string): void {
  if (value !== null) checkRef(value, 'folder', path);
}

function checkName(value: unknown, path: string): void {
  if (nameShapeProblem(value)) throw invalid(path);
}

function checkDescription(value: unknown, path: string): void {
  if (value === null) return;
  const isSound =
    typeof value === 'string' &&
    utf8Length(value) <= LIMITS.descriptionBytes &&
    !/\p{Cc}/u.test(value.replaceAll(/[\n\t]/g, ''));
  if (!isSound) throw invalid(path);
}

function checkChoice(value: unknown, path: string): void {
  if (!isOneOf(['include', 'exclude', 'inherit'] as const, value)) throw invalid(path);
}

function checkUuid(value: unknown, path: string): void {
  if (!isUuid(value)) throw invalid(path);
}

function checkHexDigest(value: unknown, path: string): void {
  if (typeof value !== 'string' || !/^[0-9a-f]{64}$/.test(value)) throw invalid(path);
}

function isSameLifetime(one: EntityRef | undefined, other: EntityRef): boolean {
  return one?.entityId === other.entityId && one.incarnationId === other.incarnationId;
}

function isOneOf<Value>(values: readonly Value[], value: unknown): value is Value {
  return values.includes(value as Value);
}

/** The members of an object that has exactly these. */
function members<Name extends string>(
  value: unknown,
  names: readonly Name[],
  path: string,
): Readonly<Record<Name, unknown>> {
  if (!hasExactly(value, names)) throw invalid(path);
  return value;
}

function commandMembers<Name extends string>(command: Members, names: readonly Name[]) {
  return members(command, ['type', ...names], 'command');
}

function hasExactly<Name extends string>(
  value: unknown,
  names: readonly Name[],
): value is Readonly<Record<Name, unknown>> {
  return (
    isPlainObject(value) &&
    Object.keys(value).length === names.length &&
    names.every((name) => Object.hasOwn(value, name))
  );
}
