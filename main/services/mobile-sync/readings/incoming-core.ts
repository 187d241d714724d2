import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { normalizeCloudReading } from '@korvano/shared/metadata/cloud-reading.ts';
import { DEFAULT_TYPE } from '@korvano/shared/metadata/document-type/document-type-decision.ts';
import { isUserAccepted, SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import { isTitledByFile } from '@korvano/shared/metadata/titles/stored-title.ts';
import {
  type MetadataCore,
  mergeMetadataCore,
  TIER,
  tierForSource,
} from '@korvano/shared/sync/metadata-tier.ts';
import { wireNumber } from '@korvano/shared/sync/wire-values.ts';
import { isBlank } from '@korvano/shared/text/text-forms.ts';
import type { DeviceClock } from '../../../store/device-clock.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { openPacked } from '../../../store/json-columns.ts';
import { isUnclearDate, withKnownDates } from '../../readings/given-values.ts';
import { readKnownMetadata } from '../../readings/known-metadata.ts';

const CORE = 'metadata_core_v1';
const TITLE = 'documentTitle';
const NO_FIELDS: readonly string[] = ['version', 'generatedAt', 'fieldProvenance', 'source', 'confidence'];

/** Phones may send what the cloud service read as it came. */
export function inOwnTerms(sent: JsonRecord): JsonRecord {
  const core = openPacked(sent);
  return core['extractionSource'] === SOURCE.CLOUD_AI ? normalizeCloudReading(core) : core;
}

/**
 * A copy of a phone's metadata core in which no field claims more than it may: a person's word only when a person has
 * confirmed the document there, and otherwise no more than the simplest reading's.
 */
export function clampIncomingCore(sent: JsonRecord, { isConfirmed }: { isConfirmed: boolean }): MetadataCore {
  const core = openPacked(sent);
  const ceiling = isConfirmed ? TIER.USER : TIER.HEURISTIC;
  const capped = (tier: unknown) => Math.min(wireNumber(tier) || TIER.HEURISTIC, ceiling);
  const records = membersOf(core['fieldProvenance']);
  const tierOfAll = tierForSource(core['source']);
  const fields = Object.keys(core).filter((key) => !NO_FIELDS.includes(key));
  const provenance = new Map<string, JsonRecord>();
  for (const key of fields) provenance.set(key, { tier: capped(tierOfAll), sequence: 0, deviceId: '' });
  for (const [key, record] of Object.entries(records))
    if (isRecord(record)) provenance.set(key, { ...record, tier: capped(record['tier']) });
  return { ...core, fieldProvenance: Object.fromEntries(provenance) };
}

/** A copy in which no field counts as later than any honest device can have written it; the core itself when none does. */
export function withoutFarStamps<Core extends JsonRecord>(
  core: Core,
  clock: Pick<DeviceClock, 'isTooFarAhead'> | null,
): Core {
  const provenance = Object.entries(membersOf(core['fieldProvenance']));
  const isFar = (record: unknown) => clock?.isTooFarAhead(wireNumber(membersOf(record)['sequence'])) ?? false;
  if (!provenance.some(([, record]) => isFar(record))) return core;
  const near = provenance.map(([key, record]) => [
    key,
    isFar(record) ? { ...membersOf(record), sequence: 0 } : record,
  ]);
  return { ...core, fieldProvenance: Object.fromEntries(near) };
}

/**
 * Merges it into what is stored, field by field, and gives the result. The document's columns follow. Every core from another
 * device comes in here, so its dates are stored as this computer's are.
 */
export function mergeIncomingCore(
  store: DocumentStoreService,
  documentId: string,
  core: MetadataCore,
): MetadataCore {
  const merged = mergedWithIncoming(store, documentId, core);
  store.upsertDocumentAnnotation(documentId, CORE, merged);
  return merged;
}

/** The same without storing it. */
export function mergedWithIncoming(
  store: DocumentStoreService,
  documentId: string,
  core: MetadataCore,
): MetadataCore {
  const stored = store.getDocumentAnnotationByType(documentId, CORE)?.content;
  const document = store.getListedDocument(documentId);
  const known = document ? readKnownMetadata(store, document).values : {};
  const sound = withoutUnclearClaims(withKnownDates(withoutFarStamps(core, store.deviceClock), known));
  // Of what a person has confirmed nothing is missing.
  const open = isUserAccepted(document) ? stored : withoutGaps(stored, sound);
  return mergeMetadataCore(open, sound) ?? sound;
}

/**
 * The stored core with room for what the cloud service read: that this computer's rules found nothing, however much later, does
 * not show that there is nothing.
 */
function withoutGaps(stored: JsonRecord | undefined, incoming: MetadataCore): JsonRecord | undefined {
  if (!stored || incoming['extractionSource'] !== SOURCE.CLOUD_AI) return stored;
  const provenance = membersOf(stored['fieldProvenance']);
  const tierOfAll = tierForSource(stored['source']);
  const isGap = (field: string) =>
    !isBlank(incoming[field]) &&
    (isBlank(stored[field]) ||
      (field === 'docType' && stored[field] === DEFAULT_TYPE) ||
      (field === TITLE && isTitledByFile(stored))) &&
    (wireNumber(membersOf(provenance[field])['tier']) || tierOfAll) === TIER.HEURISTIC;
  // How a title was found goes with it.
  const fieldOf = (key: string) => (key.startsWith(TITLE) ? TITLE : key);
  return Object.fromEntries(Object.entries(stored).filter(([key]) => !isGap(fieldOf(key))));
}

/** A date that may be several days is nobody's word, whoever confirmed it: the person is asked for it. */
function withoutUnclearClaims(core: MetadataCore): MetadataCore {
  const provenance = membersOf(core['fieldProvenance']);
  const unclear = Object.keys(provenance).filter((field) => isUnclearDate(field, core[field]));
  if (unclear.length === 0) return core;
  const read = unclear.map((field) => [field, { ...membersOf(provenance[field]), tier: TIER.HEURISTIC }]);
  return { ...core, fieldProvenance: { ...provenance, ...Object.fromEntries(read) } };
}
