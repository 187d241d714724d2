import { type AskedWord, askedWords, isMeant, stemOf } from '../../../domain/answers/asked-words.ts';
import type { MetadataEntry } from './metadata-entries.ts';

const stemsOf = (...lines: readonly string[]): ReadonlySet<string> =>
  new Set(lines.join(' ').split(' ').map(stemOf));

/** Words for a detail; the others of a question name the document that has it. */
const DETAIL_WORDS = stemsOf(
  'expire expiry expires valid validity renew renewal end ends ended start starts started begin begins issue issued date',
  'day number reference amount cost costs price total balance pay paid due owe premium rent salary address name owner title',
  'provider company insurer employer deadline period run runs last lapse no id identifier code ref wrote author called',
);
/** They say of any document, or of any of its sums and days, nothing that would tell it from others. */
const COMMON_WORDS = stemsOf(
  'document paper letter policy contract agreement bill invoice statement certificate card receipt form notice insurance',
  'cover coverage insured earn earned get wage payment charged sum signed written made sent printed generated agreed effective',
  'year yearly annual month monthly week weekly altogether overall closing main primary important reply respond submit return',
  'holder policyholder subject patient student employee taxpayer customer member belong insured account',
  'commence finish stop expiration birth birthday born force good out until till next each every now here currently listed',
);
/** The address of a paper is that of the home it is about. */
const PLACE_WORDS = stemsOf('flat apartment house home property premises');
/** They ask for a sum, or for the day on which it is due. */
const MONEY_WORDS = stemsOf(
  'amount cost costs price total balance pay paid paying owe premium rent salary earn earned wage payment charged sum',
);
/** Whoever asks "which company pays my wages" does not look for the bank. */
const TOLD_WITHOUT_MONEY: ReadonlySet<string> = new Set([
  'provider_name',
  'owner_name',
  'author_name',
  'primary_location',
  'date_of_birth',
  'issue_date',
  'expiry_date',
]);
/** What insurance costs is told by a paper of an insurer, and not by that of a journey. */
const TELLING_WITH_SUMS = stemsOf('insurance cover coverage');
const DESCRIPTION_KEYS: readonly string[] = [
  'document_title',
  'doc_type',
  'document_subtype',
  'provider_name',
  'owner_name',
  'primary_location',
];

/** The words of a question that name no detail. */
export const wordsBesideDetail = (question: string): AskedWord[] =>
  askedWords(question).filter(({ word }) => !DETAIL_WORDS.has(stemOf(word)));

/**
 * Whether the question is about something within the document: of "How much was the emergency room?" the document's own sum
 * is no answer.
 */
export function asksForMore(
  question: string,
  entries: readonly MetadataEntry[],
  chosen: readonly MetadataEntry[],
): boolean {
  const known = [
    ...entries
      .filter(({ fieldKey }) => DESCRIPTION_KEYS.includes(fieldKey))
      .map(({ metadataValue }) => metadataValue),
    ...chosen.flatMap(({ metadataLabel, document }) => [metadataLabel, document.originalName]),
  ].flatMap((text) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? []);
  const isPlace = chosen.some(({ aliases }) => aliases.includes('location'));
  // What the medicines cost is not what a medical bill comes to.
  const isSum = chosen.some(({ aliases }) => aliases.includes('amount'));
  const isOfMoney = !chosen.some(({ fieldKey }) => TOLD_WITHOUT_MONEY.has(fieldKey));
  return askedWords(question).some((asked) => {
    const stem = stemOf(asked.word);
    const isTelling = isSum && TELLING_WITH_SUMS.has(stem);
    const isCommon =
      !isTelling && (DETAIL_WORDS.has(stem) || COMMON_WORDS.has(stem) || (isPlace && PLACE_WORDS.has(stem)));
    return (
      !(isCommon && (isOfMoney || !MONEY_WORDS.has(stem))) &&
      !known.some((word) => (isSum ? stemOf(word) === stem : isMeant(asked, word)))
    );
  });
}
