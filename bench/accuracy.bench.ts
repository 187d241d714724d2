/*
 * Measures how many values are read right, read wrong or left open on the made corpus, and turns
 * the counts into ratios with limits. Documents are first spread over media; each reading is then
 * drawn as a file, processed, extracted and judged against its truth, and the verdicts are tallied
 * into tables and results. Rounds differ in one part at a time: the layout readers, a vision model
 * or a scripted language model. The round with layout readers off is the baseline for the language
 * model, so it has to finish before that comparison starts.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { DocumentProcessingService } from '@korvano/main/services/document-processing-service.ts';
import type { UnifiedMultimodalLlamaService } from '@korvano/main/services/local-models/unified-multimodal-llama-service.ts';
import { MetadataExtractionService } from '@korvano/main/services/metadata-extraction/metadata-extraction-service.ts';
import { NativeOcrService } from '@korvano/main/services/native-ocr/native-ocr-service.ts';
import { QwenVisionOcrService } from '@korvano/main/services/vision-ocr/qwen-vision-ocr-service.ts';
import { projectReaderSources } from '@korvano/shared/metadata/pipeline-contracts.ts';
import { CORPUS_SETS, type MadeDocument, readCorpus } from './accuracy/corpus.ts';
import { drawDocument, isPrintable, type Medium } from './accuracy/draw-document.ts';
import { JUDGED_FIELDS, judgeExtraction, type Outcome, type Verdict } from './accuracy/judge-extraction.ts';
import { startScriptedModel } from './accuracy/scripted-model.ts';
import type { BenchResult } from './bench-result.ts';

/** Wrong is worse than open. */
const MAX_WRONG = 0.02;
/**
 * Share of the open values that may remain once a model helps: of 200 left open without one, at
 * most 180 with it.
 */
const MAX_STILL_OPEN = 0.9;
/** Every so many documents one is scanned, and the one after it photographed. */
const PICTURES_EVERY = 5;
/** The day on which every document is read, so that the tables say the same next year. */
const READ_ON = new Date(2026, 6, 25);

/** One document in one medium. */
interface Reading {
  readonly document: MadeDocument;
  readonly medium: Medium;
}

interface JudgedReading extends Reading {
  /**
   * One document can give several verdicts for the same field, for instance one for each further
   * number, so counts are of values and not of documents.
   */
  readonly verdicts: readonly Verdict[];
}

/**
 * Reads a corpus of made documents as the application does without a model, once with the layout readers and once
 * without, and prints for each field how many values are right, wrong and left open. The photographs are read once more
 * with a vision model that sees no better than the platform's recognition: with it no more may be wrong.
 */
export async function run(): Promise<BenchResult[]> {
  const readings = planReadings(readCorpus());
  const results: BenchResult[] = [await compareWithVision(readings)];
  for (const readsLayout of [false, true]) {
    const judged = await readAll(readings, { readsLayout });
    console.log(`\nLayout readers ${readsLayout ? 'on' : 'off'}`);
    printTable(judged);
    // Only the round with layout readers off serves as baseline, because `readWithModel` leaves
    // them off too; otherwise two things would differ at once.
    if (!readsLayout) results.push(...(await compareWithModel(readings, judged)));
    for (const set of CORPUS_SETS) {
      // Open values and those with nothing to find stay out of the ratio: 98 right and 2 wrong
      // give 0.02, however many are open.
      const { right, wrong } = countOutcomes(
        judged.filter(({ document }) => document.set === set).flatMap(({ verdicts }) => verdicts),
      );
      results.push({
        name: `wrong / accepted values, ${set} documents, layout readers ${readsLayout ? 'on' : 'off'}`,
        ratio: wrong / (right + wrong),
        limit: MAX_WRONG,
      });
    }
  }
  return results;
}

