import { readFileSync } from 'node:fs';
import { withoutTitle } from '@korvano/shared/names/titles.ts';
import type { FiledPaper } from './corpus-vault.ts';

export interface Search {
  readonly kind: string;
  readonly query: string;
  /** The papers that are meant; none where there is nothing to find. */
  readonly right: readonly string[];
  /** Never looked at when a rule is written. */
  readonly isHeldBack: boolean;
}

type Truth = (paper: FiledPaper, key: string) => string;

/** What a person who knows the paper would type, told from its true values. Empty where it has no such value. */
const KINDS: Readonly<Record<string, (paper: FiledPaper, truth: Truth) => string>> = {
  'issuer and kind': (paper, truth) => joined(shortIssuer(truth(paper, 'issuer')), truth(paper, 'subtype')),
  'owner and kind': (paper, truth) => joined(truth(paper, 'owner'), truth(paper, 'subtype')),
  'first name and kind': (paper, truth) => joined(firstWord(truth(paper, 'owner')), truth(paper, 'subtype')),
  'in capitals, with a comma': (paper, truth) =>
    joined(truth(paper, 'subtype'), `, ${truth(paper, 'owner')}`).toUpperCase(),
  number: (paper, truth) => truth(paper, 'number').split(' ').slice(1).join(' '),
  'number without its marks': (paper, truth) =>
    truth(paper, 'number')
      .split(' ')
      .slice(1)
      .join('')
      .replace(/[^\p{L}\p{N}]/gu, ''),
  'a slip of the pen': (paper, truth) =>
    joined(withSlip(shortIssuer(truth(paper, 'issuer'))), truth(paper, 'subtype')),
  'a slip in the name': (paper, truth) => joined(withSlip(truth(paper, 'owner')), truth(paper, 'subtype')),
  'several of a kind': (paper, truth) =>
    joined(shortIssuer(truth(paper, 'issuer')), plural(truth(paper, 'subtype'))),
  'without accents': (paper, truth) => {
    const owner = truth(paper, 'owner');
    return accentsRemoved(owner) === owner ? '' : joined(accentsRemoved(owner), truth(paper, 'subtype'));
  },
  'kind and month': (paper, truth) =>
    joined(truth(paper, 'subtype'), firstWord(truth(paper, 'issuer')), monthOf(truth(paper, 'issued'))),
  'amount and issuer': (paper, truth) =>
    joined(shortIssuer(truth(paper, 'issuer')), truth(paper, 'amount').split(' ')[0] ?? ''),
};
const SEARCHES_OF_KIND = 24;
/** Of people, and as many of those who send papers. */
const EVERYDAY_NAMES = 20;

const NOTHING_TO_FIND = [
  'unicorn grooming licence',
  'Zweibrücken submarine permit',
  'lighthouse keeper pension Antarctica',
  'hot air balloon manual',
  'Theodora Quillfeather',
  'QX-77120-ZZ',
  'violin rental Timbuktu',
  'moon landing souvenir receipt',
  'beekeeping diploma',
  'ostrich farm subsidy',
  'Rumpelstiltskin',
  '8831 0027 5514 9902',
];

/** Some 300 searches, each kind spread over the whole corpus. */
export function writeSearches(papers: readonly FiledPaper[]): Search[] {
  const truth: Truth = (paper, key) => paper.truth.get(key)?.[0]?.alternatives[0] ?? '';
  const searches = Object.entries(KINDS).flatMap(([kind, write], place) => {
    const written = papers.flatMap((paper) => {
      const query = write(paper, truth).replace(/\s+/g, ' ').trim();
      return query ? [{ kind, query, paper }] : [];
    });
    const step = Math.max(1, Math.floor(written.length / SEARCHES_OF_KIND));
    return written
      .filter((_, index) => index % step === place % step)
      .slice(0, SEARCHES_OF_KIND)
      .map(({ query, paper }, index) => ({
        kind,
        query,
        right: alike(papers, paper, truth),
        isHeldBack: index % 3 === 2,
      }));
  });
  return [
    ...searches,
    ...NOTHING_TO_FIND.map((query, index) => ({
      kind: 'nothing to find',
      query,
      right: [],
      isHeldBack: index % 3 === 2,
    })),
  ];
}

