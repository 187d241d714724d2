/*
 * Runs each made paper through extraction and rule classification with no model, then compares the
 * category it gets with the ones accepted for it. The run builds the map of right answers, files
 * the papers one after another, prints some of the wrong ones and reduces each set to ratios.
 * Every ratio is a share of failures, so lower is better, and two of the five per set carry a
 * limit.
 */
import { resolveDocumentMetadata } from '@korvano/main/domain/resolved-metadata.ts';
import { computeReviewDecision } from '@korvano/main/domain/review-decision.ts';
import { MetadataExtractionService } from '@korvano/main/services/metadata-extraction/metadata-extraction-service.ts';
import { buildMetadataCoreAnnotation } from '@korvano/shared/metadata/metadata-core.ts';
import { classifyByRules } from '@korvano/shared/organization/rule-classification.ts';
import {
  CORPUS_SETS,
  FILING_SETS,
  type MadeDocument,
  readCorpus,
  readFilingPapers,
} from './accuracy/corpus.ts';
import { readRightCollections } from './accuracy/right-collections.ts';
import type { BenchResult } from './bench-result.ts';

/** Wrong is worse than asked. */
const MAX_WRONG = 0.02;
/**
 * Counts papers that were asked about, left alone or filed wrongly, so the filing rules cannot
 * meet the limit on wrong filings just by filing very little.
 */
const MAX_UNFILED = 0.2;
/** What a clean page reads with. */
const READING_CONFIDENCE = 0.98;
/**
 * Months count from zero, so this is 25 July 2026. Extraction, annotation and rules all get this
 * one date, which keeps results from shifting with the day of the run.
 */
const NOW = new Date(2026, 6, 25);
const extractor = new MetadataExtractionService({ now: () => NOW });

interface Filed {
  readonly document: MadeDocument;
  readonly category: string;
  readonly how: 'filed' | 'proposed' | 'left';
  readonly isRight: boolean;
  /** It lies in the category, whether that is asked about or not. */
  readonly isPlaced: boolean;
  readonly why: string;
}

/** Reads the corpus without a model and files it: how much lies where a person would look for it. */
export async function run(): Promise<BenchResult[]> {
  const filingPapers = readFilingPapers();
  // Later entries win in a Map: where a name occurs in both sources, the filing paper's own answer
  // replaces the other. A filing paper without a collection gets an empty list, so no category
  // counts as right for it.
  const right = new Map([
    ...readRightCollections(),
    ...filingPapers.map(
      ({ name, truth }) => [name, truth.get('collection')?.[0]?.alternatives ?? []] as const,
    ),
  ]);
  const filed: Filed[] = [];
  for (const document of [...readCorpus(), ...filingPapers])
    filed.push(await file(document, right.get(document.name) ?? []));
  for (const { document, category, how, why } of filed.filter(isShown))
    console.log(`  ${how.padEnd(9)}${category.padEnd(12)}${document.name}: ${why}`);
  return [...CORPUS_SETS, ...FILING_SETS].flatMap((set) => {
    const ofSet = filed.filter(({ document }) => document.set === set);
    // The ratio is taken within the group, not the whole set: 1 wrong among 40 filed papers is
    // 0.025, however many the set holds. An empty group gives 0. The group "placed" overlaps the
    // other three, so the groups do not add up to the set.
    const share = (how: Filed['how'] | 'placed', limit?: number) => {
      const all = ofSet.filter((paper) => (how === 'placed' ? paper.isPlaced : paper.how === how));
      const wrong = all.filter(({ isRight }) => !isRight).length;
      return {
        name: `${set} documents, wrong / ${how}`,
        ratio: all.length > 0 ? wrong / all.length : 0,
        note: `${wrong} of ${all.length}; ${ofSet.length} in all`,
        ...(limit !== undefined && { limit }),
      };
    };
    // A paper with no entry in the map stays in here, and since nothing is right for it, it counts
    // as not filed.
    const ofKind = ofSet.filter(({ document }) => !right.get(document.name)?.includes('other'));
    const filedRightly = ofKind.filter(({ how, isRight }) => how === 'filed' && isRight);
    // With 41 of 50 filed rightly this is 0.18, within the limit of 0.2. A wrongly filed paper
    // weighs here and in the share of wrong ones too.
    const unfiled: BenchResult = {
      name: `${set} documents of a collection's kind, not filed there without a question / all`,
      ratio: 1 - filedRightly.length / ofKind.length,
      limit: MAX_UNFILED,
      note: `${filedRightly.length} of ${ofKind.length} are`,
    };
    return [share('filed', MAX_WRONG), unfiled, share('proposed'), share('placed'), share('left')];
  });
}

/** Only documents that rules are written from are looked at. */
const isShown = ({ document, isRight, how }: Filed): boolean =>
  !isRight && how !== 'left' && ['tuned', 'seen-lately'].includes(document.set);

async function file(document: MadeDocument, right: readonly string[]): Promise<Filed> {
  // The same name for every paper, so that the rules can draw nothing from how a corpus file is
  // called.
  const originalName = 'document.pdf';
  const extraction = await extractor.extract(document.text, { forceHeuristic: true, originalName });
  const metadataCore = { ...buildMetadataCoreAnnotation(extraction, { now: NOW, originalName }) };
  const { values } = resolveDocumentMetadata({
    document: {},
    metadataCore,
    dateDecision: extraction.dateDecision,
  });
  const { category, autoAccepted, suggested, membershipSlugs, reason } = classifyByRules(
    {
      originalName,
      rawText: document.text,
      docType: values['docType'],
      documentSubtype: extraction.documentSubtype,
      metadataCore,
      providerName: values['providerName'],
      issueDate: values['issueDate'],
      expiryDate: values['expiryDate'],
      renewalDate: values['renewalDate'],
      extractionConfidence: computeReviewDecision({
        processingConfidence: READING_CONFIDENCE,
        extractionConfidence: extraction.confidence,
        extractionSource: extraction.source,
      }).compositeConfidence,
    },
    { now: NOW, actionSlugs: [] },
  );
  // Automatic acceptance is tested first, so a result that is both accepted and suggested counts
  // as filed.
  return {
    document,
    category,
    how: autoAccepted ? 'filed' : suggested ? 'proposed' : 'left',
    isRight: right.includes(category),
    isPlaced: category !== 'other' && membershipSlugs.includes(category),
    why: `${reason.finalConfidence} ${reason.matchedRules.join('; ')}`,
  };
}
