import type { LineAmount } from './amount-tokens.ts';
import { type FinancialRoleRule, hasAnyKeyword, PRIMARY_AMOUNT } from './financial-vocabulary.ts';

/** Where the word of a role means something else, or a sum that is asked for only in some case. */
const OTHER_MEANINGS: Readonly<Record<string, RegExp>> = {
  premium: /\bpremium[- ](?:texts?|sms|rate|numbers?|calls?|plan|member|account|service|seat)/i,
  rent: /\brental (?:car|vehicle|reimbursement|cover)|\b(?:car|vehicle|equipment|modem|router|pod|box|line|plot|tank|pet|cat|dog|books?|textbook|instrument) rent|\brenters\b/i,
  // A total that "will be charged" to a card is asked for.
  fee: /^(?!\W*total\b).*\b(?:late|unpaid|declined|dishonou?r(?:ed)?|re-?connection|attracts?|or we|returned?|missed|missing|replacement|cancel\w*|no-show|after|if|unless|up to|outside|only|would|will|we'll|appl(?:y|ies))\b/i,
  balance: /\b(?:opening|previous|last|prior|forward|escrow|over|past)\b/i,
  invoice_total: /\b(?:due|owed|payable) to you\b/i,
  tax_paid: /\b(?:Y?TD|to date)\b/i,
  salary: /\b(?:Y?TD|to date)\b/i,
};

/** Letters that are more than a currency, in front of a figure. */
const CAPTION = /\p{L}{4}/u;
const MONEY = /\p{Sc}\s?\d[\d.,]*|\d[.,]\d{2}(?!\d)/u;

/** Whether the word that would name the amounts of a line means something else there. */
export function isOtherMeaning({ role }: FinancialRoleRule, line: string): boolean {
  return OTHER_MEANINGS[role]?.test(line) ?? false;
}

/** What the line calls this one of its amounts; it may name another, or speak of something else. */
export function ownRole(
  { keywords, ...rule }: FinancialRoleRule,
  { rawToken }: Pick<LineAmount, 'rawToken'>,
  line: string,
): FinancialRoleRule {
  const named = { ...rule, keywords };
  if (isOtherMeaning(named, line)) return PRIMARY_AMOUNT;
  const start = line.indexOf(rawToken);
  const before = line.slice(0, start);
  const isNamedBefore = hasAnyKeyword(before, keywords);
  const isFollowed = MONEY.test(line.slice(start + rawToken.length));
  if (!isNamedBefore) return isFollowed && CAPTION.test(before) ? PRIMARY_AMOUNT : named;
  const caption = before.split(/\d/).at(-1) ?? '';
  const isNext = MONEY.test(before) && CAPTION.test(caption) && !hasAnyKeyword(caption, keywords);
  return isNext ? PRIMARY_AMOUNT : named;
}
