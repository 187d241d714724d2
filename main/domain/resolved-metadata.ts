import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { isByPerson, isClearedByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import { assignDateRoles } from '@korvano/shared/metadata/date-metadata/date-role-assignment.ts';
import { isPossibleDate } from '@korvano/shared/metadata/date-metadata/possible-dates.ts';
import type {
  ExtractionReliability,
  Finding,
  MetadataCore,
  TrustedMetadata,
} from '@korvano/shared/metadata/notes.ts';
import {
  type MetadataSource,
  type ResolvedField,
  type ResolvedFields,
  type ResolvedMetadata,
  SOURCE_ORDER,
} from '@korvano/shared/metadata/records/resolved-metadata.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { isPageWord } from '@korvano/shared/names/paper-words.ts';
import { numberOf, scoreOf } from '@korvano/shared/text/number-forms.ts';
import { readableTitle } from '@korvano/shared/text/readable-title.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { goOnToNextPart } from './next-part.ts';

/** Everything stored about one document's metadata, as it is stored. */
export interface ResolvedMetadataInputs {
  readonly document?: object | null;
  readonly metadataCore?: MetadataCore | null;
  readonly trustedMetadata?: TrustedMetadata | null;
  readonly dateDecision?: ExtractionReliability['dates'];
}

/** How far a value can be relied on, told by the store that holds it. */
type Standing = Pick<ResolvedField, 'confidence' | 'evidence' | 'status'>;

interface Store {
  readonly source: MetadataSource;
  /** Empty when the store says nothing of the field. */
  readonly read: (key: MetadataFieldKey, stores: Stores) => string;
  readonly judge: (key: MetadataFieldKey, stores: Stores) => Standing;
}

interface Stores {
  readonly document: JsonRecord;
  readonly core: MetadataCore;
  /** Whether a person said that there is no such value. */
  readonly isCleared: (key: MetadataFieldKey) => boolean;
  readonly confirmed: NonNullable<TrustedMetadata['fields']>;
  readonly dates: Readonly<Partial<Record<MetadataFieldKey, Finding | null>>>;
}

/** The dates that a preview shows, each with the id of its role. */
export const DATE_FIELD_KEYS = metadataFieldRegistry.datePreviewFields;
const DATE_KEYS: ReadonlySet<string> = new Set(DATE_FIELD_KEYS.map(({ key }) => key));

/** Every other field that a person reviews as one value. */
export const SCALAR_FIELDS = metadataFieldRegistry.reviewScalarFieldKeys.filter((key) => !DATE_KEYS.has(key));
const GOVERNED_KEYS: readonly MetadataFieldKey[] = Object.freeze([
  ...SCALAR_FIELDS,
  ...DATE_FIELD_KEYS.map(({ key }) => key),
]);

/** Papers that run for a term. Any other may be a statement, which keeps its period. */
const TERM_TYPES: ReadonlySet<string> = new Set(['Insurance', 'Property', 'Legal', 'Identity']);
const CONFIRMED: ReadonlySet<MetadataSource> = new Set(['trusted_metadata_v1', 'manual_review']);
const FAMILY_TIEBREAK = 'family_graph_document_tiebreak';
const MAX_TIEBREAK_CONFIDENCE = 0.72;
const REFUSED_DATE = /^(?:missing|rejected)$/i;

const BY_PERSON: Standing = { confidence: 1, evidence: '', status: 'accepted' };

const STORES: Readonly<Record<MetadataSource, Omit<Store, 'source'>>> = {
  trusted_metadata_v1: {
    read: (key, { confirmed }) => trimmed(confirmed[key]?.value),
    judge: (key, { confirmed }) => ({
      ...BY_PERSON,
      evidence: trimmed(confirmed[key]?.evidence),
    }),
  },
  manual_review: {
    read: (key, { core }) => (isByPerson(core, key) ? valueInCore(core, key) : ''),
    judge: () => BY_PERSON,
  },
  date_decision: {
    read: (key, { dates, core }) => {
      const date = DATE_KEYS.has(key) ? dates[key] : undefined;
      return date && !isRefusedDate(date, core[key]) ? trimmed(date.value) : '';
    },
    judge: (key, { dates }) => {
      const { confidence, evidence, status } = dates[key] ?? {};
      return {
        confidence: confidenceOf(confidence),
        evidence: trimmed(evidence),
        status: trimmed(status) || 'accepted',
      };
    },
  },
  metadata_core: {
    read: (key, { core }) => {
      if (isByPerson(core, key)) return '';
      const value = valueInCore(core, key);
      return key === 'documentTitle' ? readableTitle(value) : value;
    },
    judge: (key, { core }) => {
      const { source, confidence, evidence } = core.fieldQuality?.[key] ?? {};
      if (source !== FAMILY_TIEBREAK)
        return { confidence: confidenceOf(core.confidence), evidence: '', status: 'accepted' };
      const likelihood = Math.min(MAX_TIEBREAK_CONFIDENCE, confidenceOf(confidence) ?? 1);
      return { confidence: likelihood, evidence: trimmed(evidence), status: 'needs_review' };
    },
  },
  document_row: {
    // Once the core has the field, the row's column only repeats the answer. A bill's day to pay stands there as its end.
    read: (key, { document, core }) =>
      Object.hasOwn(core, key) || (DATE_KEYS.has(key) && document[key] === core.paymentDueDate)
        ? ''
        : trimmed(document[key]),
    judge: (_key, { document }) => ({
      confidence: confidenceOf(document['extractionConfidence']),
      evidence: '',
      status: 'accepted',
    }),
  },
};
const ORDERED_STORES: readonly Store[] = SOURCE_ORDER.map((source) => ({ source, ...STORES[source] }));

/** Settles, for every reader alike, which store answers each field. */
export function resolveDocumentMetadata(inputs: ResolvedMetadataInputs = {}): ResolvedMetadata {
  const stores = openStores(inputs);
  const fields: ResolvedFields = {};
  for (const key of GOVERNED_KEYS) {
    const field = resolveField(key, stores);
    if (field) fields[key] = field;
  }
  goOnToNextPart(fields, inputs.dateDecision);
  dropPeriodOfTerm(fields, stores);
  dropDatesOfOtherRoles(fields);
  const values = Object.fromEntries(Object.entries(fields).map(([key, { value }]) => [key, value]));
  return { version: 'v1', fields, values, governedKeys: GOVERNED_KEYS };
}

/** The core with the record's answer for each field, also where that is none. What the core tells beside them stays. */
export function withKnownValues<Core extends MetadataCore>(core: Core, { values }: ResolvedMetadata): Core {
  const known = GOVERNED_KEYS.map((key) => [key, values[key] ?? null]);
  const { primaryIdentifierLabel: label, primaryIdentifierValue: value } = values;
  const identifier = core.primaryIdentifier;
  const isSame = identifier?.value === value && identifier?.label === label;
  return {
    ...core,
    ...Object.fromEntries(known),
    amount: numberOf(values.amount),
    primaryIdentifier: value ? { ...(isSame && identifier), label: label ?? null, value } : null,
  };
}

/** The strongest store's value, judged by that store; the others only say what they hold. */
function resolveField(key: MetadataFieldKey, stores: Stores): ResolvedField | undefined {
  let selected: ResolvedField | undefined;
  const alternates: { value: string; source: MetadataSource }[] = [];
  for (const { source, read, judge } of ORDERED_STORES) {
    if (source !== 'trusted_metadata_v1' && stores.isCleared(key)) break;
    const value = read(key, stores);
    if (!value || (!CONFIRMED.has(source) && isImpossible(key, value, stores))) continue;
    if (selected) alternates.push({ value, source });
    else selected = { value, source, ...judge(key, stores), alternates };
  }
  return selected;
}

/** What no reader may claim, however sure it was: a birth after the paper came, or a word of the page as a person. */
function isImpossible(key: MetadataFieldKey, value: string, { document, core }: Stores): boolean {
  if (key === 'ownerName') return isPageWord(value);
  const readOn = trimmed(document['importedAt']) || trimmed(core.generatedAt);
  // A newer version of the paper may have been printed since.
  return key === 'dateOfBirth' && !isPossibleDate(key, value, readOn);
}

function openStores(inputs: ResolvedMetadataInputs): Stores {
  const core = inputs.metadataCore ?? {};
  const trusted = inputs.trustedMetadata?.active === false ? null : inputs.trustedMetadata;
  const confirmed = trusted?.fields ?? {};
  const isAbsent = (key: MetadataFieldKey) =>
    [trusted?.fieldStates?.[key], confirmed[key]].some((said) => said?.state === 'not_present');
  return {
    document: membersOf(inputs.document),
    core,
    isCleared: (key) => isClearedByPerson(core, key) || isAbsent(key),
    confirmed,
    dates: inputs.dateDecision?.fields ?? {},
  };
}

/** What a stored core says of a field: it keeps the document's own number and its place in the decisions about them. */
export function valueInCore(core: MetadataCore, key: MetadataFieldKey): string {
  const { primaryIdentifier: identifier, locationDecision } = core;
  if (key === 'primaryIdentifierValue') return trimmed(identifier?.value) || trimmed(core[key]);
  if (key === 'primaryIdentifierLabel') return trimmed(identifier?.label) || trimmed(core[key]);
  if (key === 'primaryLocation') return trimmed(core[key]) || trimmed(locationDecision?.selected?.value);
  return trimmed(core[key]);
}

/** A date that several roles hold stays with the one that has the strongest claim to it. */
function dropDatesOfOtherRoles(fields: ResolvedFields): void {
  const entries = DATE_FIELD_KEYS.flatMap(({ key, id }) => {
    const field = fields[key];
    return field ? [{ key, id, ...field }] : [];
  });
  if (entries.length < 2) return;
  const kept = new Set(assignDateRoles(entries));
  for (const entry of entries) if (!kept.has(entry)) delete fields[entry.key];
}

/**
 * The time for which a policy, a lease or a permit runs reads like a statement's period; its end is the day on which the
 * document expires. Where a person corrected or cleared that day, the former one goes with the period too.
 */
function dropPeriodOfTerm(fields: ResolvedFields, { isCleared, core }: Stores): void {
  const { expiryDate: expiry, statementEndDate: end } = fields;
  const docType = fields.docType?.value ?? '';
  const isByPerson = isCleared('expiryDate') || (expiry !== undefined && CONFIRMED.has(expiry.source));
  const formerExpiry = trimmed(core.fieldQuality?.expiryDate?.value);
  const wasEnd = isByPerson && TERM_TYPES.has(docType) && end !== undefined && formerExpiry === end.value;
  const isTerm = docType === 'Insurance' || (expiry && expiry.value === end?.value) || wasEnd;
  if (!isTerm) return;
  const own = [fields.issueDate, expiry, fields.renewalDate].map((field) => field?.value);
  const isOwn = (value: string) => own.includes(value) || wasEnd || (isByPerson && docType === 'Insurance');
  for (const key of ['statementStartDate', 'statementEndDate'] as const) {
    const period = fields[key];
    if (period && !CONFIRMED.has(period.source) && isOwn(period.value)) delete fields[key];
  }
}

/** A date that cannot be right keeps its value in the decision, for the person to see, and is null in the core. */
function isRefusedDate(date: Finding, inCore: unknown): boolean {
  const status = trimmed(date.status);
  return REFUSED_DATE.test(status) || (status === 'needs_review' && inCore === null);
}

function confidenceOf(value: unknown): number | null {
  const confidence = scoreOf(value);
  return confidence === null ? null : Math.min(1, Math.max(0, confidence));
}

const trimmed = (value: unknown): string => textOf(value).trim();
