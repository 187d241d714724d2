import { comparableText, trimCharacters } from '../../../text/text-forms.ts';
import type { ProviderCandidate } from '../../records/field-candidate.ts';
import { firstLinesOf } from '../text/metadata-lines.ts';

const MAX_LINES = 40;
const MAX_JURISDICTION_WORDS = 5;

/** What a republic calls itself: two of them may differ in this word alone. */
const REPUBLIC = [
  "people['’]s|democratic|federal|federative|islamic|socialist|arab|united|bolivarian|plurinational|oriental",
  'co-operative|cooperative|hellenic',
].join('|');
const SOVEREIGNS = [`((?:(?:${REPUBLIC}) ){0,3}Republic)`, '(Government)'].map(
  (title) => new RegExp(String.raw`\b${title}\s+of\s+([a-z][\p{L} .'’-]{2,60})\b`, 'iu'),
);
/** The same government in the country's other language. */
const TRANSLATION = /^(?:gouvernement|gobierno|governo|regierung|r[eé]publique)$/i;
/** What opens a passport, on a line of its own. */
const COUNTRY_LINE = new RegExp(
  [
    '^(?:United States of America|United Kingdom(?: of Great Britain and Northern Ireland)?',
    String.raw`(?:Commonwealth|Kingdom) of (?:the )?[a-z]+|Bundesrepublik Deutschland)$`,
  ].join('|'),
  'i',
);

/** The governments that a letterhead names, in reading order. */
export function extractSovereignIssuerSignals(text: string): ProviderCandidate[] {
  const signals = new Map<string, ProviderCandidate>();
  for (const line of firstLinesOf(text, MAX_LINES)) {
    for (const value of sovereignsOf(line)) {
      const key = comparableText(value);
      if (!signals.has(key)) signals.set(key, toSignal(value, line));
    }
  }
  return [...signals.values()];
}

function* sovereignsOf(line: string): Iterable<string> {
  for (const pattern of SOVEREIGNS) {
    const [, title = '', place = ''] = pattern.exec(line) ?? [];
    const jurisdiction = trimJurisdiction(place);
    if (jurisdiction) yield titleCase(`${title} of ${jurisdiction}`);
  }
  if (COUNTRY_LINE.test(line)) yield titleCase(line);
}

/** The jurisdiction without what follows it on the line: behind capitals, a word in mixed case begins something else. */
function trimJurisdiction(text: string): string {
  const kept: string[] = [];
  let hasCapitals = false;
  for (const word of text.trim().split(/\s+/)) {
    const letters = word.replace(/[^a-z]/gi, '');
    const isMixed = letters.length >= 2 && letters !== letters.toUpperCase();
    if (kept.length === MAX_JURISDICTION_WORDS || (hasCapitals && isMixed) || TRANSLATION.test(word)) break;
    hasCapitals ||= letters.length >= 2 && !isMixed;
    kept.push(word);
  }
  while (/^(?:of|the|and)$/i.test(kept.at(-1) ?? '')) kept.pop();
  return trimCharacters(kept.join(' '), ' .,;:/|-');
}

function titleCase(text: string): string {
  return text
    .toLowerCase()
    .replace(/(?<!['’])\b[a-z]/g, (letter) => letter.toUpperCase())
    .replace(/(?<=\s)(?:Of|And|The)\b/g, (word) => word.toLowerCase());
}

function toSignal(value: string, evidence: string): ProviderCandidate {
  return {
    value,
    confidence: 0.9,
    score: 9,
    providerRole: 'sovereign_authority',
    authorityLevel: 'government',
    documentRole: 'issuer',
    source: 'sovereign_issuer_text_signal',
    evidence,
    status: 'accepted',
    reason: 'sovereign_issuer_header',
  };
}
