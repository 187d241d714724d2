import { spawn } from 'node:child_process';

/** How a program ended; no status when it could not be started. */
export interface ToolRun {
  readonly status: number | null;
  readonly stdout: string;
  readonly stderr: string;
}

/** Runs a program of the computer to its end, without input and without a shell. */
export type RunTool = (command: string, args: readonly string[], cwd?: string) => Promise<ToolRun>;

export const runTool: RunTool = (command, args, cwd) =>
  new Promise((resolve) => {
    const tool = spawn(command, args, { cwd, stdio: ['ignore', 'pipe', 'pipe'], windowsHide: true });
    const output = { stdout: '', stderr: '' };
    tool.stdout.setEncoding('utf8').on('data', (text: string) => (output.stdout += text));
    tool.stderr.setEncoding('utf8').on('data', (text: string) => (output.stderr += text));
    tool.on('error', () => resolve({ status: null, ...output }));
    tool.on('close', (status) => resolve({ status, ...output }));
  });
