import { type KnownKind, kindsOf } from '@korvano/shared/document-schema/kinds/paper-families.ts';
import { namesOf } from '@korvano/shared/document-schema/paper-names.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';

interface IntentFamily {
  readonly label: string;
  /** Words of the document types that belong to it, between blanks as the signals are. */
  readonly docTypes: readonly string[];
  readonly signals: readonly string[];
}

/** Whole words are found in it when they too stand between blanks. */
const spaced = (text: string): string => ` ${comparableAnyScript(text)} `;

const familyOf = (
  label: string,
  docTypes: string,
  signals: string,
  kinds: readonly KnownKind[] = [],
): IntentFamily => ({
  label,
  docTypes: docTypes.split(', ').map(spaced),
  signals: [...signals.split(', '), ...kinds.flatMap(namesOf).map(({ text }) => text)].map(spaced),
});

const INTENT_FAMILIES: readonly IntentFamily[] = [
  familyOf(
    'Identity',
    'identity, id, identification, passport, license, licence',
    'aadhaar, aadhar, pan card, passport, voter id, voter card, driving license, driving licence, drivers license, birth certificate, national id, identity card, id proof, photo id, social security',
  ),
  familyOf(
    'Property',
    'property, real estate, realestate',
    'sale deed, title deed, lease, lease agreement, rent agreement, rental agreement, property tax, mutation, khata, land record, allotment letter, possession letter, encumbrance, mortgage',
  ),
  familyOf(
    'Education',
    'education, academic, certificate',
    'passing certificate, mark sheet, marksheet, degree, diploma, transcript, school, college, university, admit card, board exam, provisional certificate, migration certificate, bonafide, report card, convocation',
  ),
  familyOf(
    'Medical',
    'medical, health',
    'prescription, discharge summary, lab report, blood test, diagnosis, pathology, radiology, medical report, hospital, vaccination, immunization, immunisation, health record',
  ),
  familyOf(
    'Employment',
    'employment, work, hr',
    'relieving letter, resignation, promotion letter',
    kindsOf(
      'payslip',
      'offer_letter',
      'employment_letter',
      'employment_certificate',
      'salary_certificate',
      'employment_contract',
    ),
  ),
  familyOf(
    'Financial',
    'financial, finance, bank, invoice, receipt, tax, insurance',
    'bank statement, account statement, invoice, receipt, tax return, income tax, form 16, gst, mutual fund, demat, credit card, loan, emi, premium, insurance policy',
  ),
  familyOf(
    'Legal',
    'legal, contract',
    'affidavit, power of attorney, notary, notarised, notarized, court order, judgement, judgment, summons, petition, non disclosure, nda, will, testament',
  ),
];

const DOC_TYPE_BOOST = 0.12;
const EVIDENCE_BOOST = 0.05;
const MAX_BOOST = 0.15;
const PHRASE_WEIGHT = 2;

export interface QueryIntent {
  /** What a document of the family gains by its type and by the texts that matched, and the reason in words. */
  boostOf(document: { readonly docType: string | null; readonly evidence: string }): number;
  readonly reason: string;
}

/** The family of documents that the query plainly asks for; none when it reads as two of them equally. */
export function detectQueryIntent(query: string): QueryIntent | null {
  const asked = spaced(query);
  const scored = INTENT_FAMILIES.map((family) => ({ family, score: scoreFamily(family, asked) }))
    .filter(({ score }) => score > 0)
    .sort((left, right) => right.score - left.score);
  const [best, next] = scored;
  if (!best || best.score === next?.score) return null;
  const { label, docTypes, signals } = best.family;
  return {
    reason: `${label} intent match`,
    boostOf({ docType, evidence }) {
      const type = spaced(docType ?? '');
      const isOfType = docTypes.some((own) => type.includes(own));
      const text = spaced(evidence);
      const isNamed = signals.some((signal) => text.includes(signal));
      return Math.min(MAX_BOOST, (isOfType ? DOC_TYPE_BOOST : 0) + (isNamed ? EVIDENCE_BOOST : 0));
    },
  };
}

function scoreFamily({ signals }: IntentFamily, asked: string): number {
  let score = 0;
  for (const signal of signals)
    if (asked.includes(signal)) score += signal.trim().includes(' ') ? PHRASE_WEIGHT : 1;
  return score;
}
