/*
 * Decides by fixed rules which category a document belongs to. The catalogue, the family it was
 * read as, its heading and its words are gathered first; every category is then rated on them, and
 * chooseCategory picks one with a confidence. Two thresholds turn that confidence into filed,
 * proposed or "other", and from this follow the slugs, the label and the recorded reason. Nothing
 * is stored or changed here, and a person's decisions are applied afterwards to the record that is
 * returned.
 */
import { withoutSharedNames } from '../document-schema/paper-names.ts';
import { type ActionOptions, computeActionSlugs } from './action-collections.ts';
import { type CatalogueCategory, schemaCategoryFor } from './catalogue-category.ts';
import { chooseCategory } from './category-choice.ts';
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
import { readHeadingCategory } from './heading-category.ts';
import { createWordCounter } from './keyword-counter.ts';
import { isSubtypeOnlyMentioned, readFamily } from './paper-reading.ts';
import { countTellingWords, type TellingCounts } from './telling-words-count.ts';

export interface ClassificationOptions extends ActionOptions {
  /** Known already: they are not worked out again. */
  readonly actionSlugs?: readonly string[];
}

const CLASSIFIED_TEXT_LENGTH = 12_000;
/**
 * Caps the hits that are scored and reported. At 0.07 each, the sixth hit already reaches the
 * ceiling of 0.4, so the seventh and eighth change only the wording of the reason.
 */
const MOST_TEXT_HITS = 8;
/**
 * Used as the limit where the true count is wanted, so that the choice can still tell apart
 * categories that have all passed the scoring cap.
 */
const EVERY_HIT = Number.POSITIVE_INFINITY;
/** A line of many words without columns that isn't all in capitals. */
const SENTENCE = /^(?=.*\p{Ll}{2})[^\S\n]*\S+(?:[^\S\n]\S+){7,}[^\S\n]*$/gmu;
const LEAST_ALTERNATIVE = 0.25;
const MOST_ALTERNATIVES = 3;

interface Candidate {
  readonly category: Category;
  readonly confidence: number;
  readonly ruleScore: number;
  readonly textHits: number;
  readonly tellingHits: number;
  /**
   * Hits that remain once whole sentences are taken out of the text. It is a function because the
   * second count is needed only if the choice asks for it.
   */
  readonly entryHits: () => number;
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
  // The fallback also turns NaN into 0, which clamping alone might let through.
  const extractionScore = clamp(document.extractionConfidence || 0, 0, 1);
  const scores = { metadataScore, extractionScore };
  // A paper that only speaks of a passport is none.
  const catalogue = isSubtypeOnlyMentioned(document.metadataCore ?? {})
    ? undefined
    : schemaCategoryFor(document);
  const family = readFamily(document);
  // The text is cut before shared names are removed, and heading, telling words and keywords all
  // read this same result. Counting one of them on the raw text would let names back in that the
  // others ignore.
  const text = withoutSharedNames((document.rawText ?? '').slice(0, CLASSIFIED_TEXT_LENGTH));
  const heading = readHeadingCategory(text);
  const telling = countTellingWords(text);
  const candidates = rateCategories(document, text, catalogue, family?.category, telling, scores);
  const choice = chooseCategory(candidates, telling.none, catalogue, family, heading);
  const best = choice && candidates.find((candidate) => candidate.category === choice.category);
  const confidence = choice?.confidence ?? 0;
  // Below the threshold the category becomes "other", but best is kept, so the reason still shows
  // what spoke for it. It may then also appear among the alternatives, since only the final
  // category is left out there.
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
  // A disputed category is replaced by the places for unfiled papers, while the label below still
  // names it. That way it can be accepted later without the document lying there already.
  const filedIn = [
    ...(suggested ? ['needs-review'] : []),
    ...(category === 'other' || isDisputed ? ['other', 'unclassified'] : [category]),
  ];
  // The confidence is passed on unrounded here and in the label; only the reason holds it rounded
  // to three places.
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

/**
 * The weights add up to 1. Scores of 0.8, 0.5 and 0.9 give 0.56 + 0.09 + 0.108 = 0.758. A missing
 * score counts as 0, and a rule score above 1 is cut to 1 before it is weighted.
 */
export function computeConfidence({ ruleScore, metadataScore, extractionScore }: Partial<Scores>): number {
  const score = (value: number | undefined) => clamp(value || 0, 0, 1);
  return clamp(0.7 * score(ruleScore) + 0.18 * score(metadataScore) + 0.12 * score(extractionScore), 0, 1);
}

/** Every category with what speaks for it. What the catalogue says counts in place of the document's type. */
function rateCategories(
  document: ClassifiedDocument,
  text: string,
  catalogue: CatalogueCategory | undefined,
  family: Category | undefined,
  telling: TellingCounts,
  { metadataScore, extractionScore }: Omit<Scores, 'ruleScore'>,
): Candidate[] {
  // With a limit of 1 the counter answers only whether there is a match, which is why the results
  // are compared with 1 below.
  const ofDocType = countCategoryWords(document.docType ?? '', 1);
  const ofProvider = countCategoryWords(document.providerName ?? '', 1);
  const ofText = countCategoryWords(text, EVERY_HIT);
  let ofEntries: readonly number[] | undefined;
  // Counted at the first call and then shared by all candidates, so the text is stripped of its
  // sentences at most once per document.
  const countEntryWords = () => (ofEntries ??= countCategoryWords(text.replace(SENTENCE, ''), EVERY_HIT));

  // The place in CATEGORIES is also the index into every count, because the counter was built from
  // the same list in the same order.
  return CATEGORIES.map((category, place): Candidate => {
    const isKnown = catalogue?.category === category;
    const isOfType = !isKnown && ofDocType[place] === 1;
    const isOfProvider = ofProvider[place] === 1;
    const textHits = ofText[place] ?? 0;
    const hits = Math.min(MOST_TEXT_HITS, textHits);
    const isOfFamily = !isKnown && !isOfType && family === category;
    // Catalogue, type and family exclude one another, so a category gets at most one of these
    // bases. Matching by type with two text hits gives 0.48 + 0.14 = 0.62. With everything in its
    // favour the sum reaches 1.2, which computeConfidence cuts to 1.
    const ruleScore =
      (isKnown ? 0.58 : isOfType || isOfFamily ? 0.48 : 0) +
      (isOfProvider ? 0.22 : 0) +
      Math.min(0.4, 0.07 * hits);
    return {
      category,
      ruleScore,
      textHits,
      tellingHits: telling[category],
      entryHits: () => countEntryWords()[place] ?? 0,
      isOfType,
      isOfProvider,
      confidence: computeConfidence({ ruleScore, metadataScore, extractionScore }),
      matchedRules: () => [
        ...(isKnown ? [`catalogue: "${catalogue.subtype}" is a ${toTitleCase(category)} document`] : []),
        ...(isOfType ? [`docType matches ${category}`] : []),
        ...(isOfFamily ? [`reads as a ${toTitleCase(category)} document`] : []),
        ...(isOfProvider ? [`provider matches ${category}`] : []),
        ...(hits > 0 ? [`text keyword hits (${hits})`] : []),
      ],
    };
  });
}

/**
 * Equal confidences keep the order of the categories, as the sort is stable. Filtering and sorting
 * use the exact values, and rounding comes last.
 */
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
