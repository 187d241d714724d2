/*
 * Builds a title from the recognised kind of document and the few values that were accepted, or
 * gives null when the kind is not certain enough. The kind is checked first, for review, ambiguity
 * and a matching docType, then its confidence, where a lower bound holds if profile, subtype and
 * identifier agree. Only then is the title composed, and a value that was not accepted is left out
 * without spoiling the rest. The basis in the result records which bound was met, and
 * stored-title.ts applies the same two exported bounds again when it reads a stored title.
 */
import { getDocument } from '../../document-schema/document-catalogue.ts';
import type { DocumentCatalogueEntry } from '../../document-schema/document-catalogue-types.ts';
import { PAPER_FAMILIES } from '../../document-schema/kinds/paper-families.ts';
import type { PaperFamily, TitlePart } from '../../document-schema/kinds/paper-family.ts';
import { numberOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { Finding } from '../notes.ts';
import type { SchemaDisplayTitle } from '../records/extraction-result.ts';
import type { DateFieldKey } from '../records/field-candidate.ts';
import type { Reading } from '../records/reading.ts';

/** With less confidence in the kind of document its name is no title, unless an identifier confirms it. */
export const MIN_SCHEMA_CONFIDENCE = 0.85;
/**
 * Counts only together with isConfirmedByIdentifier: a confidence of 0.7 gives a title with a
 * confirming identifier and none without, and 0.6 gives none in either case.
 */
export const MIN_CONFIRMED_SCHEMA_CONFIDENCE = 0.65;
const MIN_PROFILE_CONFIDENCE = 0.85;
const MIN_IDENTIFIER_CONFIDENCE = 0.85;
const MIN_VALUE_CONFIDENCE = 0.8;
/**
 * A plain cut by string length, which may fall within a word.
 */
const MAX_TITLE_LENGTH = 140;
/**
 * Stands between the parts behind the label; the part before the label is joined by a blank.
 */
const SEPARATOR = ' · ';

/** Values that the extraction accepted and that may therefore stand in a title; empty when it didn't. */
type TitleValues = Readonly<Record<TitlePart, string>>;

/** A title made of the document's kind and of what was surely read: "Northgate Home Insurance · A. Rao". */
export function createSchemaDisplayTitle(extraction: Reading): SchemaDisplayTitle | null {
  // A kind that waits for a person is no name yet.
  if (extraction.metadataResolution?.subtype.reviewRequired) return null;
  const selection = extraction.schemaCandidateResolution;
  const schemaKey = cleanText(selection?.selectedKey);
  // A missing key, an ambiguous choice and a key unknown to the catalogue all end as no entry,
  // which the next check turns into null.
  const entry = schemaKey && !selection?.ambiguous ? getDocument(schemaKey) : undefined;
  // An entry without a docType fits any document; one that has it must match exactly.
  if (!entry?.label || (entry.docType && entry.docType !== extraction.docType)) return null;
  // An unreadable confidence becomes 0 and so fails both bounds.
  const schemaConfidence = numberOf(selection?.confidence) ?? 0;
  const isSure = schemaConfidence >= MIN_SCHEMA_CONFIDENCE;
  const isConfirmed =
    schemaConfidence >= MIN_CONFIRMED_SCHEMA_CONFIDENCE && isConfirmedByIdentifier(extraction, entry);
  if (!isSure && !isConfirmed) return null;
  return {
    value: composeTitle(extraction, entry).slice(0, MAX_TITLE_LENGTH),
    source: 'schema_display_fallback',
    schemaKey,
    schemaConfidence,
    basis: isSure ? 'schema_evidence' : 'profile_and_identifier',
  };
}

/** Subtype, profile and an accepted identifier all say the same kind of document. */
function isConfirmedByIdentifier(extraction: Reading, entry: DocumentCatalogueEntry): boolean {
  const subtype = cleanText(extraction.documentSubtype).toLowerCase();
  const profile = extraction.documentProfile;
  const agrees =
    subtype === cleanText(entry.label).toLowerCase() &&
    profile?.id === entry.profileId &&
    !profile.ambiguous &&
    (profile.confidence ?? 0) >= MIN_PROFILE_CONFIDENCE;
  if (!agrees) return false;
  const { identifierDecision, primaryIdentifier } = extraction;
  // The single identifier is used only where the decision has no list. An empty list stays empty
  // and confirms nothing.
  const identifiers = identifierDecision?.items ?? (primaryIdentifier ? [primaryIdentifier] : []);
  const keys: readonly unknown[] = [
    ...(entry.identifiers?.primary ?? []),
    ...(entry.identifiers?.secondary ?? []),
  ];
  // One and the same identifier must meet all three conditions; they cannot be spread over
  // several.
  return identifiers.some(
    ({ key, status, confidence }) =>
      keys.includes(key) && status === 'accepted' && (confidence ?? 0) >= MIN_IDENTIFIER_CONFIDENCE,
  );
}

function composeTitle(extraction: Reading, entry: DocumentCatalogueEntry): string {
  const label = cleanText(entry.label);
  // A family without title parts gets the label alone.
  const { titleParts = [] }: PaperFamily = PAPER_FAMILIES[entry.profileId];
  const values = acceptedValues(extraction);
  // The order of titleParts decides the layout: the first goes before the label, the others follow
  // it. An empty first part is not filled by the next, so issuer and owner without a known issuer
  // give "Home Insurance · A. Rao".
  const [before = '', ...after] = titleParts.map((part) => values[part]);
  return [joinToLabel(before, label), ...after].filter(Boolean).join(SEPARATOR);
}

function acceptedValues(extraction: Reading): TitleValues {
  const dateOf = (field: DateFieldKey): string => {
    const date = acceptedValue(extraction[field], extraction.dateDecision?.fields?.[field]);
    // Compares the form only, year-month-day in digits; anything else counts as not read.
    return /^\d{4}-\d{2}-\d{2}$/.test(date) ? date : '';
  };
  // A period needs both ends, as half of one would mislead.
  const [start, end] = [dateOf('statementStartDate'), dateOf('statementEndDate')];
  return {
    owner: acceptedValue(extraction.ownerName, extraction.ownerDecision),
    issuer: acceptedValue(extraction.providerName, extraction.metadataResolution?.provider),
    issueDate: dateOf('issueDate'),
    period: start && end ? `${start}–${end}` : '',
  };
}

function acceptedValue(value: unknown, decision: Finding | null | undefined): string {
  const { status, reviewRequired, confidence } = decision ?? {};
  // A missing decision or confidence counts as not accepted, however good the value looks.
  const isAccepted = status === 'accepted' && !reviewRequired && (confidence ?? 0) >= MIN_VALUE_CONFIDENCE;
  return isAccepted ? cleanText(value) : '';
}

/** "Harbour Bank" and "Bank Statement" share their word. */
function joinToLabel(name: string, label: string): string {
  if (!name) return label;
  const [firstWord = '', ...otherWords] = label.split(' ');
  // "Harbour Bank" and "Bank Statement" become "Harbour Bank Statement". A label of a single word
  // is kept even when shared, or nothing of it would be left to append.
  const isShared = name.split(' ').at(-1)?.toLowerCase() === firstWord.toLowerCase();
  return `${name} ${isShared && otherWords.length > 0 ? otherWords.join(' ') : label}`;
}
