/*
 * Sets the application's verdicts on pairs of documents against what the pairs are known to be.
 * Each source supplies pairs with their truth; those that start from texts or generated pages also
 * supply documents, from which a vault is built. The vault then classifies every pair, and
 * judgePairs turns the verdicts into a printed table and into ratios of false matches and missed
 * copies. Only the hand-written samples go their own way, as they state the exact verdict
 * expected.
 */
import { availableParallelism } from 'node:os';
import { DocumentProcessingService } from '@korvano/main/services/document-processing-service.ts';
import { MetadataExtractionService } from '@korvano/main/services/metadata-extraction/metadata-extraction-service.ts';
import { NativeOcrService } from '@korvano/main/services/native-ocr/native-ocr-service.ts';
import { DEMO_DOCUMENTS } from '@korvano/shared/demo-document-seed.ts';
import { projectReaderSources } from '@korvano/shared/metadata/pipeline-contracts.ts';
import { readCorpus } from './accuracy/corpus.ts';
import { drawDocument, isPrintable, type Medium } from './accuracy/draw-document.ts';
import type { BenchResult } from './bench-result.ts';
import { EXPECTATIONS, openSampleVault } from './duplicate-detection/dataset.ts';
import { idOf, openDemoVault } from './duplicate-detection/demo-pairs.ts';
import {
  createRandom,
  type GeneratedDocument,
  generateDocument,
  makeFamily,
  monthlySeries,
  rescan,
  templateNames,
} from './duplicate-detection/generator.ts';
import { writeForSomebodyElse, writeNextIssue } from './duplicate-detection/made-pairs.ts';
import { readNearPairs } from './duplicate-detection/near-pairs.ts';
import {
  buildVault,
  type MeasuredVault,
  measureRecall,
  type ReadDocument,
} from './duplicate-detection/pipeline.ts';

/** What two documents truly are to each other. */
type Truth = 'copy' | 'somebody else' | 'next issue' | 'near paper' | 'another paper';

/**
 * Both sides are ids under which the vault knows its documents. The truth comes from how the pair
 * was made, never from a verdict.
 */
interface KnownPair {
  readonly left: string;
  readonly right: string;
  readonly truth: Truth;
  /** How the two came into the vault. */
  readonly media: string;
  /** Never looked at when a rule is written. */
  readonly isHeldBack?: boolean;
}

/** The day on which every document is read, so that the tables say the same next year. */
const READ_ON = new Date(2026, 6, 25);
const FAMILIES = 12;
/** Every so many papers one is also drawn as pictures, and these are recognised. */
const PICTURES_EVERY = 20;
/** Of the copies that errors of reading may hide. The generated pages are so short that one error hides most of them. */
const MOST_MISSED = { 'demo documents': 0.5, generated: 0.7, papers: 0.1, 'papers held back': 0.1 };
/** Of photographs of which half can be read. */
const MOST_MISSED_PHOTOGRAPHS = 0.3;

/**
 * Says of documents whose relation is known what the application would say: of samples with fields written by hand, of
 * generated ones with a scanner's errors, and of the corpus' papers beside their copies, the same for somebody else and
 * the next one about the matter, some of them really drawn and recognised.
 */
export async function run(): Promise<BenchResult[]> {
  const extractor = new MetadataExtractionService({ now: () => READ_ON });
  const generated = generatePairs();
  const papers = await readPapers();
  return [
    judgeSamples(),
    ...judgePairs('demo documents', openDemoVault(READ_ON), { documents: [], pairs: pairDemoDocuments() }),
    ...judgePairs('generated', await buildVault(extractor, generated.documents), generated),
    ...judgePapers(await buildVault(extractor, papers.documents), papers),
  ];
}

function judgeSamples(): BenchResult {
  const vault = openSampleVault();
  // A pair is asked about in both directions, because the verdict must not depend on which paper
  // came first. One wrong direction is enough, but the pair counts once.
  const wrong = EXPECTATIONS.filter(([left, right, expected]) => {
    const said = [vault.classify(left, right), vault.classify(right, left)];
    const differing = said.find(({ verdict }) => verdict !== expected);
    if (differing)
      console.log(`  ${left}, ${right}: ${differing.verdict} (${differing.reason}), truly ${expected}`);
    return differing;
  });
  return {
    name: 'wrong verdicts / sample pairs',
    ratio: wrong.length / EXPECTATIONS.length,
    limit: 0,
    note: `${EXPECTATIONS.length} pairs`,
  };
}

