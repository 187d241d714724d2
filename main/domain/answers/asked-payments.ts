import { resolveDatePhrase } from '../search-query-plan/date/phrase.ts';
import { stemsIn } from '../words/stems.ts';
import { PRICE } from './asked-field.ts';
import { readQuestion } from './asked-question.ts';

const ASKS_WHAT_TO_PAY =
  /^(?!.*\b(?:did|was|were|paid)\b)(?:what|which|how much)\b(.*)\b(?:pay|owe|due)\b(.*)$/;
const BILLS = stemsIn('bill invoice');

/**
 * "This month", of "What do I have to pay this month?", and an empty text of "What do I have to pay?"; null where the question
 * names one bill.
 */
export function periodOfPayments(question: string, now: Date): string | null {
  const asked = question.toLowerCase().replace(/[?!.\s]+$/, '');
  const [isAsked, named = '', period = ''] = ASKS_WHAT_TO_PAY.exec(asked) ?? [];
  const isOfAny = readQuestion(named).words.every(({ stem }) => PRICE.has(stem) || BILLS.has(stem));
  if (!isAsked || !isOfAny) return null;
  return !period || resolveDatePhrase(period, { now, field: 'paymentDue' }) ? period.trim() : null;
}
