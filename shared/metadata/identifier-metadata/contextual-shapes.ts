import { kindsOf } from '../../document-schema/kinds/paper-families.ts';
import { expressionOfNames } from '../../document-schema/paper-names.ts';
import { wholeWords } from '../../text/word-patterns.ts';
import { AADHAAR_SHAPE } from './expression-parts.ts';
import { addIdentifierCandidate, type IdentifierReading } from './identifier-candidates.ts';
import type { IdentifierKey } from './identifier-keys.ts';
import type { IdentifierSegment } from './identifier-segments.ts';

/** What a document's kind gives away by its form alone. */
interface ContextualShape {
  readonly key: IdentifierKey;
  /** Global. Its first group, or else the whole match, is the value. */
  readonly shape: RegExp;
  /** Read the whole text, and keep so many characters before and after the match, and in all, as evidence. */
  readonly textWindow?: readonly [before: number, after: number, length: number];
  /** Read only the lines that hold these words. */
  readonly lineWords?: RegExp;
  readonly label: string | ((match: string) => string);
  readonly score: number | ((around: string) => number);
  /** So much of the line around a match decides its score, and whether it counts. */
  readonly around?: readonly [before: number, after: number];
  readonly unless?: RegExp;
  readonly toValue?: (value: string) => string;
}

interface DocumentContext {
  /** What the text of such a document holds. */
  readonly words: RegExp;
  /** The earlier one keeps a value that several find. */
  readonly shapes: readonly ContextualShape[];
}

const TRANSFER_MEMORANDUM = String.raw`trans[fe]?er[\s-]+memorandum`;
const TELEPHONE_WORDS = wholeWords('mobile|phone|telephone');
const WHOLE_LINE: readonly [number, number] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];

