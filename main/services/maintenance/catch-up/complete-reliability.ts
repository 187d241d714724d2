import { SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import { localDay } from '@korvano/shared/time/calendar-days.ts';
import { ALL_FACTS } from '../../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import type { MetadataExtractionService } from '../../metadata-extraction/metadata-extraction-service.ts';
import { wordOverReading } from '../../readings/settled-decisions.ts';
import { isReadFact, settleFacts } from '../../readings/settled-facts.ts';
import { storeReliability } from '../../readings/stored-reading.ts';
import { isInWork } from '../jobs/reader-reprocess.ts';
import { buildPolicyFromExtraction } from '../write-gate.ts';
import { passOverDocuments } from './pass-over-documents.ts';

export interface ReliabilityServices {
  readonly documentStoreService: DocumentStoreService;
  readonly metadataExtractionService: Pick<
    MetadataExtractionService,
    'extractHeuristically' | 'withDocumentFacts'
  >;
}

const KNOWN_VERSIONS: readonly unknown[] = ['v2', 'v3'];
const READ_BY_RULES = 'heuristic-backfill';

/**
 * Gives documents the decisions behind their values, and their facts, where an earlier build kept none. The rules make
 * them out of the stored text; what is stored already stays, and so does the document's standing.
 */
export function completeReliability(services: ReliabilityServices): Promise<void> {
  return passOverDocuments(services.documentStoreService, {
    section: 'extraction_reliability_backfill',
    version: 'v5',
    visit: (documentId) => completeDocument(services, documentId),
  });
}

async function completeDocument(
  { documentStoreService: store, metadataExtractionService: reader }: ReliabilityServices,
  documentId: string,
): Promise<boolean> {
  const findMissing = () => {
    const reliability = store.annotationOf(documentId, 'extraction_reliability_v1');
    return {
      decisions: !KNOWN_VERSIONS.includes(reliability?.version) || !reliability?.financial,
      // A person's own facts are those of no reading.
      facts: !store.listDocumentFactValues(documentId, ALL_FACTS).some(isReadFact),
    };
  };
  const before = findMissing();
  if (!before.decisions && !before.facts) return false;
  const core = store.annotationOf(documentId, 'metadata_core_v1') ?? {};
  const document = store.getDocument(documentId);
  const text = document?.rawText?.trim();
  // The facts of a reading in the cloud came with it.
  if (!document || isInWork(document) || !text || core.extractionSource === SOURCE.CLOUD_AI) return false;

  const { originalName } = document;
  const heuristics = await reader.extractHeuristically(text, { originalName, today: localDay(new Date()) });
  const reading = {
    ...(await reader.withDocumentFacts(text, heuristics, originalName)),
    source: READ_BY_RULES,
    fallbackReason: 'heuristic_backfill',
    needsReview: document.reviewRequired,
  };
  // It may have been read, changed or deleted meanwhile.
  if (!reading.financialDecision || store.getListedDocument(documentId)?.updatedAt !== document.updatedAt)
    return false;
  const missing = findMissing();
  // Worked out again where a power cut undoes it: what is noted of the pass is stored after it.
  store.db.transactionInPassing(() => {
    if (missing.decisions)
      storeReliability(store, documentId, {
        extraction: reading,
        decision: buildPolicyFromExtraction(store, document, reading),
        reviewRequired: document.reviewRequired,
      });
    if (missing.facts)
      store.replaceDocumentFacts(documentId, [
        ...store.listDocumentFacts(documentId, ALL_FACTS),
        ...settleFacts(reading.facts ?? [], wordOverReading(core, reading), core),
      ]);
  });
  return missing.decisions || missing.facts;
}
