import type {
  BandedRow,
  ConfidenceGroups,
} from '@korvano/shared/metadata/metadata-presentation/confidence-bands.ts';
import { namesOwnerAgain } from '../overview/overview-cards.ts';
import { METADATA_PAIR_FIELDS } from '../review/metadata-pairs.ts';

const POSITIONS: ReadonlyMap<string, number> = new Map(
  METADATA_PAIR_FIELDS.map(({ fieldKey }, index) => [fieldKey, index]),
);
const DOUBTFUL: ReadonlySet<string> = new Set(['needs_review', 'estimated']);
/** What a bill also calls the amount that it asks for. */
const TOTALS: ReadonlySet<string> = new Set([
  'Invoice Total',
  'Total Due',
  'Payment Amount',
  'Fee / Charges',
  'Balance',
]);
/** The document's number stands after who issued it and whose it is. */
const IDENTIFIER_POSITION = (POSITIONS.get('ownerName') ?? 0) + 0.5;

/**
 * The rows that don't repeat another, in the order in which the review shows their fields; what belongs to no field
 * comes last. Where the details were judged one by one, those to check are the doubtful ones and no others: whoever is
 * warned of everything is warned of nothing. Those of a reviewed document are all as good as one another.
 */
export function arrangeDetailRows(
  groups: ConfidenceGroups,
  isReviewed: boolean,
  fieldsToCheck?: readonly string[],
): ConfidenceGroups {
  const all = Object.values(groups).flat();
  const amount = all.find(({ fieldKey }) => fieldKey === 'amount');
  const owner = all.find(({ id }) => id === 'ownerName')?.value ?? '';
  const isSaidAlready = ({ id, fieldKey, label, value, source }: BandedRow) =>
    (amount && fieldKey === 'primary amount') ||
    (amount?.value === value && TOTALS.has(label)) ||
    // That a paper is of no known type says nothing of it.
    (fieldKey === 'docType' && value === 'Other') ||
    (id !== 'ownerName' && source !== 'manual_review' && namesOwnerAgain(label, value, owner));
  const arrange = (rows: readonly BandedRow[]) =>
    rows.filter((row) => !isSaidAlready(row)).toSorted((one, other) => positionOf(one) - positionOf(other));
  const { high, medium, low } = groups;
  if (isReviewed) return { high: arrange(all), medium: [], low: [] };
  if (!fieldsToCheck) return { high: arrange(high), medium: arrange(medium), low: arrange(low) };
  const isDoubtful = ({ fieldKey, status }: BandedRow) =>
    // Many papers have no type of their own, about which nothing is wrong.
    fieldsToCheck.includes(fieldKey) || (fieldKey !== 'docType' && DOUBTFUL.has(status ?? ''));
  return {
    high: arrange(all.filter((row) => !isDoubtful(row))),
    medium: [],
    low: arrange(all.filter(isDoubtful)),
  };
}

const positionOf = ({ fieldKey }: BandedRow): number =>
  fieldKey === 'primaryIdentifier' ? IDENTIFIER_POSITION : (POSITIONS.get(fieldKey) ?? POSITIONS.size);
