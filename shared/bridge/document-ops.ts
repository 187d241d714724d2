import type { RecipeRecord } from '../document-ops/catalog/records.ts';
import type { DocumentContents } from '../document-ops/pdf/document-contents.ts';
import type { ListedFamily } from '../document-ops/tool-catalog.ts';
import type { ToolReport } from '../document-ops/tool-file.ts';

/** What a tool works on: a document of the vault, a file that the person chose, or one that a tool has just made. */
export type ToolInput = (
  | { readonly documentId: string }
  | { readonly token: string }
  | { readonly resultId: string; readonly index?: number }
) & {
  /** What opens this file alone. */
  readonly password?: string;
  /** As `inspectInput` told it: a run refuses a file that has changed since. */
  readonly state?: string;
};

/** A file that the person chose or dropped. The page knows it by its token alone, until the visit ends. */
export interface PickedFile {
  readonly token: string;
  readonly name: string;
  readonly sizeBytes: number;
}

export interface ToolCatalog {
  readonly families: readonly ListedFamily[];
  readonly recipes: readonly RecipeRecord[];
  /** Whether this computer has a way of its own to hand files on. */
  readonly canShare: boolean;
}

export interface InspectedInput {
  readonly name: string;
  /** With its dot. */
  readonly extension: string;
  readonly sizeBytes: number;
  readonly needsPassword: boolean;
  /** 0 when it has no pages or they cannot be counted. */
  readonly pageCount: number;
  readonly readable: boolean;
  /** Another one as soon as the file has changed. */
  readonly state: string;
  /** Of a PDF that opens, by itself or with the password that came with it. */
  readonly contents?: DocumentContents;
}

export interface PageImage {
  readonly pageNumber: number;
  readonly dataUrl: string;
}

export interface PagePreviews {
  readonly pageCount: number;
  /** There are more pages than are drawn unless they are named; then there are no images. */
  readonly tooMany: boolean;
  readonly pages: readonly PageImage[];
  /** What a file of plain text says, which has no pages. */
  readonly text?: string;
}

export interface ToolPreview {
  readonly pageCount: number;
  /** The size that the tool chose for its letters. */
  readonly fontSize: number | null;
  readonly page: PageImage;
}

export type ToolValues = Readonly<Record<string, string | number | boolean>>;

export interface ToolRunRequest {
  readonly kind: 'tool' | 'recipe' | 'pipeline';
  /** Of the tool or recipe. */
  readonly id?: string;
  /** Of a pipeline. */
  readonly steps?: readonly { readonly tool: string; readonly params: ToolValues }[];
  readonly inputs: readonly ToolInput[];
  readonly params: ToolValues;
}

/** What a run made. The main process keeps the files until the next run or the end of the visit. */
export interface ToolResult {
  readonly resultId: string;
  /** Whether it may take the place of the document that it was made from. */
  readonly canReplace: boolean;
  readonly outputs: readonly { readonly name: string; readonly sizeBytes: number }[];
  readonly inputBytes: number;
  readonly report: ToolReport;
}

export type SavedResult =
  | { readonly canceled: true }
  | {
      readonly canceled: false;
      readonly saved: readonly string[];
      readonly directory: string;
      /** The tokens of the chosen file whose place the result took. */
      readonly replacedTokens: readonly string[];
    };

/** Tools that work on copies of papers. A visit begins with the first request and ends with `reset`, a lock or the quit. */
export interface DocumentOpsApi {
  getCatalog(): Promise<ToolCatalog>;
  /** Opens a dialog; empty when the person closed it. */
  pickFiles(request?: {
    readonly accepts?: string;
    readonly multiple?: boolean;
  }): Promise<readonly PickedFile[]>;
  /** Takes the files of a drop. What is no file is left out. */
  registerDroppedFiles(files: readonly unknown[]): Promise<readonly PickedFile[]>;
  inspectInput(request: { readonly input: ToolInput }): Promise<InspectedInput>;
  /** Small pictures of the pages asked for, else of all; with `pageNumber` one large picture. */
  previewPages(request: {
    readonly input: ToolInput;
    readonly password?: string;
    readonly pageNumber?: number;
    readonly pageNumbers?: readonly number[];
  }): Promise<PagePreviews>;
  /** The first page of what the tool would make; of the input itself with `original`. */
  previewTool(request: {
    readonly id: string;
    readonly inputs: readonly ToolInput[];
    readonly params: ToolValues;
    readonly original?: boolean;
  }): Promise<ToolPreview>;
  run(request: ToolRunRequest): Promise<ToolResult>;
  /** Whether the PDF that such a run makes may take the place of the document that it comes from. */
  mayReplace(request: ToolRunRequest): Promise<boolean>;
  /** Ends the run under way, which fails with `document_ops_cancelled`. The files stay chosen. */
  cancel(): Promise<boolean>;
  saveResult(request: { readonly resultId: string; readonly reveal?: boolean }): Promise<SavedResult>;
  saveToVault(request: { readonly resultId: string }): Promise<{
    readonly imported: number;
    readonly skipped: number;
    readonly failed: readonly string[];
  }>;
  /** The document's former file stays as a version. */
  replaceInVault(request: { readonly resultId: string }): Promise<{ readonly documentId: string }>;
  shareResult(request: { readonly resultId: string }): Promise<{ readonly shared: number }>;
  shareDocument(request: { readonly documentId: string }): Promise<{ readonly shared: number }>;
  saveDocumentCopy(request: {
    readonly documentId: string;
  }): Promise<{ readonly canceled: true } | { readonly canceled: false; readonly saved: string }>;
  /** Ends the visit: everything that was chosen or made is forgotten. */
  reset(): Promise<boolean>;
}
