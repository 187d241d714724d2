import { type JsonRecord, memberOf } from '@korvano/shared/json/records.ts';
import { normalizeCloudReading } from '@korvano/shared/metadata/cloud-reading.ts';
import { DEFAULT_TYPE } from '@korvano/shared/metadata/document-type/document-type-decision.ts';
import { isUserAccepted, SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import { type MetadataCore, NOTE_FORMS } from '@korvano/shared/metadata/notes.ts';
import { isTitledByFile } from '@korvano/shared/metadata/titles/stored-title.ts';
import { mergeMetadataCore, TIER, tierForSource } from '@korvano/shared/sync/metadata-tier.ts';
import { isBlank } from '@korvano/shared/text/text-forms.ts';
import type { DeviceClock } from '../../../store/device-clock.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { openPacked } from '../../../store/json-columns.ts';
import { isUnclearDate, withKnownDates } from '../../readings/given-values.ts';
import { readKnownMetadata } from '../../readings/known-metadata.ts';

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
  const core: MetadataCore = NOTE_FORMS.metadata_core_v1(openPacked(sent)) ?? {};
  const ceiling = isConfirmed ? TIER.USER : TIER.HEURISTIC;
  const capped = (tier: number | null | undefined) => Math.min(tier || TIER.HEURISTIC, ceiling);
  const tierOfAll = tierForSource(core.source);
  const fields = Object.keys(core).filter((key) => !NO_FIELDS.includes(key));
  const provenance = new Map<string, JsonRecord>();
  for (const key of fields) provenance.set(key, { tier: capped(tierOfAll), sequence: 0, deviceId: '' });
  for (const [key, record] of Object.entries(core.fieldProvenance ?? {}))
    if (record) provenance.set(key, { ...record, tier: capped(record.tier) });
  return { ...core, fieldProvenance: Object.fromEntries(provenance) };
}

/** A copy in which no field counts as later than any honest device can have written it; the core itself when none does. */
export function withoutFarStamps<Core extends MetadataCore>(
  core: Core,
  clock: Pick<DeviceClock, 'isTooFarAhead'> | null,
): Core {
  const provenance = Object.entries(core.fieldProvenance ?? {});
  const isFar = (sequence: number | null | undefined) => clock?.isTooFarAhead(sequence ?? 0) ?? false;
  if (!provenance.some(([, record]) => isFar(record?.sequence))) return core;
  const near = provenance.map(([key, record]) => [
    key,
    isFar(record?.sequence) ? { ...record, sequence: 0 } : record,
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
  store.upsertDocumentAnnotation(documentId, 'metadata_core_v1', merged);
  return merged;
}

/** The same without storing it. */
export function mergedWithIncoming(
  store: DocumentStoreService,
  documentId: string,
  core: MetadataCore,
): MetadataCore {
  const stored = store.annotationOf(documentId, 'metadata_core_v1');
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
function withoutGaps(stored: MetadataCore | undefined, incoming: MetadataCore): MetadataCore | undefined {
  if (!stored || incoming.extractionSource !== SOURCE.CLOUD_AI) return stored;
  const tierOfAll = tierForSource(stored.source);
  const isGap = (field: string) =>
    !isBlank(memberOf<unknown>(incoming, field)) &&
    (isBlank(memberOf<unknown>(stored, field)) ||
      (field === 'docType' && stored.docType === DEFAULT_TYPE) ||
      (field === TITLE && isTitledByFile(stored))) &&
    (memberOf(stored.fieldProvenance, field)?.tier || tierOfAll) === TIER.HEURISTIC;
  // How a title was found goes with it.
  const fieldOf = (key: string) => (key.startsWith(TITLE) ? TITLE : key);
  return Object.fromEntries(Object.entries(stored).filter(([key]) => !isGap(fieldOf(key))));
}

/** A date that may be several days is nobody's word, whoever confirmed it: the person is asked for it. */
function withoutUnclearClaims(core: MetadataCore): MetadataCore {
  const provenance = core.fieldProvenance ?? {};
  const unclear = Object.keys(provenance).filter((field) =>
    isUnclearDate(field, memberOf<unknown>(core, field)),
  );
  if (unclear.length === 0) return core;
  const read = unclear.map((field) => [field, { ...provenance[field], tier: TIER.HEURISTIC }]);
  return { ...core, fieldProvenance: { ...provenance, ...Object.fromEntries(read) } };
}
