import { isRecord, memberOf } from '../json/records.ts';
import { type ProvenanceStamp, TIER, tierForSource, withProvenance } from '../sync/metadata-tier.ts';
import { cleanText } from '../text/text-forms.ts';
import type { MetadataCore } from './notes.ts';
import type { Reading } from './records/reading.ts';

/**
 * Of a reading that a person's values were laid over, which fields speak with the person's word. The label of
 * the whole reading names the person too, so it says too much of every other field.
 */

/** Closes the source label of a reading in which a person's values stand. */
const PERSONS_PART = /(?:^|\+)trusted_override$/;
const TRUSTED_TITLE = 'trusted_metadata_v1';
const TITLE_MEMBERS = [
  'documentTitle',
  'documentTitleSource',
  'documentTitleConfidence',
  'documentTitleTrust',
  'documentTitleEvidence',
];

/** What a stored core holds of a confirmed field besides the field itself. */
const SETTLED_MEMBERS: Readonly<Record<string, readonly string[]>> = {
  ownerName: ['ownerDecision'],
  parties: ['partyDecision', 'ownerName'],
  primaryLocation: ['locationDecision'],
  primaryIdentifierValue: ['primaryIdentifier'],
  amount: ['financialDecision'],
  currency: ['financialDecision'],
};

/** The source label of one field: without the person, unless it was this field that they confirmed. */
export function sourceOfField(extraction: Reading, field: string): string {
  const source = cleanText(extraction.source);
  const confirmed = extraction.confirmedFields;
  if (!confirmed || settledBy(confirmed).has(field)) return source;
  return source.replace(PERSONS_PART, '');
}

/**
 * The core of a finished reading with the standing of each field: a person's for what they confirmed, the
 * reader's for all else, so that a later and better reading may still replace it.
 */
export function withReadingProvenance(
  metadataCore: MetadataCore,
  reading: Reading,
  stamp: Omit<ProvenanceStamp, 'tier'>,
): MetadataCore {
  const tierOf = (field: string): number => tierForSource(sourceOfField(reading, field));
  const core = withProvenance(metadataCore, { ...stamp, tier: tierOf('') });
  const confirmed = settledBy(reading.confirmedFields ?? []);
  // Another title may have been stored in the place of the confirmed one.
  if (core.documentTitleSource === TRUSTED_TITLE) for (const member of TITLE_MEMBERS) confirmed.add(member);
  else confirmed.delete('documentTitle');
  const provenance = Object.entries(core.fieldProvenance ?? {}).map(([field, record]) => [
    field,
    confirmed.has(field) ? { ...record, tier: TIER.USER } : record,
  ]);
  return { ...core, fieldProvenance: Object.fromEntries(provenance) };
}

/**
 * The core of a review with the standing of each field: the person's for what they confirmed or cleared, and for all
 * else the one that it had.
 */
export function withReviewProvenance(
  metadataCore: MetadataCore,
  reviewedFields: readonly string[],
  { stamp, previous }: { readonly stamp: Omit<ProvenanceStamp, 'tier'>; readonly previous: MetadataCore },
): MetadataCore {
  const earlier = previous.fieldProvenance ?? {};
  const reviewed = withTitle(settledBy(reviewedFields));
  const provenanceBy = (tier: number) =>
    withProvenance(metadataCore, { ...stamp, tier }).fieldProvenance ?? {};
  const [byReader, byPerson] = [provenanceBy(tierForSource(previous.source)), provenanceBy(TIER.USER)];
  const provenance = Object.keys(byPerson).map((field) => [
    field,
    reviewed.has(field) ? byPerson[field] : (earlier[field] ?? byReader[field]),
  ]);
  return { ...metadataCore, fieldProvenance: Object.fromEntries(provenance) };
}

/**
 * Whether the stored value is a person's word. A core from before fields had a standing is so as a whole, or not at all. Of a
 * field that came later than the core nobody has spoken.
 */
export function isByPerson(core: MetadataCore, field: string): boolean {
  const provenance = memberOf(core.fieldProvenance, field);
  if (provenance) return provenance.tier === TIER.USER;
  if (core.fieldProvenance && !Object.hasOwn(core, field)) return false;
  return cleanText(core.source).toLowerCase() === 'manual_review';
}

/** Whether a person said that the document has no such value. No reading puts one there again. */
export function isClearedByPerson(core: MetadataCore, field: string): boolean {
  const provenance = memberOf(core.fieldProvenance, field);
  const value = memberOf<unknown>(core, field);
  return provenance?.tier === TIER.USER && !isRecord(value) && cleanText(value) === '';
}

/** A copy without what it says of these fields, also in its decisions about them. */
export function withoutFields<Known extends object>(known: Known, fields: readonly string[]): Known {
  const settled = withTitle(settledBy(fields));
  return Object.fromEntries(Object.entries(known).filter(([key]) => !settled.has(key))) as Known;
}

/** With a title goes how it was found. */
const withTitle = (fields: ReadonlySet<string>): ReadonlySet<string> =>
  fields.has('documentTitle') ? new Set([...fields, ...TITLE_MEMBERS]) : fields;

function settledBy(confirmedFields: readonly unknown[]): Set<string> {
  const fields = confirmedFields.map(cleanText);
  const settled = fields.flatMap((field) =>
    Object.hasOwn(SETTLED_MEMBERS, field) ? (SETTLED_MEMBERS[field] ?? []) : [],
  );
  return new Set([...fields, ...settled]);
}
