/*
 * Checks what passes the stage boundaries: the pairs and the layout that the extraction receives,
 * the details that a trace keeps of an entity, and the field pairs that count as complete. Several
 * cases pin down the difference between an empty value, a false or zero one, and null.
 */
import { expect, test } from 'vitest';
import {
  projectEntitiesForTrace,
  projectEntityForTrace,
  projectFieldPairs,
  projectReaderSources,
  type ReaderSourcesInput,
} from './pipeline-contracts.ts';
import type { NormalizedLayoutModel } from './records/normalized-layout.ts';

/**
 * These two carry no source, so projectFieldPairs has to fill in the default one.
 */
const a = { label: 'a', value: '1' };
const b = { label: 'b', value: '2' };

// A vision pass that found no pairs gives an empty list, while a missing pass gives null; the two
// must stay apart.
test.each<[string, ReaderSourcesInput, object[] | null]>([
  ['merged pairs', { fieldPairs: [a], qwenVisionOcr: { fieldPairs: [b] } }, [a]],
  ["the vision pass's pairs", { fieldPairs: [], qwenVisionOcr: { fieldPairs: [b] } }, [b]],
  ['an empty pass', { fieldPairs: [], qwenVisionOcr: { fieldPairs: [] } }, []],
  ['no pass', { fieldPairs: [] }, null],
])('the extraction receives %s', (_, parsed, pairs) => {
  expect(projectReaderSources(parsed)?.ocrFieldPairs).toEqual(pairs);
});

test('a reading resumed from its text alone gives empty sources', () => {
  expect(projectReaderSources({})).toEqual({
    pdfjsPages: [],
    ocrPages: [],
    qwenPages: [],
    nativeOcrTextAllowed: true,
    ocrFieldPairs: null,
    layout: null,
    layoutAwareExtractionEnabled: false,
  });
  // An empty record is still a record and gets its defaults; null is none and stays null.
  expect(projectReaderSources(null)).toBeNull();
});

test('the layout is handed on only when it was built for the extraction', () => {
  const layout = { version: 'v2' } as NormalizedLayoutModel;
  expect(projectReaderSources({ layout, layoutAwareExtractionEnabled: false })?.layout).toBeNull();
  expect(projectReaderSources({ layout, layoutAwareExtractionEnabled: true })?.layout).toBe(layout);
});

test('a trace keeps where an entity came from, and no other detail', () => {
  // Zero and false must survive, as only null and undefined are turned into null. The quote of
  // evidenceRef is preferred to the longer evidence line.
  const traced = projectEntityForTrace({
    id: 'person_1',
    confidence: 0,
    evidence: 'Name: Asha Rao',
    evidenceRef: { start: 0, end: 8, quote: 'Asha Rao' },
    metadata: { provider: 'ocr_field_pairs', verbatim: false, roleScore: 1 },
  });
  expect(traced).toMatchObject({ id: 'person_1', confidence: 0, evidence: 'Asha Rao', label: null });
  expect(traced?.metadata).toMatchObject({
    providers: ['ocr_field_pairs'],
    verbatim: false,
    grounding: null,
  });
  expect(traced?.metadata).not.toHaveProperty('roleScore');
  expect(projectEntityForTrace({ metadata: null })?.metadata).toBeNull();
});

test('at most forty entities are considered', () => {
  const entities = Array.from({ length: 45 }, (_, index) => ({ id: `${index}` }));
  expect(projectEntitiesForTrace(entities)).toHaveLength(40);
  // The limit is applied before non-records are dropped: the first 40 items include null and 'x',
  // which leaves 38.
  expect(projectEntitiesForTrace([null, 'x', ...entities] as object[])).toHaveLength(38);
});

test('a pair without a caption or a value is dropped', () => {
  // The blank caption and value are trimmed to nothing and become null, the second pair has no
  // caption, and the bare string is no record at all.
  const pairs = [
    { label: ' ', value: ' ' },
    { value: '1' },
    'text' as unknown as object,
    { label: ' a ', value: '1', source: 'x' },
  ];
  expect(projectFieldPairs([...pairs, b])).toEqual([
    { label: 'a', value: '1', source: 'x' },
    { ...b, source: 'vision_schema' },
  ]);
});
