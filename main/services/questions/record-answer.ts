import { type AskedField, askedFieldOf } from '../../domain/answers/asked-field.ts';
import { type AskedWord, likenessOf, readQuestion, SYNONYM } from '../../domain/answers/asked-question.ts';
import { stemsIn } from '../../domain/words/stems.ts';
import { type ComposedAnswer, composeAnswer } from '../passages/compose-answer.ts';
import {
  type AskedPaper,
  citeField,
  isCleared,
  isInDoubt,
  type ToldField,
  tellField,
  tellNumbers,
} from './told-field.ts';

/** Words for any paper. */
const ANY_PAPER = stemsIn('document paper letter file');
const REFERENCE = stemsIn('reference ref');
const NAMELESS = stemsIn('primary document number no identifier id');
const ANY_SUM = stemsIn('amount');
const KINDS_OF_SUMS = stemsIn(
  `rent deposit excess deductible fee tax vat tip discount fine penalty refund salary wage bonus interest premium balance
  arrears limit shipping delivery subtotal net gross hour day week month monthly quarter year yearly annual`,
);
const NAMES = ['documentTitle', 'docType', 'documentSubtype', 'providerName', 'ownerName'] as const;

/** Answers a question that asks for a detail and nothing else; null where the paper has none, or it is in doubt. */
export function answerFromRecord(question: string, paper: AskedPaper): ComposedAnswer | null {
  const told = findAskedFields(question, paper);
  return told.length > 0 ? answerWith(question, told, paper) : null;
}

/** Declines a question for a detail that the person has cleared. */
export function declineCleared(question: string, paper: AskedPaper): ComposedAnswer | null {
  const asked = askedFieldOf(question);
  if (!asked || !isCleared(asked.field, paper) || !isNamedBy(asked.names, paper)) return null;
  return composeAnswer({
    question,
    retrievalConfidence: 0,
    topScore: 0,
    usedKeyword: false,
    usedSemantic: false,
    usedMetadata: true,
    citations: [],
  });
}

/** The details that the question asks for; none where it asks for anything else. */
export function findAskedFields(question: string, paper: AskedPaper): readonly ToldField[] {
  const asked = askedFieldOf(question);
  return asked ? findFields(question, asked, paper, ownWords(paper)) : findNumberByName(question, paper);
}

/** `own` are the stems of words that name the paper. */
export function findFields(
  question: string,
  asked: AskedField,
  paper: AskedPaper,
  own: ReadonlySet<string>,
): readonly ToldField[] {
  if (asked.field === 'identifier') return findNumber(asked, paper, own);
  if (!isOfPaper(asked, own)) return [];
  if (asked.field === 'amount') return findSum(question, asked, paper);
  const fields =
    asked.field === 'dates' ? (['issue_date', 'expiry_date', 'renewal_date'] as const) : [asked.field];
  return fields.flatMap((field) => tellField(field, paper) ?? []);
}

/** Whether every other word of the question names this paper. */
function isOfPaper({ field, names }: AskedField, own: ReadonlySet<string>): boolean {
  // "What type of permit is it?" asks for more than what kind of paper it is.
  if (field === 'doc_type' || field === 'document_subtype')
    return names.every(({ stem }) => ANY_PAPER.has(stem));
  return isNamed(names, own);
}

const isNamed = (names: readonly AskedWord[], own: ReadonlySet<string>): boolean =>
  names.every((word) => ANY_PAPER.has(word.stem) || likenessOf(word, own) >= SYNONYM);

/** Whether the words say nothing but what the paper is called, or nothing at all. */
export const isNamedBy = (names: readonly AskedWord[], paper: AskedPaper): boolean =>
  isNamed(names, ownWords(paper));

