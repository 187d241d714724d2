/** A whole file in memory. The extension of its name says what it is. */
export interface ToolFile {
  readonly name: string;
  readonly bytes: Uint8Array;
  /** What opens this file alone. */
  readonly password?: string;
}

/** The values of a tool's options by their keys, unchecked. */
export type ToolOptions = Readonly<Record<string, unknown>>;

/** Facts about what was done; `report-wording` tells them to the person. */
export interface ToolReport {
  readonly pages?: number;
  /** A page of the document is not in the result. */
  readonly lacksPages?: boolean;
  readonly files?: number;
  readonly fields?: number;
  /** The size of the letters, where the tool chose it. */
  readonly fontSize?: number | null;
  readonly beforeBytes?: number;
  readonly afterBytes?: number;
  /** The tool found nothing to do: the output is the input itself. */
  readonly unchanged?: boolean;
  readonly targetBytes?: number;
  /** The pages are pictures now. */
  readonly rasterized?: boolean;
  readonly grayscale?: boolean;
  /** The text was laid back over the pictures. */
  readonly textKept?: boolean;
  readonly alreadySearchable?: boolean;
  /** Without text of their own, and on which none could be recognised. */
  readonly pagesWithoutText?: number;
  readonly nothingWritten?: boolean;
  readonly searchable?: TextLayerReport;
  readonly widthPx?: number;
  readonly heightPx?: number;
  readonly upscaled?: boolean;
  /** Text that is written on the pages but can't be seen there was left in. */
  readonly keepsUnseenText?: boolean;
  /** Of a chain: each step that ran. */
  readonly steps?: readonly (ToolReport & { readonly tool: string })[];
}

export interface TextLayerReport {
  /** That received at least one word. */
  readonly pages: number;
  readonly words: number;
  /** In a script that no typeface here can write, or without a place. */
  readonly skippedWords: number;
  /** That lack some of their letters, for the same reason. */
  readonly cutWords?: number;
  /** Turned by an angle that is no right one. */
  readonly skippedPages: number;
}

export interface OperationResult {
  readonly outputs: readonly ToolFile[];
  readonly report: ToolReport;
}

export type Operation = (inputs: readonly ToolFile[], options: ToolOptions) => Promise<OperationResult>;

/** A failure whose message is the one sentence that the person sees. */
class OperationsError extends Error {
  readonly code: string;

  constructor(code: string, message: string) {
    super(message);
    this.name = 'OperationsError';
    this.code = code;
  }
}

export const opsError = (code: string, message: string): OperationsError =>
  new OperationsError(`document_ops_${code}`, message);

export const hasOpsCode = (error: unknown, code: string): boolean =>
  error instanceof OperationsError && error.code === opsError(code, '').code;

/** In lower case and without its dot; empty for a name that has none. */
export function extensionOf(name: string): string {
  return /\.([^./\\]+)$/.exec(name)?.[1]?.toLowerCase() ?? '';
}

/** The name without its extension. */
export function baseName(name: string): string {
  return name.replace(/\.[^./\\]+$/, '') || 'document';
}

export const isPhoto = ({ name }: Pick<ToolFile, 'name'>): boolean =>
  ['jpg', 'jpeg', 'png'].includes(extensionOf(name));

/** The one input of a tool that takes one. */
export function onlyInput(inputs: readonly ToolFile[]): ToolFile {
  const [input] = inputs;
  if (!input) throw opsError('missing_input', 'Add a file.');
  return input;
}

/** The file's own password, or the one that opens all inputs; empty when none was given. */
export const passwordOf = ({ password: ofAll }: ToolOptions, input?: ToolFile): string => {
  const password = input?.password ?? ofAll;
  return typeof password === 'string' || typeof password === 'number' ? String(password) : '';
};
