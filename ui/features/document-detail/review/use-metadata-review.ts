import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { ReviewUpdates } from '@korvano/shared/bridge/document-review.ts';
import { useRef, useState } from 'react';
import { findReviewProblem } from './check-review.ts';
import {
  buildCustomPair,
  buildFieldPair,
  buildMetadataPairs,
  buildReviewUpdatesFromPairs,
  METADATA_PAIR_FIELDS,
  type MetadataPair,
  type MetadataPairField,
} from './metadata-pairs.ts';
import type { PairPatch } from './metadata-pairs-editor.tsx';

export interface MetadataReviewOptions {
  detail: DocumentDetail;
  /** Fields that the document lacks, as `missing_` and their key: they begin with an empty row. */
  focus: readonly string[];
  onSave: (updates: ReviewUpdates) => unknown;
}

export type MetadataReview = ReturnType<typeof useMetadataReview>;

const MISSING_PREFIX = /^missing_/;

/** The rows of a review from its start until it is saved or given up. */
export function useMetadataReview({ detail, focus, onSave }: MetadataReviewOptions) {
  const [baseline] = useState(() => [...buildMetadataPairs(detail), ...absentPairsOf(detail)]);
  const [pairs, setPairs] = useState<readonly MetadataPair[]>(() => [
    ...wantedPairs(focus, baseline),
    ...baseline,
  ]);
  const [problem, setProblem] = useState('');
  /** The row that the person works on next. */
  const [currentId, setCurrentId] = useState(pairs[0]?.id ?? '');
  const added = useRef(0);
  const change = (next: (current: readonly MetadataPair[]) => readonly MetadataPair[]) => {
    setPairs(next);
    setProblem('');
  };
  const add = (pair: MetadataPair) => {
    change((current) => [...current, pair]);
    if (!pair.notPresent) setCurrentId(pair.id);
  };

  const taken = new Set(pairs.map(({ fieldKey }) => fieldKey));
  const freeFields = METADATA_PAIR_FIELDS.filter(({ fieldKey }) => !taken.has(fieldKey));
  const expected = new Set(detail.metadataPreview?.missingFields.map(({ id }) => id));
  return {
    state: { problem, currentId },
    vm: {
      rows: pairs.filter(({ notPresent }) => !notPresent),
      absent: pairs.filter(({ notPresent }) => notPresent),
      /** Fields that a row could be added for. */
      freeFields,
      /** Those of them that a document of its kind normally has. */
      missingFields: freeFields.filter(({ fieldKey }) => expected.has(`missing_${fieldKey}`)),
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

const fieldOf = (key: string): MetadataPairField | undefined =>
  METADATA_PAIR_FIELDS.find(({ fieldKey }) => fieldKey === key.replace(MISSING_PREFIX, ''));

/** What the person said is not on the document. */
function absentPairsOf({ trustedMetadata }: DocumentDetail): readonly MetadataPair[] {
  return (trustedMetadata?.notPresentFields ?? []).flatMap((key) => {
    const field = fieldOf(key);
    return field ? { ...buildFieldPair(field), notPresent: true } : [];
  });
}

function wantedPairs(focus: readonly string[], baseline: readonly MetadataPair[]): readonly MetadataPair[] {
  return focus.flatMap((id) => {
    const field = fieldOf(id);
    const isThere = baseline.some(({ fieldKey }) => fieldKey === field?.fieldKey);
    return field && !isThere ? buildFieldPair(field) : [];
  });
}
