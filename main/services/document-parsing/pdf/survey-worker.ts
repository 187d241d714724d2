import { parentPort } from 'node:worker_threads';
import { withPdfDocument } from './open-pdf.ts';
import { type HelpRequest, takePages } from './survey-helpers.ts';
import { createPagesSurvey, type PagesSurvey, surveyPages } from './survey-pages.ts';

// Reads pages of a long document beside the thread that it was given to. One document at a time.

parentPort?.on('message', (request: HelpRequest) => {
  void survey(request).then((found) => parentPort?.postMessage(found));
});

async function survey(request: HelpRequest): Promise<PagesSurvey> {
  const found = createPagesSurvey();
  // What could not be read is read again by who asked, and fails there.
  await withPdfDocument(request.bytes, request, (document) =>
    surveyPages(document, takePages(request), found),
  ).catch(() => {});
  request.bytes.fill(0);
  return found;
}
