import type { OcrRequest } from '../document-parsing/ocr-engines.ts';
import type { NativeOcrSettings } from './native-ocr-options.ts';
import type { RunTool } from './run-tool.ts';

export interface NativeOcrReadiness {
  /** A helper can be used now. */
  readonly ready: boolean;
  readonly supported: boolean;
  readonly provider: string;
  readonly helperPath?: string;
  /** Why it is not ready, in words for a person. */
  readonly startupIssue: string | null;
  /** The first call will build the helper. */
  readonly buildRequired?: true;
}

export interface HelperCommand {
  readonly command: string;
  readonly args: readonly string[];
  readonly env?: NodeJS.ProcessEnv;
}

export interface RenderRequest {
  readonly inputPath: string;
  readonly outputDir: string;
  /** 0 for every page. */
  readonly maxPages: number;
  /** `first-last:F:L` for the first F and the last L pages of a longer document, `pages:1,3` for these; empty for none. */
  readonly pageSelection: string;
}

/** How one operating system recognises text: its helper program, and how that is found and started. */
export interface OcrPlatform {
  /** Also tells from which corner of the page the boxes are measured. */
  readonly provider: string;
  /** Whether it reads the wanted pages of a PDF alone; others read the whole document. */
  readonly readsWantedPages?: boolean;
  getReadiness(): Promise<NativeOcrReadiness>;
  /** The command that reads a file. Fails with a code when there is no helper or nothing to run it with. */
  recognize(
    inputPath: string,
    request?: Pick<OcrRequest, 'pageNumbers' | 'withCorners'>,
  ): Promise<HelperCommand>;
  renderPages(request: RenderRequest): Promise<HelperCommand>;
}

export type CreateOcrPlatform = (settings: NativeOcrSettings, runTool: RunTool) => OcrPlatform;
