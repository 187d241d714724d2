/*
 * Scores collections against one document by metadata alone and returns the ones worth proposing.
 * A reading becomes a weighted map of tokens, and two such maps are compared by the weight they
 * share. Each collection is judged by its members first; its name and description are read only
 * when the members fall below the floor. Rows keep that difference in their basis, because the two
 * kinds of score are not on a common scale and are never sorted against each other.
 */
import { cleanText } from '../text/text-forms.ts';

/** What is read of a document where there are no vectors to compare. */
export interface MetadataReading {
  readonly docType?: string | null;
  readonly subtype?: string | null;
  readonly provider?: string | null;
  readonly people?: readonly string[] | null;
}

/** A collection that may be proposed. Its members come newest first, without the document itself and mere proposals. */
export interface ComparedCollection {
  readonly id: string;
  readonly name?: string | null;
  readonly description?: string | null;
  readonly members?: readonly { readonly id: string; readonly reading?: MetadataReading | null }[] | null;
}

export interface MetadataSimilarityRow {
  readonly collectionId: string;
  readonly name: string;
  readonly score: number;
  readonly basis: 'members' | 'description';
}

/**
 * The type weighs half as much as the rest, so agreement on it alone says little once other things
 * are known.
 */
export const WEIGHTS = { type: 1, subtype: 2, provider: 2, person: 2 } as const;
export const MEMBER_SAMPLE_LIMIT = 40;
export const MIN_MEMBERS = 2;
export const TOP_MEMBERS = 3;
export const MEMBER_FLOOR = 0.5;

/**
 * Singular and plural are both listed, because wordsOf filters these words before it cuts off a
 * plural s.
 */
const STOPWORDS = new Set(
  'and the for with your from any all other their that this document documents record records file files paper papers copy copies'.split(
    ' ',
  ),
);

/** The weight of each thing that is known of the document. */
export function metadataProfile(reading: MetadataReading | null | undefined): ReadonlyMap<string, number> {
  const known: readonly (readonly [kind: keyof typeof WEIGHTS, value: unknown])[] = [
    ['type', reading?.docType],
    ['subtype', reading?.subtype],
    ['provider', reading?.provider],
    ...(reading?.people ?? []).map((person) => ['person', person] as const),
  ];
  // The kind is part of the key, so a person and a provider of the same name stay apart, and a
  // person listed twice counts once. Blank values and "other" are dropped, since sharing them
  // would prove nothing.
  return new Map(
    known
      .map(([kind, value]) => [kind, cleanText(value).toLowerCase()] as const)
      .filter(([, value]) => value !== '' && value !== 'other')
      .map(([kind, value]) => [`${kind}:${value}`, WEIGHTS[kind]]),
  );
}

/** How much of what is known of either is known of both, from 0 to 1. */
export function profileSimilarity(
  left: ReadonlyMap<string, number>,
  right: ReadonlyMap<string, number>,
): number {
  // Without this, two empty profiles would divide 0 by 0 and give NaN.
  if (left.size === 0 || right.size === 0) return 0;
  const sum = (weights: Iterable<number>) => [...weights].reduce((total, weight) => total + weight, 0);
  const shared = sum([...left].filter(([token]) => right.has(token)).map(([, weight]) => weight));
  // Shared weight over the weight of the union. With the same type and provider but different
  // subtypes, each side weighs 5 and 3 is shared: 3 / (5 + 5 - 3) is about 0.43, under
  // MEMBER_FLOOR.
  return shared / (sum(left.values()) + sum(right.values()) - shared);
}

/** Collections whose documents are like this one, then those whose description speaks of it; best first. */
export function rankByMetadataSimilarity(
  reading: MetadataReading | null | undefined,
  collections: readonly ComparedCollection[] | null | undefined,
  options: { readonly limit?: number } = {},
): MetadataSimilarityRow[] {
  const profile = metadataProfile(reading);
  const rows = (collections ?? []).flatMap((collection): MetadataSimilarityRow | [] => {
    const row = { collectionId: collection.id, name: collection.name ?? '' };
    const likeness = likenessOfMembers(profile, collection);
    if (likeness >= MEMBER_FLOOR) return { ...row, score: likeness, basis: 'members' };
    const match = descriptionMatch(reading, collection);
    return match > 0 ? { ...row, score: match, basis: 'description' } : [];
  });
  // The basis decides before the score, so a weak match by members still precedes a perfect one by
  // description.
  rows.sort(
    (a, b) => Number(a.basis === 'description') - Number(b.basis === 'description') || b.score - a.score,
  );
  return options.limit && options.limit > 0 ? rows.slice(0, options.limit) : rows;
}

function likenessOfMembers(profile: ReadonlyMap<string, number>, { members }: ComparedCollection): number {
  // Members come newest first, so the cut keeps the newest ones.
  const compared = (members ?? []).slice(0, MEMBER_SAMPLE_LIMIT);
  if (profile.size === 0 || compared.length < MIN_MEMBERS) return 0;
  const best = compared
    .map((member) => profileSimilarity(profile, metadataProfile(member.reading)))
    .sort((a, b) => b - a)
    .slice(0, TOP_MEMBERS);
  // A member without a reading scores 0 but still counts. Two members scoring 1 and 0 average 0.5,
  // which just reaches the floor.
  return best.reduce((total, score) => total + score, 0) / best.length;
}

/** One word of the subtype in common is enough, else it takes two. */
function descriptionMatch(
  reading: MetadataReading | null | undefined,
  { name, description }: ComparedCollection,
): number {
  const described = wordsOf(`${name ?? ''} ${description ?? ''}`);
  const ofSubtype = wordsOf(reading?.subtype);
  const words = new Set([...ofSubtype, ...wordsOf(reading?.docType), ...wordsOf(reading?.provider)]);
  const common = [...words].filter((word) => described.has(word));
  // The share is taken of the document's words. Subtype "Bank Statement" and provider "Northern"
  // give three words; a description with "Statements" shares one of them, which is of the subtype,
  // so the score is 1/3.
  return common.length >= 2 || common.some((word) => ofSubtype.has(word)) ? common.length / words.size : 0;
}

function wordsOf(text: unknown): ReadonlySet<string> {
  return new Set(
    cleanText(text)
      .toLowerCase()
      .split(/[^a-z0-9]+/)
      .filter((word) => word.length >= 3 && !STOPWORDS.has(word))
      .map((word) => (word.length > 4 && /[^s]s$/.test(word) ? word.slice(0, -1) : word)),
  );
}
