/*
 * Follows a metadata core from its source to the merged result: the source text gives a tier,
 * fields carry a record of tier, sequence and device, and the merge weighs those records field by
 * field, tier before sequence. The merge cases add cores without records, bookkeeping fields and
 * keys that clash with the object prototype.
 */
import { describe, expect, test } from 'vitest';
import {
  fieldWins,
  mergeMetadataCore,
  TIER,
  tierForSource,
  userOwnedFields,
  withProvenance,
} from './metadata-tier.ts';

const { NONE, HEURISTIC, MODEL, USER } = TIER;

// `reviewed` and `preview` stay at `HEURISTIC`, so a loose search for `review` would break them. A
// combined source such as `cloud_ai+local_ai` takes the tier of its stronger part.
test.each([
  [undefined, HEURISTIC],
  ['heuristic-fallback', HEURISTIC],
  ['cloud_ai', HEURISTIC],
  ['reviewed', HEURISTIC],
  ['preview', HEURISTIC],
  ['cloud_ai+local_ai', MODEL],
  ['LOCAL_AI', MODEL],
  ['llama-vote', MODEL],
  ['manual_review', USER],
  ['user-edit', USER],
  ['model_confirmed', USER],
  ['trusted_metadata_v1', USER],
])('a reading from %s has tier %s', (source, tier) => {
  expect(tierForSource(source)).toBe(tier);
});

type Candidate = readonly [value: unknown, tier: unknown, sequence: number, deviceId: string];
const candidate = ([value, tier, sequence, deviceId]: Candidate) => ({ value, tier, sequence, deviceId });

// A null from `MODEL` at sequence 1 beats a date from `HEURISTIC` at 9, because tier is compared
// first. On a full tie the values compare as text, so 2 beats 10.
test.each<[string, Candidate, Candidate, boolean]>([
  ['a stronger blank', [null, MODEL, 1, 'p'], ['2030-01-31', HEURISTIC, 9, 'q'], true],
  ['a later blank of the same tier', ['  ', HEURISTIC, 9, 'q'], ['2030-01-31', HEURISTIC, 1, 'p'], false],
  ["a person's later blank", ['', USER, 9, 'q'], ['2030-01-31', USER, 1, 'p'], true],
  ['a value older than a blank', ['2030-01-31', HEURISTIC, 1, 'p'], [null, HEURISTIC, 9, 'q'], false],
  ['the greater text on a full tie', [2, MODEL, 4, 'p'], [10, MODEL, 4, 'p'], true],
  ['the same edit again', ['x', MODEL, 4, 'p'], ['x', MODEL, 4, 'p'], false],
  ['a tier written as text', ['x', '2', 1, 'p'], ['y', HEURISTIC, 9, 'q'], true],
  ['no tier', ['x', undefined, 9, 'q'], ['y', HEURISTIC, 0, ''], false],
])('%s', (_, incoming, existing, wins) => {
  expect(fieldWins(candidate(incoming), candidate(existing))).toBe(wins);
});

test('a reading stamps every field but the bookkeeping', () => {
  const core = { version: 'v1', source: 'heuristic', ownerName: null, fieldProvenance: { old: { tier: 3 } } };
  const stamped = withProvenance(core, { tier: 0, sequence: 4, deviceId: 'desktop' });
  // The given tier 0 is recorded as `HEURISTIC`, and the omitted time as null. The blank
  // `ownerName` still gets a record, while the earlier provenance of `old` is dropped.
  const record = { tier: HEURISTIC, sequence: 4, deviceId: 'desktop', updatedAt: null };
  expect(stamped).toEqual({ ...core, fieldProvenance: { ownerName: record } });
});

describe('merging', () => {
  const record = (tier: number, sequence: number) => ({ tier, sequence, deviceId: 'p', updatedAt: null });

  test('one core alone is returned as it is, and none as null', () => {
    expect(mergeMetadataCore(null, { ownerName: 'Asha Rao' })).toEqual({ ownerName: 'Asha Rao' });
    expect(mergeMetadataCore(undefined, [1])).toBeNull();
  });

  test('a confirmed core from before provenance yields only to a person', () => {
    // Without provenance, the stored fields count as `USER` at sequence 0 because of
    // `manual_review`. So the pushed `ownerName` loses by tier despite its sequence 9, while the
    // pushed `docType` wins as `USER` at 3 against 0.
    const stored = { source: 'manual_review', ownerName: 'Asha Rao', docType: 'Tax', extra: { kept: true } };
    const pushed = {
      source: 'heuristic',
      ownerName: 'ASHA RA0',
      docType: 'Legal',
      issueDate: null,
      fieldProvenance: {
        ownerName: record(HEURISTIC, 9),
        docType: record(USER, 3),
        issueDate: record(NONE, 1),
      },
    };
    const merged = mergeMetadataCore(stored, pushed);
    expect(merged).toMatchObject({
      ownerName: 'Asha Rao',
      docType: 'Legal',
      issueDate: null,
      extra: { kept: true },
    });
    expect(merged?.fieldProvenance).toEqual({
      ownerName: { tier: USER, sequence: 0, deviceId: '' },
      docType: record(USER, 3),
      issueDate: record(NONE, 1),
      extra: { tier: USER, sequence: 0, deviceId: '' },
    });
    expect(userOwnedFields(merged)).toEqual(['ownerName', 'docType', 'extra']);
  });

  test('the bookkeeping follows the side of the higher tier, then the later one', () => {
    // Both sides hold the same `ownerName` at the same sequence and device, so the tier and
    // `generatedAt` alone decide whose `confidence` is kept.
    const side = (tier: number, generatedAt: string, confidence: number) => ({
      generatedAt,
      confidence,
      ownerName: 'Asha Rao',
      fieldProvenance: { ownerName: record(tier, 1) },
    });
    const confidenceOf = (a: object, b: object) => mergeMetadataCore(a, b)?.confidence;
    expect(confidenceOf(side(MODEL, '2025-01-01', 0.7), side(HEURISTIC, '2025-02-01', 0.9))).toBe(0.7);
    expect(confidenceOf(side(MODEL, '2025-01-01', 0.7), side(MODEL, '2025-02-01', 0.9))).toBe(0.9);
  });

  test('both devices end with one core, whoever merges into whom', () => {
    const phone = withProvenance(
      { ownerName: 'Asha Rao', issueDate: '2024-05-01' },
      { tier: HEURISTIC, sequence: 8, deviceId: 'phone' },
    );
    const desktop = withProvenance(
      { ownerName: 'Asha M Rao', amount: 10 },
      { tier: HEURISTIC, sequence: 9, deviceId: 'desktop' },
    );
    // `ownerName` is decided by sequence 9 over 8, whichever side is stored; the other fields
    // exist on one side only.
    expect(mergeMetadataCore(phone, desktop)).toEqual(mergeMetadataCore(desktop, phone));
  });

  test('a key that names the prototype is a field like any other', () => {
    // `JSON.parse` makes `__proto__` an own key, which an object literal would not. Copying it by
    // plain assignment would set the prototype instead: the key would vanish from the list and
    // `polluted` could be read through the merged core.
    const pushed = JSON.parse('{"__proto__": {"polluted": true}, "constructor": "x"}');
    const merged = mergeMetadataCore({ source: 'heuristic' }, pushed);
    expect(Object.keys(merged ?? {})).toEqual(['source', '__proto__', 'constructor', 'fieldProvenance']);
    expect((merged as { polluted?: unknown }).polluted).toBeUndefined();
    expect(Object.keys(withProvenance(pushed, { tier: 1 }).fieldProvenance as object)).toContain('__proto__');
  });
});
