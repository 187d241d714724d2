import type { CustomMetadataRow } from '@korvano/shared/bridge/document-detail.ts';
import { CUSTOM_METADATA_LIMITS } from '@korvano/shared/bridge/document-review.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { CUSTOM_FIELD_PREFIX } from '@korvano/shared/metadata/canonical-fact-key.ts';
import type { StoredFact } from '@korvano/shared/metadata/records/stored-fact.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import { trimCharacters } from '@korvano/shared/text/text-forms.ts';
import type { FactInput } from '../../../store/document-store/fact-rows.ts';
import { BY_REVIEW, valueText } from './review.ts';

/**
 * The facts of a person's own details. Rows without a label or a value say nothing, and what is beyond the limits is cut
 * off: whoever sends rows for a person tells them before.
 */
export function normalizeCustomMetadataRows(rows: unknown): FactInput[] {
  const used = new Set<string>();
  return (Array.isArray(rows) ? rows : [])
    .map((row, index) => ({ ...membersOf(row), index }) as Readonly<Record<string, unknown>>)
    .flatMap(({ key, label: named, value: sent, type, index }) => {
      const [label, value] = [valueText(key) || valueText(named), valueText(sent)];
      if (!label || !value) return [];
      const factKey = unusedKey(CUSTOM_FIELD_PREFIX + (toMetadataKey(label) || `${Number(index) + 1}`), used);
      return {
        factKey,
        label: cutText(label, CUSTOM_METADATA_LIMITS.label),
        value: cutText(value, CUSTOM_METADATA_LIMITS.value),
        category: 'manual',
        valueType: type === 'date' ? 'date' : 'text',
        confidence: 1,
        source: BY_REVIEW,
        status: 'accepted',
      };
    })
    .slice(0, CUSTOM_METADATA_LIMITS.rows);
}

/** The same details as a person edits them. */
export function customMetadataOf(facts: readonly StoredFact[]): CustomMetadataRow[] {
  return facts
    .filter(({ factKey }) => factKey.startsWith(CUSTOM_FIELD_PREFIX))
    .map(({ label, value, valueType }) => ({ label, value, type: valueType === 'date' ? 'date' : 'text' }));
}

function toMetadataKey(label: string): string {
  const words = label.toLowerCase().replace(/[^a-z0-9]+/g, '_');
  return trimCharacters(words, '_').slice(0, 60);
}

function unusedKey(key: string, used: Set<string>): string {
  let free = key;
  for (let copy = 2; used.has(free); copy += 1) free = `${key}_${copy}`;
  used.add(free);
  return free;
}
