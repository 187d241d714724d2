import type { TextTest } from '../text/phrase-tests.ts';
import { DOCUMENTS } from './document-catalogue.ts';
import type { DocumentSynonym } from './document-catalogue-types.ts';
import { type KindKey, type KnownKind, PAPER_KINDS } from './kinds/paper-families.ts';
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

/** What tells the kind wherever it stands in a text. Banks print the foreign names in their rows. */
export function cuesOf(kind: KnownKind): readonly TextTest[] {
  if (!kind.cues || kind.isNamedByOthers) return kind.cues ?? [];
  return [...kind.cues, findingNames(namesOf(kind).filter(({ lang = 'en' }) => lang === 'en'))];
}

/** Finds what such a paper calls itself, in any language. */
export function findingNamesOf(key: KindKey): RegExp {
  return findingNames(PAPER_KINDS.filter((kind) => kind.key === key).flatMap(namesOf));
}

/** Whatever signs stand between the words of a name may be others. */
function findingNames(names: readonly DocumentSynonym[]): RegExp {
  const expressions = names
    .filter(({ text }) => HAS_PLAIN_ENDS.test(text))
    .map(({ text }) => text.replace(/[^\p{L}\p{M}\p{N}]+/gu, String.raw`\W{1,3}`));
  return new RegExp(String.raw`\b(?:${expressions.join('|')})\b`, 'i');
}
