import { comparableText } from '../../text/text-forms.ts';
import type { IdentifierKey } from '../identifier-metadata/identifier-keys.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { priorityScore } from './identifier-priorities.ts';
import { isLabeledIdentifierSource } from './identifier-sources.ts';
import { clamp } from './ranking.ts';

/** The document that its identifier is chosen for. */
export interface IdentifierContext {
  readonly profileId: string;
  readonly docType: string;
  readonly documentSubtype?: string | null;
  readonly documentTitle?: string | null;
  /** What the document says. */
  readonly text?: string | undefined;
}

interface KeyRule {
  readonly profileId?: string;
  /** Words that name the document. */
  readonly named?: RegExp;
  readonly points: { readonly [Key in IdentifierKey]?: number };
}

const PERSONAL_NUMBERS_BESIDE_A_CHALLAN = {
  pan_number: -0.42,
  aadhaar_number: -0.42,
  identity_reference: -0.42,
};

/**
 * What the kinds of numbers are worth on particular documents, beyond the priority that they have on all of its
 * profile. Of each group the first rule that fits counts.
 */
const KEY_RULES: readonly (readonly KeyRule[])[] = [
  [
    {
      named: /\bchallan receipt\b/,
      points: { receipt_number: 0.9, document_id: -0.08, ...PERSONAL_NUMBERS_BESIDE_A_CHALLAN },
    },
    {
      named: /\bchallan statement\b/,
      points: { document_id: 0.42, receipt_number: 0.14, ...PERSONAL_NUMBERS_BESIDE_A_CHALLAN },
    },
  ],
  [{ named: /\b(?:w 2|wage and tax statement)\b/, points: { ein: 0.92, ssn: -0.18 } }],
  [
    {
      named: /\b(?:form 1099|1099 (?:int|misc|nec))\b/,
      points: { ein: 0.36, tax_id: 0.36, account_number: 0.36, ssn: -0.16 },
    },
  ],
  [
    {
      named: /\b(?:irs notice|notice of deficiency|notice number)\b/,
      points: { document_id: 0.5, reference_number: 0.5, ssn: -0.2, ein: -0.2, tax_id: -0.2 },
    },
  ],
  [
    {
      profileId: 'property_record',
      points: {
        registration_number: 0.48,
        parcel_number: 0.38,
        apn: 0.38,
        document_id: 0.18,
        pan_number: -0.55,
        aadhaar_number: -0.55,
        identity_reference: -0.55,
      },
    },
  ],
  [
    {
      named: /\bpayslip\b/,
      points: { employee_id: 0.72, uan: -0.12, member_id: -0.12, pan_number: -0.38 },
    },
    {
      profileId: 'employment_record',
      points: { employee_id: 0.34, uan: 0.34, member_id: 0.34, pan_number: -0.38 },
    },
  ],
  [
    {
      profileId: 'account_record',
      named: /\b(?:provident fund|epfo|uan)\b/,
      points: { uan: 0.85, account_number: -0.45 },
    },
  ],
  [
    {
      profileId: 'civil_registration_document',
      points: { registration_number: 0.28, certificate_number: 0.28, document_id: 0.28, case_number: -0.42 },
    },
  ],
  [
    {
      named: /\bvaccine certificate\b/,
      points: { certificate_number: 0.5, aadhaar_number: -0.5, identity_reference: -0.5 },
    },
  ],
  [{ named: /\bpassport\b/, points: { passport_number: 0.36, identity_reference: -0.25 } }],
  [
    {
      named: /\bvisa\b/,
      points: { visa_number: 0.58, passport_number: -0.18, identity_reference: -0.25 },
    },
  ],
  [
    {
      profileId: 'immigration_travel_record',
      points: { uscis_receipt_number: 0.62, alien_registration_number: 0.62, i94_number: 0.62 },
    },
  ],
  [
    {
      profileId: 'immigration_travel_record',
      named: /\b(?:i 797|i 94|uscis|receipt notice|arrival departure)\b/,
      points: { passport_number: -0.16 },
    },
  ],
  [
    {
      // One car may get several.
      named: /\btraffic fine\b/,
      points: { document_id: 0.42, reference_number: 1, vehicle_registration_number: -0.5 },
    },
    {
      profileId: 'vehicle_record',
      points: { vin: 0.42, vehicle_registration_number: 0.42, license_number: -0.24 },
    },
  ],
  [{ points: { vid_number: -0.25 } }],
];

/** How likely the number is the document's own: by its kind, and by how well it was read. */
export function scoreIdentifierCandidate(item: IdentifierItem, context: IdentifierContext): number {
  const { profileId, docType, documentSubtype, documentTitle } = context;
  const document = comparableText([profileId, docType, documentSubtype, documentTitle].join(' '));
  return (
    item.confidence +
    priorityScore(item.key, profileId, docType) +
    keyPoints(item.key as IdentifierKey, profileId, document) +
    readingPoints(item)
  );
}

function keyPoints(key: IdentifierKey, profileId: string, document: string): number {
  return KEY_RULES.reduce((sum, rules) => {
    const rule = rules.find(
      (candidate) =>
        (!candidate.profileId || candidate.profileId === profileId) &&
        (!candidate.named || candidate.named.test(document)),
    );
    return sum + (rule?.points[key] ?? 0);
  }, 0);
}

function readingPoints(item: IdentifierItem): number {
  const { checksumValid, occurrenceCount, source, status } = item;
  return (
    (item.isPrimaryDocumentId ? 0.28 : 0) +
    rankPoints(item.rank) +
    clamp(item.score ?? 0, 0, 12) / 120 +
    (checksumValid === null ? 0 : checksumValid ? 0.35 : -0.22) +
    clamp((occurrenceCount - 1) * 0.06, 0, 0.18) +
    (item.evidence || item.evidenceRef ? 0.18 : 0) +
    (item.crossReaderConfirmed ? 0.18 : 0) +
    (isLabeledIdentifierSource(source) ? 0.18 : 0) +
    (item.rawValue ? 0.08 : 0) -
    (status === 'needs_review' ? 0.3 : 0) -
    (source === 'unlabeled_identifier_context' ? 0.45 : 0)
  );
}

function rankPoints(rank: number | null): number {
  if (rank === null) return 0;
  return rank === 1 ? 0.16 : Math.max(0, 0.12 - (rank - 2) * 0.03);
}
