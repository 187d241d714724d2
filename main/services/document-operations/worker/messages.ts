import type { DocumentContents } from '@korvano/shared/document-ops/pdf/document-contents.ts';
import type { ToolOptions, ToolReport } from '@korvano/shared/document-ops/tool-file.ts';
import type { ToolStep } from '@korvano/shared/document-ops/tool-runner.ts';
import type { NativeOcrOptions } from '../../native-ocr/native-ocr-service.ts';

/** One picture of a page, as a JPEG. */
export interface PagePicture {
  readonly pageNumber: number;
  readonly longEdgePx: number;
  readonly quality: number;
}

/** What a tools process can do, each with what it is asked and what it answers beside the files. */
export interface ToolTasks {
  run: {
    readonly request: {
      readonly kind: 'tool' | 'recipe' | 'pipeline';
      readonly id: string;
      readonly steps: readonly ToolStep[];
      readonly options: ToolOptions;
    };
    readonly answer: ToolReport;
  };
  describe: {
    readonly request: { readonly password: string };
    readonly answer: { readonly pageCount: number; readonly contents?: DocumentContents };
  };
  /** The first page of what a tool makes. */
  preview: {
    readonly request: {
      readonly id: string;
      readonly options: ToolOptions;
      readonly picture: Omit<PagePicture, 'pageNumber'>;
    };
    readonly answer: { readonly pageCount: number; readonly fontSize: number | null };
  };
  /** Keeps the document for the pictures that are asked for afterwards. */
  open: {
    readonly request: { readonly password: string };
    readonly answer: { readonly pageCount: number };
  };
  draw: { readonly request: PagePicture; readonly answer: null };
  /** Forgets that document: the process may get another. */
  close: { readonly request: null; readonly answer: null };
}

export type TaskName = keyof ToolTasks;

interface SentFile {
  readonly name: string;
  readonly length: number;
  readonly password?: string;
}

/** As many bytes as its files have lie in the shared memory, or follow on the standard input. */
export interface ToolJob<Name extends TaskName = TaskName> {
  readonly task: Name;
  readonly request: ToolTasks[Name]['request'];
  readonly files: readonly SentFile[];
  readonly isShared: boolean;
  /** How text is recognised here. */
  readonly nativeOcr: NativeOcrOptions;
}

/** Sent before a job is there: its libraries are loaded while somebody reads the files. */
export const PREPARE = 'prepare';

/** As many bytes as its files have lie in the shared memory, or follow on the output pipe. */
export interface ToolSuccess {
  readonly value: unknown;
  readonly files: readonly SentFile[];
  readonly isShared: boolean;
  readonly isLarge: boolean;
}

export type ToolAnswer =
  ToolSuccess | { readonly failure: { readonly message: string; readonly code?: string } };
