import { randomInt } from 'node:crypto';
import type { GeneratedSecret, SecretOptions } from '@korvano/shared/bridge/credentials.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

/** Without the letters and digits that are easily taken for each other. */
const CLASSES = {
  uppercase: 'ABCDEFGHJKLMNPQRSTUVWXYZ',
  lowercase: 'abcdefghijkmnopqrstuvwxyz',
  numbers: '23456789',
  symbols: '!@#$%^&*()-_=+[]{};:,.?',
} as const;
const DIGITS = '0123456789';

/** A new PIN or password with at least one character of every class that is asked for. */
export function generateSecret(options: SecretOptions = {}): GeneratedSecret {
  if (textOf(options.mode).trim().toLowerCase() === 'pin')
    return { mode: 'pin', value: randomFromAlphabet(DIGITS, lengthWithin(options.length, 6, 4, 20)) };
  const length = lengthWithin(options.length, 20, 12, 128);
  const names = Object.keys(CLASSES) as (keyof typeof CLASSES)[];
  const classes = names.filter((name) => options[name] !== false).map((name) => CLASSES[name]);
  const alphabet = classes.join('') || CLASSES.uppercase + CLASSES.lowercase + CLASSES.numbers;
  const required = classes.map((characters) => randomFromAlphabet(characters, 1)).join('');
  return {
    mode: 'password',
    value: shuffleString(required + randomFromAlphabet(alphabet, length - required.length)),
  };
}

export function randomFromAlphabet(alphabet: string, length: number): string {
  return Array.from({ length }, () => alphabet.charAt(randomInt(alphabet.length))).join('');
}

export function shuffleString(value: string): string {
  const characters = value.split('');
  for (let last = characters.length - 1; last > 0; last--) {
    const other = randomInt(last + 1);
    [characters[last], characters[other]] = [characters[other] as string, characters[last] as string];
  }
  return characters.join('');
}

function lengthWithin(length: unknown, byDefault: number, least: number, most: number): number {
  return Math.min(most, Math.max(least, Math.floor(Number(length)) || byDefault));
}
