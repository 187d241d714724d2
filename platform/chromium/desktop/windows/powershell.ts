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
  Say ($_.Exception.GetBaseException().Message)
  exit 1
}`;

/** The PowerShell that is a part of Windows. Scripts are constants without double quotes, which its command line needs. */
export class PowerShell {
  readonly #tools: SystemTools;

  constructor(tools: SystemTools) {
    this.#tools = tools;
  }

  /** Fails with what the script failed with. */
  async ask(script: string, question: object = {}): Promise<string> {
    const { exitCode, output, errors } = await this.#tools.run('powershell.exe', argumentsOf(frame(script)), {
      input: Buffer.from(JSON.stringify(question)).toString('base64'),
    });
    const answer = Buffer.from(output, 'base64').toString();
    if (exitCode !== 0) throw new Error(answer || errors.trim() || 'PowerShell did not answer.');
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
