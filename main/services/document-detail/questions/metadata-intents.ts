import type { MetadataEntry } from './metadata-entries.ts';

/** What a question asks for. */
export type MetadataIntent =
  | 'title'
  | 'provider'
  | 'identifier'
  | 'owner'
  | 'location'
  | 'document_subtype'
  | 'doc_type'
  | 'author'
  | 'issue_date'
  | 'expiry_date'
  | 'renewal_date'
  | 'dates'
  | 'amount';

type Words = readonly [intent: MetadataIntent, words: readonly string[]];

/**
 * The words by which a question tells what it asks for; the first that is found decides. The last rows hold words that
 * mostly say which document is meant: "When does my passport expire?" asks for a date.
 */
const QUESTION_WORDS: readonly Words[] = [
  ['title', ['title', 'document name', 'name of document', 'name of this document']],
  [
    'provider',
    [
      'provider',
      'issuer',
      'issued by',
      'who issued',
      'issued this',
      'issued the',
      'company',
      'organization',
      'organisation',
      'insurer',
      'authority',
    ],
  ],
  ['identifier', ['number', 'identifier', 'id', 'reference', 'uan']],
  [
    'owner',
    [
      'owner',
      'subject',
      'person',
      'whose',
      'name on',
      'account holder',
      'policyholder',
      'policy holder',
      'patient',
      'student',
      'employee',
      'taxpayer',
      'customer',
      'member',
    ],
  ],
  [
    'location',
    [
      'primary location',
      'property location',
      'property address',
      'premises',
      'flat',
      'plot',
      'where is',
      'which location',
      'what location',
      'address',
    ],
  ],
  ['document_subtype', ['subtype', 'kind', 'category']],
  ['doc_type', ['doc type', 'document type', 'type of document']],
  ['author', ['author', 'preparer', 'prepared by']],
  ['dates', ['statement start', 'statement end', 'statement period', 'period from', 'period to']],
  ['issue_date', ['issue', 'issued', 'effective', 'start date']],
  [
    'expiry_date',
    ['expiry', 'expiration', 'expire', 'expires', 'expired', 'expiring', 'valid till', 'valid until'],
  ],
  ['renewal_date', ['renewal', 'renew']],
  ['dates', ['date', 'dates', 'generated', 'printed', 'downloaded']],
  [
    'amount',
    ['amount', 'premium', 'total', 'balance', 'payment', 'price', 'cost', 'sum assured', 'insured amount'],
  ],
  ['identifier', ['policy', 'passport', 'invoice', 'certificate', 'claim', 'account', 'membership']],
  ['provider', ['bank']],
  ['owner', ['insured']],
];

const OWNER_WORDS = [
  'owner',
  'subject',
  'person',
  'account holder',
  'policyholder',
  'policy holder',
  'insured',
  'patient',
  'student',
  'employee',
  'taxpayer',
  'customer',
  'member',
];

/** Where a name like "employee" only belongs to a number. */
const NUMBER_WORDS = [
  'identifier',
  'id',
  'number',
  'policy',
  'passport',
  'invoice',
  'certificate',
  'claim',
  'reference',
  'uan',
  'account number',
];

/** What an entry's names hold when it can answer. */
const ENTRY_WORDS: Readonly<Record<MetadataIntent, readonly string[]>> = {
  title: ['title', 'document name'],
  provider: ['provider', 'issuer', 'company', 'organization', 'insurer', 'bank', 'authority'],
  owner: OWNER_WORDS,
  location: ['premises', 'flat', 'plot', 'location', 'address'],
  doc_type: ['doc type', 'document type'],
  document_subtype: ['subtype', 'category'],
  author: ['author', 'preparer'],
  issue_date: ['issue', 'issued', 'effective', 'start date'],
  expiry_date: ['expiry', 'expiration', 'expires', 'valid till', 'valid until'],
  renewal_date: ['renewal', 'renew'],
  dates: [
    'issue date',
    'issued date',
    'date of issue',
    'effective',
    'start date',
    'expiry date',
    'expiration',
    'expires',
    'valid till',
    'valid until',
    'renewal date',
    'renew',
    'generated date',
    'printed',
    'downloaded',
    'statement start',
    'statement end',
    'statement period',
  ],
  amount: ['amount', 'premium', 'total', 'balance', 'payment', 'price', 'cost', 'sum assured'],
  identifier: [
    'identifier',
    'id',
    'number',
    'policy',
    'passport',
    'invoice',
    'certificate',
    'claim',
    'reference',
    'account',
    'uan',
    'membership',
  ],
};

/** What the question asks for of a document's details; none when it asks for something else. */
export function detectMetadataQuestionIntent(question: string): MetadataIntent | undefined {
  const asked = question.trim().toLowerCase();
  return QUESTION_WORDS.find(([, words]) => words.some((word) => holdsWord(asked, word)))?.[0];
}

export function metadataIntentMatchesEntry(intent: MetadataIntent, entry: MetadataEntry): boolean {
  const own = spaced(`${entry.fieldKey} ${entry.metadataLabel}`);
  const all = spaced(`${own} ${entry.aliases.join(' ')}`);
  const holds = (words: readonly string[], text: string) => words.some((word) => holdsWord(text, word));
  if (intent === 'owner' && holds(NUMBER_WORDS, own)) return false;
  // The period of a statement begins with a date of its own.
  if (intent === 'issue_date' && own.includes('statement')) return false;
  return holds(ENTRY_WORDS[intent], all);
}

/** Whether the text holds the word, and not only as a part of another. */
function holdsWord(text: string, word: string): boolean {
  for (let at = text.indexOf(word); at >= 0; at = text.indexOf(word, at + 1))
    if (!/\w/.test(text.charAt(at - 1)) && !/\w/.test(text.charAt(at + word.length))) return true;
  return false;
}

const spaced = (text: string): string => text.toLowerCase().replaceAll('_', ' ');
