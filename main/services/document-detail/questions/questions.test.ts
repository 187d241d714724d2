/*
 * Checks the way from stored details and a question to an answer: which field a question is read
 * as, which entries a document yields, and when the answer abstains. Several tests share one
 * document and one core record, so a change to either reaches more than one of them.
 */
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { expect, test } from 'vitest';
import { buildSuggestedQuestions } from '../suggested-questions.ts';
import { findAskedDetail } from './asked-detail.ts';
import { resolveDirectMetadataAnswer } from './direct-answer.ts';
import { isMailOfOther } from './meant-detail.ts';
import { buildRagMetadataEntries, type EntrySources, type MetadataEntry } from './metadata-entries.ts';

/**
 * The amount of 0 is needed below, where "What is the total?" must be answered with "0 EUR".
 */
const DOCUMENT = {
  id: 'd',
  originalName: 'Policy.pdf',
  docType: 'Insurance',
  issueDate: '2026-01-01',
  expiryDate: '2027-01-01',
  renewalDate: '2026-12-01',
  amount: 0,
  currency: 'EUR',
  extractionConfidence: 0.9,
} as DocumentRecord;
const CORE = {
  source: 'heuristic',
  confidence: 0.9,
  providerName: 'Insurer AG',
  documentTitle: 'Home policy',
  documentTitleSource: 'visible_text',
  ownerName: 'Mary Jones',
  authorName: 'John',
};
const NOTHING = {
  financial: null,
  dates: null,
  identifiers: null,
  owner: null,
  location: null,
  policy: null,
};

/**
 * The given sources are spread last, so a test can replace any default and names only what it is
 * about.
 */
function entriesOf(sources: Partial<EntrySources>) {
  const all = { document: DOCUMENT, core: CORE, storedTitle: '', trusted: null, decisions: NOTHING };
  return buildRagMetadataEntries({ ...all, facts: [], confirmedFields: [], ...sources });
}

test('every suggested question asks for what it was suggested for', () => {
  const identifiers = { items: [{ label: 'Policy Number', value: '1', confidence: 1 }] };
  const sources = { ...NOTHING, document: DOCUMENT, core: CORE, facts: [], identifiers };
  // The first list has 6 questions, so at least 3 of the 9 ids must come from this core, which has
  // no title, provider, owner or author.
  const few = { ...sources, core: { source: '', confidence: 0.9 } };
  const questions = [...buildSuggestedQuestions(sources), ...buildSuggestedQuestions(few)];
  expect(new Set(questions.map(({ id }) => id)).size).toBe(9);
  for (const { id, question } of questions) expect(findAskedDetail(question)?.field).toBe(id);
  expect(buildSuggestedQuestions(sources)).toHaveLength(6);
  // Both confidences are lowered, and the identifiers are taken out below because their item
  // brings a confidence of 1 of its own.
  const unsure = { ...sources, document: { ...DOCUMENT, extractionConfidence: 0.71 } };
  expect(
    buildSuggestedQuestions({ ...unsure, core: { ...CORE, confidence: 0.71 }, identifiers: null }),
  ).toEqual([]);
});

// Near neighbours are paired on purpose: "member id" asks for a number and "member" for a person.
// The last two rows hold words like "valid" and "ends" and still ask for no stored detail.
test.each([
  ['What is my account balance?', 'amount'],
  ['What is the insured amount?', 'amount'],
  ['When was this certificate issued?', 'issue_date'],
  ['What is the invoice date?', 'dates'],
  ['When does the statement period end, and what is its start date?', 'period'],
  ['What is the member id?', 'identifier'],
  ['Who is the member?', 'owner'],
  ['Who is the policy holder?', 'owner'],
  ['What is my policy?', 'named'],
  ['Which bank is it?', 'provider'],
  ['Is this valid?', undefined],
  ['What do I have to do when it ends?', undefined],
])('%s asks for %s', (question, intent) => {
  expect(findAskedDetail(question)?.field).toBe(intent);
});

test('entries say a thing once, and reviewed ones lead', () => {
  const fact = (factKey: string, value: string, source = 'heuristic') =>
    ({ factKey, label: 'Policy Number', value, category: 'identifier', source, confidence: 0.9 }) as never;
  // Of these three only "A1" is left: "a1" differs in case alone, and the dash is no value.
  const facts = [fact('policy_number', 'A1'), fact('policy_number', 'a1'), fact('policy_number', '-')];
  const entries = entriesOf({ facts: [...facts, fact('policy_no', 'B2', 'manual_review')] });
  const numbers = entries.filter(({ metadataLabel }) => metadataLabel === 'Policy Number');
  expect(numbers.map(({ metadataValue }) => metadataValue)).toEqual(['A1', 'B2']);
  // "B2" comes second in the list and is still the answer, so the manual review outweighs the
  // position.
  const answer = resolveDirectMetadataAnswer('What is the policy number?', entries);
  expect(answer).toMatchObject({
    answer: 'The Policy Number is "B2".',
    confidence: 0.94,
    citations: [{ citationId: 'd:metadata:policy_no', quote: 'Policy Number: B2', source: 'metadata' }],
  });
  // All 80 have a key and value of their own, so the removal of duplicates cannot bring them down
  // to 60; only the cut can.
  const many = Array.from({ length: 80 }, (_, index) => fact(`policy_${index}`, `${index}`));
  expect(entriesOf({ facts: many }).length).toBeLessThanOrEqual(60);
});

// 0 is falsy, so a plain truth check anywhere on the way would lose this amount.
test('an amount of 0 is an answer', () => {
  expect(resolveDirectMetadataAnswer('What is the total?', entriesOf({}))?.answer).toBe(
    'The primary amount is "0 EUR".',
  );
});

test('what waits for review is no answer until a person confirms it', () => {
  const core = { ...CORE, fieldQuality: { providerName: { reviewRequired: true } } };
  const ask = (confirmedFields: readonly string[]) =>
    resolveDirectMetadataAnswer('Who is the provider?', entriesOf({ core, confirmedFields }));
  // The same entry is asked for twice. Confirming "providerName" makes provider_name reviewed,
  // which ends its isUnsure.
  expect(ask([])?.abstained).toBe(true);
  expect(ask(['providerName'])?.answer).toContain('"Insurer AG"');
});

test('a date from the middle of a long text is that of another paper', () => {
  const entries = entriesOf({ core: { ...CORE, issueDate: '2019-10-27' } });
  // 38 characters a hundred times make 3800, more than the 2500 that count as an edge. With
  // clauses on both sides the date starts at 3830 and is far from either end; without those in
  // front it starts at 29, within the beginning.
  const clauses = 'The parties keep to what they agreed. '.repeat(100);
  const dated = 'It replaces the agreement of October 27, 2019.';
  const ask = (text: string) => resolveDirectMetadataAnswer('When was it signed?', entries, text);
  expect(ask(`${dated} ${clauses}`)).toMatchObject({ abstained: false });
  expect(ask(`${clauses} ${dated} ${clauses}`)).toMatchObject({ abstained: true });
});

test.each([
  ['What is their email?', 'help@lemon.example', false],
  ['What is their email?', 'ada@mail.example', true],
  ['What is my email?', 'ada@mail.example', false],
])('%s %s is that of somebody else: %s', (question, metadataValue, expected) => {
  // The address is itself part of the text, so its name must be found outside of it: "lemon" is
  // also in the first line, "mail" is not.
  const text = `Lemon Insurance Company\n${metadataValue}`;
  expect(isMailOfOther(question, { metadataValue } as MetadataEntry, text)).toBe(expected);
});
