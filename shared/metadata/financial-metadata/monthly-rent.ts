import type { FinancialCandidate, FinancialSignal } from './financial-signal.ts';
import { hasCaption, isMoney } from './plain-captions.ts';

const RENT = String.raw`miete|mietzins|\brent|loyer|canone|affitto|renta|alquiler|huur(?:prijs)?`;
/** With all that is paid beside it each month. */
const WHOLE = String.raw`gesamt|warm|brutto|inklusive|inkl\b|einschließlich|total|compris|complessivo|inclusief`;
/** Such a line is about a deposit, a garage, or what others pay or have paid. */
const OTHER = String.raw`kaution|deposit|sicherheit|garantie|fianza|garantía|cauzion|waarborg|garage|stellplatz|vergleichs|bisherig|référence|précédent|dernier`;
const YEAR = 'jähr|jahr|annu|anno|anual|año|jaar|year';
const MONTH = 'monat|month|mensu|mensil|maand';

const rentBefore = (besides: string, behind = '') =>
  new RegExp(String.raw`^(?!.*(?:${OTHER}))${besides}.*(?:${RENT})(?!\p{L})${behind}[^\d;]{0,45}$`, 'iu');
const WHOLE_RENT_BEFORE = rentBefore(`(?!.*(?:${YEAR}))(?=.*(?:${WHOLE}))`);
const RENT_BEFORE = rentBefore(`(?!.*(?:${YEAR}))`);
/** "The rent is 8,640.00 a year, to be paid in monthly parts of". */
const PART_OF_YEAR_BEFORE = rentBefore(`(?=.*(?:${YEAR}))`, String.raw`.*\d.*(?:${MONTH})`);
/** "12.000,00 euro per jaar" */
const YEAR_BEHIND = new RegExp(
  String.raw`^ *(?:€|euros?)? *(?:(?:a|al|im|par|per|pro) |all['’])?(?:${YEAR}|an\b)`,
  'iu',
);

/** What the tenant pays each month by a lease: the whole of it where that is told, and of several rents the first. */
export function findRent({ candidates }: FinancialSignal): FinancialCandidate | undefined {
  const money = candidates.filter((candidate) => !candidate.counted && isMoney(candidate));
  const ofMonth = money.filter((candidate) => !isOfYear(candidate));
  const calledBy = (caption: RegExp, sums = ofMonth) => sums.find((sum) => hasCaption(sum, caption));
  return (
    calledBy(WHOLE_RENT_BEFORE) ??
    calledBy(RENT_BEFORE) ??
    calledBy(PART_OF_YEAR_BEFORE) ??
    calledBy(RENT_BEFORE, money)
  );
}

const isOfYear = ({ line, rawToken }: FinancialCandidate): boolean =>
  YEAR_BEHIND.test(line.slice(line.indexOf(rawToken) + rawToken.length));
