import { availableParallelism } from 'node:os';
import type { MetadataExtractionService } from '@korvano/main/services/metadata-extraction/metadata-extraction-service.ts';
import type { JudgedStore } from '@korvano/main/services/organization/compared-metadata.ts';
import {
  DocumentJudge,
  type JudgedDocument,
  type StoredSide,
} from '@korvano/main/services/organization/document-judge.ts';
import { type FactValues, toFactRow, toFactValues } from '@korvano/main/store/document-store/fact-rows.ts';
import type { ColumnCipher } from '@korvano/main/store/field-cipher.ts';
import { judgeDocumentPair } from '@korvano/shared/duplicates/document-comparison.ts';
import type { DocumentFieldMap } from '@korvano/shared/duplicates/document-fields.ts';
import { normalizeValue } from '@korvano/shared/duplicates/identifying-values.ts';
import type { Verdict } from '@korvano/shared/duplicates/relation-types.ts';
import { isPossibleDuplicate } from '@korvano/shared/duplicates/withheld-duplicate-reasons.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { canonicalizeAndMergeDocumentFacts } from '@korvano/shared/metadata/canonical-document-facts.ts';
import { fieldForKey } from '@korvano/shared/metadata/canonical-fact-key.ts';
import { buildMetadataCoreAnnotation } from '@korvano/shared/metadata/metadata-core.ts';
import type { ContentOf, MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { ReaderSources } from '@korvano/shared/metadata/records/reader-sources.ts';

/** A document as its file was read, before anything was found in its text. */
export interface ReadDocument {
  readonly id: string;
  readonly originalName: string;
  readonly rawText: string;
  readonly docType?: string;
  readonly sha256?: string;
  readonly textSource?: string | null;
  readonly pageCount?: number;
  readonly readerSources?: ReaderSources | null;
  /** By field, the values that it was made from. */
  readonly truth?: Readonly<Record<string, string>>;
}

/** What extraction leaves of a document in the vault. */
export interface ExtractionEntry {
  readonly metadataCore: MetadataCore;
  readonly reliability: JsonRecord;
  readonly facts: readonly Pick<FactValues, 'factKey' | 'label' | 'value' | 'normalizedValue' | 'category'>[];
}

export interface PairVerdict {
  readonly verdict: Verdict;
  readonly reason: string;
  /** A person is asked whether one is a copy of the other. */
  readonly isAsked: boolean;
}

/** Documents as the vault keeps them once they were read, held in memory and never written to. */
export interface MeasuredVault {
  extractionOf(id: string): ExtractionEntry | undefined;
  /** What the document is compared on. Throws for one that is not in the vault. */
  fieldsOf(id: string): DocumentFieldMap;
  classify(leftId: string, rightId: string): PairVerdict;
}

/** By field, how many of the values that documents were made from were found. */
export type RecallTable = ReadonlyMap<string, FieldRecall>;

export interface FieldRecall {
  readonly total: number;
  readonly found: number;
  readonly misses: readonly {
    readonly id: string;
    readonly wanted: string;
    readonly got: readonly string[];
  }[];
}

/** What proves a fact is never compared. */
const UNSEALED = { seal: () => null } as unknown as ColumnCipher;

/** Finds in the text what the application finds without a model, and gives it the form in which it is stored. */
export async function extract(
  extractor: MetadataExtractionService,
  { id, rawText, originalName, readerSources }: ReadDocument,
): Promise<ExtractionEntry> {
  const extraction = await extractor.extract(rawText, { forceHeuristic: true, originalName, readerSources });
  const { ownerDecision: owner, identifierDecision } = extraction;
  const metadataCore = buildMetadataCoreAnnotation(extraction, { now: new Date(), originalName });
  const context = { ...extraction, documentTitle: extraction.documentTitle ?? originalName };
  const facts = canonicalizeAndMergeDocumentFacts(extraction.facts, context).flatMap((fact) => {
    const row = toFactRow(id, fact, UNSEALED);
    return row ? [toFactValues({ ...row, created_at: '', updated_at: '' })] : [];
  });
  return {
    metadataCore,
    reliability: { version: 'v3', owner, identifiers: identifierDecision },
    facts: [...facts].sort((one, other) => rankOf(one) - rankOf(other)),
  };
}

/** Extracts every document once. Of two with one id the later is kept. */
export async function buildVault(
  extractor: MetadataExtractionService,
  documents: readonly ReadDocument[],
): Promise<MeasuredVault> {
  const known = new Map(documents.map((document) => [document.id, document]));
  const entries = new Map<string, ExtractionEntry>();
  const waiting = known.values();
  const work = async () => {
    for (const document of waiting) entries.set(document.id, await extract(extractor, document));
  };
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  return openVault(known, entries);
}

/** The vault over what was extracted already. */
export function openVault(
  documents: ReadonlyMap<string, ReadDocument>,
  entries: ReadonlyMap<string, ExtractionEntry>,
): MeasuredVault {
  const judge = new DocumentJudge(storeOf(documents, entries));
  const sides = new Map<string, StoredSide>();
  const sideOf = (id: string): StoredSide => {
    const document = documents.get(id);
    if (!document) throw new Error(`The vault has no document ${id}.`);
    const side = sides.get(id) ?? judge.pairSide(document as JudgedDocument);
    sides.set(id, side);
    return side;
  };
  return {
    extractionOf: (id) => entries.get(id),
    fieldsOf: (id) => sideOf(id).fields,
    classify(leftId, rightId) {
      const [left, right] = [documents.get(leftId), documents.get(rightId)];
      if (left?.sha256 && left.sha256 === right?.sha256)
        return { verdict: 'duplicate', reason: 'matching_sha256', isAsked: false };
      const { verdict, reason } = judgeDocumentPair(sideOf(leftId), sideOf(rightId));
      return { verdict, reason, isAsked: isPossibleDuplicate(reason) };
    },
  };
}

/** Whether extraction found what the documents were made from: no verdict can be better than that. */
export function measureRecall(vault: MeasuredVault, documents: readonly ReadDocument[]): RecallTable {
  const table = new Map<string, FieldRecall>();
  for (const { id, truth = {} } of documents) {
    const fields = vault.fieldsOf(id);
    for (const [key, value] of Object.entries(truth)) {
      const { total, found, misses } = table.get(key) ?? { total: 0, found: 0, misses: [] };
      const wanted = normalizeValue(value);
      const got = (fields.get(fieldForKey(key) ?? key) ?? []).map(normalizeValue);
      const isFound = got.includes(wanted);
      table.set(key, {
        total: total + 1,
        found: found + Number(isFound),
        misses: isFound ? misses : [...misses, { id, wanted, got }],
      });
    }
  }
  return table;
}

function storeOf(
  documents: ReadonlyMap<string, ReadDocument>,
  entries: ReadonlyMap<string, ExtractionEntry>,
): JudgedStore {
  const getDocument = (id: string) => (documents.get(id) ?? null) as ReturnType<JudgedStore['getDocument']>;
  return {
    hasVaultKey: () => true,
    getDocument,
    getListedDocument: getDocument,
    annotationOf<Type extends string>(id: string, type: Type) {
      const { metadataCore, reliability } = entries.get(id) ?? {};
      const stored: Partial<Record<string, object>> = {
        metadata_core_v1: metadataCore,
        extraction_reliability_v1: reliability,
      };
      return stored[type] as ContentOf<Type> | undefined;
    },
    listDocumentFactValues: (id) => [...(entries.get(id)?.facts ?? [])] as FactValues[],
  };
}

const rankOf = ({ category }: FactValues): number => (category === 'identifier' ? 0 : 1);
