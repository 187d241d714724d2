import { wordsOf } from '@korvano/shared/search/query-terms.ts';
import { clauseOf } from '../../domain/keyword-search/search-lanes.ts';
import { LEAST_BEGINNING } from '../../domain/words/stems.ts';
import type { DocumentWords } from '../../store/search/document-words.ts';
import { relatedWords } from './related-words-table.ts';

export interface WeighedPapers {
  /** How closely each entry says what was asked for, 1 for the closest. */
  readonly closeness: ReadonlyMap<number, number>;
  /** What an entry says in place of a word that it doesn't have. */
  readonly saidInstead: ReadonlyMap<number, ReadonlyMap<string, string>>;
}

interface Request {
  readonly terms: readonly string[];
  readonly isAllowed: (entry: number) => boolean;
  readonly documentCount: number;
}

/** One way in which papers may say a word. */
interface Form {
  readonly word: string;
  readonly worth: number;
}

/** What an entry says of one term. */
interface Said extends Form {
  /** By the index's own ranking, which knows how rare the word is and how often it stands there. */
  readonly weight: number;
}

const LEAST_LIKENESS = 0.4;
const OTHER_WORD = 0.8;
/** So many papers are looked at for each form of a word. */
const MOST_OF_FORM = 300;
/** A paper that says less of a search was not meant by it. */
const LEAST_SAID = 0.35;
const LEAST_CLOSENESS = 0.4;
/** What a paper is stands at its top. */
const LOOKED_INTO = 40;
const TOP_LENGTH = 300;

/** Every paper that says some of the words, or others in their place. */
export function weighPapers(index: DocumentWords, request: Request): WeighedPapers {
  const { terms, documentCount } = request;
  const saidOf = terms.map((term) => saidFor(index, term, request));
  const rarity = saidOf.map((said) => Math.log(1 + documentCount / Math.max(1, said.size)));
  const whole = rarity.reduce((sum, one) => sum + one, 0);
  const weights = new Map<number, number>();
  for (const entry of new Set(saidOf.flatMap((said) => [...said.keys()]))) {
    let [weight, share] = [0, 0];
    for (const [place, said] of saidOf.entries()) {
      const own = said.get(entry);
      weight += own?.weight ?? 0;
      share += ((own?.worth ?? 0) * (rarity[place] ?? 0)) / whole;
    }
    if (share >= LEAST_SAID) weights.set(entry, weight * share);
  }

  const closest = [...weights].sort(([, one], [, other]) => other - one).slice(0, LOOKED_INTO);
  const bodies = index.bodiesOf(closest.map(([entry]) => entry));
  for (const [entry, weight] of closest) {
    const top = wordsOf(bodies.get(entry)?.body.slice(0, TOP_LENGTH));
    const saidFirst = saidOf.flatMap((said) => {
      const own = said.get(entry);
      return own && top.some((word) => isLike(word, own.word)) ? own.weight : [];
    });
    weights.set(
      entry,
      saidFirst.reduce((sum, one) => sum + one, weight),
    );
  }

  const best = Math.max(...weights.values());
  const closeness = new Map(
    [...weights].flatMap(([entry, weight]) =>
      weight / best >= LEAST_CLOSENESS ? [[entry, weight / best] as const] : [],
    ),
  );
  const saidInstead = new Map(
    [...closeness.keys()].map((entry) => [
      entry,
      new Map(
        terms.flatMap((term, place) => {
          const own = saidOf[place]?.get(entry);
          return own && own.word !== term ? [[term, own.word] as const] : [];
        }),
      ),
    ]),
  );
  return { closeness, saidInstead };
}

/** The best that each entry says of the term. */
function saidFor(index: DocumentWords, term: string, { isAllowed }: Request): Map<number, Said> {
  const others = relatedWords()
    .relatedTo(term)
    .filter(({ likeness }) => likeness >= LEAST_LIKENESS);
  const forms: Form[] = [
    { word: term, worth: 1 },
    ...others.map(({ word, likeness }) => ({ word, worth: OTHER_WORD * likeness })),
  ];
  const said = new Map<number, Said>();
  for (const form of forms)
    for (const { entry, rank } of index.bestFor(clauseOf(form.word), MOST_OF_FORM)) {
      const weight = -rank * form.worth;
      if (weight > (said.get(entry)?.weight ?? 0) && isAllowed(entry)) said.set(entry, { ...form, weight });
    }
  return said;
}

const isLike = (word: string, other: string): boolean =>
  word.startsWith(other.slice(0, Math.max(LEAST_BEGINNING, other.length - 2)));