/** "How much is the deposit?" is not answered by the rent: the sum's own line has to say which of several it is. */
function findSum(question: string, { asks, names }: AskedField, paper: AskedPaper): readonly ToldField[] {
  const sum = tellField('amount', paper);
  const isForAny = asks.some(({ stem }) => ANY_SUM.has(stem));
  const kinds = [...names.filter(({ stem }) => KINDS_OF_SUMS.has(stem)), ...(isForAny ? [] : asks)];
  if (!sum || kinds.length === 0) return sum ? [sum] : [];
  const { text = '', context = '', isNearest = false } = sum.findLine(question) ?? {};
  const said = stemsIn(`${context} ${text}`);
  return isNearest || kinds.every((kind) => likenessOf(kind, said) >= SYNONYM) ? [sum] : [];
}

/** Whatever else the question says names the number, or the paper that has it. */
function findNumber(
  { names }: AskedField,
  paper: AskedPaper,
  own: ReadonlySet<string>,
): readonly ToldField[] {
  const numbers = tellNumbers(paper);
  // Where nothing is called a reference, "What is the reference?" means the number that the paper goes by.
  const isAnyMeant =
    names.length > 0 &&
    names.every(({ stem }) => REFERENCE.has(stem)) &&
    !/\bref(?:erence)?\b/i.test(paper.document.rawText ?? '');
  const fitting = numbers.filter(({ label }) => {
    const stems = stemsIn(label);
    const isNameless = [...stems].every((stem) => NAMELESS.has(stem));
    return (
      names.every(({ stem }) => stems.has(stem) || own.has(stem) || ANY_PAPER.has(stem)) &&
      (names.length === 0 || isNameless || names.some(({ stem }) => stems.has(stem)))
    );
  });
  const unasked = ({ label }: ToldField) =>
    [...stemsIn(label)].filter((stem) => !NAMELESS.has(stem) && !names.some((name) => name.stem === stem));
  // The meter number is not the meter point reference number.
  const [found] =
    names.length === 0
      ? fitting
      : fitting.toSorted((one, other) => unasked(one).length - unasked(other).length);
  return [found ?? (isAnyMeant ? numbers[0] : undefined) ?? []].flat();
}

/** "What is the VIN?" asks for a number without saying so. */
function findNumberByName(question: string, paper: AskedPaper): readonly ToldField[] {
  if (!/^\W*what(?:['’]s| is) (?:the|my|our)\b/i.test(question)) return [];
  const asked = readQuestion(question)
    .words.map(({ stem }) => stem)
    .filter((stem) => !ANY_PAPER.has(stem));
  const found = tellNumbers(paper).find(({ label }) => {
    // "What is the tax?" asks for no "Tax Number".
    const stems = [...stemsIn(label)];
    return stems.length > 0 && stems.length === asked.length && stems.every((stem) => asked.includes(stem));
  });
  return found ? [found] : [];
}

export function ownWords(paper: AskedPaper): ReadonlySet<string> {
  const certain = NAMES.filter((key) => !isInDoubt(key, paper)).map((key) => paper.known.values[key]);
  return stemsIn([...certain, paper.document.originalName].join(' '));
}

export function answerWith(question: string, told: readonly ToldField[], paper: AskedPaper): ComposedAnswer {
  const [first] = told;
  const list = told.map(({ label, value }) => `${label}: "${value}"`).join(', ');
  const said =
    told.length === 1 ? `The ${first?.name} is "${first?.value}"` : `The important dates I found are ${list}`;
  const answer = told.every(({ isConfirmed }) => isConfirmed)
    ? `${said}.`
    : `${said}, as read in this document.`;
  const citations = told.map((field) => citeField(question, field, paper));
  const claims = [
    { id: 'claim-1', text: answer, citationIds: citations.map(({ citationId }) => citationId) },
  ];
  return toldAnswer(question, { answer, citations, claims });
}

/** An answer that rests on what is known. */
export function toldAnswer(
  question: string,
  { answer, citations, claims }: Required<Pick<ComposedAnswer, 'answer' | 'citations' | 'claims'>>,
): ComposedAnswer {
  const confidence = Math.max(...citations.map(({ score }) => score));
  return {
    question,
    answer,
    abstained: false,
    reason: null,
    confidence,
    citations,
    claims,
    retrieval: {
      question,
      retrievalConfidence: confidence,
      topScore: confidence,
      usedKeyword: false,
      usedSemantic: false,
      usedMetadata: true,
      citations,
    },
  };
}
