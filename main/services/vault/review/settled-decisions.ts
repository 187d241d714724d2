/*
 * Puts a person's saved values into the stored decisions of the last reading, group by group. A
 * group is replaced only when the review claims one of its fields; the rest of the reading is
 * copied as it was. New groups are built from the reviewed core, and the lists of found items lose
 * whatever equals the value before the save.
 */
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { itemsOf } from '@korvano/shared/metadata/document-facts/items-of.ts';
import {
  DECIDED_DATES,
  trustedDateDecision,
  trustedFinancialDecision,
  trustedIdentifierDecision,
  trustedLocationDecision,
  trustedOwnerDecision,
} from '@korvano/shared/metadata/trusted-overrides/trusted-decisions.ts';
import { coreValue, isClaimed, type Review } from './review.ts';
import { isSameText } from './superseded-facts.ts';

/**
 * The decisions of the last reading, from which searches, previews and answers take values too, with the person's values
 * in the place of those that they corrected or cleared. Everything else in them stays.
 */
export function settleReadingDecisions(
  reliability: JsonRecord,
  review: Review,
  core: JsonRecord,
): JsonRecord {
  const claims = (...keys: readonly string[]) => keys.some((key) => isClaimed(review, key));
  const former = (key: string) => coreValue(review, key);
  const claimedDates = new Set<string>(DECIDED_DATES.filter((key) => claims(key)));
  const identifiers = membersOf(reliability['identifiers']);
  // The core is spread first, so the reading's decisions win over core entries of the same name.
  // The former number is dropped here, or it would stay among the identifiers beside its
  // correction.
  const values = {
    ...core,
    dateDecision: reliability['dates'],
    ownerDecision: reliability['owner'],
    locationDecision: reliability['location'],
    identifierDecision: {
      ...identifiers,
      items: itemsOf(identifiers['items']).filter(
        ({ value }) => !isSameText(value, former('primaryIdentifierValue')),
      ),
    },
  };
  // An unclaimed group spreads false, which adds nothing, so the reading's own one stays. A
  // claimed currency alone also rebuilds the amounts. A cleared owner or place becomes null, while
  // a cleared number leaves the other identifiers.
  return {
    ...reliability,
    ...(claims('amount', 'currency') && {
      financial: {
        ...trustedFinancialDecision(core),
        items: itemsOf(membersOf(reliability['financial'])['items']).filter(
          ({ amount, value }) => !isSameText(amount ?? value, former('amount')),
        ),
      },
    }),
    ...(claimedDates.size > 0 && { dates: trustedDateDecision(values, claimedDates) }),
    ...(claims('primaryIdentifierValue') && {
      identifiers: core['primaryIdentifierValue']
        ? trustedIdentifierDecision(values)
        : values.identifierDecision,
    }),
    ...(claims('ownerName') && { owner: core['ownerName'] ? trustedOwnerDecision(values) : null }),
    ...(claims('primaryLocation') && {
      location: core['primaryLocation'] ? trustedLocationDecision(values) : null,
    }),
  };
}
