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

/** A Linux library of 64 bits, the low byte first. Others have another header, and are left to the system. */
const ELF_64 = 0x7f454c460201;

/** The header of such a library tells where its table of sections is, which ends the file. */
function isCutOff(path: string): boolean {
  const header = Buffer.alloc(64);
  const file = openSync(path, 'r');
  try {
    readSync(file, header);
    const endOfTable = Number(header.readBigUInt64LE(40)) + header.readUInt16LE(58) * header.readUInt16LE(60);
    return header.readUIntBE(0, 6) === ELF_64 && endOfTable > fstatSync(file).size;
  } finally {
    closeSync(file);
  }
}
