import { expect, test } from 'vitest';
import { resolveEntityExtractionFlags } from './entity-sources.ts';

test.each([
  [undefined, undefined, true, false],
  [' 0 ', '1 ', false, true],
  ['false', 'true', true, false],
])('pairs %j and language %j switch them %s and %s', (pairs, language, ocrPairs, appleNaturalLanguage) => {
  const env = { KORVANO_OCR_PAIR_EXTRACTION: pairs, KORVANO_APPLE_NLP_ENTITIES: language };
  expect(resolveEntityExtractionFlags({ env })).toEqual({ ocrPairs, appleNaturalLanguage });
});
