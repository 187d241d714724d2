export const OCR_PAIR_FLAG = 'KORVANO_OCR_PAIR_EXTRACTION';
export const APPLE_NLP_FLAG = 'KORVANO_APPLE_NLP_ENTITIES';

/** Which producers may look for entities beside the rules. */
export interface EntityExtractionFlags {
  /** The captions and values that OCR reports for a page: on unless switched off. */
  readonly ocrPairs: boolean;
  /** The language helper of macOS: off unless switched on. */
  readonly appleNaturalLanguage: boolean;
}

/** Read afresh at every call. */
export function resolveEntityExtractionFlags({
  env = process.env,
}: {
  readonly env?: NodeJS.ProcessEnv;
} = {}): EntityExtractionFlags {
  return {
    ocrPairs: env[OCR_PAIR_FLAG]?.trim() !== '0',
    appleNaturalLanguage: env[APPLE_NLP_FLAG]?.trim() === '1',
  };
}
