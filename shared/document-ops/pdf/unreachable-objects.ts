import { PDFArray, PDFDict, type PDFDocument, type PDFObject, PDFRef, PDFStream } from '@cantoo/pdf-lib';
import { keepLayers, layersOf } from './layers.ts';

/** The library writes every object that it knows, also those that nothing refers to any more. Here they go. */
export function dropUnreachableObjects(document: PDFDocument): void {
  const { context } = document;
  const layers = layersOf(document);
  // Those that only the list of layers names may be those of pages that were left out.
  if (layers) keepLayers(layers, reachedIn(document, layers));
  const reached = reachedIn(document);
  for (const [ref] of context.enumerateIndirectObjects()) if (!reached.has(ref)) context.delete(ref);
}

/** What the document refers to, but for what it does in one place only. */
function reachedIn({ context }: PDFDocument, leftOut?: PDFObject): ReadonlySet<PDFObject> {
  const { Root, Info, Encrypt, ID } = context.trailerInfo;
  const waiting: PDFObject[] = [Root, Info, Encrypt, ID].filter((object) => object !== undefined);
  const reached = new Set<PDFObject>();
  for (let object = waiting.pop(); object; object = waiting.pop()) {
    if (reached.has(object) || object === leftOut) continue;
    if (object instanceof PDFRef) {
      reached.add(object);
      const target = context.lookup(object);
      if (target) waiting.push(target);
    } else if (object instanceof PDFStream) waiting.push(...object.dict.values());
    else if (object instanceof PDFDict) waiting.push(...object.values());
    else if (object instanceof PDFArray) waiting.push(...object.asArray());
  }
  return reached;
}
