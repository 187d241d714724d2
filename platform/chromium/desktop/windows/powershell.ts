import type { ChildProcess } from 'node:child_process';
import type { SystemTools } from '../system-tools.ts';

/**
 * Puts what comes from outside into `$question`, and hands back the text that the script ends with. Both travel in letters
 * that every code page has, and nothing of the question is ever read as a script. PowerShell may have taken the standard
 * input for itself.
 */
const frame = (script: string) => `
$ErrorActionPreference = 'Stop'
$utf8 = [Text.Encoding]::UTF8
function Say($text) { [Console]::Out.Write([Convert]::ToBase64String($utf8.GetBytes([string]$text))) }
try {
  $sent = -join @($input)
  if (-not $sent) { $sent = [Console]::In.ReadToEnd() }
  $question = $utf8.GetString([Convert]::FromBase64String($sent)) | ConvertFrom-Json
  Say (& {${script}})
} catch {
  $cause = $_.Exception.GetBaseException()
  Say ('{0:x8} {1}' -f $cause.HResult, $cause.Message)
  exit 1
}`;

/** What a script failed with. The message is in the person's language. */
export class ScriptError extends Error {
  /** The number that Windows has for it, as eight hexadecimal digits; empty when PowerShell itself failed. */
  readonly code: string;

  constructor(answer: string, errors: string) {
    const [, code = '', message = answer] = /^([\da-f]{8}) (.*)/s.exec(answer) ?? [];
    super(message || errors.trim() || 'PowerShell did not answer.');
    this.code = code;
  }
}

/** The PowerShell that is a part of Windows. Scripts are constants without double quotes, which its command line needs. */
export class PowerShell {
  readonly #tools: SystemTools;

  constructor(tools: SystemTools) {
    this.#tools = tools;
  }

  /** Fails with a `ScriptError`. */
  async ask(script: string, question: object = {}): Promise<string> {
    const { exitCode, output, errors } = await this.#tools.run('powershell.exe', argumentsOf(frame(script)), {
      input: Buffer.from(JSON.stringify(question)).toString('base64'),
    });
    const answer = Buffer.from(output, 'base64').toString();
    if (exitCode !== 0) throw new ScriptError(answer, errors);
    return answer;
  }

  /** For a script that runs on. */
  start(script: string): ChildProcess {
    const child = this.#tools.start('powershell.exe', argumentsOf(script));
    child.stdin?.on('error', () => {}).end();
    return child;
  }
}

/** Dialogs need the single-threaded apartment. */
const argumentsOf = (script: string) => [
  '-NoLogo',
  '-NoProfile',
  '-NonInteractive',
  '-STA',
  '-Command',
  script,
];
