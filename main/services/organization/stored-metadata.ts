import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { trustedFieldValue } from '@korvano/shared/metadata/trusted-field-value.ts';
import { cleanText, comparableText } from '@korvano/shared/text/text-forms.ts';
import { OWNER_FACT_NAMES, type SignatureValue } from '../../domain/duplicate-signature.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

/** What judging a document reads of the vault. */
export type JudgedStore = Pick<
  DocumentStoreService,
  | 'getDocument'
  | 'getListedDocument'
  | 'getDocumentAnnotationByType'
  | 'getDuplicateSignature'
  | 'hasVaultKey'
  | 'listDocumentFactValues'
>;

export type ComparedFacts = ReturnType<JudgedStore['listDocumentFactValues']>;

/** Everything that is stored of a document on which others are compared with it, its text apart. */
export interface StoredMetadata {
  readonly core: JsonRecord;
  readonly trusted: JsonRecord;
  readonly reliability: JsonRecord;
  readonly signature: readonly SignatureValue[];
  readonly facts: ComparedFacts;
}

/** Those that count most: identifiers come first. */
const MAX_FACTS = 120;

const OWNER_WORDS = /\b(?:owner|subject|holder|member name|employee name|patient name|student name|person)\b/;

export function readStoredMetadata(store: JudgedStore, documentId: string): StoredMetadata {
  const contentOf = (type: string) => store.getDocumentAnnotationByType(documentId, type)?.content ?? {};
  return {
    core: contentOf('metadata_core_v1'),
    trusted: contentOf('trusted_metadata_v1'),
    reliability: contentOf('extraction_reliability_v1'),
    signature: store.getDuplicateSignature(documentId)?.values ?? [],
    facts: store.listDocumentFactValues(documentId, MAX_FACTS),
  };
}

/** Whose document it is: what a person confirmed goes before what was read. Empty when nobody is named. */
export function ownerNameOf({ core, trusted, reliability, signature, facts }: StoredMetadata): string {
  const ownerFact = facts.find(({ label, factKey }) =>
    [label, factKey].some((name) => OWNER_FACT_NAMES.has(comparableText(name))),
  );
  const sources = [
    trustedFieldValue(trusted, 'ownerName'),
    core['ownerName'],
    ...signature.filter(({ category }) => category === 'owner').map(({ value }) => value),
    membersOf(reliability['owner'])['value'],
    ownerFact && valueOf(ownerFact),
    extractOwnerFromFacts(facts),
  ];
  return sources.map(cleanText).find(Boolean) ?? '';
}

/** The first fact that seems to name an owner, by any of its names. */
export function extractOwnerFromFacts(facts: ComparedFacts): string {
  const fact = facts.find(
    (candidate) =>
      cleanText(valueOf(candidate)) &&
      OWNER_WORDS.test(comparableText(`${candidate.factKey} ${candidate.label} ${candidate.category}`)),
  );
  return fact ? cleanText(valueOf(fact)) : '';
}

function valueOf({ normalizedValue, value }: ComparedFacts[number]): string {
  return normalizedValue || value;
}
