import type { ToolInput, ToolValues } from '@korvano/shared/bridge/document-ops.ts';
import type { QuarterTurn } from '@korvano/shared/document-ops/page-ranges.ts';
import { type StageFile, toolInputOf } from '../presenters/use-tool-files.ts';

/** A page of the document that is being put together. */
export interface QueuePage {
  /** Its own, also among copies of one page. */
  readonly id: string;
  /** Null for a blank page. */
  readonly fileKey: string | null;
  /** Its number in its file, from 1. */
  readonly sourceIndex: number;
  readonly rotate: QuarterTurn;
}

export type PageQueue = readonly QueuePage[];

let lastId = 0;
const newId = () => `page-${++lastId}`;

export const pagesOfFile = (fileKey: string, pageCount: number): PageQueue =>
  Array.from({ length: pageCount }, (_, index) => ({
    id: newId(),
    fileKey,
    sourceIndex: index + 1,
    rotate: 0,
  }));

/** Puts the pages, in their own order, before the one that stands at the place. */
export function movePages(queue: PageQueue, ids: ReadonlySet<string>, place: number): PageQueue {
  const isMoved = ({ id }: QueuePage) => ids.has(id);
  const before = queue.slice(0, place).filter((page) => !isMoved(page));
  const after = queue.slice(place).filter((page) => !isMoved(page));
  return [...before, ...queue.filter(isMoved), ...after];
}

/** One place towards the beginning or the end; nothing moves beyond either. */
export function stepPages(queue: PageQueue, ids: ReadonlySet<string>, by: -1 | 1): PageQueue {
  const places = queue.flatMap(({ id }, place) => (ids.has(id) ? [place] : []));
  const [first = 0, last = 0] = [places[0], places.at(-1)];
  return movePages(queue, ids, by === -1 ? Math.max(0, first - 1) : Math.min(queue.length, last + 2));
}

export function turnPages(queue: PageQueue, ids: ReadonlySet<string>, clockwise: 90 | 270): PageQueue {
  return queue.map((page) =>
    ids.has(page.id) && page.fileKey !== null
      ? { ...page, rotate: ((page.rotate + clockwise) % 360) as QuarterTurn }
      : page,
  );
}

export const removePages = (queue: PageQueue, ids: ReadonlySet<string>): PageQueue =>
  queue.filter(({ id }) => !ids.has(id));

/** Each copy follows its page. */
export const duplicatePages = (queue: PageQueue, ids: ReadonlySet<string>): PageQueue =>
  queue.flatMap((page) => (ids.has(page.id) ? [page, { ...page, id: newId() }] : [page]));

/** Behind the last of the pages; at the end when there are none. */
export function insertBlank(queue: PageQueue, ids: ReadonlySet<string>): PageQueue {
  const last = queue.findLastIndex(({ id }) => ids.has(id));
  const blank: QueuePage = { id: newId(), fileKey: null, sourceIndex: 0, rotate: 0 };
  return queue.toSpliced(last === -1 ? queue.length : last + 1, 0, blank);
}

/** What the main process is asked to put together: only the files that a page comes from. */
export function buildRunRequest(
  queue: PageQueue,
  files: readonly Pick<StageFile, 'key' | 'input' | 'password' | 'facts'>[],
): { inputs: ToolInput[]; params: ToolValues } {
  const used = [...new Set(queue.flatMap(({ fileKey }) => fileKey ?? []))];
  const plan = queue.map(({ fileKey, sourceIndex, rotate }) =>
    fileKey === null ? { blank: true } : { file: used.indexOf(fileKey), page: sourceIndex, rotate },
  );
  const inputs = used.flatMap((key) => files.filter((file) => file.key === key).map(toolInputOf));
  return { inputs, params: { plan: JSON.stringify(plan) } };
}
