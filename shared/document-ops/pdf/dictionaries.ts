import {
  PDFArray,
  PDFDict,
  type PDFDocument,
  type PDFName,
  PDFNull,
  type PDFObject,
  PDFStream,
} from '@cantoo/pdf-lib';

/** Every dictionary of the document, also those within other objects. */
export function* dictionariesOf({ context }: PDFDocument): Generator<PDFDict> {
  const waiting: unknown[] = context.enumerateIndirectObjects().map(([, object]) => object);
  for (let object = waiting.pop(); object !== undefined; object = waiting.pop()) {
    if (object instanceof PDFStream) waiting.push(object.dict);
    else if (object instanceof PDFArray) waiting.push(...object.asArray());
    else if (object instanceof PDFDict) {
      yield object;
      waiting.push(...object.values());
    }
  }
}

export const isThere = (object: PDFObject | undefined): boolean => object !== undefined && object !== PDFNull;

/** One thing may stand for a list of one. */
export function itemsAt(holder: PDFDict, key: PDFName): PDFObject[] {
  const list = holder.lookup(key);
  if (list instanceof PDFArray) return list.asArray();
  return isThere(list) ? [holder.get(key) as PDFObject] : [];
}
