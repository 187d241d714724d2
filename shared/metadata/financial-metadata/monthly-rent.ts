import type { FinancialCandidate, FinancialSignal } from './financial-signal.ts';
import { hasCaption, isMoney } from './plain-captions.ts';

const RENT = String.raw`miete|mietzins|\brent|loyer|canone|affitto|renta|alquiler|huur(?:prijs)?`;
/** With all that is paid beside it each month. */
const WHOLE = String.raw`gesamt|warm|brutto|inklusive|inkl\b|einschließlich|total|compris|complessivo|inclusief`;
/** Such a line is about a deposit, a year, a garage, or what others pay or have paid. */
const OTHER = String.raw`kaution|deposit|sicherheit|garantie|fianza|garantía|cauzion|waarborg|jähr|jahr|annu|anual|jaar|year|garage|stellplatz|vergleichs|bisherig|référence|précédent|dernier`;

const rentBefore = (besides = '') =>
  new RegExp(String.raw`^(?!.*(?:${OTHER}))${besides}.*(?:${RENT})(?!\p{L})[^\d;]{0,45}$`, 'iu');
const WHOLE_RENT_BEFORE = rentBefore(`(?=.*(?:${WHOLE}))`);
const RENT_BEFORE = rentBefore();

/** What the tenant pays each month by a lease: the whole of it where that is told, and of several rents the first. */
export function findRent({ candidates }: FinancialSignal): FinancialCandidate | undefined {
  const money = candidates.filter((candidate) => !candidate.counted && isMoney(candidate));
  const calledBy = (caption: RegExp) => money.find((candidate) => hasCaption(candidate, caption));
  return calledBy(WHOLE_RENT_BEFORE) ?? calledBy(RENT_BEFORE);
}
