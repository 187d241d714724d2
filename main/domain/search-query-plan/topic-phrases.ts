import { choiceOfWords } from '../keyword-search/choice-of-words.ts';
import { matchSpans, occurrencesOf } from './patterns.ts';

/** Phrases in which words that often set a condition are part of the subject, each with a search that showed it. */
export const LITERAL_TOPIC_PHRASES: readonly { readonly source: string; readonly motivatedBy: string }[] = [
  {
    source: 'after (?:knee surgery|surgery|termination|work ends|leaving the job|an accident)',
    motivatedBy: 'recovery after knee surgery',
  },
  { source: 'before renewal', motivatedBy: 'terms to check before renewal' },
  { source: 'early repayment', motivatedBy: 'early repayment charges on a loan' },
  { source: 'lost or stolen', motivatedBy: 'what to do if a card is lost or stolen' },
  { source: 'terms and conditions', motivatedBy: 'terms and conditions of a policy' },
  { source: 'over time', motivatedBy: 'how a balance changes over time' },
  { source: 'passport renewal instructions', motivatedBy: 'passport renewal instructions for children' },
];

/** Words of other languages that speak of dates; no rule here reads them. */
export const FOREIGN_TEMPORAL_WORDS: readonly string[] = [
  'caducan',
  'caduca',
  'vencen',
  'vence',
  'mañana',
  'demain',
  'expirent',
  'ablaufen',
  'morgen',
];

export function LITERAL_TOPIC_PATTERN(): RegExp {
  return occurrencesOf(...LITERAL_TOPIC_PHRASES.map(({ source }) => source));
}

export function FOREIGN_TEMPORAL_PATTERN(): RegExp {
  return occurrencesOf(...FOREIGN_TEMPORAL_WORDS);
}

export function literalTopicSpans(text: string) {
  const choices = choiceOfWords(text) ? matchSpans(text, occurrencesOf('or')) : [];
  return [...matchSpans(text, LITERAL_TOPIC_PATTERN()), ...choices].map((span) => ({
    ...span,
    literalTopic: true,
  }));
}
