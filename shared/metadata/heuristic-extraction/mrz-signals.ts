import type { DateRoleSelection, DateSignals } from '../date-metadata/date-signals.ts';
import type { MrzMetadata } from '../mrz-metadata.ts';
import type { DateFieldKey } from '../records/field-candidate.ts';
import type { LooseIdentifier } from './identifier-decision.ts';
import type { OwnerSignal } from './owner-signal.ts';

const SOURCE = 'mrz_document_structure';

/** What the zone says about one date. */
interface ZoneDate {
  readonly role: DateFieldKey;
  readonly value: string | null | undefined;
  /** A check digit proves it. */
  readonly isChecked: boolean;
  /** It replaces what was read elsewhere. */
  readonly isAuthoritative: boolean;
  readonly evidence: string | null;
}

/** The passport's number. */
export function extractMrzIdentifierSignals(mrz: MrzMetadata | null): LooseIdentifier[] {
  const number = mrz?.fields?.passportNumber.trim();
  if (!mrz?.fields || !number) return [];
  const isValid = mrz.fields.passportNumberValid;
  return [
    {
      id: 'passport_number_mrz',
      key: 'passport_number',
      label: 'Passport Number',
      value: number,
      rawValue: number,
      evidence: mrz.fields.evidence,
      score: isValid ? 14 : 10,
      confidence: isValid ? 1 : 0.88,
      source: SOURCE,
      reason: isValid ? 'mrz_passport_number_check_digit_valid' : 'mrz_passport_number',
    },
  ];
}

/** The passport's holder. */
export function extractMrzOwnerSignals(mrz: MrzMetadata | null, text = ''): OwnerSignal[] {
  const name = mrz?.name?.value
    .trim()
    .split(' ')
    .map((word) => withoutFiller(word, text))
    .join(' ');
  if (!mrz || !name) return [];
  return [
    {
      id: 'owner_mrz_name',
      label: 'Owner / Subject',
      role: 'document_holder',
      value: name,
      confidence: mrz.confidence || 0.94,
      score: 12,
      evidence: mrz.name?.evidence || name,
      source: SOURCE,
      status: 'accepted',
      reason: 'mrz_name_field',
    },
  ];
}

/** OCR takes a "<" for a K: the name as the page prints it, where that has one K less at its end. */
function withoutFiller(word: string, text: string): string {
  const isPrinted = (name: string) =>
    new RegExp(String.raw`(?<![\p{L}<])${name}(?![\p{L}<])`, 'iu').test(text);
  if (!/^\p{L}{3,}k$/iu.test(word) || isPrinted(word)) return word;
  const shorter = word.slice(0, -1);
  return isPrinted(shorter) ? shorter : word;
}

/**
 * The dates with those of the zone. A date that a check digit proves replaces what was read before; the zone has no
 * issue date, so that the inferred one only fills a gap.
 */
export function applyMrzDateSignals(dateSignals: DateSignals, mrz: MrzMetadata | null): DateSignals {
  const { fields, issueDate } = mrz ?? {};
  if (!fields) return dateSignals;
  const { dateOfBirth, dateOfBirthValid, expiryDate, expiryDateValid, evidence } = fields;
  const zoneDates: readonly ZoneDate[] = [
    {
      role: 'issueDate',
      value: issueDate?.value,
      isChecked: true,
      isAuthoritative: false,
      evidence: issueDate?.evidence ?? null,
    },
    {
      role: 'dateOfBirth',
      value: dateOfBirth,
      isChecked: dateOfBirthValid,
      isAuthoritative: dateOfBirthValid,
      evidence,
    },
    {
      role: 'expiryDate',
      value: expiryDate,
      isChecked: expiryDateValid,
      isAuthoritative: expiryDateValid,
      evidence,
    },
  ];
  return zoneDates.reduce(applyZoneDate, dateSignals);
}

function applyZoneDate(signals: DateSignals, date: ZoneDate): DateSignals {
  const { role, value, isChecked, isAuthoritative, evidence } = date;
  const known = signals[role];
  if (!value || (known && known !== value && !isAuthoritative)) return signals;
  const selection: DateRoleSelection = {
    ...signals.roles[role],
    value,
    evidence,
    confidence: isChecked ? 0.98 : 0.86,
    source: SOURCE,
    reason: isChecked ? 'mrz_check_digit_valid' : SOURCE,
    ambiguous: false,
  };
  return { ...signals, [role]: value, roles: { ...signals.roles, [role]: selection } };
}
