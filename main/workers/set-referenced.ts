import type { ChildProcess } from 'node:child_process';
import type { Socket } from 'node:net';

/** Whether the application stays alive for the process and its pipes. */
export function setReferenced(child: ChildProcess, isReferenced: boolean): void {
  const change = isReferenced ? 'ref' : 'unref';
  child[change]();
  child.channel?.[change]();
  for (const pipe of child.stdio) (pipe as Socket | null)?.[change]?.();
}
