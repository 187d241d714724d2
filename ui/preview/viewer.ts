// The page that shows one document over the application's window. It has no bridge: the document and everything else
// that it may load comes from its own origin, and it closes by a navigation that never happens.
import { withholdMarked } from '../components/withhold-marked.ts';
import { showPdf } from './show-pdf.ts';
import { showPicture } from './show-picture.ts';
import { showText } from './show-text.ts';
import type { ShownDocument } from './shown-document.ts';

const CONTENT = '/content';
const NAME = '/name';
const CLOSE = '/close';

const asked = new URLSearchParams(location.search);
const type = asked.get('type');

const ZOOM = { step: 0.25, least: 0.5, most: 3 };
/** How far an arrow key moves a page that is larger than its frame. */
const ARROW_PIXELS = 80;
/** A wheel turns a page after this much of a movement, and then rests: the swing of a touchpad goes on for a while. */
const WHEEL = { pixels: 60, restMs: 350 };

const find = <Kind extends HTMLElement>(id: string) => document.getElementById(id) as Kind;
const previous = find<HTMLButtonElement>('previous');
const next = find<HTMLButtonElement>('next');
const message = find('message');
const frame = find('frame');
const passwordQuestion = find('password-question');
const passwordInput = find<HTMLInputElement>('password');

let shown: ShownDocument | undefined;
let pageNumber = 1;
/** In multiples of the fitted size. */
let zoom = 1;

const close = (): void => location.assign(CLOSE);
find('close').addEventListener('click', close);
document.body.addEventListener('click', ({ target }) => {
  if (target === document.body) close();
});
previous.addEventListener('click', () => turnTo(pageNumber - 1));
next.addEventListener('click', () => turnTo(pageNumber + 1));
find('zoom-out').addEventListener('click', () => zoomTo(zoom - ZOOM.step));
find('zoom-in').addEventListener('click', () => zoomTo(zoom + ZOOM.step));
addEventListener('resize', () => {
  if (zoom === 1) draw();
});

void showName();
message.textContent = type === 'pdf' ? 'Opening PDF…' : 'Opening…';
open().catch(tellFailure);

async function showName(): Promise<void> {
  const response = await fetch(NAME, { cache: 'no-store' });
  const name = response.ok ? await response.text() : '';
  if (!name) return;
  find('heading').textContent = name;
  find('heading').title = name;
}

async function open(): Promise<void> {
  shown =
    type === 'image'
      ? await showPicture(CONTENT, find<HTMLImageElement>('image'), frame)
      : type === 'text'
        ? await showText(CONTENT, find('text'))
        : await showPdf(CONTENT, find<HTMLCanvasElement>('page'), frame, askPassword);
  pageNumber = Math.min(Number(asked.get('page')) || 1, shown.pageCount);
  find('paging').hidden = type !== 'pdf';
  find('controls').hidden = false;
  message.hidden = true;
  draw();
}

/** Resolves with what the person enters; it goes to the PDF library alone. */
function askPassword(isWrong: boolean): Promise<string> {
  message.hidden = true;
  passwordQuestion.hidden = false;
  find('password-error').hidden = !isWrong;
  passwordInput.value = '';
  passwordInput.focus();
  return new Promise((resolve) => {
    const submit = () => {
      if (!passwordInput.value) return;
      find('password-submit').removeEventListener('click', submit);
      passwordInput.removeEventListener('keydown', submitByKey);
      passwordQuestion.hidden = true;
      message.hidden = false;
      resolve(passwordInput.value);
    };
    const submitByKey = ({ key }: KeyboardEvent) => {
      if (key === 'Enter') submit();
    };
    // No form: the frame may not send any.
    find('password-submit').addEventListener('click', submit);
    passwordInput.addEventListener('keydown', submitByKey);
  });
}

withholdMarked(() => (document.activeElement === passwordInput ? passwordInput : null));

const KEYS: Readonly<Record<string, () => void>> = {
  PageDown: () => turnTo(pageNumber + 1),
  PageUp: () => turnTo(pageNumber - 1),
  ArrowRight: () => move('x', ARROW_PIXELS),
  ArrowLeft: () => move('x', -ARROW_PIXELS),
  ArrowDown: () => move('y', ARROW_PIXELS),
  ArrowUp: () => move('y', -ARROW_PIXELS),
  Home: () => turnTo(1),
  End: () => turnTo(shown?.pageCount ?? 1),
  '+': () => zoomTo(zoom + ZOOM.step),
  '=': () => zoomTo(zoom + ZOOM.step),
  '-': () => zoomTo(zoom - ZOOM.step),
  '0': () => zoomTo(1),
};

addEventListener('keydown', (event) => {
  if (event.key === 'Escape') close();
  if (event.target === passwordInput || !Object.hasOwn(KEYS, event.key)) return;
  event.preventDefault();
  KEYS[event.key]?.();
});

let wheelMovement = 0;
let lastWheelTurn = 0;

frame.addEventListener(
  'wheel',
  (event) => {
    if (event.ctrlKey) {
      event.preventDefault();
      zoomTo(zoom - Math.sign(event.deltaY) * ZOOM.step);
      return;
    }
    if (!isAtEdge('y', event.deltaY) || event.timeStamp - lastWheelTurn < WHEEL.restMs) {
      wheelMovement = 0;
      return;
    }
    wheelMovement += event.deltaY;
    if (Math.abs(wheelMovement) < WHEEL.pixels) return;
    lastWheelTurn = event.timeStamp;
    turnBy(Math.sign(wheelMovement));
    wheelMovement = 0;
  },
  { passive: false },
);

/** Moves over a page that is larger than its frame, and from its edge to the next one. */
function move(axis: 'x' | 'y', pixels: number): void {
  if (isAtEdge(axis, pixels)) turnBy(Math.sign(pixels));
  else frame.scrollBy(axis === 'x' ? pixels : 0, axis === 'y' ? pixels : 0);
}

function isAtEdge(axis: 'x' | 'y', direction: number): boolean {
  const [start, length, whole] =
    axis === 'x'
      ? [frame.scrollLeft, frame.clientWidth, frame.scrollWidth]
      : [frame.scrollTop, frame.clientHeight, frame.scrollHeight];
  return direction < 0 ? start <= 0 : start + length >= whole - 1;
}

/** To the next page's beginning, or to the end of the one before, as one reads on. */
function turnBy(step: number): void {
  turnTo(pageNumber + step, step < 0 ? 'end' : 'beginning');
}

function turnTo(page: number, place: 'beginning' | 'end' = 'beginning'): void {
  if (!shown || page < 1 || page > shown.pageCount || page === pageNumber) return;
  pageNumber = page;
  frame.scrollTo(0, place === 'end' ? frame.scrollHeight : 0);
  draw();
}

function zoomTo(wanted: number): void {
  zoom = Math.min(ZOOM.most, Math.max(ZOOM.least, wanted));
  draw();
}

function draw(): void {
  drawPage().catch(tellFailure);
}

async function drawPage(): Promise<void> {
  if (!shown || !(await shown.draw(pageNumber, zoom))) return;
  find('status').textContent = `Page ${pageNumber} / ${shown.pageCount}`;
  find('zoom').textContent = zoom === 1 ? 'Fit page' : `${Math.round(zoom * 100)}%`;
  previous.disabled = pageNumber === 1;
  next.disabled = pageNumber === shown.pageCount;
}

function tellFailure(error: unknown): void {
  console.error(error);
  message.hidden = false;
  message.textContent =
    type === 'pdf'
      ? 'Could not display this PDF.'
      : 'This document could not be shown. Its file may be damaged.';
}
