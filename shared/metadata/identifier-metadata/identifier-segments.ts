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
  /** The numbers on it. */
  readonly tokens: readonly string[];
}

export function readIdentifierSegments(text: string): IdentifierSegment[] {
  return createIdentifierSegments(text).map((line) => ({
    text: line,
    rule: findIdentifierLabelRule(line),
    isStandaloneCaption: isStandaloneIdentifierLabel(line),
    tokens: extractUnlabeledIdentifierTokens(line),
  }));
}
