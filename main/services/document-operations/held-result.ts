import { randomBytes } from 'node:crypto';
import type { ToolInput, ToolRunRequest } from '@korvano/shared/bridge/document-ops.ts';
import { getTool } from '@korvano/shared/document-ops/tool-catalog.ts';
import {
  extensionOf,
  opsError,
  type ToolFile,
  type ToolReport,
} from '@korvano/shared/document-ops/tool-file.ts';

/** What the last run made, until the next one or the end of the visit. */
export interface HeldResult {
  readonly id: string;
  readonly outputs: readonly ToolFile[];
  /** The vault's document that the result still is: the same document, improved. */
  readonly originDocumentId: string | null;
  /** The vault's documents that it was made of. */
  readonly madeOf: readonly string[];
  /** Some of that document's pages are gone. */
  readonly lacksPages: boolean;
  /** The document whose place it may take now. */
  replaceDocumentId: string | null;
  /** Why that document gets another file: the tools that made it. */
  readonly reason: string;
  /** Of the first input: the document keeps it. */
  readonly originalName: string;
}

export interface FinishedRun {
  readonly request: ToolRunRequest;
  readonly inputs: readonly ToolFile[];
  readonly outputs: readonly ToolFile[];
  readonly report: ToolReport;
  /** The result that this run went on with. */
  readonly continued: HeldResult | undefined;
}

/** The page has no say in what a result may replace: only a chain of tools that improve one document may. */
export function holdResult({ request, inputs, outputs, report, continued }: FinishedRun): HeldResult {
  const { kind, id = '' } = request;
  const [input] = inputs;
  const originDocumentId = improvedDocument(request, continued, input?.name, outputs);
  const step = kind === 'pipeline' ? 'save' : id;
  return {
    id: randomBytes(16).toString('hex'),
    outputs,
    originDocumentId,
    madeOf: continued
      ? continued.madeOf
      : request.inputs.flatMap((one) => ('documentId' in one ? [one.documentId] : [])),
    lacksPages: Boolean(report.lacksPages || continued?.lacksPages),
    replaceDocumentId: report.unchanged && !continued?.replaceDocumentId ? null : originDocumentId,
    reason: continued ? `${continued.reason}+${step}` : `toolkit:${step}`,
    originalName: continued?.originalName ?? input?.name ?? '',
  };
}

/** The document of the vault that the outputs still are; null when they are something else. */
export function improvedDocument(
  { kind, id = '', inputs }: ToolRunRequest,
  continued: HeldResult | undefined,
  inputName = '',
  outputs: readonly Pick<ToolFile, 'name'>[],
): string | null {
  const isSameDocument =
    kind === 'tool' &&
    getTool(id)?.replaces === true &&
    outputs.length === 1 &&
    extensionOf(outputs[0]?.name ?? '') === extensionOf(inputName);
  if (!isSameDocument) return null;
  return continued ? continued.originDocumentId : documentIdOf(inputs);
}

function documentIdOf(inputs: readonly ToolInput[]): string | null {
  const [input] = inputs;
  return inputs.length === 1 && input && 'documentId' in input ? input.documentId : null;
}

/** The held result that the run goes on with; nothing for a run on other files. */
export function continuedResult(
  inputs: readonly ToolInput[],
  held: (resultId: string) => HeldResult,
): HeldResult | undefined {
  const reference = inputs.find((input) => 'resultId' in input);
  if (!reference) return undefined;
  if (inputs.length > 1) throw opsError('missing_input', 'Continue with the result on its own.');
  const result = held(reference.resultId);
  if (result.outputs.length > 1)
    throw opsError(
      'continue_single_file',
      'This result is several files. Save them, then open the one you want.',
    );
  return result;
}
