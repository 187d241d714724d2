import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { itemsOf } from '@korvano/shared/metadata/document-facts/items-of.ts';
import { toldAmounts } from '@korvano/shared/metadata/financial-metadata/told-amounts.ts';
import {
  DECIDED_DATES,
  trustedDateDecision,
  trustedFinancialDecision,
  trustedIdentifierDecision,
  trustedLocationDecision,
  trustedOwnerDecision,
} from '@korvano/shared/metadata/trusted-overrides/trusted-decisions.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';

/** What a person settled, and what the reading had found there. */
export interface Settlement {
  readonly isSettled: (field: string) => boolean;
  readonly former: (field: string) => unknown;
}

/**
 * The decisions of a reading, from which searches, previews and answers take values too, with the person's values in the
 * place of those that they corrected or cleared. Everything else in them stays.
 */
export function settleReadingDecisions(
  reliability: JsonRecord,
  { isSettled, former }: Settlement,
  core: JsonRecord,
): JsonRecord {
  const claims = (...keys: readonly string[]) => keys.some(isSettled);
  const claimedDates = new Set<string>(DECIDED_DATES.filter((key) => claims(key)));
  const identifiers = membersOf(reliability['identifiers']);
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
  return {
    ...reliability,
    ...(claims('amount', 'currency') && {
      financial: {
        ...trustedFinancialDecision(core),
        // Told first: without the amount that was corrected, less certain ones would pass for it.
        items: toldAmounts(itemsOf(membersOf(reliability['financial'])['items']), former('amount')).filter(
          ({ amount, value }) => !isSameAmount(amount ?? value, former('amount')),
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

/** Whether two texts or numbers are one amount. Without their points 45.5 and 455 would be. */
export function isSameAmount(left: unknown, right: unknown): boolean {
  const amount = numberOf(left);
  return amount !== null && amount === numberOf(right);
}

/** Whether two values read alike, however they are spaced and punctuated. A blank one is like no other. */
export function isSameText(left: unknown, right: unknown): boolean {
  const compact = (value: unknown) => comparableAnyScript(value).replaceAll(' ', '');
  return compact(left) !== '' && compact(left) === compact(right);
}