async function compareWithVision(readings: readonly Reading[]): Promise<BenchResult> {
  const photographs = readings.filter(({ medium }) => medium === 'photographed');
  const counts = [];
  // The order matters: the counts are taken apart below as first without, then with the vision
  // model.
  for (const qwenVisionOcrService of [undefined, standInForVision()]) {
    const judged = await readAll(photographs, { qwenVisionOcrService });
    await qwenVisionOcrService?.shutdown();
    counts.push(countOutcomes(judged.flatMap(({ verdicts }) => verdicts)));
  }
  // Drops `nothing` and fixes the order of the members, since `tell` joins them by position as
  // right / wrong / open. One is added to both wrong counts in the ratio so that a baseline of
  // zero can be divided by: 0 against 0 gives 1, and 3 against 2 gives 4 / 3, above the limit.
  const [without, withVision] = counts.map(({ right, wrong, open }) => ({ right, wrong, open }));
  const tell = (count: typeof without) => Object.values(count ?? {}).join(' / ');
  return {
    name: 'wrong values on photographs with a vision model / without one',
    ratio: ((withVision?.wrong ?? 0) + 1) / ((without?.wrong ?? 0) + 1),
    limit: 1,
    note: `right / wrong / open ${tell(withVision)}, without ${tell(without)}`,
  };
}

/**
 * The same documents with a model that is right four times out of five: less stays open, and hardly more is wrong. One
 * that never is right must not be believed.
 */
async function compareWithModel(
  readings: readonly Reading[],
  judgedWithout: readonly JudgedReading[],
): Promise<BenchResult[]> {
  const isDigital = ({ medium }: Reading) => medium === 'digital';
  // Covers the same readings as `usual`, which is what allows the two open counts to be divided by
  // each other.
  const without = countValues(judgedWithout);
  const usual = await readWithModel(readings, 5);
  console.log('\nWith a model that is wrong now and then');
  printTable(usual);
  const { right, wrong, open } = countValues(usual);
  // With 1 for `wrongEvery` no question is left to be answered rightly. Only digital readings are
  // used, so the count without a model is narrowed to them as well.
  const misled = countValues(await readWithModel(readings.filter(isDigital), 1));
  const unmisled = countValues(judgedWithout.filter(isDigital));
  return [
    {
      name: 'values left open with a model / without one',
      ratio: open / without.open,
      limit: MAX_STILL_OPEN,
    },
    { name: 'wrong / accepted values with a model', ratio: wrong / (right + wrong), limit: MAX_WRONG },
    {
      name: 'wrong / accepted values with a model that is always wrong',
      ratio: misled.wrong / (misled.right + misled.wrong),
      limit: MAX_WRONG,
      note: `${misled.wrong} wrong ones, without a model ${unmisled.wrong}`,
    },
  ];
}

async function readWithModel(readings: readonly Reading[], wrongEvery: number): Promise<JudgedReading[]> {
  // The folder holds the scripted model's file and belongs to this call alone, so two rounds never
  // share one.
  const folder = mkdtempSync(join(tmpdir(), 'korvano-accuracy-'));
  const model = startScriptedModel(readCorpus(), join(folder, 'model.json'), wrongEvery);
  try {
    // The `await` is needed: returning the bare promise would run `finally` at once, stopping the
    // model and deleting its file while documents are still being read.
    return await readAll(readings, { model });
  } finally {
    await model.shutdown();
    rmSync(folder, { recursive: true });
  }
}

function countValues(judged: readonly JudgedReading[]): Record<Outcome, number> {
  return countOutcomes(judged.flatMap(({ verdicts }) => verdicts));
}

/** It loads no model, so any file may pass for one. */
function standInForVision(): QwenVisionOcrService {
  // Resolved against the working directory, so the bench has to be started from the folder that
  // contains `main`.
  const program = resolve('main/services/vision-ocr/testing/picture-reader.mjs');
  return new QwenVisionOcrService({
    binaryPath: program,
    modelPath: program,
    mmprojPath: program,
    nativeOcrService: new NativeOcrService(),
    workerEnabled: false,
  });
}

/**
 * The index counts unprintable documents too, and no other takes their place. Twelve printable
 * ones give 18 readings: 12 digital, scans of 0, 5 and 10, and photographs of 1, 6 and 11.
 */
