import { wholeWords } from '../../text/word-patterns.ts';
import { AADHAAR_SHAPE, AADHAAR_WORDS } from '../identifier-metadata/expression-parts.ts';
import type { IdentifierKey } from '../identifier-metadata/identifier-keys.ts';

/** A value that a pass proposes. */
export interface LayoutIdentifierProposal {
  readonly key: IdentifierKey;
  readonly label: string;
  readonly value: string;
  readonly evidence: string;
  readonly source: string;
  readonly score: number;
  /** Derived from the score when absent. */
  readonly confidence?: number;
}

interface DocumentShape {
  readonly label: string;
  readonly score: number;
  readonly confidence: number;
  /** So many characters before and after a number are its evidence. */
  readonly reach: number;
  readonly shape: RegExp;
  /** Which kind of number it is, or null when the document is of another kind. */
  readonly keyOn: (text: string, normalized: string, docType: string) => IdentifierKey | null;
  /** What the evidence of another number says. */
  readonly unless?: RegExp;
}

const AADHAAR_AUTHORITY = wholeWords(
  'uidai|unique identification authority|aadhaar is a proof|aadhar is a proof|government of india',
);
const PAN_WORDS = wholeWords('pan|permanent account|income tax department');
const PASSPORT_WORD = wholeWords('passport');
const DEED_WORDS = wholeWords('property|registry|transfer deed|lease deed|sale deed');
const STAMP_WORDS = wholeWords('e stamp|non judicial|stamp duty|subin');

const DOCUMENT_SHAPES: readonly DocumentShape[] = [
  {
    label: 'Aadhaar Number',
    score: 10,
    confidence: 0.82,
    reach: 120,
    shape: new RegExp(AADHAAR_SHAPE, 'g'),
    keyOn: (text, _, docType) =>
      (docType === 'Identity' || AADHAAR_AUTHORITY.test(text)) && AADHAAR_WORDS.test(text)
        ? 'aadhaar_number'
        : null,
    unless: /\benrolment\s+no\b|\d{4}\/\d{5}\/\d{5}/i,
  },
  {
    label: 'PAN',
    score: 10,
    confidence: 0.86,
    reach: 120,
    shape: /\b[A-Z]{5}\d{4}[A-Z]\b/g,
    keyOn: (text) => (PAN_WORDS.test(text) ? 'pan_number' : null),
  },
  {
    label: 'Passport Number',
    score: 9,
    confidence: 0.84,
    reach: 120,
    shape: /\b[A-Z]\d{7}\b/g,
    keyOn: (text) => (PASSPORT_WORD.test(text) ? 'passport_number' : null),
  },
  {
    label: 'E-Stamp Certificate Number',
    score: 12,
    confidence: 0.88,
    reach: 160,
    shape: /\bIN-[A-Z]{2}[A-Z0-9]{8,40}\b/gi,
    keyOn: (_, normalized, docType) => {
      const isDeed = DEED_WORDS.test(normalized);
      if (!isDeed && !STAMP_WORDS.test(normalized)) return null;
      return isDeed || docType === 'Property' ? 'registration_number' : 'certificate_number';
    },
  },
];

/** The numbers whose form shows what they are on a document of this kind, caption or not. */
export function findDocumentShapes(
  text: string,
  normalized: string,
  docType: string,
): LayoutIdentifierProposal[] {
  return DOCUMENT_SHAPES.flatMap(({ label, score, confidence, reach, shape, keyOn, unless }) => {
    const key = keyOn(text, normalized, docType);
    if (!key) return [];
    return Array.from(text.matchAll(shape), ({ 0: value, index }) => ({
      key,
      label,
      value,
      evidence: text.slice(Math.max(0, index - reach), index + value.length + reach),
      source: 'layout_document_shape_identifier',
      score,
      confidence,
    })).filter(({ evidence }) => !unless?.test(evidence));
  });
}
