import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { normalizeDocumentSubtype } from '@korvano/shared/metadata/document-type/document-subtype.ts';
import { sumInDigits } from '@korvano/shared/metadata/financial-metadata/figures.ts';
import type {
  ExtractionReliability,
  Finding,
  MetadataCore,
  TrustedMetadata,
} from '@korvano/shared/metadata/notes.ts';
import { trustedFieldValue } from '@korvano/shared/metadata/trusted-field-value.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { resolveDocumentMetadata } from '../resolved-metadata.ts';
import { tellingCaption } from '../telling-captions.ts';
import type { SearchTexts } from './search-field-hints.ts';

/** The texts of a document's search entry. Several values of a field stand on lines of their own. */
export interface SearchIndexPayload extends SearchTexts {
  readonly id: string;
}

/** What the entry takes from the document's own row. */
export const INDEXED_FIELDS = [
  'originalName',
  'providerName',
  'docType',
  'issueDate',
  'expiryDate',
  'renewalDate',
  'rawText',
] as const satisfies readonly (keyof DocumentRecord)[];

type IndexedFields = Pick<DocumentRecord, (typeof INDEXED_FIELDS)[number]>;

/** Everything that is stored about one document, as far as searches read it. */
export interface IndexedDocument {
  readonly document: Pick<DocumentRecord, 'id'> & Partial<IndexedFields>;
  readonly core: MetadataCore;
  readonly trustedMetadata: TrustedMetadata;
  readonly reliability: ExtractionReliability;
  readonly facts: readonly IndexedFact[];
}

export interface IndexedFact {
  readonly factKey?: string | null;
  readonly label?: string | null;
  readonly value?: string | null;
  readonly normalizedValue?: string | null;
  readonly category?: string | null;
}

