import type { Condition, SearchIntent } from './contract.ts';
import { literalMask } from './evidence.ts';

/** The kinds of paper that a search can name as its subject. */
const SUBTYPE_PATTERNS: Readonly<Record<string, RegExp>> = {
  Passport: /\bpass?ports?\b/iu,
  'Driver License': /\b(?:driving|driver) licen[cs]es?\b/iu,
  'Rental Agreement': /\brental agreements?\b/iu,
  'Subscription Agreement': /\bsubscriptions?(?: agreements?)?\b/iu,
  'PAN Card': /\bpan cards?\b/iu,
  'Health Insurance': /\bhealth insurance\b/iu,
  Invoice: /\binvoices?\b/iu,
};

const LEAD = /^(?:(?:please|show|find|list|count|how many|number of|which|all|active)\s+)*/iu;
const ASKS_FOR_THE_KIND = /\b(?:count|how many|number of|active)\b/iu;
const RESTRICTS_THE_KIND =
  /\b(?:owned by|belonging to|registered to|held by|issued by|including trash|in (?:the )?trash|soonest expiry|earliest expiry|sorted|ordered)\b/iu;

/** How the search would word this kind of paper; null for a kind it cannot name. */
export function subtypePattern(value: string): RegExp | null {
  return SUBTYPE_PATTERNS[value] ?? null;
}

/** The kinds of paper whose wording occurs in the text. */
export function typeCandidates(text: string): string[] {
  return Object.keys(SUBTYPE_PATTERNS).filter((subtype) => SUBTYPE_PATTERNS[subtype]?.test(text));
}

/** The kind of paper that the search opens with, where the rest restricts it; an invoice is left to the words. */
export function documentSubject(query: string): Condition | null {
  const text = literalMask(query);
  const lead = LEAD.exec(text)?.[0] ?? '';
  const tail = text.slice(lead.length);
  for (const [value, pattern] of Object.entries(SUBTYPE_PATTERNS)) {
    const match = value === 'Invoice' ? null : pattern.exec(tail);
    if (match?.index !== 0) continue;
    const rest = tail.slice(match[0].length);
    if (!ASKS_FOR_THE_KIND.test(lead) && !RESTRICTS_THE_KIND.test(rest)) return null;
    const source = query.slice(lead.length, lead.length + match[0].length);
    return { field: 'subtype', operator: 'equals', value, currency: null, source };
  }
  return null;
}

/** Adds the document subject, or marks the intent as contradictory when it names another kind. */
export function completeDocumentSubject(query: string, intent: SearchIntent): SearchIntent {
  const subject = documentSubject(query);
  if (!subject) return intent;
  const kinds = intent.conditions.filter(({ field }) => field === 'subtype');
  if (kinds.length === 0) return { ...intent, conditions: [...intent.conditions, subject] };
  const agree = kinds.every(({ operator, value }) => operator === 'equals' && value === subject.value);
  return agree ? intent : { ...intent, unresolved: [...intent.unresolved, 'conflicting_document_subject'] };
}
