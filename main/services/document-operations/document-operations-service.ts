import { rm } from 'node:fs/promises';
import type {
  InspectedInput,
  PagePreviews,
  PickedFile,
  ToolCatalog,
  ToolInput,
  ToolPreview,
  ToolResult,
  ToolRunRequest,
  ToolValues,
} from '@korvano/shared/bridge/document-ops.ts';
import { MOST_FILES, tooManyFiles } from '@korvano/shared/document-ops/limits.ts';
import { getRecipe, getTool, listFamilies, listRecipes } from '@korvano/shared/document-ops/tool-catalog.ts';
import { extensionOf, isPhoto, opsError, type ToolFile } from '@korvano/shared/document-ops/tool-file.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { AuthService } from '../auth/auth-service.ts';
import type { NativeOcrSettings } from '../native-ocr/native-ocr-options.ts';
import type { VaultService } from '../vault/vault-service.ts';
import { continuedResult, type HeldResult, holdResult, improvedDocument } from './held-result.ts';
import { ENLARGED, type PageRequest, PageViews, toDataUrl } from './page-views.ts';
import { PickedFiles } from './picked-files.ts';
import {
  type InputSources,
  loadInputs,
  measureDocument,
  resultExpired,
  stateOf,
  wipe,
} from './tool-inputs.ts';
import { cancelledError, ToolProcesses } from './tool-processes.ts';
import { makeFolder, type WrittenFiles, withPrivateFiles, writeInto, writeOutputs } from './written-files.ts';

const CAPABILITIES = ['rasterize', 'imageCodec', 'recognizeText'] as const;

export interface DocumentOperationsOptions {
  readonly authService: Pick<AuthService, 'getVaultKeyOrThrow' | 'watchSession' | 'onLock'>;
  readonly documentStoreService: Pick<DocumentStoreService, 'getDocument' | 'logAuditEvent'>;
  readonly vaultService: Pick<
    VaultService,
    'loadPlaintextForProcessing' | 'replaceDocument' | 'importService'
  >;
  readonly nativeOcr: NativeOcrSettings;
  /** In memory, and gone with the run. */
  readonly privateFolder: string;
}

/** What lasts as long as the Tools screen is open. */
interface Visit {
  /** Aborted when it ends, which ends everything that works for it. */
  readonly ending: AbortController;
  readonly pickedFiles: PickedFiles;
  readonly pageViews: PageViews;
  result?: HeldResult;
  /** What that was made from, when another tool had made it: the person may change their mind about what came after. */
  source?: HeldResult | undefined;
  run?: AbortController;
  sharedFolder?: string;
}

/**
 * The tools' way to files. The page names an input by a document's id or by a token for a file that the person chose, and
 * never a path; a result goes only where a dialog of the computer says. No input is ever changed. With the end of the visit,
 * also by a lock, all work ends and everything readable is forgotten.
 */
export class DocumentOperationsService {
  readonly #options: DocumentOperationsOptions;
  readonly #processes: ToolProcesses;
  /** Results that are on their way into the vault. */
  readonly #handedOver = new Set<readonly ToolFile[]>();
  #visit: Visit;

  constructor(options: DocumentOperationsOptions) {
    this.#options = options;
    this.#processes = new ToolProcesses(options.nativeOcr);
    this.#visit = this.#beginVisit();
    options.authService.onLock(() => void this.forgetInputs());
  }

  getCatalog(): Omit<ToolCatalog, 'canShare'> {
    return {
      families: listFamilies('desktop', CAPABILITIES),
      recipes: listRecipes('desktop', CAPABILITIES),
    };
  }

  /** For paths that a dialog or a drop gave. */
  registerPickedFiles(paths: readonly string[]): PickedFile[] {
    return this.#visit.pickedFiles.register(paths);
  }

