import { effectiveAlertDate, localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import type { SearchDocumentDto } from '@korvano/shared/search/search-results.ts';
import { askedSummaryOf } from '../../domain/answers/asked-summary.ts';
import type { PassageFilters } from '../../store/chunk-search.ts';
import type { ComposedAnswer } from '../passages/compose-answer.ts';
import { findMeantPapers } from './meant-papers.ts';
import type { QuestionServices } from './question-services.ts';
import { readPaper } from './read-paper.ts';
import { isNamedBy, toldAnswer } from './record-answer.ts';
import { type AskedPaper, citeField, type ToldField, tellField } from './told-field.ts';

const SUMMARY = 'Summary from the cited passages:';
const MOST_PAPERS = 8;
/** Of many papers those are told first that need something soon: so many are looked at for that. */
const LOOKED_AT = 500;
/** In the order in which they matter. */
const DETAILS = ['due_date', 'expiry_date', 'renewal_date', 'amount', 'issue_date'] as const;

interface Summary {
  readonly text: string;
  readonly paper: AskedPaper;
  /** Those that the paper prints, or that the person has settled. */
  readonly borneOut: readonly ToldField[];
}

/** Tells what is known of a paper, with the lines that say so. Null where the question asks for anything else. */
export function summarizePaper(question: string, paper: AskedPaper): ComposedAnswer | null {
  const names = askedSummaryOf(question);
  return names && isNamedBy(names, paper) ? tell(question, [summaryOf(paper)], 0) : null;
}

/** The same of many papers, one by one: of those that the question names, else of all that it is asked of. */
export async function summarizePapers(
  services: QuestionServices,
  question: string,
  filters: PassageFilters,
): Promise<ComposedAnswer | null> {
  // "In Insurance" names the folder that is asked, and no paper.
  const place = filters.folderId ? /\bin\s.+$/s : /\bin vault home\b/i;
  const names = askedSummaryOf(question.replace(place, ''));
  if (!names) return null;
  if (names.length > 0) {
    const meant = await findMeantPapers(services, question, names, filters);
    // Papers that only mention the words are about something else, but for the best match.
    const about = meant[0]?.isByName ? meant.slice(0, MOST_PAPERS) : meant.slice(0, 1);
    return tell(
      question,
      about.map(({ paper }) => summaryOf(paper)),
      0,
    );
  }
  const { documentId, documentIds, ...others } = filters;
  const chosen = documentId ? [documentId] : (documentIds ?? []);
  const { results, total } = await services.searchRankingService.searchDocuments({
    query: '',
    sort: 'recent',
    limit: LOOKED_AT,
    filters: others,
    ...(chosen.length > 0 && { allowedIds: chosen }),
  });
  const { documentStoreService: store } = services;
  const summaries = soonestFirst(results, new Date())
    .slice(0, MOST_PAPERS)
    .flatMap(({ id }) => store.getDocument(id) ?? [])
    .map((document) => summaryOf(readPaper(store, document)));
  return tell(question, summaries, total - summaries.length);
}

/** What is still to come stands before all that has no date ahead. */
function soonestFirst<Paper extends Pick<SearchDocumentDto, 'expiryDate' | 'renewalDate'>>(
  papers: readonly Paper[],
  now: Date,
): readonly Paper[] {
  const today = localIsoDate(now);
  const dayOf = (paper: Paper) => {
    const day = effectiveAlertDate(paper) ?? '';
    return day >= today ? day : '9999';
  };
  return papers.toSorted((one, other) => dayOf(one).localeCompare(dayOf(other)));
}

function summaryOf(paper: AskedPaper): Summary {
  const told = (field: Parameters<typeof tellField>[0]) => tellField(field, paper);
  const [title, kind, issuer, owner] = [
    told('title'),
    told('document_subtype') ?? told('doc_type'),
    told('provider'),
    told('owner'),
  ];
  const details = DETAILS.flatMap((field) => told(field) ?? []);
  const name = title?.value ?? kind?.value ?? paper.document.originalName;
  const isOwnKind =
    kind && !/^other$/i.test(kind.value) && !name.toLowerCase().includes(kind.value.toLowerCase());
  const heading = [
    isOwnKind ? `${name} (${kind.value})` : name,
    issuer && `from ${issuer.value}`,
    owner && `for ${owner.value}`,
  ];
  const fields = [...details, issuer, owner, title, kind].filter((field) => field !== null);
  return {
    text: [
      heading.filter(Boolean).join(' '),
      ...details.map(({ label, value }) => `${label}: ${value}`),
    ].join('\n'),
    paper,
    borneOut: fields.filter((field) => field.isConfirmed || field.findLine('')),
  };
}

function tell(question: string, summaries: readonly Summary[], untold: number): ComposedAnswer | null {
  const borneOut = summaries.filter((one) => one.borneOut.length > 0);
  if (borneOut.length === 0) return null;
  const isOfOne = borneOut.length === 1;
  const told = borneOut.map(({ text, paper, borneOut: fields }) => {
    // Of many papers one line each shows which is which.
    const cited = (isOfOne ? fields : fields.slice(0, 1)).map((field) => citeField('', field, paper));
    const citations = cited.filter(
      ({ quote }, place) => cited.findIndex((one) => one.quote === quote) === place,
    );
    return { text, citations };
  });
  const claims = told.map(({ text, citations }, index) => ({
    id: `claim-${index + 1}`,
    text,
    citationIds: citations.map(({ citationId }) => citationId),
  }));
  const rest = untold > 0 ? [{ id: 'claim-others', text: `And ${untold} more.`, citationIds: [] }] : [];
  const list = isOfOne
    ? claims
    : claims.map((claim, index) => ({ ...claim, text: `${index + 1}. ${claim.text}` }));
  return toldAnswer(question, {
    answer: [SUMMARY, ...[...list, ...rest].map(({ text }) => text)].join(' '),
    citations: told.flatMap(({ citations }) => citations),
    claims: [...claims, ...rest],
  });
}
