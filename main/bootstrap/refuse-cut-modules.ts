import { closeSync, fstatSync, openSync, readSync } from 'node:fs';

/**
 * Has a native module that was cut off, by a copy or a disk, refused as one that is missing. Linux would load it and end
 * the whole process at the first missing page, without a word.
 */
export function refuseCutModules(): void {
  const load = process.dlopen.bind(process);
  process.dlopen = (module: object, path: string, ...flags: number[]) => {
    if (isCutOff(path)) throw Object.assign(new Error(`${path} is cut off.`), { code: 'ERR_DLOPEN_FAILED' });
    load(module, path, ...flags);
  };
}

const ELF = 0x7f454c46;

/** The header of a Linux library tells where its table of sections is, which ends the file. */
function isCutOff(path: string): boolean {
  const header = Buffer.alloc(64);
  const file = openSync(path, 'r');
  try {
    readSync(file, header);
    const endOfTable = Number(header.readBigUInt64LE(40)) + header.readUInt16LE(58) * header.readUInt16LE(60);
    return header.readUInt32BE() === ELF && endOfTable > fstatSync(file).size;
  } finally {
    closeSync(file);
  }
}
