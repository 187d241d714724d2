import type { OpenFacts } from '@korvano/shared/credentials/item-fields.ts';
import { noteIndexText } from '@korvano/shared/credentials/search-text.ts';
import { cleanText, plainText, storedText } from '@korvano/shared/credentials/stored-values.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import type { GuessEstimator } from '@korvano/shared/passwords/guess-estimator.ts';
import { ownWordsOf } from '@korvano/shared/passwords/own-words.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import { parseTotp } from '@korvano/shared/vault-field-rules/authenticator-key.ts';
import { scorePassword } from './password-score.ts';

/** What needs a key of the vault, and what is known of the person. */
export interface FactTools {
  readonly ownWords: readonly string[];
  readonly guessesNeeded: GuessEstimator;
  readonly digestPassword: (password: string) => string;
  readonly digestWords: (words: readonly string[]) => string[];
}

const MAX_INDEXED_NOTE_TOKENS = 120;
const MAX_INDEXED_CHARACTERS = 4_000;

/** What an item's open half says of its secrets. */
export function openFactsOf(item: JsonRecord, tools: FactTools): OpenFacts {
  const password = plainText(item['password']);
  const customFields = customFieldsOf(item);
  return {
    ...secretsOf(item),
    passwordScore: password
      ? scorePassword(password, tools.guessesNeeded(password, [...tools.ownWords, ...wordsOfItem(item)]))
      : null,
    passwordDigest: password ? tools.digestPassword(password) : null,
    customFieldNames: customFields.map((row) => cleanText(membersOf(row)['name'], 120)).filter(Boolean),
    noteTokenDigests: digestNotes([item['note'], item['notes']].map(storedText).filter(Boolean), tools),
  };
}

/** Which secrets are in the item. */
export function secretsOf(item: JsonRecord) {
  const has = (key: string) => plainText(item[key]) !== '';
  return {
    hasPassword: has('password'),
    hasPin: has('pin'),
    hasCardNumber: has('cardNumber'),
    hasTotp: parseTotp(plainText(item['totpSecret'])) !== null,
    hasNotes: has('notes') || has('note'),
    hasCustomFields: customFieldsOf(item).length > 0,
    hasPrivateKey: has('privateKey'),
    hasPassphrase: has('passphrase'),
    hasSecurityCode: has('securityCode'),
  };
}

/** Whether it tells of secrets that aren't in it. */
export function lacksSecrets(item: JsonRecord): boolean {
  return Object.entries(secretsOf(item)).some(([fact, isThere]) => Boolean(item[fact]) && !isThere);
}

const customFieldsOf = ({ customFields }: JsonRecord): readonly unknown[] =>
  Array.isArray(customFields) ? customFields : [];

/** What is known of the account is tried first in its password. */
const wordsOfItem = (item: JsonRecord): string[] =>
  ownWordsOf([item['title'], item['username'], item['email'], item['website']].map(storedText));

function digestNotes(notes: readonly string[], { digestWords }: FactTools): string[] {
  const words = noteWords(notes.join('\n'));
  return words.length > 0 ? digestWords(words) : [];
}

/** The words by which a note can be found without being read. Phones index the same way. */
function noteWords(text: string): string[] {
  const words = noteIndexText(cutText(text.trim(), MAX_INDEXED_CHARACTERS))
    .split(' ')
    .map((word) => word.slice(0, 80))
    .filter((word) => word.length >= 3);
  return [...new Set(words)].slice(0, MAX_INDEXED_NOTE_TOKENS);
}
