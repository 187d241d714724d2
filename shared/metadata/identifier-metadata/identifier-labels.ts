import { IDENTIFIER_LABEL_RULES } from './identifier-label-rules.ts';
import { IDENTIFIER_PATTERNS } from './identifier-patterns.ts';

/** Every caption that the identifier reader has a field for. */
export const IDENTIFIER_LABELS: readonly string[] = Object.freeze([
  ...new Set([...IDENTIFIER_PATTERNS, ...IDENTIFIER_LABEL_RULES].map(({ label }) => label)),
]);