const PLACE_FACTS = new Set(['primary_location', 'property_location', 'location']);
const ALERT_DATE_FIELDS = ['issueDate', 'expiryDate', 'renewalDate'] as const;
const EMPTY_SUBTYPES = new Set(['other', 'unknown', 'document', 'general document', 'n/a', 'na']);
/** Any short word that ends in "id" or "no" passes: a needless identifier costs less than a missing one. */
const IDENTIFIER_WORD = /\b(?:identifier|identification|number|id|no)\b|\b[a-z]{1,8} ?(?:id|no)\b/;
const ISO_DATE = /\b(\d{4}-\d{2}-\d{2})\b/;
const MONTH_FORMATS = (['long', 'short'] as const).map(
  (month) => new Intl.DateTimeFormat('en-US', { month, year: 'numeric', timeZone: 'UTC' }),
);
const AMOUNT_FORMAT = new Intl.NumberFormat('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 3 });

export function buildSearchIndexPayload(indexed: IndexedDocument): SearchIndexPayload {
  const { document, core, trustedMetadata, reliability, facts } = indexed;
  const { providerName, docType: storedType, issueDate, expiryDate, renewalDate } = document;
  const { values } = resolveDocumentMetadata({
    document: { providerName, docType: storedType, issueDate, expiryDate, renewalDate },
    metadataCore: core,
    trustedMetadata,
    dateDecision: reliability.dates,
  });
  const known = (field: MetadataFieldKey) => values[field] ?? '';
  const [title, provider, docType, owner] = [
    known('documentTitle'),
    known('providerName'),
    known('docType'),
    known('ownerName'),
  ];
  const parties = partiesOf(core, facts);
  const rawSubtype = known('documentSubtype');
  const subtype =
    trustedFieldValue(trustedMetadata, 'documentSubtype') ||
    cleanSearchSubtype(rawSubtype, { ...document, docType, title });
  const places = facts.filter(({ factKey }) => PLACE_FACTS.has(textOf(factKey).toLowerCase()));
  const locations = [known('primaryLocation'), ...places.map(({ value }) => value)];
  const dates = [
    ...ALERT_DATE_FIELDS.map(known),
    ...facts.filter(({ category }) => category === 'date').flatMap(factTexts),
  ];

  return {
    id: document.id,
    title,
    fileName: document.originalName ?? '',
    provider,
    docType: lines([docType, subtype, rawSubtype === subtype ? '' : rawSubtype]),
    facts: lines([
      ...new Set([owner, provider, ...parties, ...locations.map(trimmed), ...decidedPlacesOf(core)]),
      ...facts.flatMap(factTexts),
      ...writtenAmounts(known('amount')),
    ]),
    identifiers: lines([
      ...new Set([
        tellingCaption(known('primaryIdentifierLabel')),
        known('primaryIdentifierValue'),
        ...[core.primaryIdentifier ?? {}, ...identifierItemsOf(reliability)].flatMap(
          ({ label, value, key }) => [captionOf(label), value, captionOf(key)],
        ),
        ...facts.filter(isIdentifierFact).flatMap(factTexts),
      ]),
    ]),
    dates: lines([...dates, ...monthsOf(dates)]),
    body: lines([owner, ...parties, document.rawText]),
  };
}

/** Whether the fact names the document or somebody in it by a number, as far as its caption tells. */
export function looksLikeIdentifierFact({ label, factKey }: IndexedFact): boolean {
  const caption = `${textOf(label)} ${textOf(factKey)}`.replace(/[_\s]+/g, ' ').toLowerCase();
  return IDENTIFIER_WORD.test(caption);
}

/** The months of the dates in words, as people search for them: "September 2024" and "Sep 2024". */
export function monthsOf(values: readonly unknown[]): string[] {
  const months = new Set<string>();
  for (const value of values) {
    const day = ISO_DATE.exec(textOf(value))?.[1];
    const date = new Date(`${day}T00:00:00Z`);
    if (!Number.isNaN(date.getTime())) for (const format of MONTH_FORMATS) months.add(format.format(date));
  }
  return [...months];
}

/** An amount as people write it and as screens show it. That of a person's own stands so nowhere in the paper. */
export function writtenAmounts(value: unknown): string[] {
  const amount = numberOf(value);
  return amount === null ? [] : [sumInDigits(amount), AMOUNT_FORMAT.format(amount)];
}

function cleanSearchSubtype(
  rawSubtype: string,
  document: Partial<IndexedFields> & { readonly title: string },
): string {
  const { value } = normalizeDocumentSubtype(rawSubtype, {
    docType: document.docType,
    documentTitle: document.title,
    rawText: document.rawText,
    originalName: document.originalName,
  });
  return value ?? (EMPTY_SUBTYPES.has(rawSubtype.toLowerCase()) ? '' : rawSubtype);
}

/** The people that the document names, with their roles. */
function partiesOf({ parties, partyDecision }: MetadataCore, facts: readonly IndexedFact[]): string[] {
  return [
    ...[...(parties ?? []), ...(partyDecision?.items ?? [])].flatMap(({ label, role, value, name }) => [
      captionOf(label),
      captionOf(role),
      value ?? name,
    ]),
    ...facts.filter(isPersonFact).flatMap(factTexts),
  ]
    .map(trimmed)
    .filter(Boolean);
}

/** The places that a reading weighed, each under the caption that the document gives it. */
function decidedPlacesOf({ locationDecision: decision }: MetadataCore): string[] {
  return [...(decision?.items ?? []), ...(decision?.alternates ?? [])].flatMap((place) => {
    const value = trimmed(place.normalizedValue || place.value);
    return value ? [captionOf(place.label), value] : [];
  });
}

const identifierItemsOf = ({ identifiers, identifierDecision }: ExtractionReliability): readonly Finding[] =>
  identifiers?.items ?? identifierDecision?.items ?? [];

const isIdentifierFact = (fact: IndexedFact): boolean =>
  fact.category === 'identifier' || looksLikeIdentifierFact(fact);
const isPersonFact = ({ category, factKey }: IndexedFact): boolean =>
  category === 'person' || textOf(factKey).toLowerCase().startsWith('party_');
const factTexts = ({ factKey, label, value, normalizedValue }: IndexedFact) => [
  tellingCaption(textOf(label), textOf(factKey)),
  value,
  normalizedValue,
];
const captionOf = (value: unknown): string => tellingCaption(trimmed(value));
const trimmed = (value: unknown): string => textOf(value).trim();
const lines = (values: readonly unknown[]): string => values.map(textOf).filter(Boolean).join('\n');
