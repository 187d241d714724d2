import { STOP_WORDS, tokenizeSearchText } from '@korvano/shared/search/query-terms.ts';
import { normalizeQuestionForRetrieval } from '../../../domain/search-query-plan/question-intent.ts';
import type {
  QueryContext,
  SearchPlanDecision,
  SearchPredicate,
} from '../../../domain/search-query-plan/search-plan.ts';
import { createDiscoveryFirstPlanner } from '../discovery-first-planner.ts';
import type { SearchCompletion } from '../query-planner.ts';
import { createPreviewExtractor } from '../search-extractor.ts';

/** A household whose papers are searched, late on 12 March 2025 in New York and early on the 13th in Kolkata. */
export const HOUSEHOLD: QueryContext = {
  owners: ['Orla Selden', 'Ravi Quist'],
  providers: ['Northfield Credit Union', 'Lakeside Energy', 'Harbour Mutual'],
  roleValues: (field) => (field === 'beneficiary' ? ['Ravi Quist'] : []),
  now: new Date('2025-03-12T23:30:00Z'),
  timezone: 'America/New_York',
};

export async function planSearch(
  query: string,
  {
    context = HOUSEHOLD,
    complete = null,
  }: { context?: QueryContext; complete?: SearchCompletion | null } = {},
): Promise<SearchPlanDecision> {
  const extract = createPreviewExtractor({ context: { ...context, query }, complete });
  return createDiscoveryFirstPlanner({ extract })({ query, context });
}

/**
 * A plan in one line: the words that a document must hold (a kind of paper counts as its name), a bar, and what
 * it must fulfil. A question back begins with "?".
 */
export function meaningOf(decision: SearchPlanDecision): string {
  if (decision.status === 'unsupported') return 'refused';
  if (decision.status === 'clarify') return `? ${decision.reason}`;
  const { plan } = decision;
  const kinds = plan.predicates.flatMap((predicate) =>
    predicate.field === 'subtype' && predicate.op === 'eq' ? [predicate.value] : [],
  );
  const words = tokenizeSearchText([...kinds, normalizeQuestionForRetrieval(plan.text)].join(' '))
    .filter((word) => !STOP_WORDS.has(word))
    .map(singular);
  const conditions = [
    ...plan.predicates.filter(({ field }) => field !== 'subtype').map(inWords),
    ...(plan.period ? [`${inWords(plan.period)} first`] : []),
    ...plan.phrases.map((phrase) => `"${phrase}"`),
    ...(plan.scope === 'active' ? [] : [plan.scope]),
    ...(plan.operation === 'count' ? ['count'] : []),
    ...(plan.sort === 'relevance' ? [] : ['soonest first']),
  ];
  return `${[...new Set(words)].join(' ')} | ${conditions.join(', ')}`.trim();
}

function inWords(predicate: SearchPredicate): string {
  const names: Readonly<Record<string, string>> = {
    paymentDue: 'payment due',
    invoiceTotal: 'total',
    noticeDays: 'notice',
    reviewState: 'review',
  };
  const field = names[predicate.field] ?? predicate.field;
  switch (predicate.op) {
    case 'eq':
      return `${field} ${predicate.value}`;
    case 'not':
      return `${field} not ${predicate.child.value}`;
    case 'range':
      return `${field} ${predicate.from ?? ''}..${predicate.to ?? ''}`;
    case 'missing':
      return `no ${field}`;
    case 'money_gt':
    case 'money_lt': {
      const [currency, ...others] = predicate.currencies;
      const side = predicate.op === 'money_lt' ? 'under' : 'over';
      return `${field} ${side} ${predicate.value}${others.length === 0 ? ` ${currency}` : ''}`;
    }
    case 'unpaid':
      return 'unpaid';
    default:
      return `${field} ${predicate.op === 'lt' ? 'under' : 'over'} ${predicate.value}`;
  }
}

function singular(word: string): string {
  if (word.endsWith('ies')) return `${word.slice(0, -3)}y`;
  return /..[^su]s$/u.test(word) ? word.slice(0, -1) : word;
}
