import { type PDFArray, PDFDict, PDFName, PDFRawStream, type PDFStream } from '@cantoo/pdf-lib';
import { instructionsOf } from '@korvano/shared/document-ops/pdf/page-picture.ts';

const RESOURCES = PDFName.of('Resources');
const OBJECTS = PDFName.of('XObject');
const NAME = /\/[^\s/[\]<>()]+/g;

/** The pictures that a page draws, and what it draws as one, with the pictures in there. */
export function* objectsDrawnBy(
  contents: PDFStream | PDFArray | undefined,
  resources: PDFDict | undefined,
  known = new Set<PDFRawStream>(),
): Generator<PDFRawStream> {
  const objects = resources?.lookupMaybe(OBJECTS, PDFDict);
  // Some programs give every page a list of what any page draws.
  const instructions = instructionsOf(contents);
  const names = new Set(instructions.match(NAME));
  for (const key of objects?.keys() ?? []) {
    const object = objects?.lookup(key);
    if (!(object instanceof PDFRawStream) || known.has(object)) continue;
    if (instructions && !names.has(key.asString())) continue;
    known.add(object);
    yield object;
    const inner = object.dict.lookupMaybe(RESOURCES, PDFDict);
    if (inner) yield* objectsDrawnBy(object, inner, known);
  }
}
