import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { chmod, mkdir, mkdtemp, readdir, rm, utimes, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { setImmediate as nextTurn } from 'node:timers/promises';
import { deflateSync } from 'node:zlib';
import {
  concatTransformationMatrix,
  drawObject,
  PDFDocument,
  PDFName,
  PDFRawStream,
  popGraphicsState,
  pushGraphicsState,
} from '@cantoo/pdf-lib';
import { afterEach, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { classifyPdfPages } from '../document-parsing/pdf/page-kinds.ts';
import {
  makeLines,
  makePdf,
  makeScanPdf,
  scanPicture,
  textPage,
} from '../document-parsing/testing/make-documents.ts';
import { NativeOcrService } from './native-ocr-service.ts';
import type { RunTool, ToolRun } from './run-tool.ts';

let folder: string;
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'native-ocr-'));
});
afterEach(() => rm(folder, { recursive: true, force: true }));

const input = { extension: 'PNG', buffer: new Uint8Array([1]) };
const answer = (status: number | null, stdout = ''): ToolRun => ({ status, stdout, stderr: '' });

async function writeProgram(name: string, script: string): Promise<string> {
  const path = join(folder, name);
  await mkdir(dirname(path), { recursive: true });
  await writeFile(path, `#!/bin/sh\n${script}\n`);
  await chmod(path, 0o755);
  return path;
}

/** Of every program that runs on this computer. */
const commandLines = () =>
  readdirSync('/proc').flatMap((id) => {
    try {
      return /^\d+$/.test(id) ? [readFileSync(`/proc/${id}/cmdline`, 'utf8')] : [];
    } catch {
      return []; // It has ended meanwhile.
    }
  });

/** A service whose macOS helper is a script. */
const withHelper = async (script: string, timeoutMs = 10_000) =>
  new NativeOcrService({
    platform: 'darwin',
    helperPath: await writeProgram('helper', script),
    tempDir: join(folder, 'inputs'),
    timeoutMs,
  });

