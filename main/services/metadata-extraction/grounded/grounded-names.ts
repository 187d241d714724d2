import { settleName } from '@korvano/shared/metadata/field-resolution/name-resolution.ts';
import type { FieldCandidate } from '@korvano/shared/metadata/records/field-candidate.ts';

/** The name that is sure enough to stand without the other rules, or none. */
export function preserveSureName<Candidate extends FieldCandidate>(
  candidates: readonly Candidate[] | undefined = [],
): Candidate[] {
  const { status, selected } = settleName(candidates);
  return selected && status === 'accepted' ? [selected] : [];
}
