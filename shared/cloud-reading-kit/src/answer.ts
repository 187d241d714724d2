import { isRecord, listOf, membersOf } from '../../json/records.ts';
import { isBlank } from '../../text/text-forms.ts';
import { type FieldStatus, quoteFinder } from './contract.ts';

export interface Evidence {
  /** Stands in the transcription. */
  readonly quote: string;
  readonly start?: number | null;
  readonly end?: number | null;
}

/** One value that the service read. */
export interface Field {
  /** In lower case with underscores; a field of the metadata registry is named by its key in that form. */
  readonly fieldId: string;
  readonly label: string;
  readonly value: string | number | boolean | null;
  readonly evidence: readonly Evidence[];
  readonly validation: {
    readonly grounded: true;
    readonly source: 'cloud_ai';
    readonly confidence?: number;
    readonly status?: FieldStatus;
  };
}

/** What the service read of up to three consecutive pages of one document. */
export interface ExtractionResult {
  readonly contractVersion: string;
  readonly schemaVersion: string;
  readonly requestId: string;
  /** The number of the first page. */
  readonly page: number;
  /** Absent from a service that reads one page at a time. */
  readonly pageCount?: number;
  readonly promptVersion?: string;
  readonly transcription: { readonly text: string };
  readonly fields: readonly Field[];
  readonly warnings: readonly string[];
  readonly reviewRequired: boolean;
  readonly processedAt: string;
}

/** The answer, when everything in it can be relied on. Nothing of one is stored before. */
export function assertResult(value: unknown): ExtractionResult {
  if (!isResult(value)) throw new Error('Cloud extraction result is invalid.');
  return value;
}

/** Whether the reading has any value. Without one the document counts as not read. */
export function foundAnything(result: Pick<ExtractionResult, 'fields'>): boolean {
  return result.fields.some(({ value }) => !isBlank(value));
}

function isResult(value: unknown): value is ExtractionResult {
  if (!isRecord(value)) return false;
  const { requestId, page, pageCount, fields, warnings, reviewRequired, processedAt } = value;
  const { text } = membersOf(value.transcription);
  return (
    [requestId, processedAt, text].every((member) => typeof member === 'string') &&
    Number.isInteger(page) &&
    (pageCount === undefined || (Number.isInteger(pageCount) && Number(pageCount) >= 1)) &&
    Array.isArray(fields) &&
    Array.isArray(warnings) &&
    typeof reviewRequired === 'boolean' &&
    areGrounded(fields, text as string)
  );
}

function areGrounded(fields: readonly unknown[], transcription: string): boolean {
  const isQuoted = quoteFinder(transcription);
  return fields.map(membersOf).every(({ fieldId, label, evidence, validation }) => {
    const { grounded, source } = membersOf(validation);
    const quotes = listOf(evidence).map((item) => membersOf(item).quote);
    return (
      typeof fieldId === 'string' &&
      typeof label === 'string' &&
      Array.isArray(evidence) &&
      grounded === true &&
      source === 'cloud_ai' &&
      quotes.every((quote) => typeof quote === 'string' && isQuoted(quote))
    );
  });
}