describe('a helper’s answer', () => {
  it('is taken into the form that every reader knows', async () => {
    const service = await withHelper(
      `printf '{"rawText":" Hello ","confidence":1.7,"warnings":["","Faint"],"pages":[{"pageNumber":1,"text":"%s"}]}' "$#"`,
    );
    expect(await service.recognize(input)).toEqual({
      rawText: 'Hello',
      pageCount: 1,
      confidence: 1,
      sourceType: 'native_ocr_image',
      provider: 'macos_vision',
      pages: [{ pageNumber: 1, text: '1' }],
      warnings: ['Faint'],
    });
    expect(await readdir(join(folder, 'inputs'))).toEqual([]);
  });

  it('may be empty', async () => {
    expect(await (await withHelper('exit 0')).recognize(input)).toMatchObject({
      rawText: '',
      confidence: 0,
      pages: [],
    });
  });

  it('is given the password in its environment alone', async () => {
    const service = await withHelper(`printf '{"rawText":"%s %s"}' "$KORVANO_DOCUMENT_PASSWORD" "$#"`);
    expect(await service.recognize({ ...input, documentPassword: 'secret' })).toMatchObject({
      rawText: 'secret 1',
    });
  });

  it.each([
    ['echo broken >&2; exit 3', 'native_ocr_failed', 'broken'],
    ['exit 3', 'native_ocr_failed', 'Native OCR exited with code 3.'],
    [`echo '{"ok":true}'; exit 3`, 'native_ocr_failed', 'Native OCR exited with code 3.'],
    [
      `echo '{"ok":false,"error":"document_password_required"}'`,
      'document_password_required',
      'password protected',
    ],
    [
      'echo "Account of Anna Berg"; exit 1',
      'native_ocr_invalid_output',
      'Native OCR returned invalid output.',
    ],
    ['echo null', 'native_ocr_invalid_output', 'Native OCR returned invalid output.'],
    // One that a signal ended after its answer is judged by what it said; another needed more memory than it may take.
    [`echo '{"ok":false,"error":"No such page."}'; kill -9 $$`, 'native_ocr_failed', 'No such page.'],
    [`echo '{"ok":false,"error":"Out of memory"}'; kill -9 $$`, 'document_too_demanding', 'Out of memory'],
    [`printf '{"ok":false,"err'; kill -9 $$`, 'document_too_demanding', 'Native OCR exited'],
    ['kill -9 $$', 'document_too_demanding', 'Native OCR exited'],
  ])('of `%s` fails', async (script, code, message) => {
    const failure = await (await withHelper(script)).recognize(input).catch((error: unknown) => error);
    expect(failure).toMatchObject({ code, message: expect.stringContaining(message) as string });
    expect(JSON.stringify(failure)).not.toContain('Anna Berg');
  });

  it('is not waited for longer than allowed, and what the helper started ends too', async () => {
    const service = await withHelper(`sh -c 'sleep 30; : ${folder}' & sleep 30`, 500);
    await expect(service.recognize(input)).rejects.toMatchObject({
      code: 'native_ocr_timeout',
      message: 'Native OCR timed out after 500ms.',
    });
    await vi.waitFor(() => expect(commandLines().filter((line) => line.includes(folder))).toEqual([]), {
      timeout: 10_000,
    });
    expect(await readdir(join(folder, 'inputs'))).toEqual([]);
  });

  it('counts when it came in time, however long its program takes to end', async () => {
    const service = await withHelper(
      `printf '{"ok":true,"rawText":"Hello"}'; mkdir ${folder}/told; sleep 30`,
    );
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    onTestFinished(() => void vi.useRealTimers());
    const recognized = service.recognize(input);
    await expect.poll(() => existsSync(join(folder, 'told'))).toBe(true);
    // What it has told is read in this turn at the latest.
    await nextTurn();
    vi.runAllTimers();
    expect(await recognized).toMatchObject({ rawText: 'Hello' });
  });

  it('counts only pages that were written', async () => {
    const page = join(folder, 'page');
    await writeFile(page, 'x');
    const pages = [2, 1, 0].map((pageNumber) => ({ pageNumber, path: page }));
    const service = await withHelper(
      `echo '${JSON.stringify({ pageCount: 9, pages: [...pages, { pageNumber: 3, path: '/none' }] })}'`,
    );
    const rendered = await service.renderPdfPages({ inputPath: 'in.pdf', outputDir: join(folder, 'out') });
    expect([rendered.pageCount, rendered.pages.map((entry) => entry.pageNumber)]).toEqual([9, [1, 2]]);
  });
});

it.each([
  [{}, { ...input, extension: 'gif' }, 'native_ocr_unsupported_format'],
  [{}, { ...input, buffer: new Uint8Array() }, 'native_ocr_invalid_input'],
  [{ platform: 'freebsd' } as const, input, 'native_ocr_unsupported_platform'],
])('input that no helper could read is refused', async (options, request, code) => {
  await expect(new NativeOcrService(options).recognize(request)).rejects.toMatchObject({ code });
});