  /** Whether a file needs a password, how many pages it has and what else; never fails for an unreadable one. */
  async inspectInput(reference: ToolInput): Promise<InspectedInput> {
    const { ending } = this.#enter();
    const state = await stateOf(this.#sources(), reference);
    return this.#withInputs([reference], async ([file]) => {
      const { name, bytes } = file as ToolFile;
      const facts = { name, extension: `.${extensionOf(name)}`, sizeBytes: bytes.length, state };
      const sound = { ...facts, needsPassword: false, pageCount: 0, readable: true };
      if (extensionOf(name) !== 'pdf' && !isPhoto({ name })) return sound;
      try {
        const { value } = await this.#processes.run(
          'describe',
          { password: '' },
          [file as ToolFile],
          ending.signal,
        );
        return { ...sound, ...value };
      } catch (error) {
        if (ending.signal.aborted) throw error;
        const needsPassword = (error as { code?: unknown }).code === 'document_ops_password_required';
        return { ...sound, needsPassword, readable: needsPassword };
      }
    });
  }

  /** Runs a tool, a recipe or steps, and holds the result. A run that is asked for later ends the one under way. */
  async run(request: ToolRunRequest): Promise<ToolResult> {
    this.cancel();
    const visit = this.#enter();
    const stopping = new AbortController();
    visit.run = stopping;
    const { kind, id = '', steps = [], inputs, params } = request;
    const entry = kind === 'recipe' ? getRecipe(id) : getTool(id);
    if (kind !== 'pipeline' && !entry) throw opsError('unknown_tool', 'That tool is not available here.');
    if (inputs.length > MOST_FILES) throw tooManyFiles();
    if (inputs.length === 0)
      throw opsError('missing_input', entry ? `Add a file for ${entry.label}.` : 'Add a file.');
    const continued = continuedResult(inputs, (resultId) => this.#held(resultId));
    const signal = AbortSignal.any([visit.ending.signal, stopping.signal]);
    this.#processes.prepare();
    return this.#withInputs(inputs, async (files) => {
      const work = { kind, id, steps, options: params };
      const { value: report, files: outputs } = await this.#processes.run('run', work, files, signal);
      if (signal.aborted) throw cancelledError();
      this.#options.authService.getVaultKeyOrThrow();
      const result = holdResult({ request, inputs: files, outputs, report, continued });
      this.#hold(visit, result, continued);
      return {
        resultId: result.id,
        canReplace: result.replaceDocumentId !== null,
        outputs: outputs.map(({ name, bytes }) => ({ name, sizeBytes: bytes.length })),
        inputBytes: files.reduce((sum, { bytes }) => sum + bytes.length, 0),
        report,
      };
    });
  }

  /** Whether the PDF that such a run makes may take the place of the document that it comes from. */
  mayReplace(request: ToolRunRequest): boolean {
    const { documentStoreService: store } = this.#options;
    this.#enter();
    const [input] = request.inputs;
    if (!input || 'token' in input) return false;
    const continued = continuedResult(request.inputs, (resultId) => this.#held(resultId));
    const name =
      'documentId' in input ? measureDocument(store, input.documentId).name : continued?.outputs[0]?.name;
    return improvedDocument(request, continued, name, [{ name: 'made.pdf' }]) !== null;
  }

  /** Ends the run under way. */
  cancel(): void {
    this.#visit.run?.abort();
  }

  describeResult(resultId: string): { readonly count: number; readonly firstName: string } {
    const { outputs } = this.#held(resultId);
    return { count: outputs.length, firstName: outputs[0]?.name ?? '' };
  }

  /** To a file, or to a folder for several files, that a dialog has just returned. */
  async saveResult(
    resultId: string,
    destination: string,
  ): Promise<WrittenFiles & { readonly replacedTokens: readonly string[] }> {
    const { outputs } = this.#held(resultId);
    const replacedTokens = this.#visit.pickedFiles.tokensOf(destination);
    return { ...(await writeOutputs(outputs, destination)), replacedTokens };
  }

  /** Shows what a tool would make, and keeps nothing of it. */
  async previewTool(request: {
    readonly id: string;
    readonly inputs: readonly ToolInput[];
    readonly params: ToolValues;
    readonly original: boolean;
  }): Promise<ToolPreview> {
    const { ending } = this.#enter();
    const { id, inputs, params, original } = request;
    const tool = getTool(id);
    if (!tool?.livePreview) throw opsError('unknown_tool', 'That tool has no preview.');
    if (inputs.length !== 1) throw opsError('missing_input', `Add a file for ${tool.label}.`);
    if (original) return this.#previewOriginal(inputs[0] as ToolInput, String(params['password'] ?? ''));
    return this.#withInputs(inputs, async (files) => {
      const work = { id, options: params, picture: ENLARGED };
      const { value, files: pictures } = await this.#processes.run('preview', work, files, ending.signal);
      return { ...value, page: { pageNumber: 1, dataUrl: toDataUrl(pictures[0]) } };
    });
  }

  /** The document itself, opened once for this and for the small pictures of its pages. */
  async #previewOriginal(input: ToolInput, password: string): Promise<ToolPreview> {
    const { pageCount, pages } = await this.previewPages(input, { password, pageNumber: 1 });
    const [page] = pages;
    if (!page) throw opsError('unreadable', 'This file has no pages to show.');
    return { pageCount, fontSize: null, page };
  }

  async previewPages(reference: ToolInput, request: PageRequest): Promise<PagePreviews> {
    const { pageViews, ending } = this.#enter();
    const sources = this.#sources();
    // The pages of a former file stay with whoever asks for that one.
    const file = { state: await stateOf(sources, reference), ...reference };
    return pageViews.preview(file, request, () => loadInputs(sources, [file]), ending.signal);
  }

  /** Paths of copies for another program, which stay until the next ones or the end of the visit. */
  async shareResultFiles(resultId: string): Promise<string[]> {
    return this.#stage(this.#held(resultId).outputs);
  }

  async shareDocumentFiles(documentId: string): Promise<string> {
    return this.#withDocument(documentId, 'document_shared', async (file) => {
      const [path = ''] = await this.#stage([file]);
      return path;
    });
  }

  /** For the dialog that asks where a copy is to go. Throws for a document of which none can be made. */
  nameOfCopy(documentId: string): string {
    const { authService, documentStoreService } = this.#options;
    authService.getVaultKeyOrThrow();
    return measureDocument(documentStoreService, documentId).name;
  }

  /** A readable copy of a document, at the place that a dialog has just returned. */
  async saveDocumentCopy(documentId: string, destination: string): Promise<WrittenFiles> {
    return this.#withDocument(documentId, 'document_copy_saved', (file) => writeOutputs([file], destination));
  }

  /** The result's files as new documents. Leaving the screen meanwhile cuts nothing short. */
  async saveResultToVault(resultId: string) {
    const { outputs, madeOf } = this.#held(resultId);
    return this.#handOver(outputs, async (paths) => {
      const { importService } = this.#options.vaultService;
      const { imported, skipped, failed } = await importService.importFiles(
        { filePaths: paths, duplicatePolicy: 'skip', madeOf },
        ({ waitsForRoom }) => {
          // The person waits here, and the result stays at hand for another try.
          if (waitsForRoom) throw new Error('The disk is full. Free some space and try again.');
        },
      );
      const messages = failed.map(({ error }) => error || 'Import failed.');
      return { imported: imported.length, skipped: skipped.length, failed: messages };
    });
  }

  /** The result as the document's new file; the former one stays as a version. Once for each result. */
  async replaceInVault(resultId: string): Promise<{ readonly documentId: string }> {
    const result = this.#held(resultId);
    const { replaceDocumentId: documentId, lacksPages, reason: createdReason, originalName } = result;
    if (!documentId)
      throw opsError(
        'cannot_replace',
        'This result is a different document, so it cannot replace the original. Save it as a new document instead.',
      );
    result.replaceDocumentId = null;
    try {
      await this.#handOver(result.outputs, ([path = '']) =>
        this.#options.vaultService.replaceDocument(documentId, path, {
          createdReason,
          originalName,
          keptPages: lacksPages ? 'some' : 'all',
        }),
      );
    } catch (error) {
      result.replaceDocumentId = documentId;
      throw error;
    }
    return { documentId };
  }

  /** Ends the visit. */
  async forgetInputs(): Promise<void> {
    const { ending, pageViews, pickedFiles, result, source, sharedFolder } = this.#visit;
    this.#visit = this.#beginVisit();
    ending.abort();
    pageViews.close();
    pickedFiles.forget();
    this.#processes.endIdle();
    this.#drop(result);
    this.#drop(source);
    if (sharedFolder) await rm(sharedFolder, { recursive: true, force: true });
  }

  #beginVisit(): Visit {
    return {
      ending: new AbortController(),
      pickedFiles: new PickedFiles(),
      pageViews: new PageViews(this.#processes),
    };
  }

  /** The visit, for work that needs an open vault. */
  #enter(): Visit {
    this.#options.authService.getVaultKeyOrThrow();
    return this.#visit;
  }

  #held(resultId: string): HeldResult {
    const { result, source } = this.#visit;
    const held = [result, source].find((one) => one?.id === resultId);
    if (!held) throw resultExpired();
    return held;
  }

  #hold(visit: Visit, result: HeldResult, source: HeldResult | undefined): void {
    const former = [visit.result, visit.source];
    visit.result = result;
    visit.source = source;
    for (const one of former) if (one !== source) this.#drop(one);
  }

  /** A hand-over to the vault still has the files, and wipes them itself. */
  #drop(result: HeldResult | undefined): void {
    if (result && !this.#handedOver.has(result.outputs)) void wipe(result.outputs);
  }

  #sources(): InputSources {
    const { documentStoreService, vaultService } = this.#options;
    const { pickedFiles } = this.#visit;
    return {
      documentStoreService,
      vaultService,
      pickedFiles,
      outputsOf: (resultId) => this.#held(resultId).outputs,
    };
  }

  /** Overwrites the inputs afterwards. */
  async #withInputs<Result>(
    references: readonly ToolInput[],
    work: (files: readonly ToolFile[]) => Promise<Result>,
  ): Promise<Result> {
    const assertSession = this.#options.authService.watchSession();
    const { files, release } = await loadInputs(this.#sources(), references);
    try {
      assertSession();
      return await work(files);
    } finally {
      release();
    }
  }

  /** Lets a readable document out, and notes that once it has left. */
  async #withDocument<Result>(
    documentId: string,
    event: string,
    work: (file: ToolFile) => Promise<Result>,
  ): Promise<Result> {
    return this.#withInputs([{ documentId }], async ([file]) => {
      const { name, bytes } = file as ToolFile;
      const result = await work({ name, bytes });
      this.#options.documentStoreService.logAuditEvent(event, documentId, {
        originalName: name,
        sizeBytes: bytes.length,
      });
      return result;
    });
  }

  async #stage(files: readonly ToolFile[]): Promise<string[]> {
    const visit = this.#visit;
    if (visit.sharedFolder) await rm(visit.sharedFolder, { recursive: true, force: true });
    visit.sharedFolder = await makeFolder(this.#options.privateFolder);
    return writeInto(visit.sharedFolder, files);
  }

  async #handOver<Result>(
    outputs: readonly ToolFile[],
    work: (paths: string[]) => Promise<Result>,
  ): Promise<Result> {
    this.#handedOver.add(outputs);
    try {
      return await withPrivateFiles(this.#options.privateFolder, outputs, work);
    } finally {
      this.#handedOver.delete(outputs);
      const { result, source } = this.#visit;
      if (result?.outputs !== outputs && source?.outputs !== outputs) void wipe(outputs);
    }
  }
}
