#!/usr/bin/env node
// Stands in for the command-line program of the vision model, in tests and measurements alone: it takes the same arguments
// and the same lines, and what it "sees" is what the platform's recognition reads in the very picture that it is given.
// KORVANO_TEST_PICTURE_READER makes it misbehave: "hang", "crash", "loop" or "echo".
import { spawnSync } from 'node:child_process';
import { createInterface } from 'node:readline';
import { fileURLToPath } from 'node:url';

const RECOGNITION = fileURLToPath(
  new URL('../../../../dist/main/native-ocr/linux/korvano-tesseract-ocr.js', import.meta.url),
);
const fault = process.env.KORVANO_TEST_PICTURE_READER;
const argumentOf = (name) => process.argv[process.argv.indexOf(name) + 1];

function read(picture, prompt) {
  if (fault === 'crash') process.exit(1);
  if (fault === 'loop') return 'Certificate of residence\n'.repeat(400);
  if (fault === 'echo') return prompt;
  // A group of its own, as the application starts it: it ends what it has started with itself.
  const { stdout } = spawnSync(process.execPath, [RECOGNITION, picture], {
    encoding: 'utf8',
    detached: true,
  });
  return JSON.parse(stdout).rawText;
}

/** Answers in the form that was asked for. */
function answer(picture, prompt, schema = '') {
  if (schema.includes('"pairs"')) return '{"pairs":[]}';
  const text = read(picture, prompt);
  return schema ? JSON.stringify({ text }) : text;
}

async function chat() {
  let picture = '';
  process.stdout.write('\n Running in chat mode\n\n> ');
  for await (const line of createInterface({ input: process.stdin })) {
    process.stdout.write(`${line}\n`);
    if (line === '/quit') return;
    if (line === '/clear') process.stdout.write('Chat history cleared\n\n');
    else if (line.startsWith('/image ')) {
      picture = line.slice('/image '.length);
      process.stdout.write(`${picture} image loaded\n`);
    } else process.stdout.write(`\n${answer(picture, line)}\n`);
    process.stdout.write('\n> ');
  }
}

if (fault === 'hang') setInterval(() => {}, 1000);
else if (!process.argv.includes('--image')) await chat();
else {
  const schema = process.argv.includes('--json-schema') ? argumentOf('--json-schema') : '';
  process.stdout.write(`\n${answer(argumentOf('--image'), argumentOf('-p'), schema)}\n\n`);
}
