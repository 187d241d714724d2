import { type ActionOptions, computeActionSlugs } from './action-collections.ts';
import { type CatalogueCategory, schemaCategoryFor } from './catalogue-category.ts';
import { CATEGORIES, CATEGORY_KEYWORDS, type Category } from './category-keywords.ts';
import {
  buildDecisionSummary,
  type ClassificationReason,
  CONFIDENCE_POLICY,
  clamp,
  computeMetadataScore,
  computeMissingSignals,
  type LabelAlternative,
  type RuleClassification,
  toTitleCase,
} from './classification-record.ts';
import type { ClassifiedDocument } from './classified-document.ts';
import { createWordCounter } from './keyword-counter.ts';

export interface ClassificationOptions extends ActionOptions {
  /** Known already: they are not worked out again. */
  readonly actionSlugs?: readonly string[];
}

/** In which a document is proposed that is known by its subtype, while little else speaks for it. */
export const CATALOGUE_CONFIDENCE = { floor: 0.72, ceiling: 0.84 } as const;
/** Of what is sure, however little was read beside it. */
const SURE = 0.9;
/** So many words of a category on a paper that was read as of its type, or by nothing else. */
const WORDS_BESIDE_TYPE = 2;
/** So many more words of another category make a question of what the catalogue says. */
const WORDS_AGAINST = 3;
const WORDS_ALONE = 4;
/** Their words stand on papers of every kind. */
const WITHOUT_OWN_WORDS: readonly Category[] = ['finance', 'receipts'];
/** Their bills are invoices too, and so many of their words tell them from others. */
const BILLS: Readonly<Partial<Record<Category, number>>> = { utilities: 1, property: 2, insurance: 2 };

const CLASSIFIED_TEXT_LENGTH = 12_000;
const MOST_TEXT_HITS = 8;
const EVERY_HIT = Number.POSITIVE_INFINITY;
const LEAST_ALTERNATIVE = 0.25;
const MOST_ALTERNATIVES = 3;

interface Candidate {
  readonly category: Category;
  readonly confidence: number;
  readonly ruleScore: number;
  readonly textHits: number;
  readonly isOfType: boolean;
  readonly isOfProvider: boolean;
  /** What speaks for it, in words. */
  readonly matchedRules: () => readonly string[];
}

/** In the order of the categories. */
const countCategoryWords = createWordCounter(CATEGORIES.map((category) => CATEGORY_KEYWORDS[category]));

/** Where a document belongs, how sure that is, and why. A person's own decisions come on top of it. */
export function classifyByRules(
  document: ClassifiedDocument,
  options: ClassificationOptions,
): RuleClassification {
  const metadataScore = computeMetadataScore(document);
  const extractionScore = clamp(document.extractionConfidence || 0, 0, 1);
  const scores = { metadataScore, extractionScore };
  const catalogue = schemaCategoryFor(document);
  const candidates = rateCategories(document, catalogue, scores);
  const sure = sureCategory(candidates, catalogue);
  const best =
    sure ??
    candidates.reduce<Candidate | null>(
      (leading, candidate) => (candidate.confidence > (leading?.confidence ?? 0) ? candidate : leading),
      null,
    );
  const confidence = sure
    ? Math.max(SURE, sure.confidence)
    : best
      ? confidenceIn(best, candidates, catalogue)
      : 0;
  const category = best && confidence >= CONFIDENCE_POLICY.suggested ? best.category : 'other';
  const alternatives = alternativesTo(category, candidates);
  const matched = best?.matchedRules() ?? [];
  const matchedRules = matched.length > 0 ? matched : ['no high-confidence rule match'];
  const missingSignals = computeMissingSignals(document);
  const reason: ClassificationReason = {
    matchedRules,
    ruleScore: rounded(best?.ruleScore ?? 0),
    metadataScore: rounded(metadataScore),
    extractionScore: rounded(extractionScore),
    semanticScore: 0,
    finalConfidence: rounded(confidence),
    alternatives,
    missingSignals,
    decisionSummary: buildDecisionSummary({ category, confidence, matchedRules, missingSignals }),
  };

  const autoAccepted = category !== 'other' && confidence >= CONFIDENCE_POLICY.autoAccept;
  const suggested = category !== 'other' && !autoAccepted;
  // A kind of paper that doesn't go with the type was often only mentioned: it is proposed, and lies nowhere until then.
  const isDisputed = catalogue?.category === category && catalogue.isDisputed;
  const filedIn = [
    ...(suggested ? ['needs-review'] : []),
    ...(category === 'other' || isDisputed ? ['other', 'unclassified'] : [category]),
  ];
  return {
    category,
    autoAccepted,
    suggested,
    finalConfidence: confidence,
    membershipSlugs: [...(options.actionSlugs ?? computeActionSlugs(document, options)), ...filedIn],
    ...(category !== 'other' && {
      label: {
        labelKey: category,
        labelName: toTitleCase(category),
        status: autoAccepted ? 'accepted' : 'suggested',
        confidence,
        source: 'rule',
        reasonJson: reason,
      },
    }),
    reason,
    userOverrideApplied: false,
  };
}

interface Scores {
  readonly ruleScore: number;
  readonly metadataScore: number;
  readonly extractionScore: number;
}

export function computeConfidence({ ruleScore, metadataScore, extractionScore }: Partial<Scores>): number {
  const score = (value: number | undefined) => clamp(value || 0, 0, 1);
  return clamp(0.7 * score(ruleScore) + 0.18 * score(metadataScore) + 0.12 * score(extractionScore), 0, 1);
}

