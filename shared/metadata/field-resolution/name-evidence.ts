import { withoutTitle } from '../../names/titles.ts';
import { nameKey } from '../printed-names/printed-names.ts';
import { shareOf, type WeighedName, type WeighedNames } from '../printed-names/weigh-names.ts';
import type { FieldCandidate, OwnerCandidate, ProviderCandidate } from '../records/field-candidate.ts';
import type { FieldResolution } from '../records/field-resolution.ts';
import { getOwnerCandidateRejection, type OwnerWriters } from './owner-resolution.ts';
import { getIssuerRejection } from './provider-resolution.ts';

/** With a smaller share hardly anything on the paper speaks for a name. Issuers also stand in sentences alone. */
const LEAST_OF_ISSUER = 0.02;
const LEAST_OF_OWNER = 0.08;
const UNLIKELY = 1e-6;
/** A name with this share is the answer when a reader had come to it, too. */
const AGREED = 0.3;
/** With this share it is the answer by itself. */
const ENOUGH = 0.5;
/** The same within a line, which may be a sentence about others. */
const ENOUGH_WITHIN_LINE = 0.7;
/** With this share it takes the place of another. */
const INSTEAD = 0.95;

/** Proved otherwise than by what stands around the name. */
const PROVEN = /^(?:name_of_website|till_receipt)$|(?<![a-z])(?:trusted|manual|reviewed)/;
/** Each says by itself who wrote a paper. */
const PROOFS_OF_ISSUER = ['host', 'form', 'issuer', 'above issuer', 'body word'];
const FOUND = {
  source: 'printed_names',
  reason: 'stands_out',
  confidence: 0.85,
  status: 'accepted',
} as const;

export function holdIssuerAgainstPrint(
  issuer: FieldResolution<ProviderCandidate>,
  { issuers, owners }: WeighedNames,
): FieldResolution<ProviderCandidate> {
  // Nobody writes to himself.
  const writers = issuers
    .map((name) =>
      name.signs.has('recipient') || shareOf(owners, name.value) >= 0.5 ? { ...name, share: UNLIKELY } : name,
    )
    .sort((one, other) => other.share - one.share);
  const isIssuer = ({ value, nature, times, signs }: WeighedName) =>
    nature.body > Math.max(nature.person, nature.words, nature.place) &&
    (times > 1 || PROOFS_OF_ISSUER.some((proof) => signs.has(proof))) &&
    !getIssuerRejection(value);
  return holdAgainstPrint(issuer, writers, LEAST_OF_ISSUER, isIssuer, {});
}

export function holdOwnerAgainstPrint(
  owner: FieldResolution<OwnerCandidate>,
  { owners }: WeighedNames,
  writers: OwnerWriters,
): FieldResolution<OwnerCandidate> {
  const isOwner = ({ value, nature, signs }: WeighedName) =>
    // "12 Mill Lane"
    !signs.has('numbered') &&
    Math.max(nature.words, nature.place) < 0.5 &&
    !getOwnerCandidateRejection(value, { ...writers, role: 'owner' });
  const known = { id: 'owner_printed', label: 'Owner / Subject', role: 'owner' };
  return holdAgainstPrint(owner, owners, LEAST_OF_OWNER, isOwner, known);
}

/**
 * Holds the chosen name, whoever chose it, against all others on the paper: one that hardly anything speaks for is
 * doubted, and where another stands out, that one is chosen.
 */
function holdAgainstPrint<Candidate extends FieldCandidate & { readonly value: string }>(
  resolution: FieldResolution<Candidate>,
  names: readonly WeighedName[],
  least: number,
  isPossible: (name: WeighedName) => boolean,
  known: Omit<Candidate, keyof typeof FOUND | 'value' | 'evidence'>,
): FieldResolution<Candidate> {
  const { selected, alternates } = resolution;
  const isAccepted = selected !== null && resolution.status !== 'needs_review';
  const share = selected ? shareOf(names, selected.value) : 0;
  if (isAccepted && (share >= AGREED || PROVEN.test(selected.source ?? ''))) return resolution;
  const proposed = selected ? [selected, ...alternates] : alternates;
  const best = names.find((name) => name.key.includes(' ') && isPossible(name));
  const isProposed = proposed.some(({ value }) => nameKey(value) === best?.key);
  const enough = best?.signs.has('whole') ? ENOUGH : ENOUGH_WITHIN_LINE;
  if (best && best.share >= (isAccepted ? INSTEAD : isProposed ? AGREED : enough)) {
    const { evidence } = best;
    const value = withoutTitle(best.value);
    return {
      ...resolution,
      ...FOUND,
      selected: { ...known, ...FOUND, value, evidence } as unknown as Candidate,
      alternates: proposed.filter((other) => nameKey(other.value) !== best.key),
      reviewRequired: false,
    };
  }
  // A name that the paper prints in pieces can't be judged.
  if (!isAccepted || share === 0 || share >= least) return resolution;
  return { ...resolution, status: 'needs_review', reviewRequired: true, reason: 'name_without_evidence' };
}
