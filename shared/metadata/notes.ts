import {
  anything,
  type Form,
  flag,
  listOf,
  number,
  plain,
  record,
  recordOf,
  text,
  type ValueOf,
} from '../json/forms.ts';
import { isRecord, type JsonRecord } from '../json/records.ts';
import {
  FIELD_DEFINITIONS,
  type MetadataFieldKey,
  type MetadataFieldType,
} from '../metadata-field-registry/field-definitions.ts';
import type {
  ActionItem,
  Completeness,
  MissingField,
  PreviewAmount,
  PreviewDate,
  PreviewIdentifier,
  PreviewRow,
} from './records/metadata-preview.ts';
import type { TrustedFieldKey } from './trusted-metadata/trusted-values.ts';

/**
 * The four notes in which is stored what is known of a paper. Whatever brings one into the application has it put into its form
 * by `NOTE_FORMS`; from there on it is what its type says. What another build, a phone or the cloud service has added beside the
 * members that are named here stays in it.
 */

/** One thing that was found on a paper, and how surely: a candidate, what was decided of a field, or the verdict on it. */
const FINDING = {
  id: text,
  key: text,
  label: text,
  value: plain,
  source: text,
  status: text,
  reason: text,
  confidence: number,
  evidence: text,
  evidenceQuote: text,
  evidenceRef: record({ quote: text, chunkId: text }),
  reviewRequired: flag,
  ambiguous: flag,
  candidateCount: number,
  /** Of people and places: what they are to the paper. */
  role: text,
  name: text,
  normalizedValue: text,
  /** Of numbers: as it is printed, and without what stands between its characters. */
  rawValue: text,
  canonicalValue: text,
  /** Of sums. */
  amount: plain,
  currency: text,
};
const finding = record(FINDING);
const DECISION = { ...FINDING, items: listOf(finding) };

const identifier = record({ ...FINDING, value: text });
const identifierDecision = record({ ...FINDING, items: listOf(identifier) });

const partyDecision = record({
  ...DECISION,
  /** The names as they are shown. */
  primaryDisplay: text,
  primaryItems: listOf(finding),
  secondaryItems: listOf(finding),
});
const locationDecision = record({
  ...DECISION,
  version: text,
  selected: finding,
  alternates: listOf(finding),
  rejected: listOf(finding),
});

/** What earlier builds kept as a word alone is one member of a record since. */
const recordOrWord =
  <Value>(form: Form<Value>, recordWith: (word: unknown) => object): Form<Value> =>
  (stored) =>
    form(isRecord(stored) || stored === null ? stored : recordWith(stored));

const NOT_PRESENT = 'not_present';
/** What a person says of fields instead of a value, which is that the paper has none. */
const fieldStates = recordOf(
  recordOrWord(record({ state: text, updatedAt: text, source: text, note: text }), (state) => ({ state })),
);

type FormOf<Type extends MetadataFieldType> = Form<
  Type extends 'string' | 'date' ? string : Type extends 'number' ? string | number : unknown
>;
const formOf = (type: MetadataFieldType) =>
  type === 'string' || type === 'date' ? text : type === 'number' ? plain : anything;
/** Every field of the registry, by its key. */
const FIELDS = Object.fromEntries(
  FIELD_DEFINITIONS.map(({ key, type }) => [key, formOf(type)]),
) as unknown as {
  readonly [Field in (typeof FIELD_DEFINITIONS)[number] as Field['key']]: FormOf<Field['type']>;
};

const verdict = record({ ...FINDING, candidates: listOf(anything) });
const focus = record({ text });

const metadataCore = record({
  ...FIELDS,
  version: text,
  generatedAt: text,
  source: text,
  confidence: number,
  /** Who has read the paper, where that was no computer. */
  extractionSource: text,
  documentTitleSource: text,
  documentTitleConfidence: number,
  documentTitleTrust: record({
    trusted: flag,
    reason: text,
    rejectedReason: text,
    evidence: listOf(text),
    confidence: number,
  }),
  documentTitleEvidence: listOf(text),
  documentTitleCandidates: listOf(finding),
  documentTitleReplacedValue: text,
  documentTitleReplacedSource: text,
  documentTitleReplacedConfidence: number,
  /** As older builds called them. */
  replacedTitle: text,
  replacedTitleSource: text,
  replacedTitleConfidence: number,
  schemaDisplayTitle: record({
    value: text,
    source: text,
    schemaKey: text,
    schemaConfidence: number,
    basis: text,
  }),
  documentSubtypeOriginal: text,
  documentSubtypeNormalization: anything,
  documentProfile: record({ id: text, label: text, confidence: number, ambiguous: flag }),
  primaryIdentifier: recordOrWord(identifier, (value) => ({
    key: 'primary_identifier',
    label: 'Primary Identifier',
    value,
  })),
  identifierDecision,
  ownerDecision: record(DECISION),
  partyDecision,
  parties: listOf(finding),
  locationDecision,
  financialDecision: record(DECISION),
  consistencyDecision: record({ ...FINDING, issues: listOf(record({ field: text, severity: text })) }),
  fieldQuality: recordOf<ValueOf<typeof verdict>, MetadataFieldKey>(verdict),
  fieldStates,
  /** By member of this note: who has written it, and when. */
  fieldProvenance: recordOf(record({ tier: number, sequence: number, deviceId: text, updatedAt: text })),
  /** The further numbers that a person took away or corrected. */
  refusedNumbers: listOf(text),
  /** As the cloud service and phones call what nobody here asks for. */
  closingBalance: plain,
  address: text,
  phone: text,
  email: text,
  familyGraphRoleSuggestions: listOf(anything),
  /** Whatever the cloud service has read, as it words it. */
  cloudExtractedFields: listOf(anything),
  entityEnrichment: anything,
  extractionTrace: record({ version: text, entityEnrichment: anything, focus }),
  /** The part of the text that was read. */
  focus,
});

