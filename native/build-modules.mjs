// node native/build-modules.mjs: compiles this folder's modules for the Mac or the Windows computer that it runs on, to where
// the application looks for them. Needs the Command Line Tools, or a developer prompt of Visual Studio with the Windows SDK.
// The module `peercred` and the helpers for recognition come with `npm run build`.
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';

const HEADERS = 'node_modules/node-api-headers';

const COMMANDS = {
  darwin: [
    ['secure-enclave', (to) => mac('secure-enclave/secure_enclave.m', `${to}/secure_enclave.node`)],
    ['system-pressure', (to) => mac('system-pressure/system_pressure.c', `${to}/system_pressure.node`)],
  ],
  win32: [
    [
      'system-pressure',
      (to) => windows('system-pressure/system_pressure.c', to, 'system_pressure', ['psapi']),
    ],
    ['win-hello', (to) => windows('win-hello/win_hello.cpp', to, 'win_hello', ['windowsapp', 'user32'])],
  ],
};

const modules = COMMANDS[process.platform];
if (!modules) throw new Error('Only macOS and Windows have modules here.');
for (const [name, compile] of modules) {
  const folder = `native/${name}/build/Release`;
  mkdirSync(folder, { recursive: true });
  compile(folder);
  console.log(`${name} is built.`);
}

function mac(source, module) {
  const objective = '-fobjc-arc -framework Foundation -framework LocalAuthentication -framework Security';
  run(`clang -O2 -bundle -undefined dynamic_lookup -I ${HEADERS}/include
    ${source.endsWith('.m') ? objective : ''} native/${source} -o ${module}`);
}

function windows(source, folder, name, libraries) {
  const library = `${folder}/node_api.lib`;
  run(`lib /nologo /def:${HEADERS}/def/node_api.def /out:${library} /machine:${process.arch}`);
  run(`cl /nologo /LD /O2 /EHsc ${source.endsWith('.cpp') ? '/std:c++17' : ''} /I ${HEADERS}/include
    native/${source} /Fo${folder}/ /link /out:${folder}/${name}.node ${library}
    ${libraries.map((each) => `${each}.lib`).join(' ')}`);
}

function run(command) {
  const [program, ...args] = command.trim().split(/\s+/);
  execFileSync(program, args, { stdio: 'inherit' });
}
