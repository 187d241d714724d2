import type { IdentifierKey } from '../identifier-keys.ts';
import { addIdentifierCandidate, type IdentifierReading } from './identifier-candidates.ts';
import type { IdentifierSegment } from './identifier-segments.ts';

interface ForeignCaption {
  readonly key: IdentifierKey;
  readonly label: string;
  readonly caption: RegExp;
}

const SCORE = 9;
/** "N° de", "Numéro du", "Número de" */
const NUMBER_OF = String.raw`(?:n(?:um[ée]ro|[uú]mero|°|º|o\.?)) ?(?:de |du |d['’])?`;
const VALUE = String.raw`\s?[:.]?\s{0,3}((?=(?:[A-Z]{1,4} )?(?:[^\s\d]*\d[ ./-]?){5})[A-Z0-9][A-Z0-9./-]*(?: [A-Z0-9./-]*\d[A-Z0-9./-]*){0,4})`;

/** What German, French, Spanish and Dutch papers call their own number. */
const CAPTIONS: readonly ForeignCaption[] = [
  foreign(
    'policy_number',
    'Policy Number',
    'versicherungsschein|versicherungs|policen?',
    '(?:contrat|police|p[oó]liza)',
    'polis',
  ),
  foreign('account_number', 'Account Number', 'konto|depot', '(?:compte|cuenta)', 'rekening'),
  foreign('customer_id', 'Customer ID', 'kunden', '(?:client|cliente)', 'klant'),
  foreign('employee_id', 'Employee ID', 'personal', 'matricule', 'personeels'),
];

export function addForeignCaptionedIdentifiers(
  reading: IdentifierReading,
  segments: readonly IdentifierSegment[],
): void {
  for (const { text } of segments) {
    for (const { key, label, caption } of CAPTIONS) {
      const rawValue = caption.exec(text)?.[1];
      if (!rawValue) continue;
      const source = 'identifier_signal';
      addIdentifierCandidate(reading, { key, label, rawValue, evidence: text, source, score: SCORE });
    }
  }
}

function foreign(
  key: IdentifierKey,
  label: string,
  german: string,
  romance: string,
  dutch: string,
): ForeignCaption {
  const captions = String.raw`(?:${german})-? ?(?:nummer|nr\b\.?)|${NUMBER_OF}${romance}|${dutch}nummer`;
  return { key, label, caption: new RegExp(String.raw`(?<!\p{L})(?:${captions})${VALUE}`, 'iu') };
}
