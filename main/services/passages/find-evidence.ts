import { type AnswerKind, answerKindOf, asksWhetherThereIs } from '../../domain/answers/answer-kinds.ts';
import { askedWords } from '../../domain/answers/asked-words.ts';
import { SURE, tellDifferently } from '../../domain/answers/certainty.ts';
import { findEvidence as findStatements } from '../../domain/answers/evidence.ts';
import { askedThing, findPrinted } from '../../domain/answers/printed-evidence.ts';
import { inEnglish } from '../../domain/answers/questions-in-english.ts';
import { tellsOther } from '../../domain/answers/tells-other.ts';
import type { FoundPassage, PassageWords } from '../../store/search/passage-words.ts';
import type { NearPassage } from '../meaning/meaning-messages.ts';
import { findNearest } from './nearest-evidence.ts';

/** What a question is asked of. */
export interface EvidenceRequest {
  readonly question: string;
  /** Only these documents are looked into; all of them unless given. */
  readonly documentIds?: readonly string[] | undefined;
  readonly limit: number;
  /** Passages near the question in meaning: their words may stand too far down to be looked at. */
  readonly near?: readonly NearPassage[] | undefined;
}

/** A passage with the statement in it that answers best. */
export interface PassageEvidence extends FoundPassage {
  readonly statement: string;
  /** How much of the question the statement takes up, 0 to 1. */
  readonly share: number;
  readonly order: number;
  /** What a row answers with; empty for a sentence. */
  readonly value: string;
  readonly isSure: boolean;
  /** How near the passage is to the question in meaning; 0 when it does not stand out. */
  readonly semanticScore: number;
}

/** What a document is called, for words of the question that name it. */
export type DocumentContext = (documentId: string) => string;

const PAPER = /\b(?:passport|licen[cs]e|visa|insurance|policy|registration|permit|lease|contract)\b/i;
/** The bill for gas is none for electricity. */
const BILL_FOR = /\b(electric|gas|water)\p{L}* bill\b/iu;
const MOST_PASSAGES = 80;
const MOST_BEGINNING = 20;
/** Of a question, but for a word that stands in the line before. */
const WHOLE = 0.9;
const EQUALLY_GOOD = 0.04;

/** The statements that say most of what was asked, best first; where none is sure, the places that come closest to it. */
export function findEvidence(
  index: PassageWords,
  { question: asksFor, documentIds, limit, near = [] }: EvidenceRequest,
  contextOf: DocumentContext,
): PassageEvidence[] {
  const question = inEnglish(asksFor);
  const kind = answerKindOf(question);
  const words = askedWords(question, kind);
  const total = index.countAll();
  const weighted = words.map((word) => {
    const expression = word.stems.map((stem) => `"${stem}" *`).join(' OR ');
    return { ...word, expression, weight: Math.log(2 + total / Math.max(1, index.countFor(expression))) };
  });
  // Of many papers each has an amount due and a date.
  const [only] = documentIds?.length === 1 ? documentIds : [];
  const thing = only === undefined ? undefined : askedThing(question);
  const expressions = [
    ...weighted.map(({ expression }) => expression),
    ...(thing?.captions ?? []).map((caption) => `"${caption}"`),
  ];
  if (expressions.length === 0 && only === undefined) return [];
  const asked = { words: weighted, kind };
  const leastShare = asksWhetherThereIs(question) ? WHOLE : 0;
  const byWords =
    expressions.length === 0 ? [] : index.bestFor(expressions.join(' OR '), MOST_PASSAGES, documentIds);
  const known = new Set(byWords.map(({ chunkId }) => chunkId));
  const nearness = new Map(near.map(({ chunkId, score }) => [chunkId, score]));
  const byMeaning = index.byIds([...nearness.keys()].filter((chunkId) => !known.has(chunkId)));
  const passages = [...byWords, ...byMeaning];
  // A passport tells nothing of a driving licence.
  const isOfPaper = (documentId: string): boolean => {
    const paper = PAPER.exec(question)?.[0];
    const fuel = BILL_FOR.exec(question)?.[1];
    const beginning = () => index.firstOf(documentId, 1).map(({ text }) => text.slice(0, HEAD));
    return (
      (!paper || isCalled(paper, [contextOf(documentId), ...beginning()])) &&
      (!fuel ||
        isCalled(
          fuel,
          passages.map(({ text }) => text),
        ))
    );
  };
  const printedThing = thing && only !== undefined && isOfPaper(only) ? thing : undefined;
  const printed = new Map(
    passages.map((passage) => [passage.chunkId, printedThing ? findPrinted(passage.text, printedThing) : []]),
  );
  // Beside one caption stand several values, or beside several.
  const [value, ...others] = new Set([...printed.values()].flat().map((one) => one.value));
  const isClear = Boolean(value) && others.length === 0;
  const evidence = passages
    .flatMap((passage) => {
      const captioned = (isClear && printed.get(passage.chunkId)) || [];
      return [...captioned, ...findStatements(passage, asked, contextOf(passage.documentId))]
        .filter(({ share, text }) => share >= leastShare && !tellsOther(question, text))
        .map(
          ({ text, start, end, ...found }): PassageEvidence => ({
            ...passage,
            ...found,
            statement: text,
            semanticScore: nearness.get(passage.chunkId) ?? 0,
            startOffset: passage.startOffset + start,
            endOffset: passage.startOffset + end,
          }),
        );
    })
    .sort((left, right) => right.share - left.share || right.order - left.order);
  // Passages overlap, so that two may hold the same statement.
  const told = new Set<string>();
  const sure = evidence
    .filter(({ documentId, statement }) => {
      const same = `${documentId} ${statement}`;
      return !told.has(same) && told.add(same);
    })
    .filter((one, _, all) => !all.some((other) => isCutOff(one, other)))
    .filter(
      ({ documentId }, _, all) =>
        !isDoubtful(
          all.filter((one) => one.documentId === documentId),
          kind,
        ),
    )
    .filter(({ isSure }) => isSure)
    .slice(0, limit);
  if ((sure[0]?.share ?? 0) >= SURE) return sure;
  const beginning = only === undefined ? [] : index.firstOf(only, MOST_BEGINNING);
  return findNearest({ passages, nearness, beginning }, asked, limit);
}

/** In characters: where a paper says what it is. */
const HEAD = 600;

const isCalled = (name: string, texts: readonly string[]): boolean =>
  texts.some((text) => text.toLowerCase().includes(name.toLowerCase().slice(0, 5)));

/** A passage may begin within a sentence that the one before it holds whole. */
const isCutOff = (one: PassageEvidence, whole: PassageEvidence): boolean =>
  one.documentId === whole.documentId &&
  one.chunkId !== whole.chunkId &&
  one.statement.length < whole.statement.length &&
  whole.statement.endsWith(one.statement);

/**
 * Whether what answers best in a document stands beside something that answers as well and tells otherwise: neither can be
 * told to be meant, and nothing that says less is surer.
 */
function isDoubtful([best, ...others]: readonly PassageEvidence[], kind: AnswerKind): boolean {
  if (!best) return false;
  return others.some(({ share, order, value, statement }) =>
    best.value === ''
      ? share > best.share - EQUALLY_GOOD && tellDifferently(kind, best.statement, statement)
      : value !== '' && value !== best.value && order > best.order - EQUALLY_GOOD,
  );
}