/**
 * The documents are what a vault is built from; judging needs them only to measure recall, so a
 * caller may pass none beside a vault that is ready.
 */
interface KnownPairs {
  readonly documents: readonly ReadDocument[];
  readonly pairs: readonly KnownPair[];
}

/**
 * Pairs each document with its own copy and with every document after it, so no two meet twice.
 * Four documents would give 4 copies and 6 pairs of different papers.
 */
function pairDemoDocuments(): KnownPair[] {
  const keys = DEMO_DOCUMENTS.map(({ key }) => key);
  return keys.flatMap((key, place) => [
    { left: idOf(key), right: idOf(key, true), truth: 'copy' as const, media: 'without a text' },
    ...keys.slice(place + 1).map((other) => ({
      left: idOf(key),
      right: idOf(other),
      truth: 'another paper' as const,
      media: 'without a text',
    })),
  ]);
}

/** Families whose members share a surname and an address, an account month after month, and every page scanned twice. */
function generatePairs(): KnownPairs {
  const documents: GeneratedDocument[] = [];
  const pairs: KnownPair[] = [];
  // Handing back the id lets a document be stored and named in a pair in one step.
  const add = (document: GeneratedDocument) => {
    documents.push(document);
    return document.id;
  };
  // The seed fixes the family and all its pages, so every run judges the same documents.
  for (let seed = 1; seed <= FAMILIES; seed++) {
    const family = makeFamily(createRandom(seed), 3);
    for (const template of templateNames) {
      const ids = family.map((subject, place) => {
        // With three members the pages of the first family have seeds 10 to 12 and those of the
        // second 20 to 22, so no two members share one.
        const page = generateDocument({
          template,
          subject,
          seed: seed * 10 + place,
          id: `${template}-${seed}-${place}`,
        });
        const left = add(page);
        // Each page is a copy's original twice, once for each strength of noise. Three members
        // thus give six copies for each template.
        for (const noise of ['light', 'heavy'] as const)
          pairs.push({
            left,
            right: add(rescan(page, { seed, noise })),
            truth: 'copy',
            media: `${noise} noise`,
          });
        return left;
      });
      // Only neighbours are paired: of the ids a, b and c these are a with b, and b with c.
      for (const [left = '', right = ''] of [ids.slice(0, 2), ids.slice(1)])
        pairs.push({ left, right, truth: 'somebody else', media: 'clean' });
    }
    const [head] = family;
    const months = head ? monthlySeries(head, { count: 4, seed }).map(add) : [];
    // The slice leaves out the first month but the counting starts at 0, so months[place] is the
    // month before. Four months give three pairs.
    for (const [place, right] of months.slice(1).entries())
      pairs.push({ left: months[place] ?? '', right, truth: 'next issue', media: 'clean' });
  }
  // A letter that says the same to two people of one name is one text.
  const textOf = new Map(documents.map(({ id, rawText }) => [id, rawText]));
  // Copies stay even when both texts are the same. Any other pair with equal texts is dropped,
  // since no rule could tell the two apart and it would count as a false match.
  return {
    documents,
    pairs: pairs.filter(
      ({ left, right, truth }) => truth === 'copy' || textOf.get(left) !== textOf.get(right),
    ),
  };
}

function judgePapers(vault: MeasuredVault, { documents, pairs }: KnownPairs): BenchResult[] {
  // A pair without the mark counts as not held back.
  const [heldBack, tuned] = [true, false].map((wanted) =>
    pairs.filter(({ isHeldBack = false }) => isHeldBack === wanted),
  ) as [KnownPair[], KnownPair[]];
  // Both parts are judged in the same vault. The documents go with the first call alone, so that
  // recall is not counted twice.
  return [
    ...judgePairs('papers', vault, { documents, pairs: tuned }),
    ...judgePairs('papers held back', vault, { documents: [], pairs: heldBack }),
  ];
}

interface DrawnPaper {
  readonly id: string;
  readonly text: string;
  readonly medium: Medium;
}