/** The decisions behind the values, and what was decided of the paper as a whole. */
const extractionReliability = record({
  version: text,
  generatedAt: text,
  financial: record(DECISION),
  dates: record({
    ...FINDING,
    fields: recordOf<Finding, MetadataFieldKey>(finding),
    /** Of a paper that is paid in parts: the one that it has come to. */
    nextPart: record({ after: text, day: text, evidence: text, sum: number, sums: listOf(number) }),
  }),
  identifiers: identifierDecision,
  /** As older builds called them. */
  identifierDecision,
  owner: record(DECISION),
  location: locationDecision,
  policy: record({
    confidenceBand: text,
    compositeConfidence: number,
    reason: text,
    reviewRequired: flag,
    detailsToCheck: listOf(record({ field: text, label: text })),
  }),
  extractor: anything,
  trusted: anything,
});

const confirmed = record({
  value: anything,
  state: text,
  evidence: text,
  approvedAt: text,
  source: text,
  confidence: number,
  provenance: record({ userEdited: flag, reviewAction: text }),
  titleEvidence: listOf(text),
  titleTrust: anything,
});

/** What a person confirmed. */
const trustedMetadata = record({
  version: text,
  /** While false, nothing of it counts. */
  active: flag,
  source: text,
  updatedAt: text,
  /** Of a paper that came back from a version: when it had been reviewed. */
  reviewedAt: text,
  fields: recordOf<ValueOf<typeof confirmed>, TrustedFieldKey>(
    recordOrWord(confirmed, (word) => (word === NOT_PRESENT ? { state: word } : { value: word })),
  ),
  /** As older builds called them. */
  overrides: anything,
  fieldStates,
  rejectedCandidates: recordOf(listOf(text)),
});

const rowsOf = <Row>() => listOf(record({}) as Form<Row>);
/** What the screens show of the paper. One of another version is made anew. */
const metadataPreview = record({
  version: text,
  generatedAt: text,
  headline: text,
  summary: text,
  aiSummaryFields: rowsOf<PreviewRow>(),
  keyFacts: rowsOf<PreviewRow>(),
  importantDates: rowsOf<PreviewDate>(),
  identifiers: rowsOf<PreviewIdentifier>(),
  additionalIdentifiers: rowsOf<PreviewIdentifier>(),
  financials: rowsOf<PreviewAmount>(),
  missingFields: rowsOf<MissingField>(),
  actionItems: rowsOf<ActionItem>(),
  completeness: record({}) as Form<Completeness>,
  documentProfile: record({}),
  primaryLocation: text,
  locationDecision,
  partyDecision,
  consistencyDecision: record({}),
  facts: listOf(record({ ...FINDING, factKey: text, category: text, valueType: text, pageNumber: number })),
  quality: record({ isDateSettled: flag }),
  evidence: listOf(text),
});

export const NOTE_FORMS = {
  metadata_core_v1: metadataCore,
  extraction_reliability_v1: extractionReliability,
  trusted_metadata_v1: trustedMetadata,
  metadata_preview_v1: metadataPreview,
};

export type NoteType = keyof typeof NOTE_FORMS;
/** What is stored under that name beside a paper: one of the four notes, or another record of the application's own. */
export type ContentOf<Type extends string, Other = JsonRecord> = Type extends NoteType
  ? ValueOf<(typeof NOTE_FORMS)[Type]>
  : Other;

export type Finding = ValueOf<typeof finding>;
export type MetadataCore = ContentOf<'metadata_core_v1'>;
export type DateDecision = ExtractionReliability['dates'];
export type ExtractionReliability = ContentOf<'extraction_reliability_v1'>;
export type TrustedMetadata = ContentOf<'trusted_metadata_v1'>;
export type StoredPreview = ContentOf<'metadata_preview_v1'>;
