#!/usr/bin/env node
// Stands in for the model server: it knows the papers that its "model" file lists, and answers as a model would that reads
// well. It gives a paper's true value when that stands in what it was sent, in one question of `wrongEvery` another value
// that stands there, and null otherwise. `fault` makes it fail: "null", "cut" or "http"; `delayMs` makes it slow.
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { answerList, roleOfCaption } from './scripted-label-answers.mjs';

const argumentOf = (name) => process.argv[process.argv.indexOf(name) + 1];
if (process.argv.includes('--help')) process.exit(0);

const modelPath = argumentOf('-m');
const key = readFileSync(argumentOf('--api-key-file'), 'utf8').trim();
const wordsOf = (text) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];
/** Which papers hold a word. */
const index = new Map();
for (const [number, { text }] of readScript().papers.entries())
  for (const word of new Set(wordsOf(text))) index.set(word, [...(index.get(word) ?? []), number]);
let questions = 0;
/** So much is left of an answer that was cut: not one value of it. */
const FIRST_LETTERS = 16;
/** By what a question for one of several candidates asks, which field it is about. */
const CHOICES = [
  // It names the issuing organization too.
  ['is ABOUT', 'ownerName'],
  ['issuing organization', 'providerName'],
  ['unique identifier', 'primaryIdentifierValue'],
];

/** Read with every question, so that a test can change what is said and what fails. */
function readScript() {
  return JSON.parse(readFileSync(modelPath, 'utf8'));
}

createServer((request, response) => {
  const send = (status, body) => response.writeHead(status).end(JSON.stringify(body));
  if (request.url === '/health') return send(200, { status: 'ok' });
  if (request.headers.authorization !== `Bearer ${key}`) return send(401, {});
  if (request.url === '/props') return send(200, { model_path: modelPath, total_slots: 1 });
  const chunks = [];
  request.on('data', (chunk) => chunks.push(chunk));
  request.on('end', () => {
    const { papers, fault, delayMs = 0, wrongEvery } = readScript();
    const body = JSON.parse(Buffer.concat(chunks).toString());
    questions = createHash('md5')
      .update(JSON.stringify([body.messages, body.seed]))
      .digest()
      .readUInt32LE(0);
    const answer = JSON.stringify(answerTo(body, papers, fault === 'null', questions % wrongEvery === 0));
    const content = fault === 'cut' ? answer.slice(0, FIRST_LETTERS) : answer;
    setTimeout(() => {
      if (fault === 'http') send(500, { error: 'The model is gone.' });
      else send(200, { choices: [{ message: { content }, finish_reason: 'stop' }] });
    }, delayMs);
  });
}).listen(Number(argumentOf('--port')), argumentOf('--host'));

function answerTo({ messages, response_format: format }, papers, isSilent, isWrong) {
  const sent = messages.at(-1).content;
  const paper = papers[findPaper(sent)];
  const words = ` ${wordsOf(sent).join(' ')} `;
  const isPrinted = ({ printed, isApart }) =>
    isApart
      ? wordsOf(printed).every((word) => words.includes(` ${word} `))
      : !printed || words.includes(` ${wordsOf(printed).join(' ')} `);
  const candidatesFor = (field) => {
    const { truth = [], others = [] } = paper?.fields[field] ?? {};
    return isSilent ? [] : isWrong ? others : truth;
  };
  const offered = /^Candidates: (.*)$/m.exec(sent)?.[1];
  const [, chosenField] = CHOICES.find(([question]) => sent.includes(question)) ?? [];
  if (offered && chosenField) {
    const value = candidatesFor(chosenField).find(isPrinted)?.value;
    const chosen = JSON.parse(offered).find(
      (one) => wordsOf(one.value).join() === wordsOf(`${value}`).join(),
    );
    return { selectedCandidateId: chosen?.candidateId ?? null };
  }
  const { properties } = format.json_schema.schema;
  const list = answerList(properties, sent, (field) => candidatesFor(field).find(isPrinted));
  if (list) return list;
  const valueOf = ([field, { enum: allowed, type }]) => {
    if (allowed?.includes('total_amount'))
      return roleOfCaption(field, paper?.text ?? '', (role) => candidatesFor(role)[0]);
    if (field === 'confidence' && type === 'number') return 0.9;
    const isAllowed = ({ value }) => !allowed || allowed.includes(value);
    return (
      candidatesFor(field).find((candidate) => isPrinted(candidate) && isAllowed(candidate))?.value || null
    );
  };
  return Object.fromEntries(Object.entries(properties).map((member) => [member[0], valueOf(member)]));
}

/** The number of the paper with which the text shares the rarest words. */
function findPaper(text) {
  const scores = new Map();
  for (const word of new Set(wordsOf(text))) {
    const holders = index.get(word) ?? [];
    for (const number of holders) scores.set(number, (scores.get(number) ?? 0) + 1 / holders.length);
  }
  const [best] = [...scores].sort((left, right) => right[1] - left[1]);
  return best?.[0];
}
