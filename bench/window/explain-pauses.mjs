// node bench/window/explain-pauses.mjs FOLDER [MILLISECONDS]: what the main process did in each pause of at least that
// length, from what `KORVANO_BENCH_TRACES=FOLDER npm run bench -- window 50000` has written there. What the page did is in
// page.json, for the performance panel of a Chromium browser.
import { readdirSync, readFileSync, statSync } from 'node:fs';

const [folder, shortest = '50'] = process.argv.slice(2);
if (!folder) throw new Error('Name the folder with the traces.');
/** Of a pause; what took less is left out. */
const LEAST_SHARE = 0.08;

const profile = JSON.parse(readFileSync(largestProfile(), 'utf8'));
const nodes = new Map(profile.nodes.map((node) => [node.id, { ...node }]));
for (const node of nodes.values()) for (const id of node.children ?? []) nodes.get(id).parent = node;
const samples = [];
let time = profile.startTime;
for (const [index, delta] of profile.timeDeltas.entries()) {
  time += delta;
  const ms = (profile.timeDeltas[index + 1] ?? 0) / 1000;
  samples.push({ at: time / 1000, ms, stack: stackOf(nodes.get(profile.samples[index])) });
}
// The profile has the clock of the system's start, the pauses that of the day.
const sinceStart = Date.now() - Number(process.hrtime.bigint() / 1_000_000n);

for (const line of readFileSync(`${folder}/pauses`, 'utf8').trim().split('\n')) {
  const [endedAt, own, length] = line.split(' ').map(Number);
  if (own < Number(shortest)) continue;
  console.log(`\n${own.toFixed(0)} ms until ${new Date(endedAt).toISOString().slice(11, 23)}`);
  const end = endedAt - sinceStart;
  print(
    samples.filter(({ at }) => at >= end - length && at <= end),
    0,
    length * LEAST_SHARE,
  );
}

/** The others are those of threads. */
function largestProfile() {
  const paths = readdirSync(folder).filter((name) => name.endsWith('.cpuprofile'));
  return paths.map((name) => `${folder}/${name}`).sort((a, b) => statSync(b).size - statSync(a).size)[0];
}

function stackOf(node) {
  const stack = [];
  for (let at = node; at?.parent; at = at.parent) {
    const { functionName, url, lineNumber } = at.callFrame;
    stack.unshift(`${functionName || '(anonymous)'} ${url.split('/').at(-1)}:${lineNumber + 1}`);
  }
  return stack;
}

function print(taken, depth, leastMs) {
  const calls = groupByCall(taken, depth);
  const sum = (list) => list.reduce((total, { ms }) => total + ms, 0);
  for (const [call, within] of [...calls].sort(([, a], [, b]) => sum(b) - sum(a))) {
    if (!call || sum(within) < leastMs) continue;
    console.log(`${' '.repeat(depth + 2)}${sum(within).toFixed(0)} ${call}`);
    print(within, depth + 1, leastMs);
  }
}

function groupByCall(taken, depth) {
  const groups = new Map();
  for (const sample of taken) {
    const call = sample.stack[depth];
    groups.set(call, [...(groups.get(call) ?? []), sample]);
  }
  return groups;
}
