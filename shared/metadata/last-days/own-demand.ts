import type { JudgedName, JudgedNames } from '../printed-names/judge-names.ts';
import { plainWords } from '../printed-names/page-layout.ts';
import { LIKELY } from './judge-dates.ts';
import type { LastDay, LastDays } from './last-day.ts';

/**
 * Who bills others keeps what they wrote. Its text is that of any bill, and only their name tells whose debt it is: they are asked,
 * since a namesake may want their money.
 */
export function withOwnDemand(days: LastDays, names: JudgedNames, personName: string): LastDays {
  const own = findWriter(names, personName);
  if (!own) return days;
  const ask = (day: LastDay | null) =>
    day && { ...day, isDoubtful: true, isOfBill: true, inVainBy: day.inVainBy ?? own.evidence.trim() };
  return { ...days, pay: ask(days.pay), namedToPay: ask(days.namedToPay) };
}

/** The name by which the person rather wrote the paper than got it, also within that of their trade. */
function findWriter({ issuer, owner }: JudgedNames, personName: string): JudgedName | undefined {
  const [first = '', ...others] = plainWords(personName);
  const isPerson = ({ value }: JudgedName) => {
    const words = plainWords(value);
    return words.includes(first) && others.some((word) => words.includes(word));
  };
  const shareIn = (all: readonly JudgedName[]) =>
    all.filter(isPerson).reduce((sum, { share }) => sum + share, 0);
  const share = shareIn(issuer);
  return share >= LIKELY && share > shareIn(owner) ? issuer.find(isPerson) : undefined;
}
