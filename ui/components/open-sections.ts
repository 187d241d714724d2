import { readStored, writeStored } from '../api/device-storage.ts';

const KEY = 'korvano.openSections';

function readAll(): Record<string, unknown> {
  const stored = readStored(KEY);
  return stored && typeof stored === 'object' && !Array.isArray(stored)
    ? (stored as Record<string, unknown>)
    : {};
}

/** Whether the section was left open; undefined when the person never touched it, or it has no id. */
export function wasSectionOpen(id: string): boolean | undefined {
  const all = readAll();
  const remembered = id !== '' && Object.hasOwn(all, id) ? all[id] : undefined;
  return typeof remembered === 'boolean' ? remembered : undefined;
}

export function rememberSectionOpen(id: string, isOpen: boolean): void {
  if (id !== '') writeStored(KEY, { ...readAll(), [id]: isOpen });
}
