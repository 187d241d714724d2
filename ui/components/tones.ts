/** What a message or a state means. Every toned control takes these names; the style sheet gives each its colours. */
export type Tone = 'neutral' | 'info' | 'success' | 'warning' | 'danger';

/** Other words that the screens' records use for the same meanings. */
const SYNONYMS: Readonly<Record<string, Tone>> = {
  neutral: 'neutral',
  info: 'info',
  accent: 'info',
  pending: 'info',
  success: 'success',
  secure: 'success',
  ok: 'success',
  good: 'success',
  warning: 'warning',
  warn: 'warning',
  danger: 'danger',
  error: 'danger',
  bad: 'danger',
  critical: 'danger',
};

/** The tone that a word names, or the fallback for a word that names none. */
export function toneOf(word: string | null | undefined, fallback: Tone = 'neutral'): Tone {
  return (word && Object.hasOwn(SYNONYMS, word) && SYNONYMS[word]) || fallback;
}
