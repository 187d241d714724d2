import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { assignDateRoles } from '@korvano/shared/metadata/date-role-assignment.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { scoreOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

/** The stores that a document's values lie in, by their authority over a value. */
export const SOURCE_ORDER = [
  'trusted_metadata_v1',
  'manual_review',
  'date_decision',
  'metadata_core',
  'document_row',
] as const;

export type MetadataSource = (typeof SOURCE_ORDER)[number];

/** Everything stored about one document's metadata, as it is stored. */
export interface ResolvedMetadataInputs {
  readonly document?: object | null;
  /** The content of `metadata_core_v1`. */
  readonly metadataCore?: unknown;
  /** The content of `trusted_metadata_v1`. */
  readonly trustedMetadata?: unknown;
  /** The `dates` of `extraction_reliability_v1`. */
  readonly dateDecision?: unknown;
}

export interface ResolvedField {
  readonly value: string;
  readonly source: MetadataSource;
  readonly confidence: number | null;
  /** Empty when none. */
  readonly evidence: string;
  readonly status: string;
  /** What the weaker stores hold, strongest first. */
  readonly alternates: readonly { readonly value: string; readonly source: MetadataSource }[];
}

/** The one answer of all stores for every field that a person can review. */
export interface ResolvedMetadata {
  readonly version: 'v1';
  readonly fields: Readonly<Record<string, ResolvedField>>;
  readonly values: Readonly<Record<string, string>>;
  /** A key that is here and not in `fields` is known to be empty; of any other key the record knows nothing. */
  readonly governedKeys: readonly string[];
}

type Candidate = Omit<ResolvedField, 'alternates'>;

interface Stores {
  readonly document: JsonRecord;
  readonly core: JsonRecord;
  readonly isReviewedCore: boolean;
  readonly coreConfidence: number | null;
  readonly fieldQuality: JsonRecord;
  readonly confirmed: JsonRecord;
  readonly dates: JsonRecord;
}

/** The dates that a preview shows, each with the id of its role. */
export const DATE_FIELD_KEYS = metadataFieldRegistry.datePreviewFields;
const DATE_KEYS: ReadonlySet<string> = new Set(DATE_FIELD_KEYS.map(({ key }) => key));

/** Every other field that a person reviews as one value. */
export const SCALAR_FIELDS: readonly string[] = metadataFieldRegistry.reviewScalarFieldKeys.filter(
  (key) => !DATE_KEYS.has(key),
);
const GOVERNED_KEYS: readonly string[] = Object.freeze([
  ...SCALAR_FIELDS,
  ...DATE_FIELD_KEYS.map(({ key }) => key),
]);

const FAMILY_TIEBREAK = 'family_graph_document_tiebreak';
const MAX_TIEBREAK_CONFIDENCE = 0.72;

/** Settles, for every reader alike, which store answers each field. */
export function resolveDocumentMetadata(inputs: ResolvedMetadataInputs = {}): ResolvedMetadata {
  const stores = openStores(inputs);
  const fields: Record<string, ResolvedField> = {};
  for (const key of GOVERNED_KEYS) {
    const [selected, ...others] = candidatesForField(key, stores);
    if (selected)
      fields[key] = { ...selected, alternates: others.map(({ value, source }) => ({ value, source })) };
  }
  dropDatesOfOtherRoles(fields);
  const values: Record<string, string> = {};
  for (const key in fields) values[key] = fields[key]?.value ?? '';
  return { version: 'v1', fields, values, governedKeys: GOVERNED_KEYS };
}

function openStores(inputs: ResolvedMetadataInputs): Stores {
  const core = membersOf(inputs.metadataCore);
  const trusted = membersOf(inputs.trustedMetadata);
  return {
    document: membersOf(inputs.document),
    core,
    isReviewedCore: trimmed(core['source']).toLowerCase() === 'manual_review',
    coreConfidence: confidenceOf(core['confidence']),
    fieldQuality: membersOf(core['fieldQuality']),
    confirmed: trusted['active'] === false ? {} : membersOf(trusted['fields']),
    dates: membersOf(membersOf(inputs.dateDecision)['fields']),
  };
}

/** What each store holds for the field, in the order of the stores. */
function candidatesForField(key: string, stores: Stores): Candidate[] {
  const { document, core, isReviewedCore } = stores;
  const candidates: Candidate[] = [];
  const add = (
    value: string,
    source: MetadataSource,
    confidence: number | null,
    evidence = '',
    status = '',
  ) => {
    if (value) candidates.push({ value, source, confidence, evidence, status: status || 'accepted' });
  };

  const confirmed = stores.confirmed[key];
  if (isRecord(confirmed))
    add(trimmed(confirmed['value']), 'trusted_metadata_v1', 1, trimmed(confirmed['evidence']));

  const inCore = trimmed(core[key]);
  if (isReviewedCore) add(inCore, 'manual_review', 1);

  const date = DATE_KEYS.has(key) ? stores.dates[key] : undefined;
  if (isRecord(date)) {
    const status = trimmed(date['status']);
    if (!/^(?:missing|rejected)$/i.test(status))
      add(
        trimmed(date['value']),
        'date_decision',
        confidenceOf(date['confidence']),
        trimmed(date['evidence']),
        status,
      );
  }

  if (inCore && !isReviewedCore) {
    const quality = membersOf(stores.fieldQuality[key]);
    if (quality['source'] === FAMILY_TIEBREAK) {
      const confidence = Math.min(MAX_TIEBREAK_CONFIDENCE, confidenceOf(quality['confidence']) ?? 1);
      add(inCore, 'metadata_core', confidence, trimmed(quality['evidence']), 'needs_review');
    } else add(inCore, 'metadata_core', stores.coreConfidence);
  }

  add(trimmed(document[key]), 'document_row', confidenceOf(document['extractionConfidence']));
  return candidates;
}

/** A date that several roles hold stays with the one that has the strongest claim to it. */
function dropDatesOfOtherRoles(fields: Record<string, ResolvedField>): void {
  const entries = DATE_FIELD_KEYS.flatMap(({ key, id }) => {
    const field = fields[key];
    return field ? [{ key, id, ...field }] : [];
  });
  if (entries.length < 2) return;
  const kept = new Set(assignDateRoles(entries));
  for (const entry of entries) if (!kept.has(entry)) delete fields[entry.key];
}

function confidenceOf(value: unknown): number | null {
  const confidence = scoreOf(value);
  return confidence === null ? null : Math.min(1, Math.max(0, confidence));
}

const trimmed = (value: unknown): string => textOf(value).trim();
