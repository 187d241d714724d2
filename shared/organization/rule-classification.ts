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
import { createKeywordCounter } from './keyword-counter.ts';

export interface ClassificationOptions extends ActionOptions {
  /** Known already: they are not worked out again. */
  readonly actionSlugs?: readonly string[];
}

/** A document that is known by its subtype alone is always proposed, never filed. */
export const CATALOGUE_CONFIDENCE = { floor: 0.72, ceiling: 0.84 } as const;

const CLASSIFIED_TEXT_LENGTH = 12_000;
const MOST_TEXT_HITS = 8;
const LEAST_ALTERNATIVE = 0.25;
const MOST_ALTERNATIVES = 3;

interface Candidate {
  readonly category: Category;
  readonly confidence: number;
  readonly ruleScore: number;
  readonly matchedRules: readonly string[];
}

/** In the order of the categories. */
const countCategoryWords = createKeywordCounter(CATEGORIES.map((category) => CATEGORY_KEYWORDS[category]));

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
  const best = candidates.reduce<Candidate | null>(
    (leading, candidate) => (candidate.confidence > (leading?.confidence ?? 0) ? candidate : leading),
    null,
  );
  const isKnown = best !== null && best.category === catalogue?.category;
  const confidence = isKnown
    ? clamp(best.confidence, CATALOGUE_CONFIDENCE.floor, CATALOGUE_CONFIDENCE.ceiling)
    : (best?.confidence ?? 0);
  const category = best && confidence >= CONFIDENCE_POLICY.suggested ? best.category : 'other';
  const alternatives = alternativesTo(category, candidates);
  const matchedRules = best?.matchedRules.length ? best.matchedRules : ['no high-confidence rule match'];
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
  const filedIn = autoAccepted
    ? [category]
    : suggested
      ? ['needs-review', category]
      : ['other', 'unclassified'];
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
  scores: Omit<Scores, 'ruleScore'>,
): Candidate[] {
  const ofDocType = countCategoryWords(document.docType?.toLowerCase() ?? '', 1);
  const ofProvider = countCategoryWords(document.providerName?.toLowerCase() ?? '', 1);
  const text = document.rawText?.slice(0, CLASSIFIED_TEXT_LENGTH).toLowerCase() ?? '';
  const ofText = countCategoryWords(text.slice(0, CLASSIFIED_TEXT_LENGTH), MOST_TEXT_HITS);

  return CATEGORIES.map((category, place): Candidate => {
    const matched: [weight: number, rule: string][] = [];
    if (catalogue?.category === category)
      matched.push([0.58, `catalogue: "${catalogue.subtype}" is a ${toTitleCase(category)} document`]);
    else if (ofDocType[place]) matched.push([0.48, `docType matches ${category}`]);
    if (ofProvider[place]) matched.push([0.22, `provider matches ${category}`]);
    const hits = ofText[place] ?? 0;
    if (hits > 0) matched.push([Math.min(0.4, 0.07 * hits), `text keyword hits (${hits})`]);
    const ruleScore = matched.reduce((sum, [weight]) => sum + weight, 0);
    return {
      category,
      ruleScore,
      confidence: computeConfidence({ ...scores, ruleScore }),
      matchedRules: matched.map(([, rule]) => rule),
    };
  });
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
      matchedRules: candidate.matchedRules.slice(0, 3),
    }));
}

const rounded = (value: number): number => Math.round(value * 1000) / 1000;
