/*
 * Turns the progress of one document, or the counts of a queue, into one line of text. Helpers
 * give an empty text or false where there is nothing to say, `joined` drops those parts, and a
 * fixed sentence steps in when none remain.
 */
import type { DocumentProgress, ProgressStageKey } from '@korvano/shared/documents/processing-progress.ts';
import { countOf, formatCount } from '../formats.ts';
import { toUserMessage } from '../user-message.ts';
import { FACT_SEPARATOR } from './document-words.ts';

/** What happens in each stage, in words that need no explanation. */
const STAGE_NAMES: Readonly<Record<ProgressStageKey, string>> = {
  ocr: 'Reading the text',
  metadata: 'Finding the details',
  facts: 'Saving the details',
  embedding: 'Preparing search',
  chunks: 'Preparing search',
  searchIndex: 'Preparing search',
  preview: 'Writing a summary',
  organization: 'Sorting it in',
};

/**
 * `locked` wins when both are set.
 */
export interface ProcessingFlags {
  /** It waits for its password. */
  readonly locked?: boolean;
  readonly failed?: boolean;
}

/** How far the reading of one document has come, in one line. */
export function describeProcessingProgress(
  progress: Partial<DocumentProgress> | null | undefined,
  { locked = false, failed = false }: ProcessingFlags = {},
): string {
  const detail = cleanDetail(progress?.currentStageDetail);
  const stage = stageNameOf(progress);
  const status = progress?.currentStageStatus?.toLowerCase();
  // Must come before the failure check, since a locked document can have the status 'failed' too.
  if (locked) return 'Password required before it can be read';
  if (failed || status === 'failed')
    return detail ? `Could not finish — ${detail}` : 'Could not finish reading this document';
  if (status === 'blocked') return joined('Waiting on you', detail);
  // With neither step, stage name nor page known, all parts are empty and the fixed words are
  // used.
  if (status === 'running') return joined(stepOf(progress), stage, pageOf(progress)) || 'Working on it';
  // With 0 completed stages the document has not begun, so no next stage is announced.
  if (stage && (progress?.completedStages ?? 0) > 0) return `Up next: ${stage.toLowerCase()}`;
  return 'Waiting to start';
}

/**
 * A count that is missing, zero, negative or not finite leaves its phrase out.
 */
export interface ProcessingCounts {
  readonly pending?: number;
  readonly locked?: number;
  readonly failed?: number;
}

/** What the queue holds, in one line. */
export function summarizeProcessingCounts({ pending, locked, failed }: ProcessingCounts): string {
  const phrases = [
    isSome(pending) && `${countOf(pending, 'document')} in progress`,
    isSome(locked) && `${formatCount(locked)} ${locked === 1 ? 'needs' : 'need'} a password`,
    isSome(failed) && `${formatCount(failed)} could not be read`,
  ];
  return joined(...phrases) || 'Everything is read and searchable';
}

type Progress = Partial<DocumentProgress> | null | undefined;

const joined = (...parts: readonly (string | false)[]): string => parts.filter(Boolean).join(FACT_SEPARATOR);

/**
 * `Number.isFinite` does not narrow the type, hence the `Number(count)` in the comparison.
 */
const isSome = (count: number | undefined): count is number => Number.isFinite(count) && Number(count) > 0;

/** A sentence that goes on after other words: in one line and without its full stop. */
function cleanDetail(detail: string | undefined): string {
  // Line breaks and runs of spaces become single spaces, and just one full stop is cut from the
  // end.
  return toUserMessage(detail, '').split(/\s+/).join(' ').replace(/\.$/, '');
}

function stageNameOf(progress: Progress): string {
  const key = progress?.currentStageKey ?? '';
  // An own-key check keeps inherited names such as 'toString' from matching. An unknown key falls
  // back to the label that came with the progress.
  return Object.hasOwn(STAGE_NAMES, key)
    ? STAGE_NAMES[key as ProgressStageKey]
    : (progress?.currentStageLabel ?? '');
}

function stepOf(progress: Progress): string {
  const { completedStages = 0, totalStages = 0 } = progress ?? {};
  // With 4 of 4 completed there is no step to name; counting on would give 'Step 5 of 4'.
  return totalStages > completedStages ? `Step ${completedStages + 1} of ${totalStages}` : '';
}

function pageOf(progress: Progress): string {
  const { currentStagePage: page, currentStagePageCount: pageCount } = progress ?? {};
  // A page or page count of 0 leaves the page out.
  return page && pageCount ? `Page ${formatCount(page)} of ${formatCount(pageCount)}` : '';
}
