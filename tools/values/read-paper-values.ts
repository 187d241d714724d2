import { sanitizeExtractionText } from '@korvano/main/services/metadata-extraction/texts/extraction-text.ts';
import {
  normalizeLocaleExtractionText,
  stripNonEnglishText,
} from '@korvano/main/services/metadata-extraction/texts/latin-text.ts';
import { extractDateSignals } from '@korvano/shared/metadata/heuristic-extraction/dates/date-stages.ts';
import { captionedSums } from '@korvano/shared/metadata/heuristic-extraction/numbers/document-amount.ts';
import { prepareDocumentTexts } from '@korvano/shared/metadata/heuristic-extraction/text/document-texts.ts';
import { readPrintedValues } from '@korvano/shared/metadata/judged-values/printed-values.ts';
import { isoDay } from '@korvano/shared/time/calendar-days.ts';

const READ_ON = { year: 2026, month: 7, day: 25 };

/** What competes on a paper, as the application finds it in the paper's text. */
export function readPaperValues(text: string) {
  const latin = sanitizeExtractionText(stripNonEnglishText(normalizeLocaleExtractionText(text)));
  const { metadata } = prepareDocumentTexts(latin, {});
  return readPrintedValues(
    metadata,
    extractDateSignals(metadata, READ_ON),
    captionedSums(metadata),
    isoDay(READ_ON),
  );
}
