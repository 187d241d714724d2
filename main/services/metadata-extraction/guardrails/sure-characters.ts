import type { SurenessOf } from '@korvano/shared/metadata/character-sureness.ts';
import { LEGAL_FORM } from '@korvano/shared/names/name-kind.ts';
import type { FactMembers, ResolvedExtraction } from '../extraction-stages.ts';

type DescribedExtraction = ResolvedExtraction & FactMembers;

/** What a reader says of one value. */
interface Reading {
  readonly status?: string;
  readonly reason?: string | null;
  readonly evidence?: string | null;
}

/** Of values that the recogniser is less sure of, a quarter has a letter or a digit misread; of the others hardly any. */
const SURE_CHARACTERS = 0.6;
/** A place is known by most of its words. */
const SURE_WORDS_OF_PLACE = 0.7;
const LONG_WORD = /[\p{L}\p{N}]{3,}/gu;
export const UNSURE_CHARACTERS = 'unsure_characters';
const DOUBT = { status: 'needs_review', reviewRequired: true, reason: UNSURE_CHARACTERS } as const;
/** The lines of a machine-readable zone: check digits prove what was read there. */
const MACHINE_ZONE = /<</;
/** No check digit proves its names, which then stand alone. */
const NAMES_OF_ZONE = /^[A-Z<]+<<[A-Z<]+$/;

/**
 * On a photograph or a scan a value is accepted only when the recogniser is sure of its characters. The others stay what
 * they are and wait for a person. Whatever reads a value, it passes here: a reader need not look at its characters.
 */
export function doubtMisreadValues<E extends DescribedExtraction>(extraction: E, surenessOf: SurenessOf): E {
  const isMisread = (value: string | number | null | undefined, evidence?: string | null) => {
    if (value === null || value === undefined) return false;
    if (evidence && NAMES_OF_ZONE.test(evidence)) return (surenessOf(evidence) ?? 0) < SURE_CHARACTERS;
    return !MACHINE_ZONE.test(evidence ?? '') && (surenessOf(value) ?? 1) < SURE_CHARACTERS;
  };
  const judge = <R extends Reading>(reading: R, value: string | number | null | undefined): R =>
    isMisread(value, reading.evidence) ? { ...reading, ...DOUBT } : reading;

  const { dateDecision, identifierDecision, locationDecision, metadataResolution, primaryIdentifier } =
    extraction;
  const { provider } = metadataResolution;
  return {
    ...extraction,
    metadataResolution: { ...metadataResolution, provider: judge(provider, nameOf(extraction.providerName)) },
    ownerDecision: judge(extraction.ownerDecision, extraction.ownerName),
    financialDecision: judge(extraction.financialDecision, extraction.amount),
    locationDecision: isPlaceMisread(extraction.primaryLocation, surenessOf)
      ? { ...locationDecision, ...DOUBT }
      : locationDecision,
    dateDecision: {
      ...dateDecision,
      fields: Object.fromEntries(
        Object.entries(dateDecision.fields).map(([role, field]) => [role, judge(field, field.value)]),
      ) as typeof dateDecision.fields,
    },
    primaryIdentifier: primaryIdentifier && judge(primaryIdentifier, primaryIdentifier.value),
    identifierDecision: {
      ...(isMisread(primaryIdentifier?.value, primaryIdentifier?.evidence)
        ? { ...identifierDecision, ...DOUBT }
        : identifierDecision),
      items: identifierDecision.items?.map((item) => judge(item, item.value)),
    },
    facts: extraction.facts.map((fact) =>
      isMisread(fact.normalizedValue, fact.evidenceQuote) ? { ...fact, status: DOUBT.status } : fact,
    ),
  };
}

/** Which company it is, "Ltd" and "GmbH" don't say. */
function nameOf(provider: string | null): string | null {
  return provider?.replace(LEGAL_FORM, '').trim() || provider;
}

function isPlaceMisread(place: string | null, surenessOf: SurenessOf): boolean {
  const words = place?.match(LONG_WORD) ?? [];
  const sure = words.filter((word) => (surenessOf(word) ?? 1) >= SURE_CHARACTERS);
  return sure.length < SURE_WORDS_OF_PLACE * words.length;
}
