import { spawn } from 'node:child_process';
import type { NativeOcrFragment, NativeOcrPage } from '@korvano/shared/metadata/records/reader-result.ts';
import { TESSERACT_PATHS } from '../../../config/system-tools.ts';
import { roundTo } from '../../../domain/ocr/round-to.ts';
import { isExecutableFile } from '../helper-files.ts';
import { MISSING_TESSERACT } from './helper-arguments.ts';
import { type Picture, toPgm, turnPicture } from './picture.ts';
import { turnUpright } from './turn-upright.ts';

/** Every page is read on one core; pages are read side by side. */
const ENVIRONMENT = { PATH: '/usr/bin:/bin', LANG: 'C.UTF-8', OMP_THREAD_LIMIT: '1' };
/** Reading in many languages at once is slow and mixes them up. */
const FEW_LANGUAGES = 3;

/** Words of pages that were read the wrong way up are far less sure. */
const SURE = 0.7;
/** With fewer words, Tesseract does not find out which way up a page lies. */
const FEW_WORDS = 60;

const AS_IT_LIES = '3';
const WITH_A_LOOK_AT_THE_ORIENTATION = '1';

/** Reads one picture, whichever way up it lies. Ends at once when aborted. */
export async function recognizePicture(
  picture: Picture,
  pageNumber: number,
  languages: string,
  signal?: AbortSignal,
): Promise<NativeOcrPage> {
  const read = async (turned: Picture, layoutAnalysis: string) => {
    const resolution = turned.dotsPerInch ? ['--dpi', String(turned.dotsPerInch)] : [];
    const args = ['stdin', 'stdout', '-l', languages, ...resolution, '--psm', layoutAnalysis, 'tsv'];
    return parseTsv(await runTesseract(args, toPgm(turned), signal), pageNumber);
  };
  let best = await read(picture, AS_IT_LIES);
  const keepBetter = (page: NativeOcrPage) => {
    if (countSureWords(page) > countSureWords(best)) best = page;
  };
  if (best.confidence < SURE) keepBetter(await read(picture, WITH_A_LOOK_AT_THE_ORIENTATION));
  for (const degrees of [180, 90, 270]) {
    const isSettled = best.confidence >= SURE || best.fragments.length >= FEW_WORDS;
    if (isSettled || best.fragments.length === 0) break;
    keepBetter(await read(await turnPicture(picture, degrees), AS_IT_LIES));
  }
  return best;
}

const countSureWords = ({ fragments }: NativeOcrPage) =>
  fragments.filter(({ confidence = 0 }) => confidence >= SURE).length;

/** The languages to read: all installed ones, or the person's own and English where there are many. */
export async function chooseLanguages(): Promise<string> {
  const listed = (await runTesseract(['--list-langs'])).split('\n').slice(1);
  const installed = listed.map((line) => line.trim()).filter((name) => name !== '' && name !== 'osd');
  if (installed.length === 0)
    throw new Error('The package tesseract-ocr-eng is missing. Tesseract has no language to read.');
  const { LANGUAGE, LC_ALL, LC_MESSAGES, LANG } = process.env;
  const spoken = new Set(
    ['en', ...[LANGUAGE, LC_ALL, LC_MESSAGES, LANG].join(':').split(':')].map((name) => name.slice(0, 2)),
  );
  const chosen = installed.filter((name) => installed.length <= FEW_LANGUAGES || spoken.has(shortName(name)));
  return (chosen.length > 0 ? chosen : installed.slice(0, 1)).join('+');
}

/** `deu` is `de`; a name such as `chi_sim` goes by its first part. */
function shortName(name: string): string {
  try {
    return Intl.getCanonicalLocales(name.split('_')[0])[0] ?? name;
  } catch {
    return name;
  }
}

async function runTesseract(
  args: readonly string[],
  input: Uint8Array = new Uint8Array(),
  signal?: AbortSignal,
): Promise<string> {
  const program = TESSERACT_PATHS.find(isExecutableFile);
  if (!program) throw new Error(MISSING_TESSERACT);
  const tesseract = spawn(program, args, { env: ENVIRONMENT, signal, killSignal: 'SIGKILL' });
  const output: Buffer[] = [];
  const messages: Buffer[] = [];
  tesseract.stdout.on('data', (part: Buffer) => output.push(part));
  tesseract.stderr.on('data', (part: Buffer) => messages.push(part));
  // It may end before it has read everything; how it ended tells why.
  tesseract.stdin.on('error', () => {}).end(input);
  const status = await new Promise<number | null>((resolve, reject) =>
    tesseract.on('error', reject).on('close', resolve),
  );
  if (status !== 0)
    throw new Error(
      Buffer.concat(messages).toString().trim() || `Tesseract ended with status ${status ?? 'unknown'}.`,
    );
  return Buffer.concat(output).toString();
}

/** Columns of the table that Tesseract prints: one row for each page, block, paragraph, line and word. */
const LEVEL = 0;
const PARAGRAPH = 3;
const LINE = 4;
const PLACE = 6;
const CONFIDENCE = 10;
const TEXT = 11;
const PAGE_LEVEL = '1';
const WORD_LEVEL = '5';

/** The page that the table describes, with one fragment for each word. */
export function parseTsv(table: string, pageNumber: number): NativeOcrPage {
  const lines: NativeOcrFragment[][] = [];
  let text = '';
  let [pageWidth, pageHeight] = [1, 1];
  let previous = { paragraph: '', line: '' };
  for (const row of table.split('\n')) {
    const columns = row.split('\t');
    const [x = 0, y = 0, width = 0, height = 0] = columns.slice(PLACE, CONFIDENCE).map(Number);
    if (columns[LEVEL] === PAGE_LEVEL) [pageWidth, pageHeight] = [width, height];
    const word = columns.slice(TEXT).join(' ').trim();
    const confidence = Number(columns[CONFIDENCE]);
    if (columns[LEVEL] !== WORD_LEVEL || word === '' || !(confidence >= 0)) continue;

    const paragraph = columns.slice(1, PARAGRAPH + 1).join('.');
    const line = `${paragraph}.${columns[LINE]}`;
    if (text !== '') text += line === previous.line ? ' ' : paragraph === previous.paragraph ? '\n' : '\n\n';
    text += word;
    if (line !== previous.line) lines.push([]);
    previous = { paragraph, line };
    const boundingBox = {
      x: x / pageWidth,
      y: y / pageHeight,
      width: width / pageWidth,
      height: height / pageHeight,
    };
    lines.at(-1)?.push({ text: word, boundingBox, confidence: roundTo(confidence / 100, 3) });
  }
  const fragments = turnUpright(lines);
  return { pageNumber, text, confidence: averageConfidence(fragments), fragments };
}

export function averageConfidence(fragments: readonly NativeOcrFragment[]): number {
  const sum = fragments.reduce((total, fragment) => total + (fragment.confidence ?? 0), 0);
  return fragments.length === 0 ? 0 : roundTo(sum / fragments.length, 3);
}
