import { CUSTOM_FIELD_PREFIX } from '@korvano/shared/metadata/canonical-fact-key.ts';
import { readTypedCurrency } from '@korvano/shared/metadata/financial-metadata/typed-currency.ts';
import type { StoredPreview } from '@korvano/shared/metadata/notes.ts';
import type { PreviewFact } from '@korvano/shared/metadata/records/metadata-preview.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { firstText, formatCurrencyAmount } from './display-rules.ts';

/** Older ones have a key and evidence. */
type StatedFact = {
  readonly [Member in keyof PreviewFact | 'key' | 'evidence']?: string | number | null;
};

const MAX_FACTS = 40;
/** As the readers store an amount of money. */
const AMOUNT = /^(\d+(?:\.\d+)?) ([A-Z]{3})$/;

/** Facts in one form, whoever stored them: the first 40 that have a value, and all that a person has added. */
export function normalizeFacts(facts: readonly StatedFact[] | null | undefined): PreviewFact[] {
  return (facts ?? [])
    .map(normalizeFact)
    .filter(({ value }) => value)
    .filter(({ factKey }, place) => place < MAX_FACTS || factKey.startsWith(CUSTOM_FIELD_PREFIX));
}

function normalizeFact(fact: StatedFact, index: number): PreviewFact {
  const factKey = firstText(fact.factKey, fact.key);
  const label = firstText(fact.label) || 'Fact';
  return {
    id: firstText(fact.id) || `${(factKey || label).toLowerCase().replace(/\s+/g, '_')}_${index + 1}`,
    factKey,
    label,
    value: displayValue(firstText(fact.value)),
    normalizedValue: firstText(fact.normalizedValue),
    valueType: firstText(fact.valueType) || 'text',
    category: firstText(fact.category) || 'general',
    confidence: numberOf(fact.confidence),
    evidenceQuote: firstText(fact.evidenceQuote, fact.evidence),
    pageNumber: numberOf(fact.pageNumber),
    source: firstText(fact.source) || 'extraction',
    status: firstText(fact.status) || 'extracted',
  };
}

function displayValue(value: string): string {
  const [, amount, currency] = AMOUNT.exec(value) ?? [];
  return amount ? formatCurrencyAmount(amount, currency) : value;
}

/** The facts of a stored preview as the readers would store them, for a document that has no others. */
export function storedFactsOf(facts: StoredPreview['facts'], paperCurrency: string | null) {
  return normalizeFacts(facts).map((fact) => ({
    ...fact,
    // That of a preview tells it from others of the same document alone.
    id: null,
    value: fact.valueType === 'amount' ? storedAmount(fact, paperCurrency) : fact.value,
  }));
}

function storedAmount(
  { value, normalizedValue }: Pick<PreviewFact, 'value' | 'normalizedValue'>,
  paperCurrency: string | null,
): string {
  const currency = readTypedCurrency(value, paperCurrency) ?? paperCurrency;
  const stored = `${normalizedValue} ${currency}`;
  return value !== normalizedValue && AMOUNT.test(stored) ? stored : value;
}
