import type { PassageAnswer, PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import type { MetadataEntry } from './metadata-entries.ts';
import {
  detectMetadataQuestionIntent,
  type MetadataIntent,
  metadataIntentMatchesEntry,
} from './metadata-intents.ts';

export type DirectAnswer = Omit<PassageAnswer, 'documentId' | 'scope'>;

const LEAD_INS: Readonly<Record<Exclude<MetadataIntent, 'identifier' | 'dates'>, string>> = {
  title: 'The document title is',
  provider: 'The provider or issuer is',
  owner: 'The owner or subject is',
  doc_type: 'The document type is',
  document_subtype: 'The document subtype is',
  author: 'The author or preparer is',
  amount: 'The primary amount is',
  location: 'The primary location is',
  issue_date: 'The issue date is',
  expiry_date: 'The expiry date is',
  renewal_date: 'The renewal date is',
};

/** In which order a document's dates are told. */
const DATE_ORDER: readonly RegExp[] = [
  /issue/,
  /expiry|expiration/,
  /renewal/,
  /generated|printed/,
  /statement[_ ]start/,
  /statement[_ ]end/,
];

/**
 * Answers a question that asks for a stored detail, with that detail as its evidence, and declines when the document has
 * no such detail. Nothing when the question asks for something else.
 */
export function resolveDirectMetadataAnswer(
  question: string,
  entries: readonly MetadataEntry[],
): DirectAnswer | undefined {
  const intent = detectMetadataQuestionIntent(question);
  if (!intent) return undefined;
  const ranked = rankEntries(question, intent, entries);
  const chosen = ranked.slice(0, intent === 'dates' ? 3 : 1);
  const [first] = chosen;
  if (!first) return buildDirectMetadataAbstention(question, intent);
  const answer = intent === 'dates' ? composeDates(chosen) : composeMetadataAnswer(intent, first);
  return buildDirectMetadataResult(question, answer, chosen);
}

/** How well an entry fits the words of the question. */
export function scoreDirectMetadataEntry(
  question: string,
  intent: MetadataIntent,
  entry: MetadataEntry,
): number {
  const asked = question.trim().toLowerCase();
  const isAsked = (words: string) => words !== '' && asked.includes(words);
  const label = entry.metadataLabel.toLowerCase();
  let score = entry.confidence;
  if (entry.metadataTrust === 'reviewed metadata') score += 0.35;
  if (isAsked(label)) score += 0.3;
  if (isAsked(entry.fieldKey.replaceAll('_', ' '))) score += 0.25;
  score += 0.28 * entry.aliases.filter(isAsked).length;
  if (intent === 'identifier') {
    const names = [label, entry.fieldKey, ...entry.aliases].join(' ');
    const words = asked.split(/[^a-z0-9]+/).filter((word) => word.length >= 3);
    score += 0.12 * words.filter((word) => names.includes(word)).length;
  }
  return score;
}

function rankEntries(
  question: string,
  intent: MetadataIntent,
  entries: readonly MetadataEntry[],
): MetadataEntry[] {
  const rankOf = ({ fieldKey, metadataLabel }: MetadataEntry) => {
    const rank = DATE_ORDER.findIndex((names) => names.test(`${fieldKey} ${metadataLabel}`.toLowerCase()));
    return intent !== 'dates' || rank < 0 ? DATE_ORDER.length : rank;
  };
  const trustOf = (entry: MetadataEntry) => Number(entry.metadataTrust === 'reviewed metadata');
  return entries
    .filter((entry) => metadataIntentMatchesEntry(intent, entry))
    .map((entry) => ({
      entry,
      rank: rankOf(entry),
      score: scoreDirectMetadataEntry(question, intent, entry),
    }))
    .sort(
      (left, right) =>
        left.rank - right.rank ||
        right.score - left.score ||
        trustOf(right.entry) - trustOf(left.entry) ||
        right.entry.confidence - left.entry.confidence,
    )
    .map(({ entry }) => entry);
}

function composeMetadataAnswer(intent: MetadataIntent, entry: MetadataEntry): string {
  const leadIn =
    intent === 'identifier' || intent === 'dates' ? `The ${entry.metadataLabel} is` : LEAD_INS[intent];
  return `${leadIn} "${entry.metadataValue}".`;
}

function composeDates(entries: readonly MetadataEntry[]): string {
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

function buildDirectMetadataResult(
  question: string,
  answer: string,
  entries: readonly MetadataEntry[],
): DirectAnswer {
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

function buildDirectMetadataAbstention(question: string, intent: MetadataIntent): DirectAnswer {
  return {
    question,
    answer: 'I could not find that in this document.',
    abstained: true,
    reason: `missing_${intent}`,
    confidence: 0,
    citations: [],
    claims: [],
    retrieval: retrievalOf(question, 0, []),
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
