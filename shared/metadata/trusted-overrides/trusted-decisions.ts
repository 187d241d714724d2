import { scoreOf } from '../../text/number-forms.ts';
import { textOf, trimCharacters } from '../../text/text-forms.ts';
import type { Finding, MetadataCore } from '../notes.ts';
import type { DateFieldKey } from '../records/field-candidate.ts';
import type { Reading } from '../records/reading.ts';
import { coerceDate } from '../value-coercion.ts';

/** How every decision reads that a person made. */
const BY_PERSON = { confidence: 1, reason: 'trusted_override', source: 'trusted_metadata_v1' } as const;
const ACCEPTED = { ...BY_PERSON, status: 'accepted' } as const;
const MAX_IDENTIFIERS = 6;
const IDENTIFIER_ID = 'trusted_primary_identifier';

/** The dates that the date decision covers; the date of birth is none of them. */
export const DECIDED_DATES = [
  'issueDate',
  'expiryDate',
  'renewalDate',
  'paymentDueDate',
  'generatedDate',
  'eventDate',
  'registrationDate',
  'statementStartDate',
  'statementEndDate',
] as const satisfies readonly DateFieldKey[];

export function trustedFinancialDecision({ amount, currency }: Pick<MetadataCore, 'amount' | 'currency'>) {
  return {
    ...BY_PERSON,
    status: amount === undefined || amount === null ? 'missing' : 'accepted',
    evidence: null,
    candidateCount: 0,
    ambiguous: false,
    reviewRequired: false,
    amount: amount ?? null,
    currency: currency || null,
  };
}

/** The dates that were confirmed are settled; the others keep what the reading made of them. */
export function trustedDateDecision(extraction: Reading, confirmed: ReadonlySet<string>) {
  const earlier = extraction.dateDecision;
  const fields = Object.fromEntries(
    DECIDED_DATES.map((field) => [
      field,
      confirmed.has(field) ? trustedDate(extraction[field]) : readDate(earlier?.fields?.[field]),
    ]),
  );
  const statuses = new Set(Object.values(fields).map(({ status }) => status));
  const reviewRequired = statuses.has('needs_review');
  const settled = statuses.has('estimated') ? 'estimated' : 'accepted';
  return {
    ...earlier,
    status: reviewRequired ? 'needs_review' : settled,
    source: BY_PERSON.source,
    reviewRequired,
    fields,
  };
}

/** The confirmed number leads; the others that were read stay behind it. */
export function trustedIdentifierDecision(extraction: Reading) {
  const earlier = extraction.identifierDecision;
  const label = textOf(extraction.primaryIdentifierLabel).trim() || 'Primary Identifier';
  const trusted = {
    ...ACCEPTED,
    id: IDENTIFIER_ID,
    key: trimCharacters(label.toLowerCase().replace(/[^a-z0-9]+/g, '_'), '_') || 'primary_identifier',
    label,
    value: textOf(extraction.primaryIdentifierValue).trim(),
    evidence: null,
  };
  const others = (earlier?.items ?? []).filter(({ id }) => id !== IDENTIFIER_ID);
  return {
    ...earlier,
    status: 'accepted',
    source: BY_PERSON.source,
    reviewRequired: false,
    candidateCount: Math.max(1, scoreOf(earlier?.candidateCount) ?? 0),
    ambiguous: false,
    items: [trusted, ...others].slice(0, MAX_IDENTIFIERS),
  };
}

export function trustedOwnerDecision(extraction: Reading) {
  const value = textOf(extraction.ownerName).trim();
  const owner = { ...ACCEPTED, label: 'Owner / Subject', value };
  return {
    ...extraction.ownerDecision,
    ...owner,
    evidence: null,
    evidenceRef: null,
    candidateCount: 1,
    ambiguous: false,
    reviewRequired: false,
    items: [{ id: 'trusted_owner_name', ...owner }],
  };
}

/** A place that a person gave, as the location decision holds it. */
export const locationNamed = (value: string) => ({
  value,
  normalizedValue: value,
  label: 'Location',
  role: 'property_location',
  factKey: 'property_location',
  category: 'property',
  valueType: 'location',
});

export function trustedLocationDecision(extraction: Reading) {
  const earlier = extraction.locationDecision;
  const value = textOf(extraction.primaryLocation).trim();
  return {
    ...earlier,
    ...ACCEPTED,
    version: 'v1',
    selected: {
      ...ACCEPTED,
      id: 'trusted_primary_location',
      ...locationNamed(value),
    },
    alternates: earlier?.alternates ?? [],
    rejected: earlier?.rejected ?? [],
    reviewRequired: false,
  };
}

export function trustedPartyDecision({ partyDecision, parties }: Reading) {
  const items = parties ?? [];
  return {
    ...partyDecision,
    ...ACCEPTED,
    primaryDisplay: joinNames(items.map(({ value }) => textOf(value))),
    label: items.length > 1 ? 'People / Parties' : 'Person / Party',
    candidateCount: items.length,
    reviewRequired: false,
    items,
  };
}

/** "A", "A and B", "A, B and C". */
function joinNames(names: readonly string[]): string {
  const last = names.at(-1) ?? '';
  return names.length > 1 ? `${names.slice(0, -1).join(', ')} and ${last}` : last;
}

function trustedDate(value: unknown): Finding {
  const date = coerceDate(value);
  return {
    ...BY_PERSON,
    status: date ? 'accepted' : 'missing',
    evidence: null,
    ambiguous: false,
    value: date,
  };
}

function readDate(read: Finding | null | undefined): Finding {
  return {
    status: read?.status || 'missing',
    confidence: scoreOf(read?.confidence) ?? 0,
    reason: read?.reason || 'date_not_detected',
    source: read?.source || 'none',
    evidence: read?.evidence || null,
    ambiguous: Boolean(read?.ambiguous),
    ...(read && Object.keys(read).length > 0 && { value: coerceDate(read.value) }),
  };
}
