import { boundName, cleanName } from '../../../names/captured-name.ts';
import { holdsBodyWord, isHeading, kindOfName } from '../../../names/name-kind.ts';
import { withoutTitle } from '../../../names/titles.ts';
import { wholeWords } from '../../../text/word-patterns.ts';
import type { DocType } from '../../document-type/document-types.ts';
import { US_STATE_CODE } from '../../entity-extraction/location-words.ts';
import { inspectPersonCandidate } from '../../entity-extraction/person-candidate-quality.ts';
import { getOwnerCandidateRejection, peopleIn } from '../../field-resolution/owner-resolution.ts';
import { isStandaloneMetadataLabel } from '../captions/standalone-labels.ts';
import { findOwnerCaptionRule, GENERIC_NAME_ROLE } from './owner-captions.ts';
import type { OwnerCapture, OwnerReading, OwnerSignal } from './owner-signal.ts';

/** Documents whose subject is a person, so that a bare "Name" is the subject's. */
const TYPES_ABOUT_A_PERSON: ReadonlySet<DocType | undefined> = new Set([
  'Identity',
  'Employment',
  'Medical',
  'Education',
  'Insurance',
  'Banking',
  'Tax',
]);

/** Sources whose value is a name only because of where it stands. */
const POSITIONAL_SOURCES: ReadonlySet<string> = new Set([
  'owner_label_next_line',
  'owner_label_previous_line',
  'owner_stacked_label',
]);

const ACCEPTED_CONFIDENCE = 0.72;
const ORGANISATION_QUALITY = 0.7;
const SHORT_EVIDENCE = 280;
/** "Name" also heads the first column of a table. */
const COLUMN_HEADER = wholeWords('results?|units?|qty|quantity');
/** "Redmond WA". */
const TOWN_AND_STATE = new RegExp(String.raw`^\p{Lu}\p{Ll}+ ${US_STATE_CODE.source}$`, 'u');
const BANK_DETAILS = wholeWords('sort code|iban|bic|swift|bsb|routing|ifsc');
const BANK_DETAILS_REACH = 160;
/** "Karl & Anita Rao" share their surname. */
const FIRST_OF_COUPLE = /^\p{Lu}\p{L}+ (?:&|and) (?=\p{L}+ \p{L}+$)/u;
const INITIALS = /^(?:[A-Z](?:\.\s*|\s+|$)){1,4}$/;

/** The capture as a candidate without its id, or null when it names no owner. */
export function acceptOwner(capture: OwnerCapture, reading: OwnerReading): Omit<OwnerSignal, 'id'> | null {
  const { label, role, source, evidence, lineIndex } = capture;
  const value = ownerValueOf(capture);
  if (!value || isSellersAccount(capture, reading)) return null;
  const isOrganisation = holdsBodyWord(value);
  const person = isOrganisation
    ? organisationQuality(evidence)
    : inspectPersonCandidate(value.replace(FIRST_OF_COUPLE, ''), { evidence });
  if (!person.valid || getOwnerCandidateRejection(value, { ...reading.context, role, evidence })) return null;

  const score = finalScore(capture, isOrganisation, reading.context.docType);
  if (score <= 1) return null;
  const regexContribution = Math.min(0.1, score / 100);
  const estimate = Math.round((0.25 + 0.65 * person.quality + regexContribution) * 100) / 100;
  const confidence = Math.max(0.35, Math.min(0.95, estimate));
  return {
    label,
    value,
    role,
    score,
    confidence,
    evidence: evidence || value,
    source,
    status:
      ((capture.isDoubtful ||
        isLoneName(capture, reading) ||
        (!isOrganisation && isJoined(value) && !(role === 'addressee' && standsAlone(value, reading.text))) ||
        !value.includes(' ') ||
        (POSITIONAL_SOURCES.has(source) && withoutTitle(value).split(' ').length > 3)) &&
        'needs_review') ||
      (confidence >= ACCEPTED_CONFIDENCE ? 'accepted' : 'estimated'),
    reason: capture.reason ?? (role === GENERIC_NAME_ROLE ? 'generic_name_label' : 'role_label_match'),
    groundingLevel: person.structurallyValidated ? 'structurally_validated' : 'label_value_aligned',
    structurallyValidated: person.structurallyValidated,
    regexContribution,
    lineIndex,
  };
}

