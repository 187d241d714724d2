/*
 * Picks the owner candidates that can stand by themselves. A candidate qualifies either by a
 * structural source or by confidence, a known role and a caption in its evidence. Those that
 * qualify must then also pass the shared owner rejection rules, which are told the provider's and
 * the author's names.
 */
import { getOwnerCandidateRejection } from '@korvano/shared/metadata/field-resolution/owner-resolution.ts';
import type { OwnerCandidate } from '@korvano/shared/metadata/records/field-candidate.ts';
import { comparableText } from '@korvano/shared/text/text-forms.ts';
import type { PartialExtraction } from '../extraction-stages.ts';
import { quoteOf } from '../guardrails/printed-evidence.ts';

/**
 * Inclusive: a candidate with exactly 0.72 is kept, and one without a confidence counts as 0.
 */
const LEAST_CONFIDENCE = 0.72;

/** Readers that know the holder's place in a document, whatever its caption says. */
const STRUCTURAL_SOURCES: ReadonlySet<string> = new Set([
  'identity_card_holder_before_birth_date',
  'identity_name_demographic_block',
  'identity_recipient_block',
  'name_part_composition',
  'owner_stacked_label',
  'learned_label_next_line',
  'mrz_document_structure',
]);

/**
 * Shared by the roles `policyholder` and `insured`, so a change here affects both.
 */
const INSURED = ['policyholder', 'policy holder', 'insured', 'life assured', 'proposer'];
const HOLDER = [
  'document holder',
  'holder',
  'resident',
  'person',
  'subject',
  'full name',
  'name of applicant',
  'applicant',
];

/** What stands before the word "name" where a document names somebody in that role. */
const ROLE_CAPTIONS: ReadonlyMap<string, readonly string[]> = new Map([
  ['patient', ['patient', 'member', 'beneficiary']],
  ['policyholder', INSURED],
  ['insured', INSURED],
  ['account_holder', ['account holder', 'account owner', 'account name', 'customer', 'client', 'subscriber']],
  ['employee', ['employee', 'member']],
  ['student', ['student', 'candidate']],
  ['taxpayer', ['taxpayer', 'assessee', 'deductee', 'pan holder', 'recipient']],
  ['applicant', ['applicant', 'name of applicant', 'traveler', 'traveller', 'passenger']],
  ['borrower', ['borrower']],
  ['tenant', ['tenant']],
  ['buyer', ['buyer']],
  ['seller', ['seller']],
  ['holder', HOLDER],
  ['document_holder', HOLDER],
]);

/** The owners that were read surely enough to stand without the other rules. */
export function preserveValidatedOwnerSignals(reading: PartialExtraction): OwnerCandidate[] {
  const { ownerDecision, providerName, authorName } = reading;
  // A structural source spares a candidate the caption checks, but not the rejection rules called
  // here.
  return (ownerDecision?.items ?? []).filter(
    (item) =>
      isValidatedOwnerSignalPreservable(item, reading) &&
      !getOwnerCandidateRejection(item.value, {
        role: item.role,
        evidence: quoteOf(item),
        providerName,
        authorName,
      }),
  );
}

export function isValidatedOwnerSignalPreservable(
  item: Partial<OwnerCandidate>,
  { documentProfile }: PartialExtraction,
): boolean {
  // This return comes first, so confidence, role and label do not matter for these sources.
  if (STRUCTURAL_SOURCES.has(item.source ?? '')) return true;
  const role = item.role?.toLowerCase() ?? '';
  // In an identity document a holder is kept only through a structural source, however confident
  // the candidate is.
  const isIdentityHolder = documentProfile?.id === 'identity_document' && role === 'holder';
  // A role outside the map fails, and so does the bare label `Name`, which does not tell whose
  // name it is.
  return (
    (item.confidence ?? 0) >= LEAST_CONFIDENCE &&
    ROLE_CAPTIONS.has(role) &&
    !/^name$/i.test(item.label ?? '') &&
    ownerRoleHasExplicitEvidence(role, item.label, quoteOf(item)) &&
    !isIdentityHolder
  );
}

/** Whether the evidence holds the caption of the role, and not just a name. */
export function ownerRoleHasExplicitEvidence(role: string, label: unknown, evidence: unknown): boolean {
  // The added spaces let a phrase match as whole words, even at either end: ` patient name ` is
  // found in ` patient name asha rao `, but not in ` inpatient name asha rao `.
  const text = ` ${comparableText(evidence)} `;
  const caption = comparableText(label);
  if (!text.trim()) return false;
  // The candidate's own caption needs no word `name` after it and may match inside a longer word;
  // the phrases below are stricter on both points.
  if (caption && caption !== 'name' && text.includes(caption)) return true;
  // A role without captions gets an empty list and therefore no evidence.
  return (ROLE_CAPTIONS.get(role) ?? []).some((phrase) => text.includes(` ${phrase} name `));
}
