import { isRecord, type JsonRecord } from '@korvano/shared/json/records.ts';
import {
  cleanNullableText,
  coerceAmount,
  coerceCurrency,
  coerceDate,
} from '@korvano/shared/metadata/value-coercion.ts';
import type { AskedField } from './field-groups.ts';

/** What the model said of a document. A field that it left open is absent. */
export interface ModelAnswer {
  readonly providerName?: string;
  readonly ownerName?: string;
  readonly issueDate?: string;
  readonly expiryDate?: string;
  readonly renewalDate?: string;
  readonly amount?: number;
  readonly currency?: string;
  readonly primaryIdentifierValue?: string;
  readonly primaryIdentifierKind?: string;
}

type AnswerReader = (value: unknown) => string | number | null;

const READERS: Readonly<Record<AskedField, AnswerReader>> = {
  providerName: cleanNullableText,
  ownerName: cleanNullableText,
  issueDate: coerceDate,
  expiryDate: coerceDate,
  renewalDate: coerceDate,
  amount: coerceAmount,
  currency: coerceCurrency,
  primaryIdentifierValue: cleanNullableText,
  primaryIdentifierKind: cleanNullableText,
};

/** The answer to a question for these fields; null when the text is none. */
export function readModelAnswer(text: string, fields: readonly AskedField[]): ModelAnswer | null {
  const answer = parseAnswer(text, fields);
  if (!answer || !fields.some((field) => Object.hasOwn(answer, field))) return null;
  const values = fields.map((field) => [field, READERS[field](answer[field])] as const);
  return Object.fromEntries(values.filter(([, value]) => value !== null));
}

function parseAnswer(text: string, fields: readonly AskedField[]): JsonRecord | null {
  const [start, end] = [text.indexOf('{'), text.lastIndexOf('}')];
  try {
    const answer: unknown = JSON.parse(text.slice(start, end + 1));
    if (isRecord(answer)) return answer;
  } catch {
    // It was cut off: what was finished by then counts.
  }
  const finished = fields.flatMap((field) => {
    const value = readFinishedMember(text, field);
    return value === undefined ? [] : [[field, value]];
  });
  return finished.length > 0 ? Object.fromEntries(finished) : null;
}

/** The member's value when something follows that ends it: of a number that was cut off nobody knows the rest. */
function readFinishedMember(text: string, field: AskedField): unknown {
  const member = new RegExp(
    `"${field}"\\s*:\\s*(?:("(?:[^"\\\\]|\\\\.)*")|(null|-?[\\d,]*\\d(?:\\.\\d+)?)(?=\\s*(?:\\}|,\\s*")))`,
  ).exec(text);
  if (!member) return undefined;
  const [, quoted, bare] = member;
  if (!quoted) return bare === 'null' ? null : bare;
  try {
    return JSON.parse(quoted);
  } catch {
    return undefined;
  }
}
