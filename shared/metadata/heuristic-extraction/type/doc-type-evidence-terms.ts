import { cleanText } from '../../../text/text-forms.ts';
import type { DocType } from '../../document-type/document-types.ts';

const MAX_TERMS = 10;

/** The words that show what a document contains. They describe its evidence, and never weigh it. */
const EVIDENCE_TERMS: Readonly<Record<DocType, RegExp>> = {
  Property: terms(
    'property|flat|plot|land|lease|leasehold|deed|premises|parcel|allottee|allotment|stamp duty|khasra|mutation',
    String.raw`sub[\s-]*registrar|transferor|transferee|possession|tenancy|conveyance`,
  ),
  Identity: terms(
    'passport|aadhaa?r|pan card|permanent account number|driver licen[cs]e|social security|nationality',
    'date of birth|place of birth|identity card|residence permit|visa',
  ),
  Tax: terms(
    'challan|tds|assessment year|form ?(?:26qb|16|w-?2|1099)|income tax return|itr|gst return|vat return',
    'tax deducted|assessing officer|internal revenue',
  ),
  Banking: terms(
    'ifsc|micr|swift|closing balance|opening balance|account statement|statement period|withdrawal|deposit',
    'credit card|neft|rtgs|upi|branch code',
  ),
  Medical: terms(
    'hospital|clinic|patient|diagnosis|prescription|doctor|physician|pharmacy|uhid|discharge summary|treatment',
    'consultant',
  ),
  Insurance: terms(
    'policy|policyholder|premium|sum insured|coverage|insured|insurer|nominee|claim|endorsement',
    String.raw`underwrit\w*`,
  ),
  Employment: terms(
    'employee|employer|employment|salary|pay ?slip|provident fund|epfo|uan|appointment letter|offer letter',
    'designation|gross pay|net pay',
  ),
  Education: terms(
    'degree|mark ?sheet|transcript|university|college|school|roll number|student|examination|semester',
    'board of secondary',
  ),
  Legal: terms(
    'court|petition|affidavit|notary|notari[sz]ed|case number|plaintiff|defendant|jurisdiction|witness',
    'solemnized|advocate|magistrate',
  ),
  Other: terms(
    'receipt|invoice|bill|payment|vehicle|registration certificate|utility|consumer number|meter no',
  ),
};

/** The first of a type's words that a lower-cased text holds, each once. */
export function docTypeEvidenceTerms(lowerText: string, docType: DocType): string[] {
  const found = new Set<string>();
  for (const [term] of lowerText.matchAll(EVIDENCE_TERMS[docType])) {
    found.add(cleanText(term));
    if (found.size === MAX_TERMS) break;
  }
  return [...found];
}

function terms(...alternatives: readonly string[]): RegExp {
  return new RegExp(String.raw`\b(?:${alternatives.join('|')})\b`, 'g');
}
