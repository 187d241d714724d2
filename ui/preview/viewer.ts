import { previewCanvasPixelRatio } from '@korvano/shared/documents/preview-canvas-size.ts';
import type { PDFDocumentProxy, RenderTask } from 'pdfjs-dist';

// The page that shows one document over the application's window. It has no bridge: the document and everything else
// that it may load comes from its own origin, and it closes by a navigation that never happens.

const CONTENT = '/content';
const CLOSE = '/close';
/** The PDF library, and the folders with what it loads for some documents. */
const PDF_LIBRARY = '/pdf/pdf.mjs';
const PDF_WORKER = '/pdf/pdf.worker.mjs';
const PDF_FOLDERS = {
  cMapUrl: '/pdf/cmaps/',
  cMapPacked: true,
  iccUrl: '/pdf/iccs/',
  standardFontDataUrl: '/pdf/standard_fonts/',
  wasmUrl: '/pdf/wasm/',
};

const ZOOM = { step: 0.25, least: 0.5, most: 3 };
/** A fitted page is never larger than this many times its natural size. */
const MAX_FIT = 2;

const find = <Kind extends HTMLElement>(id: string) => document.getElementById(id) as Kind;
const previous = find<HTMLButtonElement>('previous');
const next = find<HTMLButtonElement>('next');
const status = find('status');
const zoomLabel = find('zoom');
const canvas = find<HTMLCanvasElement>('page');
const frame = canvas.parentElement as HTMLElement;

let pdf: PDFDocumentProxy | undefined;
let pageNumber = 1;
/** In multiples of the fitted size. */
let zoom = 1;
let rendering: RenderTask | undefined;
/** Counts what was asked to be drawn: only the last of it is shown. */
let generation = 0;

const close = (): void => location.assign(CLOSE);

find('close').addEventListener('click', close);
document.body.addEventListener('click', ({ target }) => {
  if (target === document.body) close();
});
addEventListener('keydown', ({ key }) => {
  if (key === 'Escape') close();
});

if (new URLSearchParams(location.search).get('type') === 'image') showImage();
else showPdf().catch(tellFailure);

function showImage(): void {
  const image = find<HTMLImageElement>('image');
  image.hidden = false;
  image.src = CONTENT;
}

async function showPdf(): Promise<void> {
  find('controls').hidden = false;
  canvas.hidden = false;
  previous.addEventListener('click', () => turnTo(pageNumber - 1));
  next.addEventListener('click', () => turnTo(pageNumber + 1));
  find('zoom-out').addEventListener('click', () => zoomTo(zoom - ZOOM.step));
  find('zoom-in').addEventListener('click', () => zoomTo(zoom + ZOOM.step));
  addEventListener('resize', () => {
    if (zoom === 1) draw();
  });

  const { getDocument, GlobalWorkerOptions } = (await import(PDF_LIBRARY)) as typeof import('pdfjs-dist');
  GlobalWorkerOptions.workerSrc = PDF_WORKER;
  const response = await fetch(CONTENT, { cache: 'no-store' });
  if (!response.ok) throw new Error(`The document was answered with ${response.status}.`);
  pdf = await getDocument({
    data: await response.arrayBuffer(),
    ...PDF_FOLDERS,
    isEvalSupported: false,
    useSystemFonts: false,
    useWorkerFetch: false,
  }).promise;
  draw();
}

function turnTo(page: number): void {
  if (!pdf || page < 1 || page > pdf.numPages) return;
  pageNumber = page;
  frame.scrollTo(0, 0);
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
  if (!pdf) return;
  const own = ++generation;
  rendering?.cancel();
  await rendering?.promise.catch(() => {});
  if (own !== generation) return;
  const page = await pdf.getPage(pageNumber);
  if (own !== generation) return;

  const natural = page.getViewport({ scale: 1 });
  const viewport = page.getViewport({ scale: fitInto(frame, natural) * zoom });
  const ratio = previewCanvasPixelRatio(viewport.width, viewport.height, devicePixelRatio);
  canvas.width = Math.ceil(viewport.width * ratio);
  canvas.height = Math.ceil(viewport.height * ratio);
  canvas.style.width = `${viewport.width}px`;
  canvas.style.height = `${viewport.height}px`;
  rendering = page.render({
    canvas,
    viewport,
    ...(ratio !== 1 && { transform: [ratio, 0, 0, ratio, 0, 0] }),
  });
  try {
    await rendering.promise;
  } catch (error) {
    if ((error as Error).name === 'RenderingCancelledException') return;
    throw error;
  }
  if (own !== generation) return;
  rendering = undefined;
  status.textContent = `Page ${pageNumber} / ${pdf.numPages}`;
  zoomLabel.textContent = zoom === 1 ? 'Fit page' : `${Math.round(zoom * 100)}%`;
  previous.disabled = pageNumber === 1;
  next.disabled = pageNumber === pdf.numPages;
}

function fitInto(element: HTMLElement, page: { readonly width: number; readonly height: number }): number {
  const { paddingLeft, paddingRight, paddingTop, paddingBottom } = getComputedStyle(element);
  const inner = (size: number, ...paddings: string[]) =>
    Math.max(
      1,
      paddings.reduce((rest, padding) => rest - Number.parseFloat(padding), size),
    );
  return Math.min(
    MAX_FIT,
    inner(element.clientWidth, paddingLeft, paddingRight) / page.width,
    inner(element.clientHeight, paddingTop, paddingBottom) / page.height,
  );
}

function tellFailure(error: unknown): void {
  console.error(error);
  status.textContent = 'Could not display this PDF.';
}
