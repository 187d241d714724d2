import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { parseObjectWithin } from './parse-answer.ts';
import { enumWithNull, requiredObjectSchema } from './schema-fragments.ts';

/** Asks the model once, and gives its answer as it stands. May fail. */
export type Generate = (
  prompt: string,
  options: { readonly responseSchema: JsonRecord | null },
) => Promise<string>;

export interface Candidate {
  readonly candidateId?: string | undefined;
  readonly value: string;
  /** Where the document shows it. */
  readonly evidence?: string | null | undefined;
}

export interface VotedSelection {
  /** Null when none was chosen. */
  readonly selectedId: string | null;
  /** Tells how far the answers agree, not what the model says of itself. */
  readonly confidence: number;
  readonly votes: readonly (string | null)[];
  /** The winner's share of the votes. */
  readonly agreement: number;
  /** Not one vote could be read: whoever asked keeps what they had. */
  readonly abstained?: true;
}

const LONGEST_EVIDENCE = 160;
const CONFIDENCE_OF_ONLY_ONE = 0.6;
const NOTHING: VotedSelection = { selectedId: null, confidence: 0, votes: [], agreement: 0 };

/**
 * Lets the model choose one of the candidates, or none, several times with another one first each time. It can name
 * nothing that isn't offered. Never fails: a question that does costs its own vote.
 */
export async function runVotedSelection({
  generate,
  question,
  candidates,
  votes: voteCount = 3,
  maxCandidates = 6,
}: {
  readonly generate: Generate;
  readonly question: string;
  readonly candidates: readonly Candidate[];
  readonly votes?: number;
  readonly maxCandidates?: number;
}): Promise<VotedSelection> {
  const offered = offerCandidates(candidates, maxCandidates);
  const ids = offered.map(({ candidateId }) => candidateId);
  const [only] = ids;
  if (only === undefined) return NOTHING;
  if (ids.length === 1)
    return { selectedId: only, confidence: CONFIDENCE_OF_ONLY_ONE, votes: [only], agreement: 1 };

  const schema = requiredObjectSchema({ selectedCandidateId: enumWithNull(ids) });
  const votes: (string | null)[] = [];
  for (let index = 0; index < voteCount; index += 1) {
    const prompt = [
      question,
      'Answer with only one JSON object: {"selectedCandidateId":"<candidate id>|null"}.',
      'Pick null when none of the candidates fits.',
      `Candidates: ${JSON.stringify(rotate(offered, index))}`,
    ].join('\n');
    const answer = await generate(prompt, { responseSchema: schema }).then(parseObjectWithin, () => null);
    if (!answer || !Object.hasOwn(answer, 'selectedCandidateId')) continue;
    const id = textOf(membersOf(answer)['selectedCandidateId']).trim();
    votes.push(ids.includes(id) ? id : null);
  }
  return countVotes(votes);
}

/** How far one can rely on so many equal answers. */
export function agreementConfidence(winningVotes: number, totalVotes: number): number {
  if (winningVotes <= 0 || totalVotes <= 0) return 0;
  if (winningVotes === totalVotes) return 0.92;
  return winningVotes / totalVotes >= 2 / 3 ? 0.7 : 0.4;
}

function offerCandidates(candidates: readonly Candidate[], most: number) {
  return candidates
    .filter(({ value }) => value.trim())
    .slice(0, most)
    .map(({ candidateId, value, evidence }, index) => ({
      candidateId: candidateId || `candidate_${index + 1}`,
      value: value.trim(),
      evidence: evidence?.trim().slice(0, LONGEST_EVIDENCE) || null,
    }));
}

function rotate<Item>(items: readonly Item[], by: number): Item[] {
  const start = by % items.length;
  return [...items.slice(start), ...items.slice(0, start)];
}

function countVotes(votes: readonly (string | null)[]): VotedSelection {
  if (votes.length === 0) return { ...NOTHING, abstained: true };
  const countOf = (vote: string | null) => votes.filter((other) => other === vote).length;
  const most = Math.max(...votes.map(countOf));
  const selectedId = votes.find((vote) => countOf(vote) === most) ?? null;
  return {
    selectedId,
    confidence: selectedId === null ? 0 : agreementConfidence(most, votes.length),
    votes,
    agreement: most / votes.length,
  };
}
