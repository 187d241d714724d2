import { isRecord, membersOf } from '../../json/records.ts';
import type { MetadataFieldKey } from '../../metadata-field-registry/field-definitions.ts';
import { metadataFieldRegistry } from '../../metadata-field-registry.ts';
import { textOf } from '../../text/text-forms.ts';
import { coerceDocType } from '../document-type/document-types.ts';
import { cleanNullableText, coerceAmount, coerceCurrency, coerceDate } from '../value-coercion.ts';

const MAX_PARTIES = 12;
const LONGEST_PARTY_NAME = 110;

/** Everything a person can confirm: the fields of a review, and the people and parties as one unit. */
export type TrustedFieldKey = MetadataFieldKey | 'parties';
export const TRUSTED_FIELD_KEYS: readonly TrustedFieldKey[] = Object.freeze([
  ...metadataFieldRegistry.reviewScalarFieldKeys,
  'parties',
] as TrustedFieldKey[]);

/** One confirmed person or body. */
export interface TrustedParty {
  readonly id: string;
  readonly label: string;
  readonly role: string;
  readonly name: string;
  readonly value: string;
  readonly confidence: 1;
  readonly evidence: string | null;
  readonly source: 'trusted_metadata_v1';
  readonly status: 'accepted';
  readonly reason: 'trusted_override';
}

export type TrustedValue = string | number | readonly TrustedParty[];

/** Whether a raw value claims anything: 0 does, a blank text and an empty list don't. */
export function saysSomething(value: unknown): boolean {
  if (value === undefined || value === null) return false;
  if (typeof value === 'string') return value.trim() !== '';
  return !Array.isArray(value) || value.length > 0;
}

/** The value in the form of its field, or null when it has none. */
export function trustedValueOf(key: TrustedFieldKey, value: unknown): TrustedValue | null {
  if (!saysSomething(value)) return null;
  if (key === 'parties') return trustedParties(value);
  if (key === 'docType') return coerceDocType(value);
  if (key === 'currency') return coerceCurrency(value);
  switch (metadataFieldRegistry.getField(key)?.type) {
    case 'date':
      return coerceDate(value);
    case 'number':
      return coerceAmount(value);
    case 'string':
      return cleanNullableText(value);
    default:
      return null;
  }
}

function trustedParties(value: unknown): readonly TrustedParty[] | null {
  const parties = (Array.isArray(value) ? value : []).map(trustedParty).filter((party) => party !== null);
  return parties.length > 0 ? parties.slice(0, MAX_PARTIES) : null;
}

function trustedParty(item: unknown, index: number): TrustedParty | null {
  const { id, label, role, name, value, evidence } = isRecord(item) ? item : membersOf({ value: item });
  const partyName = (textOf(name) || textOf(value)).trim();
  if (!partyName || partyName.length > LONGEST_PARTY_NAME) return null;
  return {
    id: textOf(id).trim() || `trusted_party_${index + 1}`,
    label: textOf(label).trim() || 'Person / Party',
    role:
      textOf(role)
        .trim()
        .toLowerCase()
        .replace(/[^a-z0-9_]+/g, '_') || 'party',
    name: partyName,
    value: partyName,
    confidence: 1,
    evidence: textOf(evidence).trim() || null,
    source: 'trusted_metadata_v1',
    status: 'accepted',
    reason: 'trusted_override',
  };
}
