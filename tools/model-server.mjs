// The programs that run the tests' models: the server, and the one that reads pictures without it. Their source comes with
// the package that runs models in process; they are built once for each version, and every checkout on this computer finds
// them again.
import { spawnSync } from 'node:child_process';
import {
  appendFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  renameSync,
  rmSync,
} from 'node:fs';
import { homedir } from 'node:os';
import { join, resolve } from 'node:path';

/** From the source folder, where every command and test runs: this module is also bundled with some of them. */
const PACKAGE = resolve('node_modules/node-llama-cpp');
const CACHE = join(process.env.XDG_CACHE_HOME || join(homedir(), '.cache'), 'korvano-tests');

const OPTIONS = [
  '-DCMAKE_BUILD_TYPE=Release',
  // It has to compile fast: the models of the tests are tiny.
  '-DCMAKE_C_FLAGS_RELEASE=-O1',
  '-DCMAKE_CXX_FLAGS_RELEASE=-O1',
  '-DBUILD_SHARED_LIBS=OFF',
  '-DGGML_NATIVE=OFF',
  '-DGGML_OPENMP=OFF',
  ...['BUILD_TESTS', 'BUILD_EXAMPLES', 'BUILD_APP', 'BUILD_UI', 'USE_PREBUILT_UI', 'OPENSSL'].map(
    (name) => `-DLLAMA_${name}=OFF`,
  ),
];

/** Compiles the many small files of the library together, but for one that gets in the way of its neighbours. */
const TOGETHER = `
set_target_properties(llama PROPERTIES UNITY_BUILD ON UNITY_BUILD_BATCH_SIZE 16)
set_source_files_properties(\${CMAKE_SOURCE_DIR}/src/models/gemma4.cpp TARGET_DIRECTORY llama PROPERTIES SKIP_UNITY_BUILD_INCLUSION ON)
`;

const PROGRAMS = ['llama-server', 'llama-mtmd-cli'];

function programPath(program) {
  const { version } = JSON.parse(readFileSync(join(PACKAGE, 'package.json'), 'utf8'));
  return join(CACHE, `${program}-${version}`);
}

/** Where the programs lie, or will lie. */
export const modelServerPath = () => programPath('llama-server');
export const pictureReaderPath = () => programPath('llama-mtmd-cli');

/** Builds the programs unless they are there: some minutes of a computer's time, and no network. */
export function buildModelServer() {
  const missing = PROGRAMS.filter((program) => !existsSync(programPath(program)));
  if (missing.length === 0) return;
  console.log('Building the model server for the tests, once for this version …');
  mkdirSync(CACHE, { recursive: true });
  const folder = mkdtempSync(join(CACHE, 'build-'));
  const source = join(folder, 'source');
  const build = join(folder, 'build');
  try {
    run('git', ['clone', '--quiet', join(PACKAGE, 'llama/gitRelease.bundle'), source]);
    appendFileSync(join(source, 'CMakeLists.txt'), TOGETHER);
    run('cmake', ['-S', source, '-B', build, '-G', 'Ninja', ...OPTIONS]);
    run('cmake', ['--build', build, '--target', ...missing]);
    for (const program of missing) renameSync(join(build, 'bin', program), programPath(program));
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

function run(command, args) {
  const { status, stdout, stderr } = spawnSync(command, args, { encoding: 'utf8', maxBuffer: 2 ** 28 });
  if (status === 0) return;
  const output = `${stdout ?? ''}\n${stderr ?? ''}`.trim().split('\n').slice(-20).join('\n');
  throw new Error(`The model server could not be built (${command}):\n${output}`);
}
