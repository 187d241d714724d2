import type { TextTest } from '../text/phrase-tests.ts';
import { DOCUMENTS } from './document-catalogue.ts';
import { type KnownKind } from './kinds/paper-families.ts';
import { PRINTED_WORDING } from './regions/describe-documents.ts';

/** Expressions know the beginning and the end of such words only. */
const HAS_PLAIN_ENDS = /^[a-z0-9](?:.*[a-z0-9])?$/;

/** What papers of a kind are called, wherever and in whatever language they are issued, in lower case. */
export function namesOf({ label }: Pick<KnownKind, 'label'>): readonly string[] {
  const names = DOCUMENTS.filter((document) => document.label === label).flatMap(({ synonyms = [] }) =>
    synonyms.filter(({ lang }) => lang !== PRINTED_WORDING).map(({ text }) => text),
  );
  return [...new Set([label, ...names].map((name) => name.toLowerCase()))];
}

/** What tells the kind wherever it stands in a text. */
export function cuesOf(kind: KnownKind): readonly TextTest[] {
  if (!kind.cues || kind.isNamedByOthers) return kind.cues ?? [];
  return [...kind.cues, new RegExp(String.raw`\b(?:${expressionOf(namesOf(kind))})\b`, 'i')];
}

/** Whatever signs stand between the words of a name may be others. */
function expressionOf(names: readonly string[]): string {
  return names
    .filter((name) => HAS_PLAIN_ENDS.test(name))
    .map((name) => name.replace(/[^\p{L}\p{M}\p{N}]+/gu, String.raw`\W{1,3}`))
    .join('|');
}
