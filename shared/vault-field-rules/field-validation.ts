import { textOf } from '../text/text-forms.ts';
import { parseTotp } from './authenticator-key.ts';

export interface FieldProblem {
  readonly key: string;
  /** What the person reads. */
  readonly message: string;
}

interface FieldCheck {
  readonly key: string;
  /** The only type whose field it is about; every type's when left out. */
  readonly type?: string;
  readonly accepts: (value: string) => boolean;
  readonly message: string;
}

const PORT = {
  accepts: (value: string) => isNumberWithin(value, /^\d{1,5}$/, 1, 65_535),
  message: 'Port must be a number from 1 to 65535.',
};

const CHECKS: readonly FieldCheck[] = [
  {
    key: 'cardNumber',
    type: 'card',
    accepts: (value) => isCardNumber(value.replace(/[\s-]/g, '')),
    message: "That card number isn't valid. Check the digits.",
  },
  {
    key: 'expiryMonth',
    type: 'card',
    accepts: (value) => isNumberWithin(value, /^\d{1,2}$/, 1, 12),
    message: 'Expiry month must be 1 to 12.',
  },
  {
    key: 'expiryYear',
    type: 'card',
    accepts: (value) => /^(?:\d{2}|\d{4})$/.test(value),
    message: 'Expiry year must be 2 or 4 digits.',
  },
  {
    key: 'securityCode',
    type: 'card',
    accepts: (value) => /^\d{3,4}$/.test(value),
    message: 'Security code must be 3 or 4 digits.',
  },
  { key: 'port', ...PORT },
  {
    key: 'email',
    accepts: (value) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(value),
    message: "That email address doesn't look right.",
  },
  {
    key: 'totpSecret',
    accepts: (value) => parseTotp(value) !== null,
    message: "That authenticator key isn't valid. Paste the setup key or the otpauth:// link the site shows.",
  },
  { key: 'sshPort', ...PORT },
  {
    key: 'renewalDate',
    accepts: isCalendarDate,
    message: 'Renewal date must be a date, written YYYY-MM-DD.',
  },
];

/** What the item's type cannot hold, of the fields that are given. A blank value always passes. */
export function validateVaultItemFields(
  type: string,
  fields: Readonly<Record<string, unknown>>,
): FieldProblem[] {
  return CHECKS.filter((check) => {
    const value = Object.hasOwn(fields, check.key) ? textOf(fields[check.key]).trim() : '';
    return value !== '' && (check.type ?? type) === type && !check.accepts(value);
  }).map(({ key, message }) => ({ key, message }));
}

/** Twelve to nineteen digits whose last one is right by the Luhn rule. */
function isCardNumber(digits: string): boolean {
  if (!/^\d{12,19}$/.test(digits)) return false;
  const sum = Array.from(digits, Number)
    .reverse()
    .reduce((total, digit, position) => {
      const value = digit * (position % 2 === 0 ? 1 : 2);
      return total + (value > 9 ? value - 9 : value);
    }, 0);
  return sum % 10 === 0;
}

function isNumberWithin(value: string, form: RegExp, least: number, most: number): boolean {
  return form.test(value) && Number(value) >= least && Number(value) <= most;
}

function isCalendarDate(value: string): boolean {
  const match = /^(\d{4})-(\d{2})-(\d{2})$/.exec(value);
  if (!match) return false;
  const [year, month, day] = match.slice(1).map(Number) as [number, number, number];
  const date = new Date(0);
  date.setUTCFullYear(year, month - 1, day);
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
}
