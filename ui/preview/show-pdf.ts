import { previewCanvasPixelRatio } from '@korvano/shared/documents/preview-canvas-size.ts';
import type { RenderTask } from 'pdfjs-dist';
import { fitInto, type ShownDocument } from './shown-document.ts';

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

/** A fitted page is never larger than this many times its natural size. */
const MAX_FIT = 2;

/** Resolves once the PDF is open. `askPassword` is called until it gives the password of a protected one. */
export async function showPdf(
  address: string,
  canvas: HTMLCanvasElement,
  frame: HTMLElement,
  askPassword: (isWrong: boolean) => Promise<string>,
): Promise<ShownDocument> {
  const { getDocument, GlobalWorkerOptions, PasswordResponses } = (await import(
    PDF_LIBRARY
  )) as typeof import('pdfjs-dist');
  GlobalWorkerOptions.workerSrc = PDF_WORKER;
  const response = await fetch(address, { cache: 'no-store' });
  if (!response.ok) throw new Error(`The document was answered with ${response.status}.`);
  const loading = getDocument({
    data: await response.arrayBuffer(),
    ...PDF_FOLDERS,
    isEvalSupported: false,
    useSystemFonts: false,
    useWorkerFetch: false,
  });
  loading.onPassword = (usePassword: (password: string) => void, reason: number) => {
    void askPassword(reason === PasswordResponses.INCORRECT_PASSWORD).then(usePassword);
  };
  const pdf = await loading.promise;
  let rendering: RenderTask | undefined;
  /** Counts what was asked to be drawn: only the last of it is shown. */
  let generation = 0;

  return {
    pageCount: pdf.numPages,
    async draw(pageNumber, zoom) {
      const own = ++generation;
      rendering?.cancel();
      await rendering?.promise.catch(() => {});
      if (own !== generation) return false;
      const page = await pdf.getPage(pageNumber);
      if (own !== generation) return false;

      const natural = page.getViewport({ scale: 1 });
      const viewport = page.getViewport({ scale: fitInto(frame, natural, MAX_FIT) * zoom });
      const ratio = previewCanvasPixelRatio(viewport.width, viewport.height, devicePixelRatio);
      canvas.hidden = false;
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
        if ((error as Error).name === 'RenderingCancelledException') return false;
        throw error;
      }
      return own === generation;
    },
  };
}
