import { CUSTOM_METADATA_LIMITS } from '@korvano/shared/bridge/document-review.ts';
import { coerceDocTypeLoose, DOC_TYPES } from '@korvano/shared/metadata/document-type/document-types.ts';
import { coerceCurrency, coerceDate, readTypedAmount } from '@korvano/shared/metadata/value-coercion.ts';
import { dayPattern } from '../../shared/written-days.ts';
import { isOwnDetail, METADATA_PAIR_FIELDS, type MetadataPair } from './metadata-pairs.ts';

/** Why a row cannot be kept as it stands, and which of its two fields the person has to look at. */
export interface PairProblem {
  readonly part: 'key' | 'value';
  readonly message: string;
}

export type PairProblems = ReadonlyMap<string, PairProblem>;

/** What the vault reads as no value at all. */
const NOTHING = '-';

const DATE_FIELDS: ReadonlySet<string> = new Set(
  METADATA_PAIR_FIELDS.filter(({ type }) => type === 'date').map(({ fieldKey }) => fieldKey),
);

/**
 * The rows that the vault would lose something of, by their ids: it stores a field in its own form, and a detail of the
 * person's own with a name and within its limits.
 */
export function findPairProblems(pairs: readonly MetadataPair[]): PairProblems {
  const own = pairs.filter((pair) => isOwnDetail(pair) && (pair.key.trim() || pair.value.trim()));
  const surplus = own.slice(CUSTOM_METADATA_LIMITS.rows);
  return new Map(
    pairs.flatMap((pair) => {
      if (pair.notPresent) return [];
      const problem =
        (surplus.includes(pair) ? tooMany(surplus.length) : undefined) ??
        (own.includes(pair) ? problemOfOwn(pair) : problemOfField(pair));
      return problem ? [[pair.id, problem] as const] : [];
    }),
  );
}

const tooMany = (surplus: number): PairProblem => ({
  part: 'key',
  message: `A document keeps ${CUSTOM_METADATA_LIMITS.rows} details of your own. Delete ${surplus} to save the others.`,
});

function problemOfOwn(pair: MetadataPair): PairProblem | undefined {
  const [key, value] = [pair.key.trim(), pair.value.trim()];
  if (!key) return { part: 'key', message: 'Give this detail a name.' };
  if (!value || value === NOTHING)
    return { part: 'value', message: `Enter what ${key} is, or delete the row.` };
  const { label: longestKey, value: longestValue } = CUSTOM_METADATA_LIMITS;
  if (key.length > longestKey)
    return {
      part: 'key',
      message: `A name has at most ${longestKey} characters. This one has ${key.length}.`,
    };
  if (value.length > longestValue)
    return {
      part: 'value',
      message: `A detail has at most ${longestValue} characters. This one has ${value.length}: your private note has room for it.`,
    };
  return undefined;
}

function problemOfField({ fieldKey, key, value }: MetadataPair): PairProblem | undefined {
  if (!value.trim()) return undefined;
  if (fieldKey === 'primaryIdentifier' && !key.trim())
    return { part: 'key', message: 'Name this number, such as Policy Number.' };
  const message = problemOfValue(fieldKey ?? '', key, value);
  return message ? { part: 'value', message } : undefined;
}

function problemOfValue(fieldKey: string, key: string, value: string): string {
  if (fieldKey === 'docType' && coerceDocTypeLoose(value) === 'Other' && value.trim() !== 'Other')
    return `${key} is one of these: ${DOC_TYPES.join(', ')}.`;
  if (fieldKey === 'amount' && readTypedAmount(value, null) === null)
    return /\d/.test(value)
      ? `Enter ${key} as one sum without other figures, such as 1250.50.`
      : `Enter ${key} in figures, such as 1250.50.`;
  if (fieldKey === 'currency' && coerceCurrency(value) === null)
    return `Enter ${key} as three letters, such as EUR.`;
  if (DATE_FIELDS.has(fieldKey) && coerceDate(value) === null)
    return `${key} is a date, written ${dayPattern()}.`;
  return '';
}
