import {
  type GroupAgreement,
  type GroupMember,
  groupMatchOf,
} from '@korvano/shared/duplicates/document-comparison.ts';
import type { JudgedPair, KeptVerdicts } from '../../store/organization/kept-verdicts.ts';

/** The question under which the answer is kept. */
const MATCH = 'match';

/** How alike two documents are, kept for the next time. They are only read for an answer that is new. */
export function pairMatch(
  verdicts: KeptVerdicts,
  documentIds: JudgedPair,
  memberOf: (documentId: string) => GroupMember | null,
): GroupAgreement {
  const [left, right] = documentIds;
  const pair = left < right ? documentIds : ([right, left] as const);
  const kept = verdicts.readVerdict(MATCH, pair);
  if (kept) return kept as unknown as GroupAgreement;
  const members = pair.flatMap((id) => memberOf(id) ?? []);
  const match = groupMatchOf(members);
  // One in the trash may come back.
  if (members.length === pair.length) verdicts.keepVerdict(MATCH, pair, match);
  return match;
}
