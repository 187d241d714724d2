import { comparisonFieldForFact, fieldForKey } from '../metadata/canonical-fact-key.ts';
import {
  type IdentifierInput,
  resolveCanonicalIdentifier,
} from '../metadata/identifier-metadata/canonical-identifier.ts';
import type { MetadataCore } from '../metadata/notes.ts';
import type { DocumentFact } from '../metadata/records/document-fact.ts';
import type { IdentifierItem } from '../metadata/records/identifier-records.ts';
import type { MetadataFieldKey } from '../metadata-field-registry/field-definitions.ts';
import { cleanText, textOf } from '../text/text-forms.ts';
import { isContentFact } from './comparison-metadata-fields.ts';

/**
 * What a document is compared on: for each field the distinct values read for it. Fields and values keep the
 * order in which they were first read, since reasons name the first field that decides.
 */
export type DocumentFieldMap = ReadonlyMap<string, readonly string[]>;

export type ComparedFact = Partial<
  Pick<DocumentFact, 'factKey' | 'label' | 'value' | 'normalizedValue' | 'category'>
>;

/** An identifier read from a document's text. */
export type TextIdentifier = Partial<Pick<IdentifierItem, 'key' | 'value' | 'reason' | 'confidence'>>;

export interface DocumentFieldsInput {
  readonly document?: {
    readonly providerName?: string | null;
    readonly docType?: string | null;
    readonly issueDate?: string | null;
    readonly expiryDate?: string | null;
    readonly statementPeriodStart?: string | null;
    readonly statementPeriodEnd?: string | null;
    readonly originalName?: string | null;
  } | null;
  /** The stored metadata core. */
  readonly core?: MetadataCore | null;
  readonly facts?: readonly ComparedFact[] | null;
  /** The owner that the platform resolved; it goes before the core's. */
  readonly ownerName?: string | null;
  readonly textIdentifiers?: readonly TextIdentifier[] | null;
}

/** The value stood beside its own caption. */
const TRUSTED_TEXT_IDENTIFIER_REASON = 'labeled_identifier_pattern';
const MIN_TEXT_IDENTIFIER_CONFIDENCE = 0.6;

/** Fields of which the core also holds estimates: a guessed date would read as a different person. */
const FIELDS_READ_WHEN_RELIABLE = ['parentGuardianName', 'dateOfBirth', 'primaryLocation'] as const;

export function buildDocumentFields(input: DocumentFieldsInput): DocumentFieldMap {
  const document = input.document ?? {};
  const core = input.core ?? {};
  const facts = input.facts ?? [];
  const fields = new FieldValues();

  fields.add('ownerName', cleanText(input.ownerName) || core.ownerName);
  fields.add('providerName', cleanText(core.providerName) || document.providerName);
  fields.add('docType', cleanText(core.docType) || document.docType);
  fields.add('documentSubtype', core.documentSubtype);
  fields.add('issueDate', cleanText(core.issueDate) || document.issueDate);
  fields.add('expiryDate', cleanText(core.expiryDate) || document.expiryDate);
  fields.add('statementStartDate', cleanText(core.statementStartDate) || document.statementPeriodStart);
  fields.add('statementEndDate', cleanText(core.statementEndDate) || document.statementPeriodEnd);
  for (const field of ['amount', 'closingBalance', 'phone', 'email', 'renewalDate'] as const)
    fields.add(field, core[field]);
  for (const field of FIELDS_READ_WHEN_RELIABLE) if (isReliable(core, field)) fields.add(field, core[field]);

  const context = {
    docType: cleanText(core.docType) || cleanText(document.docType),
    documentSubtype: cleanText(core.documentSubtype),
    documentTitle: cleanText(core.documentTitle) || cleanText(document.originalName),
    providerName: cleanText(core.providerName) || cleanText(document.providerName),
  };
  const addIdentifier = (identifier: IdentifierInput, fallback?: string) => {
    const { storageKey, canonicalValue } = resolveCanonicalIdentifier(identifier, context);
    fields.add(storageKey, canonicalValue.toLowerCase() || fallback);
  };
  if (core.primaryIdentifier) addIdentifier(core.primaryIdentifier);

  for (const fact of facts)
    if (fact.factKey && !isIdentifier(fact) && isContentFact(fact))
      fields.add(comparisonFieldForFact(fact) ?? fact.factKey, fact.normalizedValue || fact.value);
  for (const fact of facts)
    if (fact.factKey && isIdentifier(fact)) addIdentifier(fact, fact.normalizedValue || fact.value);

  // Stored identifiers went through extraction and review: where there are any, they decide alone.
  if (!facts.some(isIdentifier))
    for (const item of input.textIdentifiers ?? [])
      if (isTextIdentifierTrustworthy(item)) fields.add(textOf(item.key), item.value);
  return fields.values;
}

/** Whether an identifier read from a text may be compared: only beside its own caption. */
export function isTextIdentifierTrustworthy(item: TextIdentifier): boolean {
  return (
    Boolean(item.key) &&
    cleanText(item.value) !== '' &&
    item.reason === TRUSTED_TEXT_IDENTIFIER_REASON &&
    (item.confidence ?? 0) >= MIN_TEXT_IDENTIFIER_CONFIDENCE
  );
}

class FieldValues {
  readonly values = new Map<string, string[]>();

  /** Adds the value under the one name of its field, unless that holds the same value in another spelling. */
  add(writtenKey: string, value: unknown): void {
    const text = cleanText(value);
    if (text === '') return;
    const key = fieldForKey(writtenKey) ?? writtenKey;
    const known = this.values.get(key);
    if (!known) this.values.set(key, [text]);
    else if (!known.some((other) => spellingFree(other) === spellingFree(text))) known.push(text);
  }
}

function spellingFree(value: string): string {
  return value.toLowerCase().replace(/[^a-z0-9]+/g, '');
}

function isIdentifier(fact: ComparedFact): boolean {
  return fact.category === 'identifier';
}

/** Whether the core's value was accepted, or came from a person. */
function isReliable(core: MetadataCore, field: MetadataFieldKey): boolean {
  const { status, source } = core.fieldQuality?.[field] ?? {};
  return status?.toLowerCase() === 'accepted' || /trusted|manual|review/i.test(source ?? '');
}
