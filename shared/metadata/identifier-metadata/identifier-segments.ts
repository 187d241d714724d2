import { columnsOf } from '../../text/columns.ts';
import { cleanText } from '../../text/text-forms.ts';
import { findIdentifierLabelRule, isStandaloneIdentifierLabel } from './identifier-captions.ts';
import type { IdentifierLabelRule } from './identifier-label-rules.ts';
import { createIdentifierSegments } from './identifier-text.ts';
import { extractUnlabeledIdentifierTokens } from './identifier-tokens.ts';

/** One line of a document, with what several passes ask about it. */
export interface IdentifierSegment {
  readonly text: string;
  /** Of the caption that stands anywhere in the line. */
  readonly rule: IdentifierLabelRule | null;
  readonly isStandaloneCaption: boolean;
  /** Its columns, where wide gaps part them. */
  readonly cells: readonly string[];
  /** The numbers on it. */
  readonly tokens: readonly string[];
}

export function readIdentifierSegments(text: string): IdentifierSegment[] {
  const cells = new Map(text.split('\n').map((line) => [cleanText(line), columnsOf(line)]));
  return createIdentifierSegments(text).map((line) => ({
    text: line,
    cells: cells.get(line) ?? [line],
    rule: findIdentifierLabelRule(line),
    isStandaloneCaption: isStandaloneIdentifierLabel(line),
    tokens: extractUnlabeledIdentifierTokens(line),
  }));
}
