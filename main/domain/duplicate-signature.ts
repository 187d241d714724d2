import { GENERIC_VALUES, isGenericValue } from '@korvano/shared/duplicates/generic-values.ts';
import { canonicalizeIdentifier } from '@korvano/shared/metadata/identifier-metadata/identifier-canonicalizer.ts';
import type {
  ExtractionReliability,
  Finding,
  MetadataCore,
  TrustedMetadata,
} from '@korvano/shared/metadata/notes.ts';
import type { DocumentFact } from '@korvano/shared/metadata/records/document-fact.ts';
import { cleanText, comparableCaption } from '@korvano/shared/text/text-forms.ts';
import { withoutNextPart } from './next-part.ts';
import { resolveDocumentMetadata } from './resolved-metadata.ts';

/** What identifies a document, in one compact text. Stored with the document. */
export interface DuplicateSignature {
  readonly version: 'v1';
  /** SHA-256 of the text, in lower-case hexadecimal. */
  readonly hash: string;
  /** The normalised values, a line each. */
  readonly text: string;
  readonly values: readonly SignatureValue[];
  readonly valueCount: number;
  readonly strongValueCount: number;
}

export type SignatureCategory =
  | 'profile'
  | 'document_type'
  | 'document_subtype'
  | 'title'
  | 'provider'
  | 'owner'
  | 'identifier'
  | 'date'
  | 'fact';

export interface SignatureValue {
  readonly category: SignatureCategory;
  readonly value: string;
  readonly normalized: string;
  readonly strength: 'strong' | 'normal';
}

export interface DuplicateSignatureInput {
  readonly document?: {
    readonly docType?: string | null;
    readonly providerName?: string | null;
    readonly issueDate?: string | null;
    readonly expiryDate?: string | null;
    readonly renewalDate?: string | null;
    readonly statementPeriodStart?: string | null;
    readonly statementPeriodEnd?: string | null;
  } | null;
  readonly metadataCore?: MetadataCore | null;
  readonly trustedMetadata?: TrustedMetadata | null;
  readonly reliability?: ExtractionReliability | null;
  readonly facts?: readonly SignatureFact[] | null;
}

export type SignatureFact = Partial<
  Pick<DocumentFact, 'factKey' | 'label' | 'category' | 'value' | 'normalizedValue'>
>;

export const DUPLICATE_SIGNATURE_VERSION = 'v1';

const STRONG_CATEGORIES: ReadonlySet<SignatureCategory> = new Set(['profile', 'owner', 'identifier']);
const MAX_CONTENT_FACTS = 80;
const CONTENT_FACT_CATEGORIES = new Set(['classification', 'financial', 'organization', 'person']);
const IDENTIFIER_FACT_WORD =
  /\b(?:identifier|number|no|id|uan|aadhaar|aadhar|passport|policy|member|account)\b/i;

/** Builds the signature of one document; `sha256` gives the hexadecimal digest of a text in UTF-8. */
export function buildDuplicateSignature(
  input: DuplicateSignatureInput,
  sha256: (text: string) => string,
): DuplicateSignature {
  const document = input.document ?? {};
  const core = input.metadataCore ?? {};
  const facts = input.facts ?? [];
  const { values: known } = resolveDocumentMetadata({
    document,
    metadataCore: core,
    trustedMetadata: input.trustedMetadata,
    // A copy tells the same, whichever part was paid on it.
    dateDecision: withoutNextPart(input.reliability?.dates),
  });
  const values = new SignatureValues();

  values.add('profile', core.documentProfile?.id);
  values.add('profile', core.documentProfile?.label);
  values.add('document_type', known['docType']);
  values.add('document_subtype', known['documentSubtype']);
  values.add('title', known['documentTitle']);
  values.add('provider', known['providerName']);
  values.add('owner', known['ownerName']);

  const identifiers = [
    {
      label: known['primaryIdentifierLabel'] || 'Primary Identifier',
      value: known['primaryIdentifierValue'],
    },
    core.primaryIdentifier,
    ...(input.reliability?.identifiers?.items ?? []),
    ...(input.reliability?.identifierDecision?.items ?? []),
    ...facts
      .filter(isIdentifierFact)
      .map((fact) => ({ label: fact.label, value: fact.normalizedValue || fact.value })),
  ];
  for (const identifier of identifiers) values.addIdentifier(identifier ?? {});

  for (const date of ['issueDate', 'expiryDate', 'renewalDate', 'paymentDueDate'] as const)
    values.add('date', known[date]);
  values.add('date', core.generatedDate);
  values.add('date', known['statementStartDate'], document.statementPeriodStart);
  values.add('date', known['statementEndDate'], document.statementPeriodEnd);

  for (const fact of facts.slice(0, MAX_CONTENT_FACTS))
    if (CONTENT_FACT_CATEGORIES.has(fact.category ?? ''))
      values.add('fact', fact.normalizedValue, fact.value);

  const text = values.list.map(({ normalized }) => normalized).join('\n');
  return {
    version: DUPLICATE_SIGNATURE_VERSION,
    hash: sha256(text),
    text,
    values: values.list,
    valueCount: values.list.length,
    strongValueCount: values.list.filter(({ strength }) => strength === 'strong').length,
  };
}

/** How much of the smaller signature the other one holds, from 0 to 1 at three decimals. */
export function duplicateSignatureSimilarity(
  left: Pick<DuplicateSignature, 'text'> | string,
  right: Pick<DuplicateSignature, 'text'> | string,
): number {
  const [leftPieces, rightPieces] = [piecesOf(left), piecesOf(right)];
  const smaller = Math.min(leftPieces.size, rightPieces.size);
  if (smaller === 0) return 0;
  const shared = [...leftPieces].filter((piece) => rightPieces.has(piece)).length;
  return Math.round((shared / smaller) * 1000) / 1000;
}

class SignatureValues {
  readonly list: SignatureValue[] = [];

  /** Adds the first source that is not empty. */
  add(category: SignatureCategory, ...sources: readonly unknown[]): void {
    const value = sources.map(cleanText).find(Boolean) ?? '';
    this.#append(category, value, comparableCaption(value), value);
  }

  /** An identifier stands in its compact form, however it was captioned and spaced. */
  addIdentifier(item: Finding): void {
    const sources = [item.value, item.canonicalValue, item.rawValue, item.normalizedValue];
    const value = sources.map(cleanText).find(Boolean) ?? '';
    const label = cleanText(item.label) || cleanText(item.key);
    const { compactValue, canonicalValue } = canonicalizeIdentifier(value, { label });
    const compact = cleanText(compactValue || canonicalValue).toLowerCase();
    this.#append('identifier', compact, compact, value);
  }

  #append(category: SignatureCategory, value: string, normalized: string, source: string): void {
    const isKnown = this.list.some((known) => known.category === category && known.normalized === normalized);
    if (normalized === '' || isKnown || isGenericValue(source)) return;
    this.list.push({
      category,
      value,
      normalized,
      strength: STRONG_CATEGORIES.has(category) ? 'strong' : 'normal',
    });
  }
}

function isIdentifierFact({ category, label, factKey }: SignatureFact): boolean {
  return category === 'identifier' || IDENTIFIER_FACT_WORD.test(`${cleanText(label)} ${cleanText(factKey)}`);
}

function piecesOf(signature: Pick<DuplicateSignature, 'text'> | string): ReadonlySet<string> {
  const text = typeof signature === 'string' ? signature : signature.text;
  const pieces = cleanText(text).split(' ').map(comparableCaption);
  return new Set(pieces.filter((piece) => piece.length >= 3 && !GENERIC_VALUES.has(piece)));
}
