import { parseIsoDateParts } from '../expiry/expiry-policy.ts';
import { findDates } from '../metadata/date-metadata/find-dates.ts';
import { dayNumber } from '../time/calendar-days.ts';
import type { DocumentFieldMap } from './document-fields.ts';
import type { Side } from './field-agreement.ts';
import { issuersConflict, valuesAgree } from './identifying-values.ts';
import type { TextDifferences } from './text-differences.ts';

/** A paper of which there is another version. */
export interface Version {
  readonly fields: DocumentFieldMap;
  readonly text: string;
}

/** What the judgement of the pair has found out about the two. */
export interface VersionSigns {
  /** Both are of a kind of which a person has one for each identifier. */
  readonly isSingleInstance: boolean;
  readonly differences: TextDifferences | null;
}

/**
 * Which of two versions took the other's place, so that nobody need renew or pay that one any more: a paper of the same kind
 * for the same holder from the same issuer that ends later. One customer may have several things of a kind: what can't be
 * told to go on with the same thing is no succession.
 */
export function successorOf(left: Version, right: Version, signs: VersionSigns): Side | null {
  const next = nextCover(left.fields, right.fields);
  if (next) return next;
  const [leftEnd, rightEnd] = [left, right].map(({ fields }) => fields.get('expiryDate')?.[0]);
  if (!leftEnd || !rightEnd || leftEnd === rightEnd) return null;
  const side = leftEnd > rightEnd ? 'left' : 'right';
  const [newer, older] = side === 'left' ? [left, right] : [right, left];
  const hasSameNumber = NUMBERS_OF_THINGS.some(
    (key) => valuesAgree(newer.fields.get(key), older.fields.get(key)) === true,
  );
  // Of a couple’s policy no name may have been read, and a person may call the holder otherwise: then no other name stands there.
  const isSameHolder =
    valuesAgree(newer.fields.get('ownerName'), older.fields.get('ownerName')) === true ||
    (hasSameNumber && signs.differences?.names === 0);
  const isSurelyOne = signs.isSingleInstance && (hasSameNumber || isSameThing(signs.differences));
  const isSameKind =
    isSameIssuer(newer.fields, older.fields, isSurelyOne) &&
    isSameHolder &&
    valuesAgree(kindOf(newer.fields), kindOf(older.fields)) === true;
  const goesOn = () =>
    signs.isSingleInstance ||
    isBill(older.fields) ||
    hasSameNumber ||
    (isSameThing(signs.differences) && beginsAbout(newer, older.fields.get('expiryDate')?.[0] ?? ''));
  return isSameKind && goesOn() ? side : null;
}

/** They tell one thing of a customer from the next, and stay when it is renewed. */
const NUMBERS_OF_THINGS = [
  'policy_number',
  'vehicle_registration_number',
  'vin',
  'loan_account_number',
  'license_number',
];

/** It ends on its day to pay, and nothing but the next bill follows it. */
const isBill = (fields: DocumentFieldMap) =>
  valuesAgree(fields.get('paymentDueDate'), fields.get('expiryDate')) === true;

/** Another name behind the same words is that of another car, sport or machine. */
const isSameThing = (differences: TextDifferences | null) =>
  differences !== null && differences.names + differences.words === 0;

/** Whether any day but its own end is about the day on which the other one ended. */
function beginsAbout({ fields, text }: Version, ended: string): boolean {
  const ends = ['expiryDate', 'renewalDate'].flatMap((field) => fields.get(field) ?? []);
  const printed = findDates(text.slice(0, MOST_READ)).map(({ value }) => value);
  return [...startsOf(fields), ...printed].some(
    (day) => !ends.includes(day) && daysBetween(day, ended) <= MOST_DAYS_APART,
  );
}

/** The day on which a paper begins stands on its first pages. */
const MOST_READ = 15_000;

const startsOf = (fields: DocumentFieldMap) =>
  ['statementStartDate', 'issueDate'].flatMap((field) => fields.get(field) ?? []);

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
  const isNext =
    isCover(left) &&
    isCover(right) &&
    isSameHolder === true &&
    isSameIssuer(left, right) &&
    startsOf(newer).some((day) => daysBetween(day, ended) <= MOST_DAYS_APART);
  return isNext ? side : null;
}

/** Many identity papers name their issuer by a few letters, and none is read: there their words or their number tell. */
export function isSameIssuer(left: DocumentFieldMap, right: DocumentFieldMap, isSurelyOne = false): boolean {
  const [issuer, otherIssuer] = [left.get('providerName'), right.get('providerName')];
  return issuer && otherIssuer ? !issuersConflict(issuer, otherIssuer) : isSurelyOne;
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
