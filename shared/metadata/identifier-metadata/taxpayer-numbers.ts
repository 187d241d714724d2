import { addIdentifierCandidate, type IdentifierReading } from './identifier-candidates.ts';
import type { IdentifierSegment } from './identifier-segments.ts';

/** As American forms print it, and nothing else. */
const PERSONS_NUMBER = /(?<![\d-])(?!000|666|9)\d{3}-(?!00)\d{2}-(?!0000)\d{4}(?![\d-])/;
const CAPTION =
  /\bsocial security (?:number|no)\b|\bsoc(?:ial)?\.? sec(?:urity)?\.? no\b|\bssn\b|\b(?:recipient|student|borrower)['’]?s (?:tin|taxpayer identification)\b/i;
/** Tax forms print a row of captions, perhaps of several lines, above a row of values. */
const CAPTION_REACH = 3;
const SCORE = 9;

/** The number of the person whom a tax form is about, which is asked for before that of the spouse. */
export function addTaxpayerNumber(reading: IdentifierReading, segments: readonly IdentifierSegment[]): void {
  // Doctors and landlords print their own.
  if (reading.docType !== 'Tax' && reading.docType !== 'Employment') return;
  for (const [index, { text }] of segments.entries()) {
    const rawValue = PERSONS_NUMBER.exec(text)?.[0];
    if (!rawValue) continue;
    const caption = segments
      .slice(Math.max(0, index - CAPTION_REACH), index + 1)
      .find((segment) => CAPTION.test(segment.text));
    if (!caption) continue;
    const evidence = caption.text === text ? text : `${caption.text} ${text}`;
    const source = 'identifier_label_next_line';
    addIdentifierCandidate(reading, {
      key: 'ssn',
      label: 'Social Security Number',
      rawValue,
      evidence,
      source,
      score: SCORE,
    });
    return;
  }
}
