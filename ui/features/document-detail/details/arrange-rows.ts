import type {
  BandedRow,
  ConfidenceGroups,
} from '@korvano/shared/metadata/metadata-presentation/confidence-bands.ts';
import { namesOwnerAgain } from '../overview/overview-cards.ts';
import { METADATA_PAIR_FIELDS } from '../review/metadata-pairs.ts';

/** Of the fields that the review shows. The document's number stands after who issued it and whose it is. */
const POSITIONS: ReadonlyMap<string, number> = new Map([
  ...METADATA_PAIR_FIELDS.map(({ fieldKey }, index) => [fieldKey, index] as const),
  ['primaryIdentifier', METADATA_PAIR_FIELDS.findIndex(({ fieldKey }) => fieldKey === 'ownerName') + 0.5],
]);
const DOUBTFUL: ReadonlySet<string> = new Set(['needs_review', 'estimated']);
/** What a bill also calls the amount that it asks for. */
const TOTALS: ReadonlySet<string> = new Set([
  'Invoice Total',
  'Total Due',
  'Payment Amount',
  'Fee / Charges',
  'Balance',
]);

/** What has become of the question whether the details are right. */
interface DetailStanding {
  readonly isReviewed: boolean;
  /** The document waits for a person to look at it. */
  readonly isAsked: boolean;
  /** Absent where the details were not judged one by one. */
  readonly fieldsToCheck: readonly string[] | undefined;
}

/**
 * The rows that don't repeat another, in the order in which the review shows their fields; what belongs to no field
 * comes last. Where the details were judged one by one, those to check are the doubtful ones and no others: whoever is
 * warned of everything is warned of nothing. Those of a reviewed document are all as good as one another.
 *
 * The low ones are to be confirmed. Nobody is asked about the medium ones, unsure as they are: those of a document that
 * needs no review, and what the review has no field for.
 */
export function arrangeDetailRows(
  groups: ConfidenceGroups,
  { isReviewed, isAsked, fieldsToCheck }: DetailStanding,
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
  if (isReviewed) return { high: arrange(all), medium: [], low: [] };
  const isDoubtful = ({ id, fieldKey, status, band }: BandedRow) =>
    fieldsToCheck
      ? // Many papers have no type of their own, about which nothing is wrong.
        fieldsToCheck.includes(id) || (fieldKey !== 'docType' && DOUBTFUL.has(status))
      : band !== 'high';
  const isToConfirm = ({ id }: BandedRow) => isAsked && POSITIONS.has(id);
  const doubtful = arrange(all.filter(isDoubtful));
  return {
    high: arrange(all.filter((row) => !isDoubtful(row))),
    medium: doubtful.filter((row) => !isToConfirm(row)),
    low: doubtful.filter(isToConfirm),
  };
}

const positionOf = ({ fieldKey }: BandedRow): number => POSITIONS.get(fieldKey) ?? POSITIONS.size;