/** Where an invoice says how to pay it, the account's holder is who wants the money. */
function isSellersAccount({ value, evidence }: OwnerCapture, { text }: OwnerReading): boolean {
  if (!/\baccount (?:name|holder)\b/i.test(evidence)) return false;
  const at = text.indexOf(value.split(/\s/, 1)[0] ?? value, text.search(/\baccount (?:name|holder)\b/i));
  const around = text.slice(Math.max(0, at - BANK_DETAILS_REACH), at + BANK_DETAILS_REACH);
  return /\binvoice\b/i.test(text) && BANK_DETAILS.test(around);
}

function ownerValueOf({ value: captured, role, source }: OwnerCapture): string | null {
  const value = firstPerson(cleanName(boundName(captured)), role);
  if (
    !value ||
    /^\p{Ll}+$/u.test(value) ||
    INITIALS.test(value) ||
    COLUMN_HEADER.test(value) ||
    isCaptionBesideCaption(value)
  )
    return null;
  // "As owner thereof in fee simple" names nobody.
  if (source === 'owner_grounded_label_pair' && /^\p{Ll}+ \p{Ll}/u.test(value)) return null;
  if (!POSITIONAL_SOURCES.has(source)) return value;
  const kind = kindOfName(value);
  // A billed company is a party; an office below any other caption holds nothing.
  const isOffice = role !== 'billing_party' && role !== 'party' && kind !== 'person';
  return kind && !isOffice ? value : null;
}

/** Below or beside a bare "Name" many forms ask for somebody else; on a card it can only be the holder's. */
function isLoneName({ source, role }: OwnerCapture, { context }: OwnerReading): boolean {
  const isBare =
    source === 'owner_stacked_label' ||
    (source === 'owner_grounded_label_pair' && role === GENERIC_NAME_ROLE);
  return isBare && context.docType !== 'Identity';
}

/** "BILL TO  SHIP TO", "Named Insured  Additional Drivers": the value is the next column's caption. */
function isCaptionBesideCaption(value: string): boolean {
  return (
    findOwnerCaptionRule(value)?.caption.exec(value)?.index === 0 ||
    isStandaloneMetadataLabel(value) ||
    TOWN_AND_STATE.test(value) ||
    isHeading(value)
  );
}

/** The first party named is the record's subject. */
function firstPerson(value: string | null, role: string): string | null {
  const isRecordSubject = role === 'buyer' || role === 'owner';
  if (!value || !isRecordSubject || peopleIn(value).length < 2) return value;
  const [first = '', second = ''] = value.split(/[,;&]|\band\b/i);
  // "Robert L & Jane M Fischer" share their surname.
  const isShared = /\s[A-Z]\.?\s*$/.test(first);
  return cleanName(isShared ? `${first.trim()} ${second.trim().split(' ').at(-1)}` : first);
}

/** "Advisor MARCUS T" and "CHINEDU Enugu": words written in two ways may come from two cells. */
function isJoined(value: string): boolean {
  const words = value.split(' ').filter((word) => word.replace(/\P{L}/gu, '').length >= 3);
  return words.some((word) => /^\P{Ll}+$/u.test(word)) && words.some((word) => /^\p{Lu}.*\p{Ll}/u.test(word));
}

/** "John DOE" is nobody else's line when it is printed so twice. */
function standsAlone(value: string, text: string): boolean {
  return text.split('\n').filter((line) => line.trim() === value).length >= 2;
}

function organisationQuality(evidence: string) {
  const structurallyValidated = evidence !== '' && evidence.length <= SHORT_EVIDENCE;
  return { valid: true, quality: ORGANISATION_QUALITY, structurallyValidated } as const;
}

function finalScore(
  { score, role }: OwnerCapture,
  isOrganisation: boolean,
  docType: DocType | undefined,
): number {
  if (role === GENERIC_NAME_ROLE) return score - 2 + (TYPES_ABOUT_A_PERSON.has(docType) ? 4 : 0);
  return isOrganisation && (role === 'party' || role === 'billing_party') ? score + 1 : score;
}
