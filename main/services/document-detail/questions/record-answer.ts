import type { PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { endsWithPayment } from '@korvano/shared/metadata/date-metadata/payment-due-date.ts';
import type { StoredFact } from '@korvano/shared/metadata/records/stored-fact.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { type AskedField, askedFieldOf, type FieldName } from '../../../domain/answers/asked-field.ts';
import { type AskedWord, likenessOf, SYNONYM } from '../../../domain/answers/asked-question.ts';
import { stemsIn } from '../../../domain/words/stems.ts';
import type { ComposedAnswer } from '../../passages/compose-answer.ts';
import type { KnownMetadata } from '../detail-record.ts';
import { formatAmountValue } from '../reliability.ts';
import { findPrintedLine, type PrintedLine } from './printed-line.ts';

/** What is known of a paper, and what it says. */
export interface AskedPaper extends Pick<KnownMetadata, 'document' | 'known' | 'core' | 'decisions'> {
  readonly facts: readonly StoredFact[];
}

/** A field's one value, as it is told. */
interface ToldField {
  readonly key: string;
  /** How a sentence calls it, and how a form does. */
  readonly name: string;
  readonly label: string;
  readonly value: string;
  readonly isConfirmed: boolean;
  /** Absent where the text doesn't print the value as it is stored. */
  readonly line: PrintedLine | undefined;
}

const RECORD_FIELDS: Readonly<Record<Exclude<FieldName, 'dates'>, readonly [key: string, name: string]>> = {
  title: ['documentTitle', 'document title'],
  doc_type: ['docType', 'document type'],
  document_subtype: ['documentSubtype', 'document subtype'],
  provider: ['providerName', 'provider or issuer'],
  owner: ['ownerName', 'owner or subject'],
  author: ['authorName', 'author or preparer'],
  location: ['primaryLocation', 'primary location'],
  birth_date: ['dateOfBirth', 'date of birth'],
  issue_date: ['issueDate', 'issue date'],
  expiry_date: ['expiryDate', 'expiry date'],
  renewal_date: ['renewalDate', 'renewal date'],
  due_date: ['expiryDate', 'due date'],
  identifier: ['primaryIdentifierValue', 'number'],
  amount: ['amount', 'primary amount'],
};
const CONFIRMED: readonly string[] = ['trusted_metadata_v1', 'manual_review'];
/** Words for any paper. */
const ANY_PAPER = stemsIn('document paper letter file');
const NAMELESS = stemsIn('primary document number no identifier id');
const NAMES = ['documentTitle', 'docType', 'documentSubtype', 'providerName', 'ownerName'] as const;

/** Answers a question that asks for a field and nothing else; null where the field is empty or in doubt. */
export function answerFromRecord(question: string, paper: AskedPaper): ComposedAnswer | null {
  const asked = askedFieldOf(question);
  if (!asked || !isOfPaper(asked, paper)) return null;
  const fields =
    asked.field === 'dates' ? (['issue_date', 'expiry_date', 'renewal_date'] as const) : [asked.field];
  const told = fields.flatMap((field) => tellField(question, field, paper) ?? []);
  return told.length > 0 ? answerWith(question, told, paper) : null;
}

/** Whether every other word of the question names this paper, or the number that is asked for. */
function isOfPaper({ field, names }: AskedField, paper: AskedPaper): boolean {
  const { values } = paper.known;
  const certain = NAMES.filter((key) => !isInDoubt(key, paper)).map((key) => values[key]);
  const own = stemsIn([...certain, paper.document.originalName].join(' '));
  const isNamed = (word: AskedWord) => ANY_PAPER.has(word.stem) || likenessOf(word, own) >= SYNONYM;
  // "What type of permit is it?" asks for more than what kind of paper it is.
  if (field === 'doc_type' || field === 'document_subtype')
    return names.every(({ stem }) => ANY_PAPER.has(stem));
  if (field !== 'identifier') return names.every(isNamed);
  const label = stemsIn(values['primaryIdentifierLabel'] ?? '');
  const isNameless = [...label].every((stem) => NAMELESS.has(stem));
  return (
    names.every(({ stem }) => label.has(stem) || own.has(stem) || ANY_PAPER.has(stem)) &&
    (names.length === 0 || isNameless || names.some(({ stem }) => label.has(stem)))
  );
}

function tellField(question: string, field: keyof typeof RECORD_FIELDS, paper: AskedPaper): ToldField | null {
  const { document, known, facts } = paper;
  const [key, name] = RECORD_FIELDS[field];
  const resolved = known.fields[key];
  // A bill is due on its last day, and doesn't expire.
  const isDue = endsWithPayment(facts, known.values['expiryDate']);
  if (!resolved || (key === 'expiryDate' && isDue !== (field === 'due_date'))) return null;
  if (isInDoubt(key, paper)) return null;
  const value =
    key === 'amount' ? formatAmountValue(resolved.value, known.values['currency']) : resolved.value;
  const line = findPrintedLine(question, document.rawText ?? '', value);
  const isConfirmed = isByPerson(key, paper);
  if (!isConfirmed && !isSaidBy(line, key)) return null;
  const ownLabel = field === 'identifier' ? known.values['primaryIdentifierLabel'] : undefined;
  return {
    key,
    name: ownLabel ?? name,
    label: ownLabel ?? metadataFieldRegistry.getField(key)?.label ?? name,
    value,
    isConfirmed,
    line,
  };
}

/** A paper names many sums, and its title may have been made of its file's name: the paper has to say that it is this one. */
const isSaidBy = (line: PrintedLine | undefined, key: string): boolean =>
  key === 'amount' ? line?.place === 0 : key !== 'documentTitle' || line !== undefined;

const DECISIONS = { amount: 'financial', ownerName: 'owner', primaryLocation: 'location' } as const;

const isByPerson = (key: string, { known }: AskedPaper): boolean =>
  CONFIRMED.includes(known.fields[key]?.source ?? '');

/** The person is still asked whether it is true. */
function isInDoubt(key: string, paper: AskedPaper): boolean {
  const { known, core, decisions } = paper;
  if (isByPerson(key, paper)) return false;
  const decision = Object.hasOwn(DECISIONS, key) ? decisions[DECISIONS[key as keyof typeof DECISIONS]] : null;
  return [known.fields[key], membersOf(core['fieldQuality'])[key], decision].some((one) => {
    const { status, reviewRequired } = membersOf(one);
    return status === 'needs_review' || reviewRequired === true;
  });
}

function answerWith(question: string, told: readonly ToldField[], paper: AskedPaper): ComposedAnswer {
  const [first] = told;
  const list = told.map(({ label, value }) => `${label}: "${value}"`).join(', ');
  const said =
    told.length === 1 ? `The ${first?.name} is "${first?.value}"` : `The important dates I found are ${list}`;
  const answer = told.every(({ isConfirmed }) => isConfirmed)
    ? `${said}.`
    : `${said}, as read in this document.`;
  const citations = told.map((field) => citeField(field, paper));
  const confidence = Math.max(...citations.map(({ score }) => score));
  return {
    question,
    answer,
    abstained: false,
    reason: null,
    confidence,
    citations,
    claims: [{ id: 'claim-1', text: answer, citationIds: citations.map(({ citationId }) => citationId) }],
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

function citeField(
  { key, label, value, isConfirmed, line }: ToldField,
  { document, known }: AskedPaper,
): PassageCitation {
  const confidence = known.fields[key]?.confidence ?? 0.75;
  const quote = line?.text ?? `${label}: ${value}`;
  return {
    citationId: `${document.id}:metadata:${key}`,
    documentId: document.id,
    documentName: document.originalName || 'Document',
    documentStatus: document.status,
    docType: document.docType,
    chunkId: `metadata:${key}`,
    chunkIndex: -1,
    pageLabel: 'Metadata',
    sectionLabel: 'Metadata',
    startOffset: line?.start ?? 0,
    endOffset: line?.end ?? quote.length,
    quote,
    score: isConfirmed ? Math.max(0.94, confidence) : Math.max(0.86, 0.96 * confidence),
    semanticScore: 0,
    keywordScore: 0,
    source: 'metadata',
    metadataLabel: label,
    metadataValue: value,
    metadataSource: known.fields[key]?.source ?? 'metadata',
    metadataTrust: isConfirmed ? 'reviewed metadata' : 'extracted metadata',
  };
}
