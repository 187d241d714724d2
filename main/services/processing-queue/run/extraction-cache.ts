import { isRecord, type JsonRecord, memberOf } from '@korvano/shared/json/records.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { messageOf } from '../processing-errors.ts';
import type { QueueContext } from '../queue-context.ts';
import { logAuditEvent } from '../run-records.ts';
import type { ExtractionRequest } from '../stage-services.ts';

const CACHE_ANNOTATION_TYPE = 'metadata_extraction_cache_v1';
const CACHE_VERSION = 1;

/** A finished extraction, for as long as nothing changes that it depends on. */
export class ExtractionCache {
  readonly #context: QueueContext;
  readonly #documentId: string;
  /** None when the extraction is not worth keeping. */
  #key: string | null = null;

  constructor(context: QueueContext, documentId: string) {
    this.#context = context;
    this.#documentId = documentId;
  }

  /** What was kept of the same question. `isFresh`: a person wants a new answer, which is kept in its place. */
  async find(
    text: string,
    request: ExtractionRequest,
    isFresh: boolean,
  ): Promise<MetadataExtractionResult | undefined> {
    const { metadataExtractionService, isExtractionCacheEnabled, documentStoreService } = this.#context;
    if (!isExtractionCacheEnabled) return undefined;
    try {
      this.#key = (await metadataExtractionService.buildCacheKey?.(text, request)) ?? null;
      if (!this.#key || isFresh) return undefined;
      const entry = documentStoreService.getDocumentAnnotationByType(this.#documentId, CACHE_ANNOTATION_TYPE);
      const extraction = usableExtraction(entry?.content, this.#key);
      if (extraction) this.#log('hit', { version: CACHE_VERSION, keyPrefix: this.#key.slice(0, 12) });
      return extraction;
    } catch (error) {
      this.#key = null;
      this.#log('read_failed', { reason: messageOf(error) ?? 'unknown' });
      return undefined;
    }
  }

  /** Keeps an extraction, unless it only stands in for a model that failed. */
  keep(extraction: MetadataExtractionResult): void {
    const key = this.#key;
    if (!key || (extraction.fallbackReason && !extraction.modelFoundNothing)) return;
    try {
      this.#context.documentStoreService.upsertDocumentAnnotation(this.#documentId, CACHE_ANNOTATION_TYPE, {
        version: CACHE_VERSION,
        key,
        createdAt: new Date().toISOString(),
        extraction,
      });
      this.#log('stored', { keyPrefix: key.slice(0, 12) });
    } catch (error) {
      this.#log('write_failed', { reason: messageOf(error) ?? 'unknown' });
    }
  }

  #log(event: string, payload: object): void {
    logAuditEvent(this.#context, `metadata_extraction_cache_${event}`, this.#documentId, payload);
  }
}

function usableExtraction(entry: JsonRecord = {}, key: string): MetadataExtractionResult | undefined {
  const { version, extraction } = entry;
  if (version !== CACHE_VERSION || entry['key'] !== key || !isRecord(extraction)) return undefined;
  const isWhole =
    textOf(memberOf(extraction, 'source')) && numberOf(memberOf(extraction, 'confidence')) !== null;
  return isWhole ? (extraction as unknown as MetadataExtractionResult) : undefined;
}
