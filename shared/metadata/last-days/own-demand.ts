import type { JudgedName, JudgedNames } from '../printed-names/judge-names.ts';
import { plainWords } from '../printed-names/page-layout.ts';
import { SMALL_WORD } from '../printed-names/printed-names.ts';
import { LIKELY } from './judge-dates.ts';
import type { LastDay, LastDays } from './last-day.ts';

interface NamedPaper {
  readonly text: string;
  readonly names: JudgedNames;
}

/**
 * Who bills others keeps what they wrote. Its text is that of any bill, and only their name tells whose debt it is: they are asked,
 * since a namesake may want their money.
 */
export function withOwnDemand(days: LastDays, paper: NamedPaper, personName: string): LastDays {
  const own = findWriter(paper, personName);
  if (!own) return days;
  const ask = (day: LastDay | null) =>
    day && { ...day, isDoubtful: true, isOfBill: true, inVainBy: day.inVainBy ?? own.evidence.trim() };
  return { ...days, pay: ask(days.pay), namedToPay: ask(days.namedToPay) };
}

/** The name by which the person rather wrote the paper than got it. */
function findWriter({ text, names }: NamedPaper, personName: string): JudgedName | undefined {
  const [first = '', ...others] = plainWords(personName);
  const surnames = others.filter((word) => word.length > 1 && !SMALL_WORD.test(word));
  const isOfFamily = ({ value }: JudgedName) => plainWords(value).some((word) => surnames.includes(word));
  const isPerson = (name: JudgedName) =>
    isOfFamily(name) && plainWords(name.value).some((word) => word === first || word === first[0]);
  const [reader] = names.owner;
  // "Harper Joinery" may be somebody else's, unless Tom Harper stands below it and another one gets the paper.
  const isTradeNamed =
    reader !== undefined &&
    !isOfFamily(reader) &&
    plainWords(text).some((word, at, words) => word === first && surnames.includes(words[at + 1] ?? ''));
  const isOwn = isTradeNamed ? isOfFamily : isPerson;
  const shareIn = (all: readonly JudgedName[]) =>
    all.filter(isOwn).reduce((sum, { share }) => sum + share, 0);
  const share = shareIn(names.issuer);
  return share >= LIKELY && share > shareIn(names.owner) ? names.issuer.find(isOwn) : undefined;
}
