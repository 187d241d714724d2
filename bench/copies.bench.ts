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
import {
  buildVault,
  type MeasuredVault,
  measureRecall,
  type ReadDocument,
} from './duplicate-detection/pipeline.ts';

/** What two documents truly are to each other. */
type Truth = 'copy' | 'somebody else' | 'next issue' | 'another paper';

interface KnownPair {
  readonly left: string;
  readonly right: string;
  readonly truth: Truth;
  /** How the two came into the vault. */
  readonly media: string;
}

/** The day on which every document is read, so that the tables say the same next year. */
const READ_ON = new Date(2026, 6, 25);
const FAMILIES = 12;
/** Every so many papers one is also drawn as pictures, and these are recognised. */
const PICTURES_EVERY = 20;
/** Of the copies that errors of reading may hide. The generated pages are so short that one error hides most of them. */
const MOST_MISSED = { 'demo documents': 0.5, generated: 0.7, papers: 0.2 };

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
    ...judgePairs('papers', await buildVault(extractor, papers.documents), papers),
  ];
}

function judgeSamples(): BenchResult {
  const vault = openSampleVault();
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

interface KnownPairs {
  readonly documents: readonly ReadDocument[];
  readonly pairs: readonly KnownPair[];
}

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
  const add = (document: GeneratedDocument) => {
    documents.push(document);
    return document.id;
  };
  for (let seed = 1; seed <= FAMILIES; seed++) {
    const family = makeFamily(createRandom(seed), 3);
    for (const template of templateNames) {
      const ids = family.map((subject, place) => {
        const page = generateDocument({
          template,
          subject,
          seed: seed * 10 + place,
          id: `${template}-${seed}-${place}`,
        });
        const left = add(page);
        for (const noise of ['light', 'heavy'] as const)
          pairs.push({
            left,
            right: add(rescan(page, { seed, noise })),
            truth: 'copy',
            media: `${noise} noise`,
          });
        return left;
      });
      for (const [left = '', right = ''] of [ids.slice(0, 2), ids.slice(1)])
        pairs.push({ left, right, truth: 'somebody else', media: 'clean' });
    }
    const [head] = family;
    const months = head ? monthlySeries(head, { count: 4, seed }).map(add) : [];
    for (const [place, right] of months.slice(1).entries())
      pairs.push({ left: months[place] ?? '', right, truth: 'next issue', media: 'clean' });
  }
  return { documents, pairs };
}

/** The corpus as it would be imported, each paper read from a file of its own. */
async function readPapers(): Promise<KnownPairs> {
  const drawn: { readonly id: string; readonly text: string; readonly medium: Medium }[] = [];
  const pairs: KnownPair[] = [];
  const ids: string[] = [];
  for (const [index, paper] of readCorpus().entries()) {
    const versions: readonly (readonly [Truth, string | null])[] = [
      ['copy', paper.text],
      ['somebody else', writeForSomebodyElse(paper, index)],
      ['next issue', writeNextIssue(paper, index)],
    ];
    const left = `${paper.name} digital`;
    drawn.push({ id: left, text: paper.text, medium: 'digital' });
    if (ids.length > 0)
      pairs.push({ left, right: ids.at(-1) ?? '', truth: 'another paper', media: 'digital' });
    ids.push(left);
    const isPictured = index % PICTURES_EVERY === 0 && isPrintable(paper.text);
    for (const medium of ['digital', 'scanned', 'photographed'] as const)
      for (const [truth, text] of versions) {
        if (!text || (medium === 'digital' ? truth === 'copy' : !isPictured)) continue;
        const right = `${paper.name} ${truth} ${medium}`;
        drawn.push({ id: right, text, medium });
        pairs.push({ left, right, truth, media: medium });
      }
  }
  return { documents: await readAll(drawn), pairs };
}

async function readAll(
  drawn: readonly { readonly id: string; readonly text: string; readonly medium: Medium }[],
): Promise<ReadDocument[]> {
  const reader = new DocumentProcessingService({ nativeOcrService: new NativeOcrService() });
  const read: ReadDocument[] = [];
  const waiting = drawn.entries();
  const work = async () => {
    for (const [index, { id, text, medium }] of waiting) {
      const { extension, bytes } = await drawDocument(text, medium);
      const reading = await reader.process({ extension, plaintext: bytes });
      read[index] = {
        id,
        originalName: `document-${index}${extension}`,
        rawText: reading.rawText,
        readerSources: projectReaderSources(reading),
      };
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  return read;
}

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
  const others = judged.filter(({ truth }) => truth !== 'copy');
  const isFalse = ({ truth, verdict }: (typeof judged)[number]) =>
    verdict === 'duplicate' || (verdict === 'version' && truth !== 'next issue');
  for (const { left, right, truth, verdict, reason } of others.filter(isFalse))
    console.log(`  ${left}, ${right}: ${verdict} (${reason}), truly ${truth}`);
  const missed = copies.filter(({ verdict }) => verdict !== 'duplicate').length;
  return [
    {
      name: `${name}: papers taken for a copy or a version of another / pairs that are none`,
      ratio: others.filter(isFalse).length / others.length,
      limit: 0,
      note: `${others.length} pairs`,
    },
    {
      name: `${name}: copies not recognised / copies`,
      ratio: missed / copies.length,
      limit: MOST_MISSED[name],
      note: `${copies.length - missed} of ${copies.length} recognised`,
    },
  ];
}

function printVerdicts(name: string, judged: readonly (KnownPair & { readonly verdict: string })[]): void {
  const verdicts = ['duplicate', 'version', 'similar', 'unrelated'];
  const row = (title: string, cells: readonly (string | number)[]) =>
    console.log(title.padEnd(32) + cells.map((cell) => String(cell).padStart(11)).join(''));
  console.log();
  row(name, ['pairs', ...verdicts]);
  for (const kind of new Set(judged.map(({ truth, media }) => `${truth}, ${media}`))) {
    const ofKind = judged.filter(({ truth, media }) => `${truth}, ${media}` === kind);
    row(kind, [
      ofKind.length,
      ...verdicts.map((wanted) => ofKind.filter(({ verdict }) => verdict === wanted).length),
    ]);
  }
}
