import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import { type FinalizationOptions, finalizeExtraction } from '../finalization/finalize-extraction.ts';
import { readByRules } from '../rules-reading.ts';
import { DEFAULT_METADATA_FOCUS } from '../texts/metadata-focus.ts';

const FINALIZATION: FinalizationOptions = {
  now: new Date('2026-07-01T12:00:00Z'),
  originalName: 'document.pdf',
  reviewThreshold: 0.85,
  isGuarded: true,
  subtypeShadow: 'recorded',
  region: null,
  usesCatalogue: true,
};

/** The whole road without a model, in the thread of the test. */
export function extractByRules(
  rawText: string,
  options: Partial<FinalizationOptions> = {},
): MetadataExtractionResult {
  const originalName = options.originalName ?? FINALIZATION.originalName;
  const today = { year: 2026, month: 7, day: 1 };
  const read = readByRules({ rawText, originalName, focusLimits: DEFAULT_METADATA_FOCUS, today });
  if (!read.isReadable) throw new Error(`The text is not readable: ${read.reason}`);
  return finalizeExtraction(
    read.texts.authoritative,
    { ...read.reading, source: 'heuristic', fallbackReason: null, needsReview: false },
    { ...FINALIZATION, ...options },
  ).extraction;
}