function planReadings(documents: readonly MadeDocument[]): Reading[] {
  return documents.flatMap((document, index) => {
    const readings: Reading[] = [{ document, medium: 'digital' }];
    if (!isPrintable(document.text)) return readings;
    if (index % PICTURES_EVERY === 0) readings.push({ document, medium: 'scanned' });
    if (index % PICTURES_EVERY === 1) readings.push({ document, medium: 'photographed' });
    return readings;
  });
}

async function readAll(
  readings: readonly Reading[],
  {
    readsLayout = false,
    qwenVisionOcrService,
    model,
  }: {
    readsLayout?: boolean;
    qwenVisionOcrService?: QwenVisionOcrService | undefined;
    model?: UnifiedMultimodalLlamaService;
  } = {},
): Promise<JudgedReading[]> {
  const reader = new DocumentProcessingService({
    nativeOcrService: new NativeOcrService(),
    ...(qwenVisionOcrService && { qwenVisionOcrService }),
    ocrFeatureFlags: { layoutAwareExtraction: readsLayout },
  });
  const extractorIn = (computerRegion: string | null) =>
    new MetadataExtractionService({
      now: () => READ_ON,
      computerRegion,
      ...(model && {
        complete: model.createCompletionProvider(),
        modelService: { getConfig: () => ({ activeModelPath: model.modelPath }) },
      }),
    });
  const [anywhere, inUnitedStates] = [extractorIn(null), extractorIn('US')];
  const judged: JudgedReading[] = [];
  // A single iterator shared by all workers. Taking the next entry is synchronous, so no reading
  // is handed out twice, and a worker that gets quick documents simply takes more.
  const waiting = readings.entries();
  const work = async () => {
    for (const [index, reading] of waiting) {
      const { extension, bytes } = await drawDocument(reading.document.text, reading.medium);
      const read = await reader.process({ extension, plaintext: bytes });
      // The mere presence of a `region` key selects the US extractor; its value is not looked at.
      const extractor = reading.document.truth.has('region') ? inUnitedStates : anywhere;
      // Without a model the heuristics are forced. The made-up file name carries only an index, so
      // it cannot give away a title or a type.
      const extraction = await extractor.extract(read.rawText, {
        forceHeuristic: !model,
        originalName: `document-${index}${extension}`,
        readerSources: projectReaderSources(read),
      });
      // Stored by index because workers finish in any order; the result keeps the order of
      // `readings`.
      judged[index] = {
        ...reading,
        verdicts: judgeExtraction(extraction, reading.document.truth, reading.document.text),
      };
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  return judged;
}

function printTable(judged: readonly JudgedReading[]): void {
  const media: readonly Medium[] = ['digital', 'scanned', 'photographed'];
  // Each reading is counted in one set column and again in one medium column, so the columns must
  // not be added up across. Their order has to match the header row below.
  const groups = [
    ...CORPUS_SETS.map((set) => judged.filter(({ document }) => document.set === set)),
    ...media.map((medium) => judged.filter((reading) => reading.medium === medium)),
  ];
  const row = (name: string, cells: readonly string[]) =>
    console.log(`${name.padEnd(16)}${cells.map((cell) => cell.padStart(18)).join('')}`);
  row('right/wrong/open', [...CORPUS_SETS, ...media]);
  row(
    'documents',
    groups.map((group) => String(group.length)),
  );
  for (const field of [...JUDGED_FIELDS, 'All']) {
    const cells = groups.map((group) => {
      const verdicts = group.flatMap((reading) => reading.verdicts);
      const { right, wrong, open } = countOutcomes(
        verdicts.filter((verdict) => field === 'All' || verdict.field === field),
      );
      return `${right} / ${wrong} / ${open}`;
    });
    row(field, cells);
  }
}

/**
 * Starts each outcome at zero, so an empty list gives zeros and not missing members.
 */
function countOutcomes(verdicts: readonly Verdict[]): Record<Outcome, number> {
  const counts = { right: 0, wrong: 0, open: 0, nothing: 0 };
  for (const { outcome } of verdicts) counts[outcome]++;
  return counts;
}
