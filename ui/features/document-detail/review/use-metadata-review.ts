import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { ReviewUpdates } from '@korvano/shared/bridge/document-review.ts';
import { useRef, useState } from 'react';
import { findReviewProblem } from './check-review.ts';
import {
  buildCustomPair,
  buildFieldPair,
  buildMetadataPairs,
  buildReviewUpdatesFromPairs,
  type MetadataPair,
  type MetadataPairField,
  REVIEWED_FIELDS,
} from './metadata-pairs.ts';
import type { PairPatch } from './metadata-pairs-editor.tsx';
import { findMissingFields } from './missing-fields.ts';
import { hasId, rebasePairs } from './rebase-pairs.ts';

export interface MetadataReviewOptions {
  detail: DocumentDetail;
  /** What the document lacks, by the ids of its summary: the review begins with these fields. */
  focus: readonly string[];
  onSave: (updates: ReviewUpdates) => unknown;
}

interface ReviewState {
  /** The record from which the baseline was made. */
  readonly source: DocumentDetail;
  readonly baseline: readonly MetadataPair[];
  readonly pairs: readonly MetadataPair[];
}

export type MetadataReview = ReturnType<typeof useMetadataReview>;

/** The rows of a review from its start until it is saved or given up. */
export function useMetadataReview({ detail, focus, onSave }: MetadataReviewOptions) {
  const [{ pairs, baseline, source }, setReview] = useState(() => beginReview(detail, focus));
  const [problem, setProblem] = useState('');
  /** The row that the person works on next. */
  const [currentId, setCurrentId] = useState(
    () => buildFieldPairs(findMissingFields(focus))[0]?.id ?? pairs[0]?.id ?? '',
  );
  const added = useRef(0);
  if (source !== detail) {
    const known = knownPairs(detail);
    setReview({ source: detail, baseline: known, pairs: rebasePairs(pairs, baseline, known) });
  }
  const change = (next: (current: readonly MetadataPair[]) => readonly MetadataPair[]) => {
    setReview((review) => ({ ...review, pairs: next(review.pairs) }));
    setProblem('');
  };
  const add = (pair: MetadataPair) => {
    change((current) => [...current, pair]);
    if (!pair.notPresent) setCurrentId(pair.id);
  };

  const taken = new Set(pairs.map(({ fieldKey }) => fieldKey));
  const isFree = ({ fieldKey }: MetadataPairField) => !taken.has(fieldKey);
  const expected = detail.metadataPreview?.missingFields.map(({ id }) => id) ?? [];
  return {
    state: { problem, currentId },
    vm: {
      rows: pairs.filter(({ notPresent }) => !notPresent),
      absent: pairs.filter(({ notPresent }) => notPresent),
      /** Fields that a row could be added for. */
      freeFields: REVIEWED_FIELDS.filter(isFree),
      /** Those of them that a document of its kind normally has. */
      missingFields: findMissingFields(expected).filter(isFree),
    },
    actions: {
      update: (id: string, members: PairPatch) =>
        change((current) => current.map((pair) => (pair.id === id ? { ...pair, ...members } : pair))),
      remove: (id: string) => change((current) => current.filter((pair) => pair.id !== id)),
      addField: (field: MetadataPairField) => add(buildFieldPair(field)),
      addOwn: () => {
        added.current += 1;
        add(buildCustomPair(`new_${added.current}`));
      },
      /** The document does not have this field: nobody looks for it any more. */
      markAbsent: (field: MetadataPairField) => add({ ...buildFieldPair(field), notPresent: true }),
      save: () => {
        const found = findReviewProblem(pairs);
        setProblem(found);
        if (!found) onSave(buildReviewUpdatesFromPairs(pairs, baseline));
      },
    },
  };
}

function beginReview(detail: DocumentDetail, focus: readonly string[]): ReviewState {
  const baseline = knownPairs(detail);
  const wanted = buildFieldPairs(findMissingFields(focus)).filter(({ id }) => !hasId(baseline, id));
  return { source: detail, baseline, pairs: [...wanted, ...baseline] };
}

/** What the document says, and what the person said is not on it. */
function knownPairs(detail: DocumentDetail): readonly MetadataPair[] {
  const absent = detail.trustedMetadata?.notPresentFields ?? [];
  const fields = REVIEWED_FIELDS.filter(({ fieldKey }) => absent.includes(fieldKey));
  const pairs = buildMetadataPairs(detail);
  return [
    ...pairs,
    ...buildFieldPairs(fields)
      .filter(({ id }) => !hasId(pairs, id))
      .map((pair) => ({ ...pair, notPresent: true })),
  ];
}

const buildFieldPairs = (fields: readonly MetadataPairField[]): readonly MetadataPair[] =>
  fields.map(buildFieldPair);
