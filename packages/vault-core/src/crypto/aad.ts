import { canonicalBytes, utf8 } from '../sync/catalog/canonical-json.ts';
import type { CryptoAdapter } from './adapter.ts';

/**
 * Associated data: the statement of a ciphertext's home that every seal under a key derived from the vault key
 * carries. A sealed value moved to another row, half, record type or vault does not open.
 *
 * The names of components, record types and parts are bytes of stored seals: they never change their meaning.
 */

/** Catalogue sync records. */
export const COMPONENT_CATALOGUE = 'catalogue-v1';
/** Cipher suite 3 of vault data. */
export const COMPONENT_VAULT = 'vault-v3';

export interface AadContext {
  component: string;
  vaultId: string;
  recordType: string;
  /** The values of the record's key, in the order of the key. */
  primaryKey: readonly string[];
  /** Only for record types that are sealed in parts. */
  part?: string | null;
  /** The catalogue's history generation; left out of the bytes of records that are not bound to one. */
  generation?: string | null;
}

/** What a component says of a record type of its own. */
export interface RecordTypeDeclaration {
  generation?: boolean;
  parts?: readonly string[];
}

export interface RecordTypeRule {
  generation: boolean;
  parts: readonly string[] | null;
}

const NAME = /^[a-z][a-z0-9_]*$/;

const registry = new Map<string, Map<string, RecordTypeRule>>([
  [COMPONENT_CATALOGUE, new Map()],
  [COMPONENT_VAULT, new Map()],
]);

registerRecordTypes(COMPONENT_VAULT, {
  credential: { parts: ['open', 'secret'] },
  document_key: {},
});

/**
 * Makes record types known to `buildAad`. Registering the same rule again does nothing; another rule for a
 * known name throws. Names before a refused entry stay registered.
 */
export function registerRecordTypes(
  component: string,
  types: Readonly<Record<string, RecordTypeDeclaration>>,
): void {
  const known = recordTypesOf(component);
  for (const [name, declared] of Object.entries(types ?? {})) {
    if (!NAME.test(name)) throw new TypeError(`bad record type name "${name}"`);
    const rule: RecordTypeRule = {
      generation: Boolean(declared.generation),
      parts: checkedParts(name, declared),
    };
    const registered = known.get(name);
    if (!registered) known.set(name, rule);
    else if (!isSameRule(registered, rule)) {
      throw new TypeError(`record type "${name}" is already registered with another rule`);
    }
  }
}

/** A copy of the registry: component, then record type, then its rule. */
export function registeredRecordTypes(): Record<string, Record<string, RecordTypeRule>> {
  return Object.fromEntries(
    Array.from(registry, ([component, types]) => [component, structuredClone(Object.fromEntries(types))]),
  );
}

export function isGenerationBound(component: string, recordType: string): boolean {
  return registry.get(component)?.get(recordType)?.generation ?? false;
}

/**
 * The associated-data bytes of one seal or open: equal for two contexts only when every member is equal.
 * Throws when the registry does not describe the context exactly, which is a mistake of the calling code.
 */
export function buildAad(context: AadContext): Uint8Array {
  const { component, vaultId, recordType, primaryKey, part, generation } = context ?? {};
  const types = recordTypesOf(component);
  if (!isText(vaultId)) throw new TypeError('seal needs a vaultId');

  const rule = types.get(recordType);
  if (!rule) {
    const family = component === COMPONENT_CATALOGUE ? 'catalogue' : component;
    throw new TypeError(`unknown ${family} record type "${recordType}"`);
  }
  if (!Array.isArray(primaryKey) || primaryKey.length === 0) {
    throw new TypeError('seal needs a primaryKey array');
  }
  if (!primaryKey.every(isText)) {
    throw new TypeError('every primaryKey element must be a non-empty string');
  }

  const home: Record<string, unknown> = { component, vaultId, recordType, primaryKey };
  if (rule.parts) {
    if (!rule.parts.includes(part ?? '')) {
      throw new TypeError(`${recordType} needs a part (${rule.parts.join(' | ')}), got "${part}"`);
    }
    home.part = part;
  } else if (part !== undefined && part !== null) {
    throw new TypeError(`${recordType} records have no parts`);
  }
  if (rule.generation) {
    if (!isText(generation)) throw new TypeError(`${recordType} records are bound to a generation`);
    home.generation = generation;
  }
  return canonicalBytes(home);
}

/** The tables that passed the self-test in this process. */
const verifiedAdapters = new WeakSet<object>();

/**
 * Refuses a table whose AES-GCM ignores associated data: it would seal without binding anything to its place.
 * The test runs once for each table.
 */
export function assertBindsAad(
  adapter: Pick<CryptoAdapter, 'randomBytes' | 'aesGcmSeal' | 'aesGcmOpen'>,
): void {
  if (verifiedAdapters.has(adapter)) return;
  const key = adapter.randomBytes(32);
  const iv = adapter.randomBytes(12);
  const sealed = adapter.aesGcmSeal({ plaintext: utf8('aad-self-test'), key, iv, aad: utf8('a') });
  if (opens(() => adapter.aesGcmOpen({ ...sealed, key, iv, aad: utf8('b') }))) {
    throw new Error('sealing refused: this AES-GCM adapter ignores associated data');
  }
  verifiedAdapters.add(adapter);
}

function opens(open: () => unknown): boolean {
  try {
    open();
    return true;
  } catch {
    return false;
  }
}

function recordTypesOf(component: string): Map<string, RecordTypeRule> {
  const types = registry.get(component);
  if (!types) throw new TypeError(`unknown AAD component "${component}"`);
  return types;
}

function checkedParts(recordType: string, { parts }: RecordTypeDeclaration): readonly string[] | null {
  if (!parts) return null;
  const isSound =
    parts.length > 0 && parts.every((part) => NAME.test(part)) && new Set(parts).size === parts.length;
  if (!isSound) throw new TypeError(`bad parts for record type "${recordType}"`);
  return [...parts];
}

function isSameRule(one: RecordTypeRule, other: RecordTypeRule): boolean {
  // Part names hold no comma, so the joined texts are equal only for equal lists.
  return one.generation === other.generation && one.parts?.join() === other.parts?.join();
}

function isText(value: unknown): value is string {
  return typeof value === 'string' && value !== '';
}