/** Every category with what speaks for it. What the catalogue says counts in place of the document's type. */
function rateCategories(
  document: ClassifiedDocument,
  catalogue: CatalogueCategory | undefined,
  { metadataScore, extractionScore }: Omit<Scores, 'ruleScore'>,
): Candidate[] {
  const ofDocType = countCategoryWords(document.docType ?? '', 1);
  const ofProvider = countCategoryWords(document.providerName ?? '', 1);
  const ofText = countCategoryWords(document.rawText?.slice(0, CLASSIFIED_TEXT_LENGTH) ?? '', EVERY_HIT);

  return CATEGORIES.map((category, place): Candidate => {
    const isKnown = catalogue?.category === category;
    const isOfType = !isKnown && ofDocType[place] === 1;
    const isOfProvider = ofProvider[place] === 1;
    const textHits = ofText[place] ?? 0;
    const hits = Math.min(MOST_TEXT_HITS, textHits);
    const ruleScore =
      (isKnown ? 0.58 : isOfType ? 0.48 : 0) + (isOfProvider ? 0.22 : 0) + Math.min(0.4, 0.07 * hits);
    return {
      category,
      ruleScore,
      textHits,
      isOfType,
      isOfProvider,
      confidence: computeConfidence({ ruleScore, metadataScore, extractionScore }),
      matchedRules: () => [
        ...(isKnown ? [`catalogue: "${catalogue.subtype}" is a ${toTitleCase(category)} document`] : []),
        ...(isOfType ? [`docType matches ${category}`] : []),
        ...(isOfProvider ? [`provider matches ${category}`] : []),
        ...(hits > 0 ? [`text keyword hits (${hits})`] : []),
      ],
    };
  });
}

/**
 * Where the document lies beyond doubt: what the catalogue says of its kind, unless something else on it speaks for another
 * one; else its type with some words of it; else many words of one category and few of any other.
 */
function sureCategory(
  candidates: readonly Candidate[],
  catalogue: CatalogueCategory | undefined,
): Candidate | null {
  const wordy = candidates
    .filter(({ category }) => !WITHOUT_OWN_WORDS.includes(category))
    .toSorted((one, other) => other.textHits - one.textHits);
  const [first, second] = wordy;
  if (!first || !second) return null;
  const isAlone =
    first.textHits >= (second.textHits === 0 ? WORDS_BESIDE_TYPE : WORDS_ALONE) &&
    first.textHits >= 2 * second.textHits;
  if (catalogue) {
    const known = candidates.find(({ category }) => category === catalogue.category);
    if (!known) return null;
    if (catalogue.isDisputed) return known === first && isAlone ? known : null;
    if (catalogue.category === 'receipts') {
      const bill = wordy.find(
        ({ category, textHits }) => textHits >= (BILLS[category] ?? Number.POSITIVE_INFINITY),
      );
      if (bill) return bill;
    }
    if (first.textHits >= known.textHits + WORDS_AGAINST) return null;
    const isBorneOut = known.textHits > 0 || known.isOfProvider || catalogue.category === 'receipts';
    return isBorneOut || catalogue.isOfType ? known : null;
  }
  const typed = wordy.find(({ isOfType }) => isOfType);
  if (typed) {
    const isLeading = wordy.every((other) => other === typed || other.textHits < typed.textHits);
    return isLeading ||
      (typed.textHits === first.textHits && (typed.isOfProvider || typed.textHits >= WORDS_BESIDE_TYPE))
      ? typed
      : null;
  }
  const ofProvider = candidates.find(
    ({ category, isOfProvider, textHits }) =>
      isOfProvider && !WITHOUT_OWN_WORDS.includes(category) && textHits >= WORDS_BESIDE_TYPE,
  );
  if (ofProvider && wordy.every((other) => other === ofProvider || 2 * other.textHits < ofProvider.textHits))
    return ofProvider;
  return isAlone ? first : null;
}

/**
 * How sure the best category is. What the catalogue knows is worth a proposal whatever else is known; where it names another
 * one, or the text has as many words of another, a document is not filed without asking.
 */
function confidenceIn(
  best: Candidate,
  candidates: readonly Candidate[],
  catalogue: CatalogueCategory | undefined,
): number {
  const { floor, ceiling } = CATALOGUE_CONFIDENCE;
  if (best.category === catalogue?.category) return clamp(best.confidence, floor, ceiling);
  const isContested =
    catalogue !== undefined ||
    candidates.some((other) => other !== best && other.textHits > 0 && other.textHits >= best.textHits);
  return isContested ? Math.min(best.confidence, ceiling) : best.confidence;
}

function alternativesTo(category: string, candidates: readonly Candidate[]): LabelAlternative[] {
  return candidates
    .filter((candidate) => candidate.category !== category && candidate.confidence >= LEAST_ALTERNATIVE)
    .toSorted((one, other) => other.confidence - one.confidence)
    .slice(0, MOST_ALTERNATIVES)
    .map((candidate) => ({
      labelKey: candidate.category,
      labelName: toTitleCase(candidate.category),
      confidence: rounded(candidate.confidence),
      matchedRules: candidate.matchedRules().slice(0, 3),
    }));
}

const rounded = (value: number): number => Math.round(value * 1000) / 1000;