const CONTEXTS: readonly DocumentContext[] = [
  {
    words: /\b(?:e[\s-]?stamp|stamp certificate|unique doc\.?\s*reference|stock holding)\b/i,
    shapes: [
      {
        key: 'registration_number',
        label: 'E-Stamp Certificate Number',
        shape: /\bIN-[A-Z]{2}[A-Z0-9]{10,28}\b/g,
        textWindow: [120, 160, 260],
        score: 11,
      },
      {
        key: 'document_id',
        label: 'Unique Document Reference',
        shape: /\bSUBIN-[A-Z0-9]{12,44}\b/g,
        textWindow: [120, 160, 260],
        score: 9,
      },
    ],
  },
  {
    words: wholeWords('property|flat|apartment|unit|tower|plot|premises|allotment', TRANSFER_MEMORANDUM),
    shapes: [
      {
        key: 'registration_number',
        label: 'Property Unit Number',
        shape: /\b[a-z]{1,3}\d[\s-]?\d{2,4}\b/gi,
        lineWords: wholeWords(
          'flat|apartment|unit|tower|plot|premises|sector|greater noida|allotment',
          TRANSFER_MEMORANDUM,
        ),
        score: 8,
        toValue: (value) => value.replace(/\s+/g, '-').toUpperCase(),
      },
      {
        key: 'registration_number',
        label: 'Registration Number',
        shape:
          /\b(?:registered\s+document|document|deed|book|serial|sr\.?)\s*(?:no\.?|number|#)\s*(?:[:-]\s*)?([a-z0-9][a-z0-9/ -]{3,42}[a-z0-9])/gi,
        lineWords: wholeWords(
          String.raw`registered document|(?:document|deed|book|serial)\s*(?:no|number)|sr\.? no`,
          String.raw`sub[\s-]*registrar|stamp duty|registry|registration`,
        ),
        score: 8,
      },
    ],
  },
  {
    words: /\b(?:aadhaar|aadhar|uidai|unique identification)\b|आधार/i,
    shapes: [
      {
        key: 'aadhaar_number',
        label: 'Aadhaar Number',
        shape: new RegExp(AADHAAR_SHAPE, 'g'),
        around: WHOLE_LINE,
        unless: TELEPHONE_WORDS,
        score: 9,
      },
    ],
  },
  {
    words: /\b(?:passport|pansport|republic of|mrz|nationality)\b|P<[a-z]{3}|[a-z0-9]{7,9}<\d[a-z]{3}\d{6}/i,
    shapes: [
      {
        key: 'passport_number',
        label: 'Passport Number',
        // The second line of the machine-readable zone.
        shape: /\b([A-Z0-9]{7,9})<\d[A-Z]{3}\d{6}/g,
        score: 10,
      },
      {
        key: 'passport_number',
        label: 'Passport Number',
        // OCR read the last digit apart.
        shape: /\b(?=[A-Z]+\d)[A-Z][A-Z0-9]{5,7}\s\d\b/g,
        lineWords: wholeWords('passport|pansport|republic of|nationality'),
        score: 8,
        toValue: (value) => value.replace(/\s/, ''),
      },
    ],
  },
  {
    words: wholeWords('visa'),
    shapes: [
      {
        key: 'visa_number',
        label: (match) => (/control/i.test(match) ? 'Visa Control Number' : 'Visa Number'),
        shape:
          /\b(?:visa\s*(?:no\.?|number|#)|control\s+number)\s*(?:[:-]\s*)?([a-z0-9][a-z0-9/ -]{5,20}[a-z0-9])/gi,
        textWindow: [80, 120, 220],
        score: 9,
      },
      {
        key: 'visa_number',
        label: 'Visa Number',
        // Eight digits beginning with a year are a date.
        shape: /\b(?!(?:19|20)\d{6}\b)[A-Z0-9]{7,12}\b/g,
        lineWords: wholeWords('visa|control number|issuing post|entries|annotation'),
        score: 7,
      },
    ],
  },
  {
    words: wholeWords(expressionOfNames(kindsOf('payslip')), 'net pay|earnings|deductions'),
    shapes: [
      {
        key: 'employee_id',
        label: (match) => (/code/i.test(match) ? 'Employee Code' : 'Employee ID'),
        shape: /\bemp(?:loyee)?\s*(?:code|id|no\.?|number)\s*(?:[:-]\s*)?([a-z0-9]{3,16})\b/gi,
        textWindow: [80, 120, 220],
        score: 9,
      },
    ],
  },
  {
    words: wholeWords('uan|universal account number|provident fund|epfo'),
    shapes: [
      {
        key: 'uan',
        label: 'UAN',
        shape: /\b\d{8,16}\b/g,
        lineWords: wholeWords('uan|universal|provident fund|epfo|member portal'),
        around: [35, 90],
        unless: wholeWords('mobile|phone|telephone|pin code|pincode'),
        score: (around) => (/uan|universal account number/i.test(around) ? 9 : 7),
      },
    ],
  },
  {
    words: wholeWords('vaccine|vaccination|cowin|beneficiary reference id', String.raw`covid[\s-]*19`),
    shapes: [
      {
        key: 'certificate_number',
        label: 'Beneficiary Reference ID',
        shape: /\bbeneficiary\s+reference\s+id\b[^]{0,900}?\b(\d{12,20})\b/gi,
        textWindow: [80, 120, 260],
        score: 9,
      },
      {
        key: 'certificate_number',
        label: 'Beneficiary Reference ID',
        shape: /\b\d{12,20}\b/g,
        around: [120, 120],
        unless: wholeWords('aadhaar|aadhar|mobile|phone|telephone|helpline'),
        score: (around) => (/\bbeneficiary reference id\b/i.test(around) ? 9 : 7),
      },
    ],
  },
];

/** Reads the numbers that show by their form what they are, once the document has said what it is. */
export function addContextualShapeIdentifierCandidates(
  reading: IdentifierReading,
  segments: readonly IdentifierSegment[],
): void {
  for (const { words, shapes } of CONTEXTS) {
    if (!words.test(reading.text)) continue;
    for (const shape of shapes) {
      if (shape.textWindow) {
        readShape(reading, shape, reading.text);
        continue;
      }
      for (const { text } of segments) {
        if (!shape.lineWords || shape.lineWords.test(text)) readShape(reading, shape, text);
      }
    }
  }
}

function readShape(reading: IdentifierReading, contextual: ContextualShape, text: string): void {
  const { key, shape, label, score, around: reach, unless, toValue, textWindow } = contextual;
  for (const match of text.matchAll(shape)) {
    const [found] = match;
    const value = match[1] ?? found;
    const around = reach ? cutAround(text, match.index, found.length, reach) : '';
    if (unless?.test(around)) continue;
    const evidence = textWindow
      ? cutAround(text, match.index, found.length, textWindow).trim().slice(0, textWindow[2])
      : text;
    addIdentifierCandidate(reading, {
      key,
      label: typeof label === 'string' ? label : label(found),
      rawValue: toValue ? toValue(value) : value,
      evidence,
      score: typeof score === 'number' ? score : score(around),
      source: 'identifier_context_shape',
      isPrimaryDocumentId: true,
    });
  }
}

/** The match with what surrounds it. */
function cutAround(
  text: string,
  start: number,
  length: number,
  [before, after]: readonly [before: number, after: number, length?: number],
): string {
  return text.slice(Math.max(0, start - before), start + length + after);
}