/**
 * What people type every day, in one to three words: a kind of paper, whose it is, who sent it. Each names many papers, and
 * any of them may come first. Lines of kinds: "what is typed = the kinds that are meant | …".
 */
export function writeEverydaySearches(papers: readonly FiledPaper[]): Search[] {
  const told = (paper: FiledPaper, key: string) =>
    (paper.truth.get(key) ?? []).flatMap(({ alternatives }) => alternatives);
  const idsOf = (isMeant: (paper: FiledPaper) => boolean) => papers.filter(isMeant).map(({ id }) => id);
  const ofKinds = readFileSync('bench/finding/everyday-searches.txt', 'utf8')
    .trim()
    .split('\n')
    .map((line) => {
      const [query = '', kinds = ''] = line.split(' = ');
      const meant = new Set(kinds.split(' | '));
      return { query, right: idsOf((paper) => told(paper, 'subtype').some((kind) => meant.has(kind))) };
    });
  const ofNames = (['issuer', 'owner'] as const).flatMap((key) => {
    const nameOf = key === 'issuer' ? spokenIssuer : (name: string) => firstWord(withoutTitle(name));
    const step = Math.floor(papers.length / EVERYDAY_NAMES);
    return papers
      .filter((_, index) => index % step === 0)
      .flatMap((paper) => {
        const query = nameOf(told(paper, key)[0] ?? '').toLowerCase();
        const words = query.split(' ');
        const holdsName = (name: string) => words.every((word) => name.toLowerCase().includes(word));
        return query ? [{ query, right: idsOf((one) => told(one, key).some(holdsName)) }] : [];
      });
  });
  return [...ofKinds, ...ofNames].map((search, index) => ({
    ...search,
    kind: 'everyday',
    isHeldBack: index % 3 === 2,
  }));
}

/** Papers of one kind from one issuer to one owner answer for one another. */
function alike(papers: readonly FiledPaper[], paper: FiledPaper, truth: Truth): string[] {
  const key = (one: FiledPaper) => ['issuer', 'subtype', 'owner'].map((name) => truth(one, name)).join('|');
  return papers.filter((one) => key(one) === key(paper)).map(({ id }) => id);
}

const accentsRemoved = (text: string): string => text.normalize('NFD').replace(/\p{M}/gu, '');
const joined = (...parts: readonly string[]): string => (parts.every(Boolean) ? parts.join(' ') : '');
const firstWord = (text: string): string => text.split(' ').find((word) => word.length > 2) ?? '';
/** As people call a company. */
const shortIssuer = (issuer: string): string =>
  issuer
    .split(/[\s,]+/)
    .slice(0, 2)
    .join(' ');
/** "The Marlow Inn" is the Marlow, and nobody asks for the "Registry of". */
const spokenIssuer = (issuer: string): string =>
  issuer
    .replace(/^the /i, '')
    .split(/[\s,]+/)
    .filter((word) => word.length > 2)
    .slice(0, 2)
    .join(' ');
const plural = (kind: string): string =>
  kind && !kind.endsWith('s') ? (kind.endsWith('y') ? `${kind.slice(0, -1)}ies` : `${kind}s`) : '';

function monthOf(date: string): string {
  const month = new Date(`${date}T00:00:00Z`);
  return Number.isNaN(month.getTime())
    ? ''
    : new Intl.DateTimeFormat('en-US', { month: 'long', year: 'numeric', timeZone: 'UTC' }).format(month);
}

/** Leaves out a letter in the middle of the longest word. Short words are rarely mistyped. */
function withSlip(text: string): string {
  const longest = text.split(' ').reduce((one, other) => (other.length > one.length ? other : one), '');
  if (longest.length < 6) return '';
  const middle = longest.length >> 1;
  return text.replace(longest, longest.slice(0, middle) + longest.slice(middle + 1));
}
