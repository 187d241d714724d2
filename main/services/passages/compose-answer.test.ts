import { expect, it } from 'vitest';
import { citeCredentials } from './cite-credentials.ts';
import { composeAnswer } from './compose-answer.ts';

const LOGIN = {
  chunkId: 'credential:1',
  documentId: 'credential:1',
  text: 'Login at netflix.example — ada',
  document: { originalName: 'Netflix', docType: 'credential' },
  metadataLabel: 'Netflix',
  metadataValue: 'Login at netflix.example — ada',
  aliases: ['Login', 'netflix.example', 'ada'],
};

it.each([
  ['What is my Netflix password?', /^I found "Netflix" in your vault, but I can't read or reveal secrets/],
  ['What is my Netflix login?', /^Netflix: Login at netflix\.example — ada\.$/],
  ['When does my passport expire?', /^I could not find that/],
  ['What did the plumber say about the Netflix evening and the boiler?', /^I could not find that/],
])('%s', (question, answer) => {
  const citations = citeCredentials(question, [LOGIN]);
  const retrieval = { question, citations, retrievalConfidence: 1, topScore: 1 };
  const given = composeAnswer({ ...retrieval, usedKeyword: false, usedSemantic: false, usedMetadata: true });
  expect(given.answer).toMatch(answer);
  expect(given.claims?.map(({ text }) => text)).toEqual(given.abstained ? [] : [given.answer]);
});
