import type { PassageAnswer, PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import { answerKindOf } from '../../../domain/answers/answer-kinds.ts';
import { stemOf } from '../../../domain/answers/asked-words.ts';
import { NOT_IN_DOCUMENT } from '../../passages/compose-answer.ts';
import { type AskedDetail, type AskedField, findAskedDetail } from './asked-detail.ts';
import {
  isDateOfOtherPaper,
  isMailOfOther,
  isMeantDetail,
  isNumberOfOther,
  isOfRent,
  isPriceOfThing,
} from './meant-detail.ts';
import type { MetadataEntry } from './metadata-entries.ts';

export type DirectAnswer = Omit<PassageAnswer, 'documentId' | 'scope'>;

const CANNOT_TELL =
  'I can’t answer this yet. Ask me for a date, an amount, a name or a number that this document has.';

/** How an answer names a field; any other goes by its label. */
const SPOKEN_NAMES: Readonly<Record<string, string>> = {
  document_title: 'document title',
  doc_type: 'document type',
  document_subtype: 'document subtype',
  provider_name: 'provider or issuer',
  owner_name: 'owner or subject',
  author_name: 'author or preparer',
  primary_location: 'primary location',
  issue_date: 'issue date',
  expiry_date: 'expiry date',
  renewal_date: 'renewal date',
  amount: 'primary amount',
};

/** What the sum is called that a document of a kind is about. */
const MAIN_SUMS: Readonly<Record<string, readonly string[]>> = {
  Insurance: ['premium'],
  Property: ['rent'],
  Banking: ['balance'],
  Employment: ['salary', 'wage', 'wages', 'pay', 'earned'],
};
/** The papers on which somebody stands as an insurer, an employee or a patient. */
const ROLE_KINDS: Readonly<Record<string, readonly string[]>> = {
  insur: ['Insurance'],
  insured: ['Insurance'],
  employer: ['Employment'],
  'pays me': ['Employment', 'Tax'],
  bank: ['Banking'],
  patient: ['Medical'],
  student: ['Education'],
  employee: ['Employment', 'Tax'],
  taxpayer: ['Tax'],
};
/** Their sums are no bill. */
const NOTHING_TO_PAY: readonly string[] = ['Banking', 'Employment'];
/** A paper names many a fee: only one that it is about can be meant by "the fee". */
const ANY_FEE = /^fees?$/;
const SUM_ALIASES: readonly string[] = ['amount', 'financial'];
export const isSum = ({ aliases }: MetadataEntry): boolean =>
  SUM_ALIASES.some((alias) => aliases.includes(alias));
const KIND_KEYS: readonly string[] = ['doc_type', 'document_subtype'];
/** "What is my ID number?" */
const OF_OTHER_PAPER = /\b(?:licen[cs]e|passport|visa|registration)\b/i;
const OF_PERSON =
  /^(?!.*\b(?:member|customer|client|student|employee|employer|order|transaction|tax|user|account|patient)\b).*\b(?:id|identity|identification)\b/i;
const NAMELESS_NUMBER = /^(?:(?:primary|document) )?(?:identifier|number|id)$/i;

type Chooser = (entries: readonly MetadataEntry[], asked: AskedDetail) => readonly MetadataEntry[];

/** What is insured costs nothing. */
const IS_COVER =
  /\b(?:sum|amount|value) insured\b|\binsured (?:sum|amount|value)\b|\blimit of (?:liability|indemnity)\b/i;

/** The entries that answer, the best first, each field by its own name. */
const CHOICES: Readonly<Record<AskedField, Chooser>> = {
  title: byKey('document_title'),
  doc_type: byKey('doc_type', 'document_type'),
  document_subtype: byKey('document_subtype', 'doc_type'),
  provider: inRole('provider_name'),
  owner: inRole('owner_name'),
  author: byKey('author_name'),
  location: byKey('primary_location', 'property_address', 'address', 'location'),
  birth_date: byKey('date_of_birth'),
  renewal_date: byKey('renewal_date'),
  due_date: byKey('due_date', 'payment_due_date', 'renewal_date'),
  payment_date: byKey('due_date', 'payment_due_date'),
  expiry_date: byKey('expiry_date'),
  end_date: byKey('expiry_date', 'statement_end_date'),
  start_date: byKey('start_date', 'statement_start_date'),
  issue_date: byKey('issue_date'),
  generated_date: byKey('generated_date'),
  period: byKey('statement_start_date', 'statement_end_date'),
  dates: byKey(
    'issue_date',
    'expiry_date',
    'renewal_date',
    'generated_date',
    'statement_start_date',
    'statement_end_date',
  ),
  identifier: (entries, { name }) => {
    const numbers = reviewedFirst(entries.filter(({ aliases }) => aliases.includes('identifier')));
    if (!name) return numbers;
    if (name === 'id') {
      const isIdentity = entries.some(
        ({ fieldKey, metadataValue }) => fieldKey === 'doc_type' && metadataValue === 'Identity',
      );
      return numbers.filter(({ metadataLabel }) =>
        isIdentity ? !OF_OTHER_PAPER.test(metadataLabel) : OF_PERSON.test(metadataLabel),
      );
    }
    // A passport's number may be called the number of the document.
    const isOfKind = entries.some(
      ({ fieldKey, metadataValue }) => KIND_KEYS.includes(fieldKey) && isNamed(metadataValue, name),
    );
    const isMeant = (label: string) => isNamed(label, name) || (isOfKind && NAMELESS_NUMBER.test(label));
    return numbers.filter(({ metadataLabel }) => isMeant(metadataLabel));
  },
  amount: (entries, { name }) => {
    const sums = entries.filter((entry) => isSum(entry) && !(name && IS_COVER.test(entry.text)));
    const docType = entries.find(({ fieldKey }) => fieldKey === 'doc_type')?.metadataValue ?? '';
    if (name === 'to pay') return NOTHING_TO_PAY.includes(docType) ? [] : reviewedFirst(sums);
    const own = entries.filter(({ aliases }) => aliases.includes('manual'));
    const named = name ? [...own, ...sums].filter(({ metadataLabel }) => isNamed(metadataLabel, name)) : sums;
    const isMain =
      Object.hasOwn(MAIN_SUMS, docType) &&
      MAIN_SUMS[docType]?.includes(name) &&
      (name !== 'rent' || isOfRent(entries));
    if (ANY_FEE.test(name)) {
      const main = entries.find(({ fieldKey }) => fieldKey === 'amount')?.metadataValue;
      return reviewedFirst(named.filter(({ metadataValue }) => metadataValue === main));
    }
    return reviewedFirst(named.length === 0 && isMain ? sums : named);
  },
  named: (entries, { name }) =>
    reviewedFirst(
      entries.filter(({ metadataLabel }) => wordsOf(metadataLabel).join(' ') === wordsOf(name).join(' ')),
    ),
};

/** Of these one answer tells several. */
const MOST: Partial<Record<AskedField, number>> = { dates: 3, period: 2 };

/**
 * Answers a question that names one of the document's stored details, with that detail as its evidence. When the document
 * has no such detail, and when the question asks for anything else, it says so. The document's text, where it is given,
 * tells whether a date is its own.
 */
export function resolveDirectMetadataAnswer(
  question: string,
  entries: readonly MetadataEntry[],
  text = '',
): DirectAnswer {
  const { asked, chosen, isOther } = chooseDetails(question, entries, text);
  // What the person is still asked about is no fact.
  if (chosen.length > 0 && !isOther && !chosen.some(({ isUnsure }) => isUnsure))
    return answerWith(question, chosen);
  const isKnownField = asked && !isOther && asked.field !== 'named';
  return decline(
    question,
    isKnownField ? NOT_IN_DOCUMENT : CANNOT_TELL,
    isKnownField ? `missing_${asked.field}` : 'unsupported',
  );
}

/** The details that would answer if a person had confirmed them. */
export function doubtedDetails(
  question: string,
  entries: readonly MetadataEntry[],
  text: string,
): readonly MetadataEntry[] {
  const { chosen, isOther } = chooseDetails(question, entries, text);
  return isOther ? [] : chosen.filter(({ isUnsure }) => isUnsure);
}

const OF_SUMS: ReadonlySet<AskedField> = new Set(['amount', 'identifier', 'named']);
/** Who is ill need not be the one who is insured. */
const isOfInsured = (question: string, text: string): boolean =>
  /\b(?:insur|polic)/i.test(question) && /\bpatient\b/i.test(text);
/** A letter about a flat is for whoever lives there. */
const isOfLandlord = (question: string, text: string): boolean =>
  /\bowner of the (?:unit|flat|house|home|apartment|property|building)\b/i.test(question) &&
  /\b(?:rent|tenan\p{L}*|landlord)\b/iu.test(text);
/** Whose birthday a marriage certificate tells is open. */
const isOfTwo = ({ fieldKey, metadataValue }: MetadataEntry): boolean =>
  fieldKey === 'owner_name' && / (?:&|and) |[,/;] /i.test(metadataValue);
/** What is left to pay of a sum of which a part is paid: "Balance to pay at the inn  105,300" */
const LEFT_TO_PAY =
  /\b(?:balance,? (?:due|owing|payable|to pay|to be paid|outstanding)|(?:still|left|remaining) to pay|amount outstanding|you (?:pay|paid)|(?<=^[ \t]*)balance(?=[ \t:]+(?:\p{L}{0,3}[$£€])?[ \t]*\d))\b[^\n]{0,80}?((?<=[$£€¥₹] ?)\d[\d,]*(?:\.\d+)?|\d[\d, ]*[.,]\d\d(?!\d)|\d{1,3}(?:,\d{3})+)/gimu;
const plainSum = (text: string): number =>
  Number(text.replace(/[, ](?=\d{2,3}\b)/g, '').replace(/[^\d.]/g, ''));
const isPaidInPart = ({ metadataValue }: MetadataEntry, text: string): boolean =>
  [...text.matchAll(LEFT_TO_PAY)].some(([, sum = '']) => plainSum(sum) !== plainSum(metadataValue));

/** "Your renewal premium  £541.30" tells the premium better than the sum to pay when it is paid by month. */
const isToldOtherwise = (
  name: string,
  { metadataLabel, metadataValue }: MetadataEntry,
  text: string,
): boolean => {
  if (!name || !Object.values(MAIN_SUMS).flat().includes(name) || isNamed(metadataLabel, name)) return false;
  const told = [...text.matchAll(new RegExp(`\\b${name}\\b[^\\d\\n]{0,40}(\\d[\\d., ]*\\d)`, 'gi'))];
  return told.length > 0 && told.every(([, sum = '']) => plainSum(sum) !== plainSum(metadataValue));
};

/** A bill that has been paid keeps its total. */
const NOTHING_LEFT = /\b(?:balance|amount)(?: due| owing)?[ \t:.]*(?:[A-Z]{3}|[$£€])? ?0[.,]00\b/i;

function chooseDetails(question: string, entries: readonly MetadataEntry[], text: string) {
  const asked = findAskedDetail(question);
  const chosen = asked ? CHOICES[asked.field](entries, asked).slice(0, MOST[asked.field] ?? 1) : [];
  const isOther =
    asked !== undefined &&
    ((asked.name === 'to pay' && NOTHING_LEFT.test(text)) ||
      (asked.field === 'owner' && (isOfInsured(question, text) || isOfLandlord(question, text))) ||
      // "The price of one more address" asks for no address.
      (!OF_SUMS.has(asked.field) && answerKindOf(question) === 'amount') ||
      !isMeantDetail(question, asked.field, entries, chosen) ||
      (asked.field === 'birth_date' && entries.some(isOfTwo)) ||
      (asked.name === 'to pay' && isPriceOfThing(question, entries)) ||
      (asked.name === 'to pay' && chosen.some((entry) => isPaidInPart(entry, text))) ||
      (asked.field === 'amount' &&
        !/\btotal\b/i.test(question) &&
        chosen.some((entry) => isToldOtherwise(asked.name, entry, text))) ||
      chosen.some(
        (entry) =>
          isDateOfOtherPaper(entry, text) ||
          isMailOfOther(question, entry, text) ||
          (asked.field === 'identifier' && isNumberOfOther(question, entry, text)),
      ));
  return { asked, chosen, isOther };
}

const OF_WAGES = /\b(?:wages?|w-?2|p60|p45|t4|payg|form[ -]16)\b/i;
/** They write about wages, and pay none. */
const COLLECTS = /\b(?:pensions?|retirement|fund|revenue|tax|taxation|customs|social security|hmrc|irs)\b/i;
/** Who sent a car's papers does not insure it. */
function inRole(key: string): Chooser {
  return (entries, asked) => {
    const kinds = Object.hasOwn(ROLE_KINDS, asked.name) ? ROLE_KINDS[asked.name] : undefined;
    const docType = entries.find(({ fieldKey }) => fieldKey === 'doc_type')?.metadataValue ?? '';
    const isOfWages =
      asked.name === 'employer' && entries.some(({ metadataValue }) => OF_WAGES.test(metadataValue));
    const chosen = kinds && !kinds.includes(docType) && !isOfWages ? [] : byKey(key)(entries, asked);
    return asked.name === 'employer' ? chosen.filter((one) => !COLLECTS.test(one.metadataValue)) : chosen;
  };
}

/** In the order of the names, of each field one. */
function byKey(...keys: readonly string[]): Chooser {
  return (entries) =>
    keys.flatMap((key) => reviewedFirst(entries.filter(({ fieldKey }) => fieldKey === key)).slice(0, 1));
}

/** The person's own word leads; else the order in which a document's details stand. */
function reviewedFirst(entries: readonly MetadataEntry[]): readonly MetadataEntry[] {
  const isReviewed = ({ metadataTrust }: MetadataEntry) => metadataTrust === 'reviewed metadata';
  return entries.toSorted((one, other) => Number(isReviewed(other)) - Number(isReviewed(one)));
}

const isNamed = (text: string, name: string): boolean => wordsOf(text).some((word) => isSameWord(word, name));

/** "ref" and "reference", "member" and "membership". */
const isSameWord = (one: string, other: string): boolean =>
  stemOf(one) === stemOf(other) ||
  (Math.min(one.length, other.length) >= 3 && (one.startsWith(other) || other.startsWith(one)));

const wordsOf = (text: string): readonly string[] => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

function answerWith(question: string, entries: readonly MetadataEntry[]): DirectAnswer {
  const answer = entries.length > 1 ? tellDates(entries) : entries.map(tell).join('');
  const citations = entries.map(buildMetadataCitation);
  const topScore = Math.max(...citations.map(({ score }) => score));
  return {
    question,
    answer,
    abstained: false,
    reason: null,
    confidence: topScore,
    citations,
    claims: [{ id: 'claim-1', text: answer, citationIds: citations.map(({ citationId }) => citationId) }],
    retrieval: retrievalOf(question, topScore, citations),
  };
}

function decline(question: string, answer: string, reason: string): DirectAnswer {
  return {
    question,
    answer,
    abstained: true,
    reason,
    confidence: 0,
    citations: [],
    claims: [],
    retrieval: retrievalOf(question, 0, []),
  };
}

const tell = ({ fieldKey, metadataLabel, metadataValue }: MetadataEntry): string =>
  `The ${(Object.hasOwn(SPOKEN_NAMES, fieldKey) && SPOKEN_NAMES[fieldKey]) || metadataLabel} is "${metadataValue}".`;

function tellDates(entries: readonly MetadataEntry[]): string {
  const dates = entries.map(({ metadataLabel, metadataValue }) => `${metadataLabel}: "${metadataValue}"`);
  return `The important dates I found are ${dates.join(', ')}.`;
}

function buildMetadataCitation(entry: MetadataEntry): PassageCitation {
  const { document, documentId, chunkId, text, confidence, metadataTrust } = entry;
  return {
    citationId: `${documentId}:${chunkId}`,
    documentId,
    documentName: document.originalName,
    documentStatus: document.status,
    docType: document.docType,
    chunkId,
    chunkIndex: -1,
    pageLabel: 'Metadata',
    sectionLabel: 'Metadata',
    startOffset: 0,
    endOffset: text.length,
    quote: text,
    score:
      metadataTrust === 'reviewed metadata' ? Math.max(0.94, confidence) : Math.max(0.86, 0.96 * confidence),
    semanticScore: 0,
    keywordScore: 0,
    source: 'metadata',
    metadataLabel: entry.metadataLabel,
    metadataValue: entry.metadataValue,
    metadataSource: entry.metadataSource,
    metadataTrust,
  };
}

function retrievalOf(
  question: string,
  topScore: number,
  citations: readonly PassageCitation[],
): DirectAnswer['retrieval'] {
  return {
    question,
    retrievalConfidence: topScore,
    topScore,
    usedKeyword: false,
    usedSemantic: false,
    usedMetadata: true,
    citations,
  };
}
