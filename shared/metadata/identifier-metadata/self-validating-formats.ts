import { hasValidVerhoeffChecksum } from './verhoeff.ts';

/** A format so strict that a value of it needs no caption. */
export interface SelfValidatingFormat {
  readonly label: string;
  readonly shape: string;
  /** Global: search with `matchAll`. Its one group is the candidate. */
  readonly pattern: RegExp;
  /** The candidate in compact form. */
  readonly canonical: (candidate: string) => string;
  readonly isValid: (compactValue: string) => boolean;
  /** Whether a check digit is part of the proof. */
  readonly checksum: boolean;
}

export type SelfValidatingKey = 'aadhaar_number' | 'pan_number';

/** The only kinds of number that are read without a caption. */
export const SELF_VALIDATING_IDENTIFIER_FORMATS: Readonly<Record<SelfValidatingKey, SelfValidatingFormat>> =
  Object.freeze({
    aadhaar_number: {
      label: 'Aadhaar Number',
      shape: 'aadhaar_12_digit',
      // Neither the first nor the last twelve digits of a sixteen-digit number that is printed in fours.
      pattern: /(?<![\p{L}\p{N}]|\d{4}[ -])([2-9]\d{3}(?:[ -]?\d{4}){2})(?![ -]?\p{N}|\p{L})/gu,
      canonical: (candidate) => candidate.replace(/\D/g, ''),
      isValid: (value) => /^[2-9]\d{11}$/.test(value) && hasValidVerhoeffChecksum(value),
      checksum: true,
    },
    pan_number: {
      label: 'PAN',
      shape: 'pan',
      pattern: /(?<![\p{L}\p{N}])([A-Z]{5}\d{4}[A-Z])(?![\p{L}\p{N}])/gu,
      canonical: (candidate) => candidate.toUpperCase(),
      // The fourth letter tells what kind of holder it is.
      isValid: (value) => /^[A-Z]{3}[ABCFGHJLPT][A-Z]\d{4}[A-Z]$/.test(value),
      checksum: false,
    },
  });

/** The format that proves a kind of number, if there is one. */
export function selfValidatingFormat(key: string): SelfValidatingFormat | undefined {
  return Object.hasOwn(SELF_VALIDATING_IDENTIFIER_FORMATS, key)
    ? SELF_VALIDATING_IDENTIFIER_FORMATS[key as SelfValidatingKey]
    : undefined;
}