describe('on macOS', () => {
  const create = (tools: RunTool, developerBuild = true) =>
    new NativeOcrService(
      {
        platform: 'darwin',
        processResourcesPath: join(folder, 'none'),
        cacheDir: join(folder, 'cache'),
        cwd: folder,
        tempDir: join(folder, 'inputs'),
        developerBuild,
      },
      tools,
    );
  const helper = () => join(folder, 'cache/darwin/korvano-vision-ocr');
  /** The developer tools of a Mac: they find a compiler, and it writes the program. */
  const developerTools: RunTool = async (command, args) => {
    if (command === '/usr/bin/xcrun') return answer(0, '/tools/swiftc\n');
    await writeFile(args.at(-1) ?? '', `#!/bin/sh\necho '{"rawText":"built"}'\n`);
    return answer(0);
  };

  it('a developer build makes the helper when there is none, and again when its source is newer', async () => {
    const source = await writeProgram('native/recognition/korvano-vision-ocr.swift', '');
    const service = create(developerTools);
    expect(await service.getReadiness()).toMatchObject({ ready: true, buildRequired: true });
    expect(await service.recognize(input)).toMatchObject({ rawText: 'built' });
    expect(await service.getReadiness()).toMatchObject({ ready: true, helperPath: helper() });
    await utimes(source, new Date(), new Date(Date.now() + 60_000));
    expect(await service.getReadiness()).toMatchObject({ buildRequired: true });
  });

  it('of a PDF only the wanted pages are read, each from its picture, and nothing of them is left', async () => {
    const service = await withHelper(
      `if [ "$1" = --render-pages ]; then
  for page in 2 9; do echo "$5 $page" > "$3/$page.png"; done
  echo "{\\"pageCount\\":9,\\"pages\\":[{\\"pageNumber\\":2,\\"path\\":\\"$3/2.png\\"},{\\"pageNumber\\":9,\\"path\\":\\"$3/9.png\\"}]}"
else
  text=$(cat "$1")
  [ "$text" = "pages:2,9 9" ] && exit 3
  echo "{\\"pages\\":[{\\"pageNumber\\":1,\\"text\\":\\"$text\\",\\"confidence\\":1}]}"
fi`,
    );
    const request = { extension: 'pdf', buffer: new Uint8Array([1]), pageNumbers: [2, 9] };
    expect(await service.recognize(request)).toMatchObject({
      pageCount: 9,
      provider: 'macos_vision',
      pages: [{ pageNumber: 2, text: 'pages:2,9 2' }],
    });
    expect(await readdir(join(folder, 'inputs'))).toEqual([]);
  });

  it('a released build starts nothing from the working folder, and never asks for developer tools', async () => {
    await writeProgram('resources/native-ocr/darwin/korvano-vision-ocr', 'echo {}');
    await writeProgram('native/recognition/korvano-vision-ocr.swift', '');
    const service = create(() => Promise.reject(new Error('A program was started.')), false);
    expect(await service.getReadiness()).toMatchObject({ ready: false, supported: true });
    await expect(service.recognize(input)).rejects.toMatchObject({
      code: 'native_ocr_helper_build_unavailable',
    });
  });
});

describe('on Windows', () => {
  const create = (tools: RunTool, helperPath = '') =>
    new NativeOcrService(
      {
        platform: 'win32',
        processResourcesPath: join(folder, 'none'),
        cacheDir: join(folder, 'cache'),
        tempDir: join(folder, 'inputs'),
        developerBuild: true,
        helperPath,
      },
      tools,
    );

  it('the script is run by the first PowerShell that answers', async () => {
    const powershell = await writeProgram('powershell', `printf '{"rawText":"%s"}' "$*"`);
    process.env['KORVANO_POWERSHELL_PATH'] = powershell;
    try {
      const service = create((command) => Promise.resolve(answer(command === powershell ? 0 : null)));
      const { rawText, provider } = await service.recognize(input);
      const script = join(folder, 'cache/win32/korvano-windows-ocr.ps1');
      expect(rawText).toContain(
        `-NoProfile -NonInteractive -ExecutionPolicy Bypass -File ${script} ${folder}`,
      );
      expect([provider, readFileSync(script, 'utf8')]).toEqual([
        'windows_media_ocr',
        readFileSync('native/recognition/korvano-windows-ocr.ps1', 'utf8'),
      ]);
    } finally {
      delete process.env['KORVANO_POWERSHELL_PATH'];
    }
  });

  it('a released build runs the script of its own folder, and none of the working folder', async () => {
    const options = {
      platform: 'win32',
      processResourcesPath: join(folder, 'application'),
      cwd: folder,
      cacheDir: join(folder, 'cache'),
      developerBuild: false,
    } as const;
    const readiness = () => new NativeOcrService(options, async () => answer(0)).getReadiness();
    await writeProgram('native/recognition/korvano-windows-ocr.ps1', '');
    await writeProgram('resources/native-ocr/win32/korvano-windows-ocr.ps1', '');
    expect(await readiness()).toMatchObject({ ready: false });
    const own = await writeProgram('application/native-ocr/win32/korvano-windows-ocr.ps1', '');
    expect(await readiness()).toMatchObject({ ready: true, helperPath: own });
  });

  it('says what is missing', async () => {
    const service = create(() => Promise.resolve(answer(null)), await writeProgram('helper.ps1', ''));
    expect(await service.getReadiness()).toMatchObject({
      ready: false,
      startupIssue: 'PowerShell is required to run the Windows OCR helper.',
    });
    await expect(service.renderPdfPages({ inputPath: 'a', outputDir: folder })).rejects.toMatchObject({
      code: 'native_ocr_powershell_missing',
      message: 'PowerShell is required to render PDF pages on Windows.',
    });
  });
});

