/*
 * Hands the caption and value pairs of a page to the shared normalizer and returns its entities
 * under this provider's name. The work is synchronous and only wrapped in a promise to fit the
 * interface. Missing pairs and errors come back as diagnostics, so the enrichment goes on without
 * these entities.
 */
import { normalizeOcrPairs } from '@korvano/shared/metadata/entity-extraction/ocr-pair-normalizer.ts';
import type { EntityCandidateProvider, ProviderContext } from './entity-questions.ts';
import { type ProviderResult, reasonOf, skipped } from './entity-questions.ts';

const provider = 'ocr_field_pairs';

/** Makes entities of the captions and values that the readers of a page gave. */
export class OcrPairCandidateProvider implements EntityCandidateProvider {
  readonly name = 'OcrPairCandidateProvider';
  readonly #includeRejectedDetail: boolean;

  constructor({ includeRejectedDetail = false }: { readonly includeRejectedDetail?: boolean } = {}) {
    this.#includeRejectedDetail = includeRejectedDetail;
  }

  extract(text: string, context: ProviderContext): Promise<ProviderResult> {
    return Promise.resolve(this.#read(text, context));
  }

  #read(text: string, context: ProviderContext): ProviderResult {
    const { ocrPairs, profileId, profileConfidence } = context;
    // Documents with a text of their own have none.
    if (!ocrPairs) return skipped(provider, 'no_ocr_pairs_available');
    // An empty list of pairs is not null and still gets here, so its diagnostics come from the
    // normalizer.
    try {
      const { entities, diagnostics } = normalizeOcrPairs(ocrPairs, text, {
        includeRejectedDetail: this.#includeRejectedDetail,
        profileId,
        profileConfidence,
      });
      // The name is set last, so it holds even if the normalizer's diagnostics bring one.
      return { entities, diagnostics: { ...diagnostics, provider } };
    } catch (error) {
      // The reason is cut to a fixed length before it is logged and recorded.
      const reason = reasonOf(error);
      console.warn(`[ocr-pairs] normalization failed: ${reason}`);
      return { entities: [], diagnostics: { status: 'failed', provider, reason } };
    }
  }
}
