import {
  PDFArray,
  type PDFContext,
  PDFCrossRefStream,
  PDFDict,
  PDFHexString,
  PDFName,
  type PDFObject,
  type PDFRef,
  PDFStream,
  PDFString,
  PDFWriter,
} from '@cantoo/pdf-lib';
import { toHex } from '@korvano/vault-core/crypto/bytes.ts';

// Faults of the PDF library's writer, mended from outside. It encrypts the contents of streams, and no text that stands outside
// them, such as a picture's table of colours. Every reader decrypts those too, and shows the wrong colours.

type Encrypt = (bytes: Uint8Array) => Uint8Array;

interface Security {
  getEncryptFn(objectNumber: number, generation: number): Encrypt;
}

/** What the writer keeps to itself. It encrypts what it writes outside object streams, each object once. */
interface WriterParts {
  readonly context: PDFContext;
  encrypt: (this: WriterParts, ref: PDFRef, object: PDFObject, security: Security) => void;
}

const writer = PDFWriter.prototype as unknown as WriterParts;
const { encrypt: encryptContents } = writer;
const [TYPE, SIGNATURE, CONTENTS] = [PDFName.of('Type'), PDFName.of('Sig'), PDFName.of('Contents')];

writer.encrypt = function (ref, object, security) {
  encryptContents.call(this, ref, object, security);
  // How to decrypt the file is told in the clear.
  if (ref === this.context.trailerInfo.Encrypt) return;
  const encrypt = security.getEncryptFn(ref.objectNumber, ref.generationNumber);
  if (object instanceof PDFStream) encryptEntries(object.dict, encrypt);
  else if (object instanceof PDFDict) encryptEntries(object, encrypt);
  else if (object instanceof PDFArray) encryptItems(object, encrypt);
};

function encryptEntries(dict: PDFDict, encrypt: Encrypt): void {
  const isSignature = dict.lookup(TYPE) === SIGNATURE;
  for (const [key, value] of dict.entries())
    if (!(isSignature && key === CONTENTS)) dict.set(key, encrypted(value, encrypt));
}

function encryptItems(array: PDFArray, encrypt: Encrypt): void {
  for (const [index, item] of array.asArray().entries()) array.set(index, encrypted(item, encrypt));
}

/** The object with its texts encrypted, and itself as it was: it may stand in other objects too. */
function encrypted(object: PDFObject, encrypt: Encrypt): PDFObject {
  if (object instanceof PDFString || object instanceof PDFHexString)
    return PDFHexString.of(toHex(encrypt(object.asBytes())));
  if (object instanceof PDFDict) {
    const copy = object.clone();
    encryptEntries(copy, encrypt);
    return copy;
  }
  if (!(object instanceof PDFArray)) return object;
  const copy = object.clone();
  encryptItems(copy, encrypt);
  return copy;
}

interface TableEntry {
  readonly ref: PDFRef;
}

/** The places of all objects, in the order of their numbers. */
interface PlaceTable {
  readonly entries: TableEntry[];
  appendEntry: (this: PlaceTable, entry: TableEntry) => void;
}

const table = PDFCrossRefStream.prototype as unknown as PlaceTable;
const { appendEntry } = table;

/** Looks for an entry's place from the front, past all that are there, though nearly each belongs at the end. */
table.appendEntry = function (entry) {
  const last = this.entries.at(-1);
  if (last && last.ref.objectNumber > entry.ref.objectNumber) appendEntry.call(this, entry);
  else this.entries.push(entry);
};
