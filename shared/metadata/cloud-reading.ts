import { type CloudFieldQuality, fieldQualityOf } from '../cloud-reading-kit/src/contract.ts';
import { normalizeRegion } from '../cloud-reading-kit/src/region.ts';
import type { RegionOption } from '../document-schema/document-catalogue.ts';
import { isRecord, type JsonRecord, membersOf } from '../json/records.ts';
import { metadataFieldRegistry } from '../metadata-field-registry.ts';
import { userOwnedFields } from '../sync/metadata-tier.ts';
import { cutText } from '../text/cut-text.ts';
import { isBlank } from '../text/text-forms.ts';
import { listedFieldsOf, registryKeyOf, valueText } from './cloud-reading/cloud-values.ts';
import {
  preferMainIdentifier,
  recordIdentifier,
  replaceMaskedIdentifier,
  settleIdentifierForm,
  takeIdentifierFromOwnField,
} from './cloud-reading/identifier-steps.ts';
import {
  findCandidates,
  keepTypeWording,
  nameSubtypeAsWritten,
  preferSubtypeOfTitle,
  settleProfile,
  settleType,
  takeSubtypeOfCandidates,
} from './cloud-reading/kind-steps.ts';
import { joinOwnerName, takeEmployerAsProvider, takeOwnerByRole } from './cloud-reading/people-steps.ts';
import { ReadingDraft } from './cloud-reading/reading-draft.ts';
import {
  fillFromOwnFields,
  keepOneRolePerDate,
  moveDatesThatDoNotApply,
  settleCurrency,
  writeDatesAsIso,
} from './cloud-reading/value-steps.ts';
import { buildDocumentFacts } from './document-facts.ts';
import { DOC_TYPES, type DocType } from './document-type/document-types.ts';
import { SOURCE } from './extraction-provenance.ts';
import type { DocumentFact } from './records/document-fact.ts';

/**
 * A reading that the cloud reading service made for a phone, brought into our own shapes. The phone runs this too, so a
 * reading may have been through it already: that changes nothing more. What a person confirmed stays as it is.
 */

/** The longest type that a phone's document may come with. */
const MAX_DOC_TYPE = 64;

/** Of the reading as a whole, and of a field of which the service does not say how sure it is. */
const CLOUD_READ_CONFIDENCE = 0.5;

/** Far more than any reading takes. */
const MAX_ROUNDS = 10;

/** In this order, since each reads what the earlier ones left. */
const STEPS: readonly ((draft: ReadingDraft) => void)[] = [
  keepTypeWording,
  nameSubtypeAsWritten,
  preferSubtypeOfTitle,
  findCandidates,
  takeSubtypeOfCandidates,
  settleType,
  settleProfile,
  takeEmployerAsProvider,
  joinOwnerName,
  fillFromOwnFields,
  writeDatesAsIso,
  moveDatesThatDoNotApply,
  takeOwnerByRole,
  settleCurrency,
  takeIdentifierFromOwnField,
  replaceMaskedIdentifier,
  preferMainIdentifier,
  settleIdentifierForm,
  recordIdentifier,
  keepOneRolePerDate,
];

/** The service's answer, once it was found trustworthy. */
export interface CloudFields {
  readonly fields: readonly {
    readonly fieldId: string;
    readonly label: string;
    readonly value?: unknown;
    readonly validation?: unknown;
  }[];
}

export interface CloudCoreOptions {
  /** The most characters kept of any text. */
  readonly cap?: number;
  /** Which fields are listed for review. */
  readonly keep?: 'all' | 'registry' | 'none';
}

/** The document's metadata as the service words it, without any text of the document. */
export function coreFromCloudFields(result: CloudFields, options: CloudCoreOptions = {}): JsonRecord {
  const { cap = Number.POSITIVE_INFINITY, keep = 'all' } = options;
  const cut = (value: unknown) => (typeof value === 'string' ? cutText(value, cap) : value);
  if (!Array.isArray(result.fields)) throw new Error('The cloud reading has no list of fields.');

  const core: Record<string, unknown> = {
    extractionSource: SOURCE.CLOUD_AI,
    reviewRequired: true,
    cloudExtractedFields: result.fields
      .filter(({ fieldId }) => keep === 'all' || (keep !== 'none' && registryKeyOf(fieldId)))
      .map((field) => ({
        fieldId: field.fieldId,
        label: cut(field.label),
        value: cut(field.value),
        ...fieldQualityOf(field),
      })),
  };
  for (const { fieldId, value, validation } of result.fields) {
    const key = registryKeyOf(fieldId);
    if (key && !isBlank(value) && membersOf(validation).grounded === true) core[key] = cut(value);
  }
  if (typeof core.docType === 'string') {
    core.docType = cutText(core.docType.trim(), MAX_DOC_TYPE).trim();
    if (!core.docType) delete core.docType;
  }
  return core;
}

/** The reading in our own shapes; what is no reading comes back as it is. */
export function normalizeCloudReading(core: JsonRecord, options?: RegionOption): JsonRecord;
export function normalizeCloudReading(core: unknown, options?: RegionOption): unknown;
export function normalizeCloudReading(core: unknown, options: RegionOption = {}): unknown {
  if (!isRecord(core)) return core;
  const region = normalizeRegion(options.region);
  let reading: JsonRecord = core;
  // A date that loses its place makes room for another one.
  for (let round = 0; round < MAX_ROUNDS; round++) {
    const draft = new ReadingDraft(reading, { region });
    for (const step of STEPS) step(draft);
    if (isSameReading(draft.core, reading)) return draft.core;
    reading = draft.core;
  }
  return reading;
}

