import type { PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import { formatAmount, formatDate } from './formats.ts';

/** A stored date or sum: between quotes in an answer, behind its caption in what the answer cites. */
const STORED_DATE = /(?<=")\d{4}-\d\d-\d\d(?=")|(?<=^[^:\n]+: )\d{4}-\d\d-\d\d$/gm;
const STORED_SUM = /(?<=")(-?\d+(?:\.\d+)?) ([A-Z]{3})(?=")|(?<=^[^:\n]+: )(-?\d+(?:\.\d+)?) ([A-Z]{3})$/gm;

/** The answer with the document's stored details in the person's own formats. What a paper says stays as it says it. */
export const writeAnswer = (answer: string): string =>
  answer
    .replace(STORED_DATE, (date) => formatDate(date) || date)
    .replace(STORED_SUM, (_, quoted, ofQuoted, cited, ofCited) =>
      formatAmount(Number(quoted ?? cited), ofQuoted ?? ofCited),
    );

export const writeQuote = ({ quote, source }: Pick<PassageCitation, 'quote' | 'source'>): string =>
  source === 'metadata' ? writeAnswer(quote) : quote;