/** The two as files of their own, as scans, and one of each. */
function drawNearPairs(drawn: DrawnPaper[], pairs: KnownPair[]): void {
  // Two texts become four files and three comparisons: both digital, both scanned, and the first
  // digital beside the second scanned.
  for (const { name, set, texts } of readNearPairs()) {
    const [one, other] = texts.map((text, place) =>
      (['digital', 'scanned'] as const).map((medium) => {
        const id = `${name} ${place + 1} ${medium}`;
        drawn.push({ id, text, medium });
        return id;
      }),
    ) as [string[], string[]];
    for (const [left = '', right = '', media] of [
      [one[0], other[0], 'digital'],
      [one[1], other[1], 'scanned'],
      [one[0], other[1], 'digital and scanned'],
    ] as const)
      pairs.push({ left, right, truth: 'near paper', media, isHeldBack: set === 'held-out' });
  }
}

/** The corpus as it would be imported, each paper read from a file of its own. */
async function readPapers(): Promise<KnownPairs> {
  const drawn: DrawnPaper[] = [];
  const pairs: KnownPair[] = [];
  drawNearPairs(drawn, pairs);
  const ids: string[] = [];
  for (const [index, paper] of readCorpus().entries()) {
    const versions: readonly (readonly [Truth, string | null])[] = [
      ['copy', paper.text],
      ['somebody else', writeForSomebodyElse(paper, index)],
      ['next issue', writeNextIssue(paper, index)],
    ];
    const left = `${paper.name} digital`;
    // The mark changes with every block of 20 papers: 0 to 19 are not held back, 20 to 39 are, 40
    // to 59 are not. Paper 25 gives 1, which is odd, and is held back.
    const isHeldBack = Math.floor(index / PICTURES_EVERY) % 2 === 1;
    drawn.push({ id: left, text: paper.text, medium: 'digital' });
    // Each paper is also set against the one before it. Its own id is added only afterwards, or it
    // would be paired with itself.
    if (ids.length > 0)
      pairs.push({ left, right: ids.at(-1) ?? '', truth: 'another paper', media: 'digital' });
    ids.push(left);
    // This picks papers 0, 20, 40 and so on, one from each block, so the pictured ones fall in
    // turn to either side of the held-back mark. One that cannot be printed is passed over without
    // a substitute.
    const isPictured = index % PICTURES_EVERY === 0 && isPrintable(paper.text);
    for (const medium of ['digital', 'scanned', 're-saved', 'photographed'] as const)
      for (const [truth, text] of versions) {
        // A digital copy is left out because it would be the left paper once more. The other media
        // are drawn only for pictured papers, and a version without a text is skipped.
        if (!text || (medium === 'digital' ? truth === 'copy' : !isPictured)) continue;
        // With this a pictured paper has at most nine further files: two digital, three scanned,
        // one saved again and three photographed.
        if (medium === 're-saved' && truth !== 'copy') continue;
        const right = `${paper.name} ${truth} ${medium}`;
        drawn.push({ id: right, text, medium });
        pairs.push({ left, right, truth, media: medium, isHeldBack });
        // The file saved again is also compared with the plain scan. That scan is there whenever
        // this one is, as both depend on the same condition.
        if (medium === 're-saved')
          pairs.push({
            left: `${paper.name} copy scanned`,
            right,
            truth,
            media: 're-saved scan',
            isHeldBack,
          });
      }
  }
  return { documents: await readAll(drawn), pairs };
}