/** The document type that a typed name such as "Passport" means; null for a blank one. */
export function docTypeFromName(value: unknown, options?: RegionOption): DocType | null {
  const name = valueText(value);
  if (!name) return null;
  const typeOf = (docType: unknown) => DOC_TYPES.find((known) => known === docType);
  const reading = () => normalizeCloudReading({ docType: name, documentSubtype: name }, options);
  return typeOf(name) ?? typeOf(reading().docType) ?? 'Other';
}

/** The reading as the facts that are stored with a document. */
export function factsFromCloudCore(core: unknown, options?: RegionOption): DocumentFact[] {
  const reading = normalizeCloudReading(core, options);
  if (!isRecord(reading)) return [];
  const parties = metadataFieldRegistry.fields
    .filter(({ key, partyRole }) => partyRole && !isBlank(reading[key]))
    .map(({ key, partyRole, label }) => ({ role: partyRole, label, value: valueText(reading[key]) }));
  const { primaryIdentifier } = reading;
  return buildDocumentFacts({
    rawText: '',
    extraction: {
      ...reading,
      source: SOURCE.CLOUD_AI,
      confidence: CLOUD_READ_CONFIDENCE,
      fallbackMode: 'key_value_only',
      partyDecision: parties.length > 0 ? { items: parties } : null,
      identifierDecision: primaryIdentifier ? { items: [primaryIdentifier] } : null,
    },
  });
}

export interface CloudSummaryField extends CloudFieldQuality {
  readonly id: string;
  readonly fieldKey: string;
  readonly label: string;
  readonly value: string;
  readonly source: string;
}

/** What a phone shows of a document that no computer has read yet. */
export interface CloudPreview {
  readonly version: 'cloud-core-v1';
  readonly aiSummaryFields: readonly CloudSummaryField[];
  readonly keyFacts: readonly never[];
  readonly importantDates: readonly never[];
  readonly identifiers: readonly never[];
  readonly additionalIdentifiers: readonly never[];
  readonly financials: readonly never[];
  readonly missingFields: readonly never[];
  readonly facts: readonly DocumentFact[];
  readonly documentProfile: unknown;
}

export function previewFromCloudCore(core: unknown, options?: RegionOption): CloudPreview | null {
  const reading = normalizeCloudReading(core, options);
  if (!isRecord(reading)) return null;
  return {
    version: 'cloud-core-v1',
    aiSummaryFields: summaryFieldsOf(reading),
    keyFacts: [],
    importantDates: [],
    identifiers: [],
    additionalIdentifiers: [],
    financials: [],
    missingFields: [],
    facts: factsFromCloudCore(reading, options),
    documentProfile: reading.documentProfile ?? null,
  };
}

const UNSURE: CloudFieldQuality = { confidence: CLOUD_READ_CONFIDENCE, status: 'needs_review' };

/** How sure the service is of a field: less than sure where it does not say. */
function serviceQualityIn(reading: JsonRecord): (key: string) => CloudFieldQuality {
  const listed = listedFieldsOf(reading);
  return (key) => fieldQualityOf({ validation: listed.find((field) => field.key === key)?.record }) ?? UNSURE;
}

/**
 * How sure each detail of a document is, as its core tells it: by the word of the service for what that has read, until a person
 * confirms the detail or a computer reads it.
 */
export function fieldQualityIn(core: JsonRecord): JsonRecord {
  const judged = membersOf(core.fieldQuality);
  if (core.extractionSource !== SOURCE.CLOUD_AI && !Array.isArray(core.cloudExtractedFields)) return judged;
  const confirmed = userOwnedFields(core);
  const qualityOf = serviceQualityIn(core);
  const byService = metadataFieldRegistry.reviewScalarFieldKeys
    .filter((key) => !isBlank(core[key]) && !confirmed.includes(key))
    .filter((key) => !isJudgedAs(core[key], judged[QUALITY_KEYS[key] ?? key]))
    .map((key) => [QUALITY_KEYS[key] ?? key, { ...qualityOf(key), source: SOURCE.CLOUD_AI }]);
  return { ...judged, ...Object.fromEntries(byService) };
}

/** Whether a computer has judged this value, and not a former one or none. */
function isJudgedAs(value: unknown, judgement: unknown): boolean {
  if (!isRecord(judgement) || NOTHING_FOUND.includes(valueText(judgement.status))) return false;
  return isBlank(judgement.value) || valueText(judgement.value) === valueText(value);
}

const NOTHING_FOUND = ['missing', 'not_found'];
/** The document's number is judged as a whole. */
const QUALITY_KEYS: Readonly<Record<string, string>> = { primaryIdentifierValue: 'primaryIdentifier' };

function summaryFieldsOf(reading: JsonRecord): CloudSummaryField[] {
  const confirmed = userOwnedFields(reading);
  const qualityOf = serviceQualityIn(reading);
  return metadataFieldRegistry.reviewScalarFieldKeys
    .filter((key) => !isBlank(reading[key]))
    .map((key) => ({
      id: `cloud_${key}`,
      fieldKey: key,
      label: metadataFieldRegistry.getField(key)?.label ?? key,
      value: valueText(reading[key]),
      ...(confirmed.includes(key)
        ? { source: 'manual_review', confidence: 1, status: 'accepted' as const }
        : { source: SOURCE.CLOUD_AI, ...qualityOf(key) }),
    }));
}

/** The steps leave whatever they do not know as it is, so only their own small values need to be looked into. */
function isSameReading(left: JsonRecord, right: JsonRecord): boolean {
  const keys = Object.keys(left);
  return (
    keys.length === Object.keys(right).length &&
    keys.every((key) => left[key] === right[key] || JSON.stringify(left[key]) === JSON.stringify(right[key]))
  );
}
