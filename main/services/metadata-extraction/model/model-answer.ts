import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import type { NameSelection } from '@korvano/shared/metadata/records/extraction-result.ts';
import {
  cleanNullableText,
  coerceAmount,
  coerceCurrency,
  coerceDate,
} from '@korvano/shared/metadata/value-coercion.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { AskedField } from './field-groups.ts';
import { parseObjectWithin } from './parse-answer.ts';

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
  readonly docType?: string;
  readonly documentProfileId?: string;
  readonly documentSubtype?: string;
  readonly documentTitle?: string;
  readonly eventDate?: string;
  readonly registrationDate?: string;
  readonly primaryLocation?: string;
  /** How the names were chosen, where the rules knew several. */
  readonly providerSelection?: NameSelection;
  readonly ownerSelection?: NameSelection;
  readonly parties?: readonly ListItem[];
  readonly importantFacts?: readonly ListItem[];
  readonly missingFieldAssessments?: readonly ListItem[];
  readonly consistencyIssues?: readonly ListItem[];
}

/** An item with the texts that its list knows, each trimmed; what was left out is absent. */
export type ListItem = Readonly<Record<string, string>>;

export interface ReadAnswer {
  readonly values: ModelAnswer;
  /** What the answer says nothing of, which is not the same as null. */
  readonly leftOut: readonly AskedField[];
}

type AnswerReader = (value: unknown) => string | number | readonly ListItem[] | null;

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
  docType: cleanNullableText,
  documentProfileId: cleanNullableText,
  documentSubtype: cleanNullableText,
  documentTitle: cleanNullableText,
  eventDate: coerceDate,
  registrationDate: coerceDate,
  primaryLocation: cleanNullableText,
  parties: listOf(8, { name: 110, role: 40 }),
  importantFacts: listOf(12, { label: 80, value: 180, category: 40 }),
  missingFieldAssessments: listOf(16, { field: 80, state: 20 }, { reason: 220 }),
  consistencyIssues: listOf(8, { field: 80, severity: 10, reason: 220 }),
};

/** The answer to a question for these fields; null when the text is none. */
export function readModelAnswer(text: string, fields: readonly AskedField[]): ReadAnswer | null {
  const answer = parseAnswer(text, fields);
  if (!answer || !fields.some((field) => Object.hasOwn(answer, field))) return null;
  const values = fields.map((field) => [field, READERS[field](answer[field])] as const);
  return {
    values: Object.fromEntries(values.filter(([, value]) => value !== null)),
    leftOut: fields.filter((field) => !Object.hasOwn(answer, field)),
  };
}

/** Reads a list of records whose members may be so long. An item without one that is needed is dropped. */
function listOf(
  most: number,
  needed: Readonly<Record<string, number>>,
  others: Readonly<Record<string, number>> = {},
): AnswerReader {
  const lengths = Object.entries({ ...needed, ...others });
  return (list) => {
    const items = (Array.isArray(list) ? list : []).flatMap((item): ListItem[] => {
      const members = lengths.flatMap(([name, longest]) => {
        const text = textOf(membersOf(item)[name]).trim().slice(0, longest);
        return text ? [[name, text] as const] : [];
      });
      const kept = Object.fromEntries(members);
      return Object.keys(needed).every((name) => kept[name]) ? [kept] : [];
    });
    return items.length > 0 ? items.slice(0, most) : null;
  };
}

function parseAnswer(text: string, fields: readonly AskedField[]): JsonRecord | null {
  const whole = parseObjectWithin(text);
  if (whole) return whole;
  // It was cut off: what was finished by then counts.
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
