import { numberOf } from '../text/number-forms.ts';
import { textOf } from '../text/text-forms.ts';
import { opsError } from './tool-file.ts';

// What a person types for pages. A bad list is refused with a sentence; nothing is dropped in silence, as a file that
// lost a page which was asked for looks right.

/** A page by its number, or `last`; a range by two of them with a dash between, one of which may be missing. */
const PART = /^(?:(\d+|last)|(\d+|last)?\s*-\s*(\d+|last)?)$/;
const PLAN_STEP = /^(\d+)(?:r(90|180|270))?$/;

/** Clockwise, to be added to the page's own turn. */
export type QuarterTurn = 0 | 90 | 180 | 270;

/** Pages are counted from 0. */
export type PagePlanStep =
  { readonly blank: true } | { readonly blank?: false; readonly index: number; readonly rotate: QuarterTurn };

const refuse = (message: string) => opsError('invalid_pages', message);

/** The pages of "1-3, 5, 8-", counted from 0, in the order written and as often. Every page of an empty list. */
export function parsePageList(list: unknown, pageCount: unknown): number[] {
  const count = numberOf(pageCount) ?? 0;
  if (!Number.isInteger(count) || count < 1) throw refuse('The document has no pages.');
  const text = textOf(list).trim().toLowerCase();
  if (text === '' || text === 'all') return numbersBetween(0, count - 1);
  const pages = partsOf(text).flatMap((part) => parsePart(part, count));
  if (pages.length === 0) throw refuse('No pages were selected.');
  return pages;
}

/** The pages that the list leaves out. */
export function complementPageList(list: unknown, pageCount: unknown): number[] {
  const named = new Set(parsePageList(list, pageCount));
  const others = numbersBetween(0, Number(pageCount) - 1).filter((page) => !named.has(page));
  if (others.length === 0) throw refuse('That would delete every page.');
  return others;
}

/** One list of pages for each part between commas. */
export function parsePageGroups(ranges: unknown, pageCount: unknown): number[][] {
  const parts = partsOf(textOf(ranges));
  if (parts.length === 0) throw refuse('Enter at least one range, like 1-3, 4-6.');
  return parts.map((part) => parsePageList(part, pageCount));
}

/** Groups of so many pages one after another; the last has the rest. */
export function chunkPages(size: unknown, pageCount: number): number[][] {
  const length = numberOf(size) ?? 0;
  if (!Number.isInteger(length) || length < 1)
    throw refuse('Pages per file must be a whole number of 1 or more.');
  return Array.from({ length: Math.ceil(pageCount / length) }, (_, group) =>
    numbersBetween(group * length, Math.min((group + 1) * length, pageCount) - 1),
  );
}

/** A new document from left to right: "3r90, 1, b, 2" is page 3 turned right, page 1, a blank page and page 2. */
export function parsePagePlan(plan: unknown, pageCount: number): PagePlanStep[] {
  const steps = partsOf(textOf(plan)).map((part): PagePlanStep => {
    const step = part.toLowerCase();
    if (step === 'b') return { blank: true };
    const [, page, turn] = PLAN_STEP.exec(step) ?? [];
    if (page === undefined) throw refuse(`"${step}" is not a page. A plan looks like 3r90, 1, b, 2.`);
    return { index: existingPage(Number(page), pageCount) - 1, rotate: Number(turn ?? 0) as QuarterTurn };
  });
  if (steps.every(({ blank }) => blank)) throw refuse('That would leave no pages.');
  return steps;
}

/** The list that names these pages, counted from 0: the shortest way to write it. */
export function writePageList(pages: readonly number[]): string {
  const runs: [first: number, last: number][] = [];
  for (const page of pages) {
    const run = runs.at(-1);
    if (run && run[1] + 1 === page) run[1] = page;
    else runs.push([page, page]);
  }
  return runs
    .map(([first, last]) => (first === last ? `${first + 1}` : `${first + 1}-${last + 1}`))
    .join(', ');
}

const partsOf = (text: string): string[] =>
  text
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean);

function parsePart(part: string, count: number): number[] {
  const [, page, from, to] = PART.exec(part) ?? [];
  if (page === undefined && from === undefined && to === undefined)
    throw refuse(`"${part}" is not a page or a range. Use something like 1-3, 5, 8-.`);
  const numberFor = (token: string) => (token === 'last' ? count : Number(token));
  const first = existingPage(numberFor(page ?? from ?? '1'), count);
  const last = existingPage(numberFor(page ?? to ?? 'last'), count);
  return numbersBetween(first - 1, last - 1);
}

function existingPage(page: number, count: number): number {
  if (page < 1 || page > count)
    throw refuse(
      `Page ${page} does not exist — this document has ${count} ${count === 1 ? 'page' : 'pages'}.`,
    );
  return page;
}

/** Both ends included; downwards when the first is greater. */
function numbersBetween(first: number, last: number): number[] {
  const step = first <= last ? 1 : -1;
  return Array.from({ length: Math.abs(last - first) + 1 }, (_, index) => first + index * step);
}
