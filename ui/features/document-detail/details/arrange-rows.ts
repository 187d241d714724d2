import type {
  BandedRow,
  ConfidenceGroups,
} from '@korvano/shared/metadata/metadata-presentation/confidence-bands.ts';
import { METADATA_PAIR_FIELDS } from '../review/metadata-pairs.ts';

const POSITIONS: ReadonlyMap<string, number> = new Map(
  METADATA_PAIR_FIELDS.map(({ fieldKey }, index) => [fieldKey, index]),
);
/** The document's number stands after who issued it and whose it is. */
const IDENTIFIER_POSITION = (POSITIONS.get('ownerName') ?? 0) + 0.5;

/**
 * The same rows in the order in which the review shows their fields; what belongs to no field comes last. Those of a
 * reviewed document are all as good as one another.
 */
export function arrangeDetailRows(groups: ConfidenceGroups, isReviewed: boolean): ConfidenceGroups {
  const hasAmount = Object.values(groups).some((rows) => rows.some(({ fieldKey }) => fieldKey === 'amount'));
  const arrange = (rows: readonly BandedRow[]) =>
    rows
      .filter(({ fieldKey }) => !(hasAmount && fieldKey === 'primary amount'))
      .toSorted((one, other) => positionOf(one) - positionOf(other));
  const { high, medium, low } = groups;
  if (isReviewed) return { high: arrange([...high, ...medium, ...low]), medium: [], low: [] };
  return { high: arrange(high), medium: arrange(medium), low: arrange(low) };
}

const positionOf = ({ fieldKey }: BandedRow): number =>
  fieldKey === 'primaryIdentifier' ? IDENTIFIER_POSITION : (POSITIONS.get(fieldKey) ?? POSITIONS.size);
