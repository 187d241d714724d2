import {
  PDFArray,
  PDFDict,
  type PDFDocument,
  PDFName,
  type PDFObject,
  PDFObjectCopier,
  PDFPage,
  type PDFPageLeaf,
  PDFRef,
} from '@cantoo/pdf-lib';

const LAYERS = PDFName.of('OCProperties');

/**
 * Copies of the pages, counted from 0, with all that they show; a page named twice is copied twice. They still have to be
 * added. Links between copied pages go on leading there. No other page comes along: a link must not smuggle the rest of a
 * document into what was taken out of it.
 */
export function copyPages(target: PDFDocument, source: PDFDocument, indices: readonly number[]): PDFPage[] {
  const pages = source.getPages();
  const copier = PDFObjectCopier.for(source.context, target.context);
  const { traversedObjects: copies } = copier as unknown as { traversedObjects: Map<PDFObject, PDFObject> };
  const first = new Map<number, PDFRef>();
  for (const [index, { ref }] of pages.entries()) {
    const copy = target.context.nextRef();
    copies.set(ref, copy);
    first.set(index, copy);
  }
  const used = new Set<number>();
  const copied = indices.map((index) => {
    const page = pages[index];
    if (!page) throw new Error(`There is no page ${index + 1}.`);
    const node = copier.copy(page.node);
    const ref = used.has(index) ? target.context.nextRef() : (first.get(index) as PDFRef);
    if (used.has(index)) giveOwnParts(node, ref);
    used.add(index);
    target.context.assign(ref, node);
    return PDFPage.of(node, ref, target);
  });
  for (const { node } of copied) dropDeadLinks(node);
  const layers = source.catalog.get(LAYERS);
  // Without it layers that are switched off would show.
  if (layers && !target.catalog.has(LAYERS)) target.catalog.set(LAYERS, copier.copy(layers));
  return copied;
}

/** What two copies of one page must not share. */
function giveOwnParts(node: PDFPageLeaf, ref: PDFRef): void {
  const { context } = node;
  const contents = node.lookup(PDFName.Contents);
  if (contents instanceof PDFArray) node.set(PDFName.Contents, contents.clone(context));
  const own = annotationsOf(node).map((annotation) => {
    const copy = annotation.clone(context);
    copy.set(PDFName.of('P'), ref);
    return context.register(copy);
  });
  node.set(PDFName.Annots, context.obj(own));
}

/** Links to pages that were left behind lead nowhere. */
function dropDeadLinks(node: PDFPageLeaf): void {
  const { context } = node;
  node.delete(PDFName.of('B'));
  const annotations = node.Annots();
  if (!annotations) return;
  const isAlive = (object: PDFObject) => {
    const annotation = context.lookup(object);
    return annotation instanceof PDFDict && !leadsNowhere(annotation);
  };
  node.set(PDFName.Annots, context.obj(annotations.asArray().filter(isAlive)));
}

function leadsNowhere(annotation: PDFDict): boolean {
  if (annotation.lookup(PDFName.of('Subtype')) !== PDFName.of('Link')) return false;
  const action = annotation.lookup(PDFName.of('A'));
  const isInside = action instanceof PDFDict && action.lookup(PDFName.of('S')) === PDFName.of('GoTo');
  const destination = isInside ? action.lookup(PDFName.of('D')) : annotation.lookup(PDFName.of('Dest'));
  if (destination === undefined) return false;
  // The names of places stay behind with their document.
  const page = destination instanceof PDFArray ? destination.get(0) : undefined;
  return !(page instanceof PDFRef) || annotation.context.lookup(page) === undefined;
}

export function annotationsOf(node: PDFPageLeaf): PDFDict[] {
  return (node.Annots()?.asArray() ?? [])
    .map((object) => node.context.lookup(object))
    .filter((object) => object instanceof PDFDict);
}