describe('on Linux', () => {
  const makeScan = async (pageCount: number) => {
    const service = new NativeOcrService({ platform: 'linux' });
    const inputPath = join(folder, 'pages.pdf');
    await writeFile(
      inputPath,
      await makePdf([textPage(makeLines(1, 5)), ...Array.from({ length: 4 }, () => [])]),
    );
    const all = await service.renderPdfPages({ inputPath, outputDir: join(folder, 'all') });
    const ends = await service.renderPdfPages({
      inputPath,
      outputDir: join(folder, 'ends'),
      maxPages: 3,
      pageSelection: 'first-last:2:1',
    });
    expect([all, ends].map(({ pages }) => pages.map((page) => page.pageNumber))).toEqual([
      [1, 2, 3, 4, 5],
      [1, 2, 5],
    ]);
    const picture = await scanPicture(readFileSync(all.pages[0]!.path), {});
    return makeScanPdf(Array.from({ length: pageCount }, () => picture));
  };

  it('a page whose picture would take too much memory is no blank one', async () => {
    const document = await PDFDocument.load(await makePdf([textPage(makeLines(1))]));
    const { context } = document;
    const picture = context.obj({ Type: 'XObject', Subtype: 'Image', Width: 10_000, Height: 8000 });
    for (const [name, value] of Object.entries({ ColorSpace: 'DeviceGray', Filter: 'FlateDecode' }))
      picture.set(PDFName.of(name), PDFName.of(value));
    picture.set(PDFName.of('BitsPerComponent'), context.obj(1));
    const page = document.getPage(0);
    const packed = deflateSync(Buffer.alloc(10_000_000, 255));
    page.node.setXObject(PDFName.of('Im0'), context.register(PDFRawStream.of(picture, packed)));
    page.pushOperators(
      pushGraphicsState(),
      concatTransformationMatrix(595, 0, 0, 842, 0, 0),
      drawObject('Im0'),
      popGraphicsState(),
    );
    const buffer = await document.save();
    const { pages } = await classifyPdfPages(buffer);
    expect(pages[0]?.kind).toBe('scanned_with_text_layer');
    const service = new NativeOcrService({ tempDir: join(folder, 'inputs') });
    await expect(service.recognize({ extension: 'pdf', buffer })).rejects.toThrow('too large to be read');
  });

  it('a long scan gives the pages that were finished in time', async () => {
    const input = { extension: 'pdf', buffer: await makeScan(500) };
    const tempDir = join(folder, 'inputs');
    const start = performance.now();
    const [page] = (await new NativeOcrService({ tempDir }).recognize({ ...input, pageNumbers: [42] })).pages;
    // Enough for the first pages, however busy the computer is.
    const timeoutMs = 8 * (performance.now() - start);
    const { pages, pageCount } = await new NativeOcrService({ tempDir, timeoutMs }).recognize(input);
    expect(pageCount).toBe(500);
    expect(pages.length).toBeGreaterThan(0);
    expect(pages.length).toBeLessThan(500);
    expect(page).toMatchObject({ pageNumber: 42, text: pages[0]?.text });
  });
});
