import { parseIsoDateParts } from '../expiry/expiry-policy.ts';
import { dayNumber } from '../time/calendar-days.ts';
import type { DocumentFieldMap } from './document-fields.ts';
import type { Side } from './field-agreement.ts';
import { issuersConflict, valuesAgree } from './identifying-values.ts';

/**
 * Whether a version took the other's place, so that nobody need renew that one any more: a paper of the same kind for the
 * same holder from the same issuer that ends later. What can't be told of either is no succession.
 */
export function succeeds(newer: DocumentFieldMap, older: DocumentFieldMap): boolean {
  if (nextCover(newer, older) === 'left') return true;
  const [ends, ended] = [newer.get('expiryDate')?.[0], older.get('expiryDate')?.[0]];
  const [issuer, otherIssuer] = [newer.get('providerName'), older.get('providerName')];
  return (
    Boolean(ends && ended && ends > ended) &&
    Boolean(issuer && otherIssuer) &&
    !issuersConflict(issuer, otherIssuer) &&
    valuesAgree(newer.get('ownerName'), older.get('ownerName')) === true &&
    valuesAgree(kindOf(newer), kindOf(older)) === true
  );
}

const INSPECTION = /inspection|roadworth|\btest certificate\b|\bmot\b/i;
/** By which a car is known, whoever insures or inspects it. An insurer may print a registration number of its own. */
const CAR_NUMBERS = ['vehicle_registration_number', 'vin'];
/** A new policy may be issued some weeks before the old one ends. */
const MOST_DAYS_APART = 45;

/**
 * Which of two papers took over from the other: the next inspection of a car, whoever made it, or the next policy that the
 * same holder has of the same insurer, which begins about when the other one ends.
 */
export function nextCover(left: DocumentFieldMap, right: DocumentFieldMap): Side | null {
  const [leftEnd = '', rightEnd = ''] = [left, right].map((fields) => fields.get('expiryDate')?.[0]);
  const isSameKind = valuesAgree(left.get('documentSubtype'), right.get('documentSubtype')) === true;
  if (!leftEnd || !rightEnd || leftEnd === rightEnd || !isSameKind) return null;
  const side = leftEnd > rightEnd ? 'left' : 'right';
  const isSameHolder = valuesAgree(left.get('ownerName'), right.get('ownerName'));
  if (INSPECTION.test(left.get('documentSubtype')?.join(' ') ?? ''))
    return isSameHolder !== false && isSameCar(left, right) ? side : null;
  const [newer, ended] = side === 'left' ? [left, rightEnd] : [right, leftEnd];
  const begins = ['statementStartDate', 'issueDate'].flatMap((field) => newer.get(field) ?? []);
  const [issuer, otherIssuer] = [left.get('providerName'), right.get('providerName')];
  const isNext =
    isCover(left) &&
    isCover(right) &&
    isSameHolder === true &&
    issuer &&
    otherIssuer &&
    !issuersConflict(issuer, otherIssuer) &&
    begins.some((day) => daysBetween(day, ended) <= MOST_DAYS_APART);
  return isNext ? side : null;
}

export function isSameCar(left: DocumentFieldMap, right: DocumentFieldMap): boolean {
  const numbers = isCover(left) ? CAR_NUMBERS : [...CAR_NUMBERS, 'registration_number'];
  return numbers.some((key) => valuesAgree(left.get(key), right.get(key)) === true);
}

const isCover = (fields: DocumentFieldMap) => fields.get('docType')?.includes('Insurance') ?? false;

function daysBetween(one: string, other: string): number {
  const [day, otherDay] = [parseIsoDateParts(one), parseIsoDateParts(other)];
  return day && otherDay ? Math.abs(dayNumber(day) - dayNumber(otherDay)) : Number.POSITIVE_INFINITY;
}

const kindOf = (fields: DocumentFieldMap) => fields.get('documentSubtype') ?? fields.get('docType');
