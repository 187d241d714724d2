import type { TextTest } from '../text/phrase-tests.ts';
import { wholeWords } from '../text/word-patterns.ts';
import { DOCUMENTS } from './document-catalogue.ts';
import type { DocumentSynonym } from './document-catalogue-types.ts';
import type { KnownKind } from './kinds/paper-families.ts';
import { PRINTED_WORDING } from './regions/describe-documents.ts';

/** Expressions know the beginning and the end of such words only. */
const HAS_PLAIN_ENDS = /^[a-z0-9](?:.*[a-z0-9])?$/i;

/** What papers of a kind are called, wherever and in whatever language they are issued. */
export function namesOf({ label }: Pick<KnownKind, 'label'>): readonly DocumentSynonym[] {
  const names = DOCUMENTS.filter((document) => document.label === label).flatMap(
    ({ synonyms = [] }) => synonyms,
  );
  return [{ text: label }, ...names.filter(({ lang }) => lang !== PRINTED_WORDING)];
}

export const isEnglish = ({ lang = 'en' }: DocumentSynonym): boolean => lang === 'en';

/** The names of all these kinds as a part of an expression. Whatever signs stand between the words of one may be others. */
export function expressionOfNames(
  kinds: readonly KnownKind[],
  isWanted: (name: DocumentSynonym) => boolean = () => true,
): string {
  return kinds
    .flatMap(namesOf)
    .filter((name) => isWanted(name) && HAS_PLAIN_ENDS.test(name.text))
    .map(({ text }) => text.replace(/[^\p{L}\p{M}\p{N}]+/gu, String.raw`\W{1,3}`))
    .join('|');
}

/** What tells the kind wherever it stands in a text. Banks print the foreign names in their rows. */
export function cuesOf(kind: KnownKind): readonly TextTest[] {
  if (!kind.cues || kind.isNamedByOthers) return kind.cues ?? [];
  return [...kind.cues, wholeWords(expressionOfNames([kind], isEnglish))];
}
