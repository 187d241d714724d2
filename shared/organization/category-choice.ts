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
  /** So many words stand there that hardly any other paper has. */
  readonly tellingHits: number;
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
/** What each telling word counts, how much its lead adds or takes, and how much of that counts at most. */
const WEIGHT_OF_WORD = 3;
const WORTH_OF_LEAD = 0.05;
const MOST_LEAD = 5;
/** By words alone a paper is filed only with so much more than of any other category. */
const WORTH_OF_LEAD_ALONE = 0.17;
/** A sender's trade. */
const WEIGHT_OF_PROVIDER = 2;
/** A family that none of the category's telling words bears out is a question. */
const MOST_WITHOUT_WORDS = 0.8;
/** Papers of these speak of the others too, whose words count only half against them. */
const AKIN: Readonly<Partial<Record<Category, readonly Category[]>>> = {
  identity: ['legal', 'vehicle', 'travel', 'tax'],
  insurance: ['medical', 'vehicle', 'property'],
  tax: ['property', 'utilities', 'employment'],
  property: ['tax', 'utilities', 'legal', 'loans'],
  medical: ['insurance'],
  travel: ['identity'],
  employment: ['tax', 'finance', 'investments'],
  finance: ['investments', 'loans', 'employment'],
  vehicle: ['insurance'],
  investments: ['finance', 'employment'],
  loans: ['finance', 'property'],
  utilities: ['property', 'tax'],
  legal: ['property', 'identity'],
};
/** It names a form, and says nothing of what is agreed. */
const AGREEMENT: KindLabel = 'Agreement';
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
  /** Telling words of what belongs to no category. */
  otherHits: number,
  catalogue: CatalogueCategory | undefined,
  family: PaperFamilyReading | undefined,
  heading: HeadingReading,
): CategoryChoice | undefined {
  const rate = (candidate: CategoryEvidence): CategoryChoice => {
    const { category } = candidate;
    const known = sureness(candidate, catalogue, family, heading);
    if (category === 'receipts') return { category, confidence: known };
    const lead = leadOf(candidate, evidence, otherHits);
    const byKind = known > 0 ? known + WORTH_OF_LEAD * limitLead(isSureKind(catalogue) ? lead / 2 : lead) : 0;
    const byWords = catalogue?.isOfType ? 0 : WORTH_OF_LEAD_ALONE * limitLead(lead);
    // Sums of such fractions miss the limits by a hair.
    const confidence = Math.round(Math.max(byKind, byWords) * 1000) / 1000;
    return { category, confidence: clamp(confidence, 0, 1) };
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

/** How much more a paper speaks of the category than of any other. */
function leadOf(
  candidate: CategoryEvidence,
  evidence: readonly CategoryEvidence[],
  otherHits: number,
): number {
  const akin = AKIN[candidate.category] ?? [];
  const others = evidence
    .filter((other) => other !== candidate)
    .map((other) => (akin.includes(other.category) ? weigh(other) / 2 : weigh(other)));
  return weigh(candidate) - Math.max(...others, WEIGHT_OF_WORD * otherHits);
}

const limitLead = (lead: number): number => clamp(lead, -MOST_LEAD, MOST_LEAD);

function weigh({ category, tellingHits, isOfProvider }: CategoryEvidence): number {
  if (category === 'receipts') return 0;
  return WEIGHT_OF_WORD * tellingHits + (isOfProvider ? WEIGHT_OF_PROVIDER : 0);
}

/** A licence stays one, however much it says of cars. */
function isSureKind(catalogue: CatalogueCategory | undefined): boolean {
  return Boolean(catalogue?.isOfType && !catalogue.isDisputed) && catalogue?.subtype !== AGREEMENT;
}

function sureness(
  { category, isOfType, isOfProvider, textHits, tellingHits }: CategoryEvidence,
  catalogue: CatalogueCategory | undefined,
  family: PaperFamilyReading | undefined,
  heading: HeadingReading,
): number {
  if (catalogue) {
    if (catalogue.category !== category) return 0;
    const isBorneOut = catalogue.isOfType || category === 'receipts' || isOfProvider || textHits > 0;
    return isBorneOut && !catalogue.isDisputed ? SURE.kind : SURE.kindAlone;
  }
  const isBorneByWords = tellingHits > 0 || category === 'receipts';
  const byFamily =
    family?.category === category
      ? Math.min(family.confidence - FAMILY_DISCOUNT, isBorneByWords ? 1 : MOST_WITHOUT_WORDS)
      : 0;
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
