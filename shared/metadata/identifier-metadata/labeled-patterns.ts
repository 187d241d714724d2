import { withinColumn } from '../../text/columns.ts';
import { MONTH_WORD_PATTERN } from '../date-metadata/month-names.ts';
import { addIdentifierCandidate, type IdentifierReading } from './identifier-candidates.ts';
import { buildIdentifierLineVariants } from './identifier-captions.ts';
import {
  scoreIdentifierPatternMatch,
  shouldSkipGenericIdentifierPattern,
} from './identifier-pattern-score.ts';
import { IDENTIFIER_PATTERNS } from './identifier-patterns.ts';
import { identifierPriorityForDocType } from './identifier-priorities.ts';
import { isLikelyFalsePositive } from './identifier-screening.ts';
import type { IdentifierSegment } from './identifier-segments.ts';
import { normalizeIdentifierValue, normalizeSpacedDigitRun } from './identifier-text.ts';
import { Surroundings } from './surroundings.ts';

/** The least number of candidates after which no further match is taken. */
const LEAST_CAP = 120;
const CANDIDATES_PER_IDENTIFIER = 20;

/** Whose number it is, where it is not the document's own: "Spouse's social security number", "Travel Doc No. / No du document". */
const SOMEBODY_ELSES =
  /\b(?:spouse|employer|father|mother|nominee|agent|landlord|seller)(?:['’]?s)?['’]?\s*$|\b(?:description|type|name) of\s*$|\bdoc\b[^:]*$/i;
const OWNER_REACH = 20;
/** Behind "Service:" and "Questions about this bill:" stands whom to call. */
const TELEPHONE = /^(?:1-)?(?:\d{3}-){2}\d{4}$|^0\d{2,4} \d{3} ?\d{3,4}$/;
const CALLED: ReadonlySet<string> = new Set(['consumer_number', 'invoice_number', 'customer_id']);
/** The date in the next column, which begins with a figure as the value may end with one. */
const DATE_BEHIND = new RegExp(String.raw`\s+\d{1,2}\s+${MONTH_WORD_PATTERN}\b.*$`, 'i');

/** Reads the values that stand behind their captions, as printed or with the captions repaired. */
export function addLabeledPatternCandidates(
  reading: IdentifierReading,
  segments: readonly IdentifierSegment[],
  maxIdentifiers: number,
): void {
  const cap = Math.max(CANDIDATES_PER_IDENTIFIER * maxIdentifiers, LEAST_CAP);
  for (const segment of segments) {
    for (const variant of buildIdentifierLineVariants(segment.text)) {
      if (reading.candidates.length >= cap) return;
      readVariant(reading, variant, segment, cap);
    }
  }
}

function readVariant(
  reading: IdentifierReading,
  variant: string,
  { text: segment, cells }: IdentifierSegment,
  cap: number,
): void {
  const { docType } = reading;
  const line = new Surroundings(variant);
  const isRepaired = variant !== segment;
  for (const pattern of IDENTIFIER_PATTERNS) {
    if (shouldSkipGenericIdentifierPattern(pattern, line)) continue;
    const { key, label, regex } = pattern;
    for (const { 0: match, 1: captured = '', index } of variant.matchAll(regex)) {
      if (reading.candidates.length >= cap) return;
      if (SOMEBODY_ELSES.test(variant.slice(Math.max(0, index - OWNER_REACH), index))) continue;
      const isBeforeColon = /^\s?:/.test(variant.slice(index + match.length));
      const printed = withinColumn(isBeforeColon ? captured.replace(/\s+\S+$/, '') : captured, cells);
      if (CALLED.has(key) && TELEPHONE.test(printed)) continue;
      const rawValue = withoutProse(normalizeIdentifierValue(normalizeSpacedDigitRun(printed)));
      if (isLikelyFalsePositive(rawValue, line, key)) continue;
      addIdentifierCandidate(reading, {
        key,
        label,
        rawValue,
        evidence: segment,
        score:
          scoreIdentifierPatternMatch(pattern, rawValue, line, docType) +
          identifierPriorityForDocType(key, docType) / 2 +
          (isRepaired ? 1 : 0),
        source: isRepaired ? 'identifier_repaired_text_signal' : 'identifier_signal',
        isPrimaryDocumentId: true,
      });
    }
  }
}

/** "is AB-1234 dated 1 May" holds the value AB-1234, and "Z1234567 Sex M" the value Z1234567. */
function withoutProse(value: string): string {
  return value
    .replace(DATE_BEHIND, '')
    .replace(/^(?:[a-z]+\s+)+(?=[A-Z0-9])/, '')
    .replace(/\s+[A-Z]?[a-z].*$/, '');
}
