import { CUSTOM_FIELD_PREFIX } from '@korvano/shared/metadata/canonical-fact-key.ts';
import { isSecondaryPartyRole } from '@korvano/shared/metadata/field-resolution/party-roles.ts';
import type { StoredFact } from '@korvano/shared/metadata/records/stored-fact.ts';
import { isSameAmount, isSameText } from '../../readings/settled-decisions.ts';
import { coreValue, type Review, valueText } from './review.ts';
import { reviewFactKeys } from './review-facts.ts';

/**
 * Gives a test for the stored facts in whose place the review puts its own. Some readers keep a second fact of a value;
 * where the person corrected or cleared the value, that one goes too.
 */
export function supersededFacts(
  review: Review,
  core: Readonly<Record<string, unknown>>,
): (fact: StoredFact) => boolean {
  const changed = (key: string) => {
    const former = coreValue(review, key);
    return isSameText(former, core[key]) ? null : former;
  };
  const [owner, identifier, place] = [
    changed('ownerName'),
    changed('primaryIdentifierValue'),
    changed('primaryLocation'),
  ];
  const reviewed = reviewFactKeys(core);
  const isCleared = !valueText(core['amount']);
  return ({ factKey, category, value, normalizedValue }) =>
    reviewed.has(factKey) ||
    factKey.startsWith(CUSTOM_FIELD_PREFIX) ||
    (isOwnerFact(factKey) && isSameText(value, owner)) ||
    (category === 'identifier' && isSameText(value, identifier)) ||
    (category === 'property' && isSameText(value, place)) ||
    (category === 'financial' && isCleared && isSameAmount(normalizedValue, coreValue(review, 'amount')));
}

/** A bill's total and a lease's rent are its amount by another name: they are what the person says that this is. */
export function withReviewedAmount(
  review: Review,
  core: Readonly<Record<string, unknown>>,
): (fact: StoredFact) => StoredFact {
  const [former, amount] = [coreValue(review, 'amount'), valueText(core['amount'])];
  if (!amount || isSameAmount(former, amount)) return (fact) => fact;
  const value = [amount, valueText(core['currency'])].filter(Boolean).join(' ');
  return (fact) =>
    fact.category === 'financial' && isSameAmount(fact.normalizedValue, former)
      ? { ...fact, value, normalizedValue: amount, evidenceQuote: null }
      : fact;
}

/** The owner is also known by what they are to the issuer: the policyholder, the patient. */
function isOwnerFact(factKey: string): boolean {
  const role = /^party_(.+)$/.exec(factKey)?.[1];
  return factKey === 'person_name' || (role !== undefined && !isSecondaryPartyRole(role));
}
