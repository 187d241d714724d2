import { readdirSync, readFileSync } from 'node:fs';

const CORPUS = 'tests/fixtures/corpus';
const PRINTED_DOCUMENTS = 'tests/fixtures/printed-documents';

/** `held-out` documents are never looked at when a rule is written: they show what the rules do with new paper. */
export const CORPUS_SETS = ['tuned', 'held-out'] as const;
export type CorpusSet = (typeof CORPUS_SETS)[number];
/**
 * Papers that only tell their collections, by which their filing is judged. Nobody who writes a rule looks at `unseen`
 * ones; those `seen-lately` were among them before.
 */
export const FILING_SETS = ['seen-lately', 'unseen'] as const;
export type FilingSet = (typeof FILING_SETS)[number];

/** What a document truly says, by the corpus' own keys; each may be told in several ways. */
export type TrueValues = ReadonlyMap<string, readonly Expectation[]>;

export interface Expectation {
  readonly alternatives: readonly string[];
  /** Whether finding nothing is as good. */
  readonly isOptional: boolean;
}

export interface MadeDocument {
  readonly name: string;
  readonly set: CorpusSet | FilingSet;
  readonly text: string;
  readonly truth: TrueValues;
}

/**
 * The corpus: documents in files by region, each a heading "=== name", its true values ("key value | other value", "-"
 * when it may be absent), and its text behind a line "---". One without a text is a printed document of that name. Where
 * its reader lives ("region US") stands beside them if only that tells how its dates are written.
 */
export function readCorpus(): MadeDocument[] {
  return CORPUS_SETS.flatMap((set) => readSet(set, set));
}

/** Papers in the corpus' format whose one value, `collection`, names where a person would look for them. */
export const readFilingPapers = (): MadeDocument[] =>
  FILING_SETS.flatMap((set) => readSet(set, `filing/${set}`));

function readSet(set: MadeDocument['set'], folder: string): MadeDocument[] {
  return readdirSync(`${CORPUS}/${folder}`)
    .sort()
    .flatMap((file) =>
      readFileSync(`${CORPUS}/${folder}/${file}`, 'utf8')
        .split(/^=== /m)
        .slice(1)
        .map((section) => parseDocument(set, file.replace('.txt', ''), section)),
    );
}

function parseDocument(set: MadeDocument['set'], region: string, section: string): MadeDocument {
  const [head = '', body] = section.split('\n---\n');
  const [name = '', ...lines] = head.trimEnd().split('\n');
  const truth = new Map<string, Expectation[]>();
  for (const line of lines) {
    const [, key = '', values = ''] = /^(\S+) (.*)$/.exec(line) ?? [];
    const told = values.split(' | ').map((value) => value.trim());
    const expectation = {
      alternatives: told.filter((value) => value !== '-'),
      isOptional: told.includes('-'),
    };
    truth.set(key, [...(truth.get(key) ?? []), expectation]);
  }
  const text = body ?? readFileSync(`${PRINTED_DOCUMENTS}/${name}.txt`, 'utf8');
  return { name: `${region}/${name}`, set, text: text.trimEnd(), truth };
}
