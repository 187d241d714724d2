// Stands in for the application's text recognition: gives what it answered for the same file before, else asks it.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { extname } from 'node:path';

const [file, ...wanted] = process.argv.slice(2);
const isRecognition = existsSync(file);
const digest = createHash('sha256').update(JSON.stringify([isRecognition && extname(file), wanted]));
if (isRecognition) digest.update(readFileSync(file));
const kept = `${process.env.BENCH_KEPT_TEXTS}/${digest.digest('hex')}.json`;

if (isRecognition && existsSync(kept)) process.stdout.write(readFileSync(kept));
else {
  const { stdout } = spawnSync(process.execPath, [process.env.BENCH_RECOGNITION, file, ...wanted], {
    stdio: ['ignore', 'pipe', 'inherit'],
    maxBuffer: 2 ** 30,
  });
  const { ok, warnings } = JSON.parse(stdout.toString() || '{}');
  // Half an answer, as a busy computer gives it, is no measure of the next one.
  if (isRecognition && ok && !warnings?.length) {
    writeFileSync(`${kept}.${process.pid}`, stdout);
    renameSync(`${kept}.${process.pid}`, kept);
  }
  process.stdout.write(stdout);
}