async function readAll(drawn: readonly DrawnPaper[]): Promise<ReadDocument[]> {
  const reader = new DocumentProcessingService({ nativeOcrService: new NativeOcrService() });
  const read: ReadDocument[] = [];
  // All workers draw from this one iterator, so each paper is taken once and a worker that is done
  // takes the next one waiting.
  const waiting = drawn.entries();
  const work = async () => {
    for (const [index, { id, text, medium }] of waiting) {
      const { extension, bytes } = await drawDocument(text, medium);
      // What goes on to the vault is the text as it was read, with any errors of recognition, and
      // not the text that was drawn.
      const reading = await reader.process({ extension, plaintext: bytes });
      // Workers finish in any order; writing by index keeps the documents in the order in which
      // they were drawn.
      read[index] = {
        id,
        originalName: `document-${index}${extension}`,
        rawText: reading.rawText,
        textSource: reading.sourceType,
        pageCount: reading.pageCount,
        readerSources: projectReaderSources(reading),
      };
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  return read;
}

/**
 * Classifies the pairs, prints what came out and returns two or three results: false matches,
 * missed copies and, where there are any, missed photographs.
 */
function judgePairs(
  name: keyof typeof MOST_MISSED,
  vault: MeasuredVault,
  { documents, pairs }: KnownPairs,
): BenchResult[] {
  const judged = pairs.map((pair) => ({ ...pair, ...vault.classify(pair.left, pair.right) }));
  printVerdicts(name, judged);
  const recall = [...measureRecall(vault, documents)].map(
    ([key, { found, total }]) => `${key} ${found}/${total}`,
  );
  if (recall.length > 0) console.log(`Found of what they were made from: ${recall.join(', ')}`);

  const copies = judged.filter(({ truth }) => truth === 'copy');
  const photographs = copies.filter(({ media }) => media === 'photographed');
  // This takes in every copy that is not a photograph, so rescans with noise and demo copies
  // without a text are counted here as well.
  const scans = copies.filter((pair) => !photographs.includes(pair));
  const others = judged.filter(({ truth }) => truth !== 'copy');
  // No pair that is not a copy may be called a duplicate. A version is right for the next issue
  // alone: the same paper for somebody else called a version is false.
  const isFalse = ({ truth, verdict }: (typeof judged)[number]) =>
    verdict === 'duplicate' || (verdict === 'version' && truth !== 'next issue');
  // A held-back pair is printed without its ids, so that the output does not show which paper it
  // was.
  for (const { left, right, truth, verdict, reason, isHeldBack } of others.filter(isFalse))
    console.log(
      `  ${isHeldBack ? 'One held back' : `${left}, ${right}`}: ${verdict} (${reason}), truly ${truth}`,
    );
  // A copy is not missed if the application at least asks about it, whatever its verdict.
  const isMissed = ({ verdict, isAsked }: (typeof judged)[number]) => verdict !== 'duplicate' && !isAsked;
  // The divisor is at least 1, so an empty list gives 0 and not NaN.
  const share = (part: readonly unknown[], all: readonly unknown[]) => part.length / Math.max(1, all.length);
  // With 2 of 10 copies missed the ratio is 0.2 and the note begins with 8 of 10.
  const missed = (title: string, of: typeof copies, limit: number): BenchResult => ({
    name: `${name}: ${title} neither found nor asked about / ${title}`,
    ratio: share(of.filter(isMissed), of),
    limit,
    note: `${of.length - of.filter(isMissed).length} of ${of.length}, ${of.filter(({ isAsked }) => isAsked).length} of them asked about`,
  });
  // Photographs get a result only where there are some; otherwise the 0 of an empty list would
  // look like a success.
  return [
    {
      name: `${name}: papers taken for a copy or a version of another / pairs that are none`,
      ratio: share(others.filter(isFalse), others),
      limit: 0,
      note: `${others.length} pairs, ${others.filter(({ isAsked }) => isAsked).length} asked about`,
    },
    missed('copies', scans, MOST_MISSED[name]),
    ...(photographs.length > 0 ? [missed('photographs', photographs, MOST_MISSED_PHOTOGRAPHS)] : []),
  ];
}

function printVerdicts(
  name: string,
  judged: readonly (KnownPair & { readonly verdict: string; readonly isAsked: boolean })[],
): void {
  // The header and the cells are both made from this list, so a column keeps its title when the
  // order changes.
  const verdicts = ['duplicate', 'asked', 'version', 'similar', 'unrelated'];
  const row = (title: string, cells: readonly (string | number)[]) =>
    console.log(title.padEnd(32) + cells.map((cell) => String(cell).padStart(11)).join(''));
  console.log();
  row(name, ['pairs', ...verdicts]);
  // The set keeps the order in which the kinds first appear, and so the order in which the pairs
  // were made.
  for (const kind of new Set(judged.map(({ truth, media }) => `${truth}, ${media}`))) {
    const ofKind = judged.filter(({ truth, media }) => `${truth}, ${media}` === kind);
    // A pair that is asked about counts in that column alone and not under its verdict, so no pair
    // is counted twice in a row.
    row(kind, [
      ofKind.length,
      ...verdicts.map(
        (wanted) => ofKind.filter(({ verdict, isAsked }) => (isAsked ? 'asked' : verdict) === wanted).length,
      ),
    ]);
  }
}
