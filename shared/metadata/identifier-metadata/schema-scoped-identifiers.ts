import { textOf } from '../../text/text-forms.ts';
import type { IdentifierItem, IdentifierSignals, RejectedIdentifier } from '../records/identifier-records.ts';
import { CompactText } from './compact-text.ts';
import { CONTACT_NUMBER_CONTEXT } from './identifier-text.ts';
import { type SelfValidatingFormat, selfValidatingFormat } from './self-validating-formats.ts';

/** An identifier that only its format proves. Its families are resolved by whoever decides over it. */
export type SchemaScopedIdentifier = Pick<
  IdentifierItem,
  | 'id'
  | 'key'
  | 'label'
  | 'value'
  | 'rawValue'
  | 'canonicalValue'
  | 'evidence'
  | 'source'
  | 'status'
  | 'reason'
  | 'confidence'
  | 'score'
  | 'shape'
  | 'checksumValid'
  | 'occurrenceCount'
>;

export interface SchemaScopedSignals extends Omit<IdentifierSignals, 'items'> {
  /** By the keys that were asked for, and then as they stand in the text. */
  readonly items: readonly SchemaScopedIdentifier[];
}

const SOURCE = 'schema_scoped_identifier';
const MAX_REJECTED = 12;

/**
 * Reads the kinds of number that a document's catalogue entry names, also where no word of the document does. Only
 * values whose format proves them are taken, and none from a line with a telephone number's caption.
 */
export function extractSchemaScopedIdentifierSignals(
  input: { readonly rawText?: unknown; readonly keys?: readonly string[] } = {},
): SchemaScopedSignals {
  const text = textOf(input.rawText);
  const lines = text.split('\n').filter((line) => !CONTACT_NUMBER_CONTEXT.test(line));
  const compactText = new CompactText(text);
  const items: SchemaScopedIdentifier[] = [];
  const rejected: RejectedIdentifier[] = [];
  const seen = new Set<string>();

  for (const key of input.keys ?? []) {
    const format = selfValidatingFormat(key);
    if (!format) continue;
    for (const { rawValue, evidence } of findCandidates(lines, format)) {
      const value = format.canonical(rawValue);
      if (!format.isValid(value)) {
        const rejectedReason = 'format_validation_failed';
        rejected.push({
          key,
          label: format.label,
          value: rawValue,
          evidence,
          source: SOURCE,
          rejectedReason,
        });
        continue;
      }
      const identity = `${key}:${value}`;
      if (seen.has(identity)) continue;
      seen.add(identity);
      const occurrenceCount = compactText.count(value);
      items.push(createItem(key, format, rawValue, evidence, items.length + 1, occurrenceCount));
    }
  }
  return {
    items,
    candidateCount: items.length,
    rejected: rejected.slice(0, MAX_REJECTED),
    ambiguous: new Set(items.map(({ key }) => key)).size < items.length,
    reviewRequired: false,
  };
}

function findCandidates(
  lines: readonly string[],
  { pattern }: SelfValidatingFormat,
): { rawValue: string; evidence: string }[] {
  return lines.flatMap((line) =>
    Array.from(line.matchAll(pattern), (match) => ({ rawValue: match[1] ?? '', evidence: line.trim() })),
  );
}

function createItem(
  key: string,
  format: SelfValidatingFormat,
  rawValue: string,
  evidence: string,
  place: number,
  occurrenceCount: number,
): SchemaScopedIdentifier {
  const { label, shape, checksum } = format;
  const value = format.canonical(rawValue);
  return {
    id: `${key}_schema_${place}`,
    key,
    label,
    value,
    rawValue,
    canonicalValue: value,
    evidence,
    source: SOURCE,
    status: 'accepted',
    reason: checksum ? 'schema_identifier_checksum_valid' : 'schema_identifier_format_valid',
    confidence: checksum ? 0.92 : 0.84,
    score: checksum ? 9 : 8,
    shape,
    checksumValid: checksum ? true : null,
    occurrenceCount,
  };
}
