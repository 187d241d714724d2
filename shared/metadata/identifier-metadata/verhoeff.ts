import { textOf } from '../../text/text-forms.ts';

/** Multiplication in the dihedral group of order ten. */
const PRODUCT = [
  '0123456789',
  '1234067895',
  '2340178956',
  '3401289567',
  '4012395678',
  '5987604321',
  '6598710432',
  '7659821043',
  '8765932104',
  '9876543210',
] as const;

/** How a digit is permuted at each position, counted from the right. */
const PERMUTATION = [
  '0123456789',
  '1576283094',
  '5803796142',
  '8916043527',
  '9453126870',
  '4286573901',
  '2793806415',
  '7046913258',
] as const;

/** Whether the digits of a number, its last one being the check digit, pass the Verhoeff check. */
export function hasValidVerhoeffChecksum(value: unknown): boolean {
  const digits = textOf(value).replace(/\D/g, '');
  if (!digits) return false;
  let check = 0;
  for (let position = 0; position < digits.length; position++) {
    const digit = Number(digits.at(-1 - position));
    const permuted = Number(PERMUTATION[position % 8]?.[digit]);
    check = Number(PRODUCT[check]?.[permuted]);
  }
  return check === 0;
}
