import { fileURLToPath } from 'node:url';

/** One line of a stack, as crash reports hold it. */
export interface StackFrame {
  readonly function: string;
  readonly filename: string;
  readonly lineno: number;
  readonly colno: number;
}

const IDENTIFIER = /^[A-Za-z_$][\w$]{0,63}$/;
const FRAME =
  /^\s*at (?:(?:async )?([\w$.<>#[\] ]+) \()?((?:file:|node:|\/|[A-Za-z]:\\)[^()]*):(\d+):(\d+)\)?$/;

/** A class's name, or "Error" for anything else. */
export const nameOf = (name: unknown): string =>
  typeof name === 'string' && IDENTIFIER.test(name) ? name : 'Error';

/** The error's stable code; empty when it has none. */
export function codeOf(error: unknown): string {
  const { code } = Object(error) as { code?: unknown };
  return typeof code === 'string' && IDENTIFIER.test(code) ? code : '';
}

/** Where in our own files it happened, innermost last. What else a stack holds is left out, the message first of all. */
export function framesOf(error: unknown, installFolder: string): StackFrame[] {
  if (!(error instanceof Error) || typeof error.stack !== 'string') return [];
  const start = error.stack.indexOf(error.message);
  if (start < 0) return [];
  return error.stack
    .slice(start + error.message.length)
    .split('\n')
    .flatMap((line) => frameOf(line, installFolder) ?? [])
    .reverse();
}

const PAGE_FRAME = /^\s*at (?:([\w$.]+) \()?[a-z]+:\/\/[^/\s]+\/(?:[\w.-]+\/)*([\w.-]+\.js):(\d+):(\d+)\)?$/;

/** Where in the page's own scripts it happened, innermost last. */
export const pageFramesOf = (stack: string): StackFrame[] =>
  stack
    .slice(0, 10_000)
    .split('\n')
    .flatMap((line) => {
      const [, name = '?', file, row, column] = PAGE_FRAME.exec(line) ?? [];
      return file
        ? { function: name, filename: `app:///${file}`, lineno: Number(row), colno: Number(column) }
        : [];
    })
    .reverse();

function frameOf(line: string, installFolder: string): StackFrame | undefined {
  const [, name = '?', place = '', row, column] = FRAME.exec(line) ?? [];
  const filename = place.startsWith('node:') ? place : withinFolder(place, installFolder);
  return filename === undefined
    ? undefined
    : { function: name, filename, lineno: Number(row), colno: Number(column) };
}

function withinFolder(place: string, folder: string): string | undefined {
  const path = place.startsWith('file:') ? fileURLToPath(place) : place;
  return place && path.startsWith(folder) ? path.slice(folder.length).replaceAll('\\', '/') : undefined;
}
