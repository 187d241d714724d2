import { distinctNames } from '@korvano/shared/names/same-name.ts';
import { type ComposedAnswer, NOT_IN_DOCUMENT } from '../passages/compose-answer.ts';
import { nameApart } from './meant-papers.ts';
import type { QuestionServices } from './question-services.ts';
import { answerWith, toldAnswer } from './record-answer.ts';
import type { AskedPaper, ToldField } from './told-field.ts';

/** A paper that a question names, with what it tells of what is asked. */
export interface FittingPaper {
  readonly paper: AskedPaper;
  readonly told: readonly ToldField[];
}

/** More would make a list and no answer. */
const MOST_TOLD = 3;
const ASKS_FOR_OWN = /\b(?:my|i)\b/i;

/**
 * Names whose each paper is, and tells first those of the vault's own person, and last those that name nobody. A question
 * for one's own is not answered by somebody else's without saying that the own paper doesn't tell it.
 */
export function answerOfSeveral(
  services: QuestionServices,
  question: string,
  papers: readonly FittingPaper[],
): ComposedAnswer {
  const isOwn = ownPapers(services);
  const placeOf = ({ paper }: FittingPaper) => (isOwn(paper) ? 0 : paper.known.values['ownerName'] ? 1 : 2);
  const inOrder = latestFirst(papers).toSorted((one, other) => placeOf(one) - placeOf(other));
  const telling = inOrder.filter(({ told }) => told.length > 0);
  const [first] = inOrder;
  const nameOf = nameApart(inOrder.map(({ paper }) => paper));
  const isOwnSilent =
    first && isOwn(first.paper) && !telling.some(({ paper }) => isOwn(paper)) && ASKS_FOR_OWN.test(question);
  const answers = telling.slice(0, MOST_TOLD).map(({ paper, told }) => {
    const { answer, citations } = answerWith(question, told, paper);
    return { text: `${nameOf(paper)}: ${answer}`, citations };
  });
  const told = isOwnSilent
    ? [{ text: `${nameOf(first.paper)}: ${NOT_IN_DOCUMENT}`, citations: [] }, ...answers]
    : answers;
  const claims = told.map(({ text, citations }, index) => ({
    id: `claim-${index + 1}`,
    text,
    citationIds: citations.map(({ citationId }) => citationId),
  }));
  const list = told.length > 1 ? claims.map(({ text }, index) => `${index + 1}. ${text}`) : [told[0]?.text];
  const others =
    telling.length > answers.length
      ? [{ id: 'claim-others', text: 'More papers match. Name the one that you mean.', citationIds: [] }]
      : [];
  return toldAnswer(question, {
    answer: [...list, ...others.map(({ text }) => text)].join(' '),
    citations: answers.flatMap(({ citations }) => citations),
    claims: [...claims, ...others],
  });
}

/** Whether nobody could take the paper for one of somebody else: it names none, or the vault's own person. */
export const isSurelyOwn = (services: QuestionServices, paper: AskedPaper): boolean =>
  !paper.known.values['ownerName'] || ownPapers(services)(paper);

/** Tells the papers of whoever most of the vault's are of; of nobody where two have as many. */
function ownPapers({ documentStoreService }: QuestionServices): (paper: AskedPaper) => boolean {
  const [first, second] = documentStoreService.listDocumentFacets().people;
  if (!first || first.count === second?.count) return () => false;
  return ({ known }) => {
    const owner = known.values['ownerName'];
    return Boolean(owner) && distinctNames([first.label, owner ?? '']).length === 1;
  };
}

/** Of several policies the one is meant that ends last, and of several bills the newest. */
function latestFirst(papers: readonly FittingPaper[]): readonly FittingPaper[] {
  const dayOf = ({ paper: { known }, told: [first] }: FittingPaper) =>
    /^\d{4}-\d\d-\d\d$/.exec(first?.value ?? '')?.[0] ??
    (known.values['issueDate'] || known.values['expiryDate'] || '');
  return papers.toSorted((one, other) => dayOf(other).localeCompare(dayOf(one)));
}
