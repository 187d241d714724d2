import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { ReviewUpdates } from '@korvano/shared/bridge/document-review.ts';
import { useEffect, useState } from 'react';
import { findPairProblems, type PairProblems } from './check-review.ts';
import {
  buildCustomPair,
  buildFieldPair,
  buildMetadataPairs,
  buildReviewUpdatesFromPairs,
  isUnclearDatePair,
  type MetadataPair,
  type MetadataPairField,
  REVIEWED_FIELDS,
} from './metadata-pairs.ts';
import type { PairPatch } from './metadata-pairs-editor.tsx';
import { findMissingFields } from './missing-fields.ts';
import { buildNumberPairs } from './number-pairs.ts';
import { hasChanges, hasId, rebasePairs } from './rebase-pairs.ts';
import type { ReviewDraft } from './review-draft.ts';

export interface MetadataReviewOptions {
  detail: DocumentDetail;
  /** What the document lacks, by the ids of its summary: the review begins with these fields. */
  focus: readonly string[];
  /** Why the person should compare a field with the paper, by its key: these come first. */
  doubts: ReadonlyMap<string, string>;
  /** What an earlier review of this document left unsaved. */
  draft: ReviewDraft | null;
  isSaving: boolean;
  /** Told of each change; null when the rows say again what the document says. */
  onDraft: (draft: ReviewDraft | null) => void;
  onSave: (updates: ReviewUpdates) => unknown;
}

interface ReviewState extends ReviewDraft {
  /** The record from which the baseline was made; null for that of a draft. */
  readonly source: DocumentDetail | null;
}

/** The field that the person works on next; a new one for each time they are led there. */
interface NextField {
  readonly id: string;
  readonly part?: 'key' | 'value';
}

const NO_PROBLEMS: PairProblems = new Map();

export type MetadataReview = ReturnType<typeof useMetadataReview>;

/** The rows of a review from its start until it is saved or given up. */
export function useMetadataReview({
  detail,
  focus,
  doubts,
  draft,
  isSaving,
  onDraft,
  onSave,
}: MetadataReviewOptions) {
  const [{ pairs, baseline, source }, setReview] = useState(() => beginReview(detail, focus, draft));
  const [problems, setProblems] = useState(NO_PROBLEMS);
  const missing = findMissingFields(focus).map(({ fieldKey }) => fieldKey);
  const placeOf = ({ fieldKey }: MetadataPair) =>
    missing.some((key) => key === fieldKey) ? 0 : doubts.has(fieldKey ?? '') ? 1 : 2;
  const rows = pairs
    .filter(({ notPresent }) => !notPresent)
    .toSorted((one, other) => placeOf(one) - placeOf(other));
  const [next, setNext] = useState<NextField>(() => ({ id: rows[0]?.id ?? '' }));
  // What is being saved comes back under other ids, and would stand there twice.
  if (source !== detail && !isSaving) {
    const known = knownPairs(detail);
    setReview({ source: detail, baseline: known, pairs: rebasePairs(pairs, baseline, known) });
  }
  const isChanged = hasChanges(pairs, baseline);
  useEffect(() => onDraft(isChanged ? { baseline, pairs } : null), [onDraft, isChanged, baseline, pairs]);

  const change = (changed: (rows: readonly MetadataPair[]) => readonly MetadataPair[]) =>
    setReview((review) => ({ ...review, pairs: changed(review.pairs) }));
  const add = (pair: MetadataPair) => {
    change((rows) => [...rows, pair]);
    if (!pair.notPresent) setNext({ id: pair.id });
  };
  const forgetProblem = (id: string) =>
    setProblems((found) => new Map([...found].filter(([problemId]) => problemId !== id)));

  const taken = new Set(pairs.map(({ fieldKey }) => fieldKey));
  const isFree = ({ fieldKey }: MetadataPairField) => !taken.has(fieldKey);
  const expected = detail.metadataPreview?.missingFields.map(({ id }) => id) ?? [];
  return {
    state: { problems, next },
    vm: {
      rows,
      isChanged,
      /** Nothing is left that only the person can tell: they may find it all right as it is. */
      isComplete: !pairs.some(isUnclearDatePair),
      absent: pairs.filter(({ notPresent }) => notPresent),
      /** Fields that a row could be added for. */
      freeFields: REVIEWED_FIELDS.filter(isFree),
      /** Those of them that a document of its kind normally has. */
      missingFields: findMissingFields(expected).filter(isFree),
    },
    actions: {
      update: (id: string, members: PairPatch) => {
        change((rows) => rows.map((pair) => (pair.id === id ? { ...pair, ...members } : pair)));
        forgetProblem(id);
      },
      remove: (id: string) => {
        change((rows) => rows.filter((pair) => pair.id !== id));
        forgetProblem(id);
      },
      addField: (field: MetadataPairField) => add(buildFieldPair(field)),
      addOwn: () => add(buildCustomPair(unusedName(pairs))),
      /** The document does not have this field: nobody looks for it any more. */
      markAbsent: (field: MetadataPairField) => add({ ...buildFieldPair(field), notPresent: true }),
      save: () => {
        const found = findPairProblems(pairs);
        setProblems(found);
        const [first] = found;
        if (first) setNext({ id: first[0], part: first[1].part });
        else onSave(buildReviewUpdatesFromPairs(pairs, baseline));
      },
    },
  };
}

function beginReview(
  detail: DocumentDetail,
  focus: readonly string[],
  draft: ReviewDraft | null,
): ReviewState {
  if (draft) return { ...draft, source: null };
  const baseline = knownPairs(detail);
  const wanted = buildFieldPairs(findMissingFields(focus)).filter(({ id }) => !hasId(baseline, id));
  return { source: detail, baseline, pairs: [...wanted, ...baseline] };
}

/** What the document says, and what the person said is not on it. */
function knownPairs(detail: DocumentDetail): readonly MetadataPair[] {
  const absent = detail.trustedMetadata?.notPresentFields ?? [];
  const fields = REVIEWED_FIELDS.filter(({ fieldKey }) => absent.includes(fieldKey));
  const pairs = [...buildMetadataPairs(detail), ...buildNumberPairs(detail)];
  return [
    ...pairs,
    ...buildFieldPairs(fields)
      .filter(({ id }) => !hasId(pairs, id))
      .map((pair) => ({ ...pair, notPresent: true })),
  ];
}

const buildFieldPairs = (fields: readonly MetadataPairField[]): readonly MetadataPair[] =>
  fields.map(buildFieldPair);

function unusedName(pairs: readonly MetadataPair[]): string {
  let count = 1;
  while (hasId(pairs, buildCustomPair(`new_${count}`).id)) count += 1;
  return `new_${count}`;
}
