import type { KindLabel } from '../document-schema/kinds/paper-families.ts';
import type { CatalogueCategory } from './catalogue-category.ts';
import type { Category } from './category-keywords.ts';
import { clamp } from './classification-record.ts';
import type { HeadingReading } from './heading-category.ts';
import type { PaperFamilyReading } from './paper-reading.ts';

/** What speaks for a category beside the kind of paper. */
export interface CategoryEvidence {
  readonly category: Category;
  /** So many of its words stand in the text. */
  readonly textHits: number;
  /** So many of them beside its sentences: whoever writes an invoice speaks of insurers and rooms in its small print. */
  readonly entryHits: () => number;
  readonly isOfType: boolean;
  readonly isOfProvider: boolean;
}

export interface CategoryChoice {
  readonly category: Category;
  readonly confidence: number;
}

/** How sure a paper's place is by what it is, before its words are counted. */
const SURE = {
  kind: 1,
  kindAlone: 0.72,
  type: 0.8,
  heading: 0.95,
  headingAlone: 0.8,
  oneOfHeadings: 0.65,
  calledOtherwise: 0.6,
} as const;
/** The family was worked out from words too. */
const FAMILY_DISCOUNT = 0.1;
/** What each word more, or less, than of any other category adds or takes. */
const WORTH_OF_WORD = 0.05;
const MOST_WORDS = 5;
/** By words alone a paper is filed only with so many more than of any other category. */
const WORTH_OF_WORD_ALONE = 0.17;
/** A sender's trade counts as much as so many words. */
const WORDS_OF_PROVIDER = 2;
/** Words of money stand on papers of every kind. */
const MOST_WORDS_OF_MONEY = 2;
/** It asks for no money, and names the insurer who may pay. */
const ESTIMATE: KindLabel = 'Quotation';
/** Their words stand on every invoice. */
const OF_ANY_INVOICE: readonly Category[] = ['receipts', 'finance', 'tax', 'loans', 'legal'];
/** So many of their words tell these bills from other invoices. */
const BILLS: Readonly<Partial<Record<Category, number>>> = { utilities: 1, property: 2, insurance: 2 };

/**
 * What a paper is decides where it lies: the kind that it calls itself, else the family that it was read as one of, else
 * its type. Its words only bear that out or speak against it, and decide where nothing else is known.
 */
export function chooseCategory(
  evidence: readonly CategoryEvidence[],
  catalogue: CatalogueCategory | undefined,
  family: PaperFamilyReading | undefined,
  heading: HeadingReading,
): CategoryChoice | undefined {
  const weights = evidence.map(weigh);
  const leadOf = (place: number) => {
    const others = weights.filter((_, other) => other !== place);
    return clamp((weights[place] ?? 0) - Math.max(...others), -MOST_WORDS, MOST_WORDS);
  };
  const rate = (candidate: CategoryEvidence, place: number): CategoryChoice => {
    const { category } = candidate;
    const known = sureness(candidate, catalogue, family, heading);
    if (category === 'receipts') return { category, confidence: known };
    const lead = leadOf(place);
    const byWords = catalogue ? 0 : WORTH_OF_WORD_ALONE * lead;
    const confidence = known > 0 ? Math.max(known + WORTH_OF_WORD * lead, byWords) : byWords;
    // Sums of such fractions miss the limits by a hair.
    return { category, confidence: clamp(Math.round(confidence * 1000) / 1000, 0, 1) };
  };
  const best = evidence
    .map(rate)
    .reduce<CategoryChoice | undefined>(
      (leading, choice) => (choice.confidence > (leading?.confidence ?? 0) ? choice : leading),
      undefined,
    );
  const isBill = best?.category === 'receipts' && catalogue?.subtype !== ESTIMATE;
  const bill = isBill && billAmong(evidence);
  return bill ? { ...best, category: bill.category } : best;
}

function weigh({ category, textHits, isOfProvider }: CategoryEvidence): number {
  if (category === 'receipts') return 0;
  if (category === 'finance') return Math.min(MOST_WORDS_OF_MONEY, Math.floor(textHits / 2));
  return textHits + (isOfProvider ? WORDS_OF_PROVIDER : 0);
}

function sureness(
  { category, isOfType, isOfProvider, textHits }: CategoryEvidence,
  catalogue: CatalogueCategory | undefined,
  family: PaperFamilyReading | undefined,
  heading: HeadingReading,
): number {
  if (catalogue) {
    if (catalogue.category !== category) return 0;
    const isBorneOut = catalogue.isOfType || category === 'receipts' || isOfProvider || textHits > 0;
    return isBorneOut && !catalogue.isDisputed ? SURE.kind : SURE.kindAlone;
  }
  const byFamily = family?.category === category ? family.confidence - FAMILY_DISCOUNT : 0;
  if (heading.category === category) {
    const isBorneOut = byFamily > 0 || isOfType || isOfProvider || textHits > 0;
    return Math.max(byFamily, isBorneOut ? SURE.heading : SURE.headingAlone);
  }
  if (category !== 'receipts' && heading.named.includes(category))
    return Math.max(byFamily, SURE.oneOfHeadings);
  const isCalledOtherwise = heading.named.length > 0 && !heading.named.includes(category);
  if (family) return isCalledOtherwise ? Math.min(byFamily, SURE.calledOtherwise) : byFamily;
  return isOfType ? SURE.type : 0;
}

/** Bills are invoices too, and people look for them elsewhere. One that speaks more of a car than of a policy is no premium. */
function billAmong(evidence: readonly CategoryEvidence[]): CategoryEvidence | undefined {
  const [foremost] = evidence
    .filter(({ category }) => !OF_ANY_INVOICE.includes(category))
    .toSorted((one, other) => other.entryHits() - one.entryHits() || fewestWords(one) - fewestWords(other));
  return foremost && foremost.entryHits() >= fewestWords(foremost) ? foremost : undefined;
}

const fewestWords = ({ category }: CategoryEvidence): number => BILLS[category] ?? Number.POSITIVE_INFINITY;
