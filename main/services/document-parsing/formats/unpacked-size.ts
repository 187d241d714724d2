import { createReaderError } from '../reader-errors.ts';

const END_OF_DIRECTORY = Buffer.from('PK\x05\x06', 'latin1');
const ENTRY = 0x02014b50;
const ENTRY_LENGTH = 46;

/**
 * Refuses an office file whose texts say that they unpack to more. What an archive says of itself may be wrong: then the
 * memory of the process is the limit.
 */
export function requireUnpackedSize(archive: Uint8Array, mostBytes: number): void {
  if (sumUnpackedTexts(Buffer.from(archive.buffer, archive.byteOffset, archive.length)) > mostBytes)
    throw createReaderError('document_too_demanding', 'The file unpacks to more than can be read.');
}

/** Pictures are never unpacked. Nothing is found in a damaged archive, which its reader reports. */
function sumUnpackedTexts(archive: Buffer): number {
  const end = archive.lastIndexOf(END_OF_DIRECTORY);
  if (end === -1 || end + 20 > archive.length) return 0;
  let sum = 0;
  let place = archive.readUInt32LE(end + 16);
  while (place + ENTRY_LENGTH <= archive.length && archive.readUInt32LE(place) === ENTRY) {
    const nameLength = archive.readUInt16LE(place + 28);
    const name = archive.toString('latin1', place + ENTRY_LENGTH, place + ENTRY_LENGTH + nameLength);
    if (/\.(xml|rels)$/i.test(name)) sum += archive.readUInt32LE(place + 24);
    place += ENTRY_LENGTH + nameLength + archive.readUInt16LE(place + 30) + archive.readUInt16LE(place + 32);
  }
  return sum;
}
