import { membersOf } from '@korvano/shared/json/records.ts';
import { isByPerson, isClearedByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import { toldAmounts } from '@korvano/shared/metadata/financial-metadata/told-amounts.ts';
import type { ExtractionReliability, MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import {
  DECIDED_DATES,
  trustedDateDecision,
  trustedFinancialDecision,
  trustedIdentifierDecision,
  trustedLocationDecision,
  trustedOwnerDecision,
} from '@korvano/shared/metadata/trusted-overrides/trusted-decisions.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { valueInCore } from '../../domain/resolved-metadata.ts';

const TRUSTED = 'trusted_metadata_v1';
/** What a person settled, and what the reading had found there. */
export interface Settlement {
  readonly isSettled: (field: MetadataFieldKey) => boolean;
  readonly former: (field: MetadataFieldKey) => unknown;
}

/** The person's word as it stands over a reading, wherever that itself found something else. */
export function wordOverReading(
  core: MetadataCore,
  reading: Omit<Partial<MetadataExtractionResult>, 'facts'>,
): Settlement {
  const { readValues = {}, identifierDecision, primaryIdentifier } = reading;
  const former = (field: MetadataFieldKey) => {
    if (Object.hasOwn(readValues, field)) return readValues[field];
    return field === 'primaryIdentifierValue' ? primaryIdentifier?.value : membersOf(reading)[field];
  };
  const isCorrected = (field: MetadataFieldKey, value: string) => {
    if (field === 'amount') return !isSameAmount(value, former(field));
    // Whoever says which of the printed numbers is the paper's own corrects none of them.
    const isPrinted = identifierDecision?.items?.some(
      (one) => one.source !== TRUSTED && isSameText(one.value, value),
    );
    return !isSameText(value, former(field)) && !(field === 'primaryIdentifierValue' && isPrinted);
  };
  return {
    former,
    isSettled(field) {
      if (isClearedByPerson(core, field)) return field !== 'currency';
      const value = isByPerson(core, field) ? valueInCore(core, field) : '';
      return value !== '' && isCorrected(field, value);
    },
  };
}

/**
 * The decisions of a reading, from which searches, previews and answers take values too, with the person's values in the
 * place of those that they corrected or cleared. Everything else in them stays.
 */
export function settleReadingDecisions(
  reliability: ExtractionReliability,
  { isSettled, former }: Settlement,
  core: MetadataCore,
): ExtractionReliability {
  const claims = (...keys: readonly MetadataFieldKey[]) => keys.some(isSettled);
  const claimedDates = new Set<string>(DECIDED_DATES.filter((key) => claims(key)));
  const identifiers = withoutRefusedNumbers(reliability.identifiers, core);
  const values = {
    ...core,
    dateDecision: reliability.dates,
    ownerDecision: reliability.owner,
    locationDecision: reliability.location,
    identifierDecision: {
      ...identifiers,
      items: identifiers.items.filter(({ value }) => !isSameText(value, former('primaryIdentifierValue'))),
    },
  };
  return {
    ...reliability,
    ...(reliability.identifiers && { identifiers }),
    ...(claims('amount', 'currency') && {
      financial: {
        ...trustedFinancialDecision(core),
        // Told first: without the amount that was corrected, less certain ones would pass for it.
        items: toldAmounts(reliability.financial?.items ?? [], former('amount')).filter(
          ({ amount, value }) => !isSameAmount(amount ?? value, former('amount')),
        ),
      },
    }),
    ...(claimedDates.size > 0 && { dates: trustedDateDecision(values, claimedDates) }),
    ...(claims('primaryIdentifierValue') && {
      identifiers: core.primaryIdentifierValue
        ? trustedIdentifierDecision(values)
        : values.identifierDecision,
    }),
    ...(claims('ownerName') && { owner: core.ownerName ? trustedOwnerDecision(values) : null }),
    ...(claims('primaryLocation') && {
      location: core.primaryLocation ? trustedLocationDecision(values) : null,
    }),
  };
}

/** Whether a person said that the paper has no such number. What it is filed under, they have chosen since. */
export const isRefusedNumber = (core: MetadataCore, number: unknown): boolean =>
  refusedNumbersOf(core).some((refused) => isSameText(refused, number)) &&
  !isSameText(number, valueInCore(core, 'primaryIdentifierValue'));

/** Those that still count: whoever has a paper read anew lets go of them with all else that they confirmed. */
export const refusedNumbersOf = (core: MetadataCore): readonly string[] =>
  (isByPerson(core, 'refusedNumbers') && core.refusedNumbers) || [];

const withoutRefusedNumbers = (identifiers: ExtractionReliability['identifiers'], core: MetadataCore) => ({
  ...identifiers,
  items: (identifiers?.items ?? []).filter(({ value }) => !isRefusedNumber(core, value)),
});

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
