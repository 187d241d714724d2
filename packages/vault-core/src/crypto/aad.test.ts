/*
 * Tests how the associated data of a seal is built or refused, the registry of record types behind
 * it, and the self-test of AES-GCM adapters. The registry belongs to the imported module and keeps
 * what is registered, so the types added at the top serve all the tests below. The `buildAad`
 * cases vary two base contexts, while the adapter tests wrap the Node adapter in objects of their
 * own.
 */
import { describe, expect, it, vi } from 'vitest';
import { nodeAdapter } from '../node/adapter.ts';
import {
  type AadContext,
  assertBindsAad,
  buildAad,
  COMPONENT_CATALOGUE,
  COMPONENT_VAULT,
  isGenerationBound,
  registeredRecordTypes,
  registerRecordTypes,
} from './aad.ts';

// Has to run before any catalogue context is built, as `buildAad` refuses unregistered types. One
// type is bound to a generation and the other is not.
registerRecordTypes(COMPONENT_CATALOGUE, { test_live: {}, test_event: { generation: true } });

const credential: AadContext = {
  component: COMPONENT_VAULT,
  vaultId: 'v',
  recordType: 'credential',
  primaryKey: ['a', 'b'],
  part: 'open',
};
const live: AadContext = {
  component: COMPONENT_CATALOGUE,
  vaultId: 'v',
  recordType: 'test_live',
  primaryKey: ['a'],
};
const textOf = (context: AadContext) => Buffer.from(buildAad(context)).toString();

describe('buildAad', () => {
  it('states the whole home of a ciphertext', () => {
    // The exact text matters: it is part of what stored seals were made with, so other bytes would
    // leave them unopenable. The keys come out sorted, not in the order in which `buildAad` sets
    // them.
    expect(textOf(credential)).toBe(
      '{"component":"vault-v3","part":"open","primaryKey":["a","b"],"recordType":"credential","vaultId":"v"}',
    );
    expect(textOf({ ...live, recordType: 'test_event', generation: 'g' })).toContain('"generation":"g"');
  });

  it('gives a live record the same bytes in every generation', () => {
    // A generation given for a type that is not bound to one is left out, not refused.
    expect(textOf({ ...live, generation: 'g' })).toBe(textOf(live));
  });

  // Each change is laid over `credential`, whose part `open` stays unless replaced. That is why
  // `document_key` is refused here, and why the last case sets the part to null: otherwise the
  // part would be refused before the generation is looked at. The name `constructor` is unknown
  // because the registry is made of maps, which find no inherited names.
  it.each<[object, string]>([
    [{ component: 'vault-v2' }, 'unknown AAD component "vault-v2"'],
    [{ vaultId: '' }, 'seal needs a vaultId'],
    [{ recordType: 'constructor' }, 'unknown vault-v3 record type "constructor"'],
    [{ component: COMPONENT_CATALOGUE }, 'unknown catalogue record type "credential"'],
    [{ primaryKey: [] }, 'seal needs a primaryKey array'],
    [{ primaryKey: 'a' }, 'seal needs a primaryKey array'],
    [{ primaryKey: ['a', 3] }, 'every primaryKey element must be a non-empty string'],
    [{ primaryKey: ['\ud800'] }, 'lone surrogate'],
    [{ part: 'other' }, 'credential needs a part (open | secret), got "other"'],
    [{ recordType: 'document_key' }, 'document_key records have no parts'],
    [{ ...live, recordType: 'test_event', part: null }, 'test_event records are bound to a generation'],
  ])('refuses %j', (change, message) => {
    expect(() => buildAad({ ...credential, ...change })).toThrow(message);
  });

  it('takes a null part for none', () => {
    expect(textOf({ ...credential, recordType: 'document_key', part: null })).not.toContain('part');
  });
});

describe('registerRecordTypes', () => {
  // The order of parts belongs to the rule, so the same two names reversed count as another one. A
  // comma in a part name is refused because rules are compared by their joined parts: `a,b` would
  // look like `a` and `b`. The name `half` can be used repeatedly, as its parts are checked before
  // anything is stored.
  it.each<[string, object, string]>([
    ['credential', { parts: ['secret', 'open'] }, '"credential" is already registered with another rule'],
    ['credential', { parts: ['open', 'secret'], generation: true }, 'already registered'],
    ['credential', {}, 'already registered'],
    ['Credential', {}, 'bad record type name "Credential"'],
    ['2fa', {}, 'bad record type name "2fa"'],
    ['half', { parts: [] }, 'bad parts for record type "half"'],
    ['half', { parts: ['a', 'a'] }, 'bad parts for record type "half"'],
    ['half', { parts: ['a,b'] }, 'bad parts for record type "half"'],
  ])('refuses %s with %j', (name, spec, message) => {
    expect(() => registerRecordTypes(COMPONENT_VAULT, { [name]: spec })).toThrow(message);
  });

  it('takes an equal rule again, and hands out only copies of the registry', () => {
    registerRecordTypes(COMPONENT_VAULT, { credential: { parts: ['open', 'secret'] } });
    const copy = registeredRecordTypes();
    expect(copy[COMPONENT_VAULT]?.credential).toEqual({ generation: false, parts: ['open', 'secret'] });
    // Deletes from the copy only; the next call still finds the type in the registry.
    delete copy[COMPONENT_VAULT]?.credential;
    expect(registeredRecordTypes()[COMPONENT_VAULT]).toHaveProperty('credential');
  });

  it('knows which types are bound to a generation', () => {
    expect(isGenerationBound(COMPONENT_CATALOGUE, 'test_event')).toBe(true);
    expect(isGenerationBound(COMPONENT_CATALOGUE, 'test_live')).toBe(false);
    // An unknown component gives false here, where `buildAad` throws.
    expect(isGenerationBound('other', 'test_event')).toBe(false);
  });
});

describe('assertBindsAad', () => {
  it('refuses an adapter that ignores associated data, every time', () => {
    // Both operations drop the data. If only the seal did, opening with other data would fail and
    // the self-test would take the adapter for a sound one.
    const careless = {
      ...nodeAdapter,
      aesGcmSeal: (input: Parameters<typeof nodeAdapter.aesGcmSeal>[0]) =>
        nodeAdapter.aesGcmSeal({ ...input, aad: null }),
      aesGcmOpen: (input: Parameters<typeof nodeAdapter.aesGcmOpen>[0]) =>
        nodeAdapter.aesGcmOpen({ ...input, aad: null }),
    };
    // The second round shows that a failed adapter is not remembered as verified.
    for (let time = 0; time < 2; time += 1) {
      expect(() => assertBindsAad(careless)).toThrow(
        'sealing refused: this AES-GCM adapter ignores associated data',
      );
    }
  });

  it('tests a sound adapter once', () => {
    // Verified adapters are remembered by identity, so a new object is sure to be tested. The spy
    // calls the real seal, which lets the self-test pass.
    const sound = { ...nodeAdapter, aesGcmSeal: vi.fn(nodeAdapter.aesGcmSeal) };
    assertBindsAad(sound);
    assertBindsAad(sound);
    expect(sound.aesGcmSeal).toHaveBeenCalledOnce();
  });
});
