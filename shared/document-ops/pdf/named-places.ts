import {
  PDFArray,
  PDFDict,
  type PDFDocument,
  PDFHexString,
  PDFName,
  type PDFObject,
  PDFString,
} from '@cantoo/pdf-lib';
import { itemsAt } from './dictionaries.ts';

export type FindPlace = (placeName: PDFObject) => PDFArray | undefined;

/** Finds where a link leads that names its place; nothing when the document has no such place. */
export function namedPlacesOf({ catalog, context }: PDFDocument): FindPlace {
  let listed: ReadonlyMap<string | undefined, PDFObject> | undefined;
  return (placeName) => {
    if (placeName instanceof PDFName) return placeIn(lookupDict(catalog, 'Dests')?.lookup(placeName));
    const names = lookupDict(catalog, 'Names');
    const tree = names && lookupDict(names, 'Dests');
    listed ??= new Map(tree && pairsIn(tree).map(([key, place]) => [textIn(context.lookup(key)), place]));
    return placeIn(context.lookup(listed.get(textIn(placeName))));
  };
}

/** The names of a tree in their order, each with what it stands for. */
export function pairsIn(tree: PDFDict): [PDFObject, PDFObject][] {
  const pairs: [PDFObject, PDFObject][] = [];
  const seen = new Set<PDFDict>();
  const waiting = [tree];
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    if (seen.has(node)) continue;
    seen.add(node);
    const items = itemsAt(node, PDFName.of('Names'));
    for (let at = 0; at + 1 < items.length; at += 2)
      pairs.push(items.slice(at, at + 2) as [PDFObject, PDFObject]);
    waiting.push(
      ...itemsAt(node, PDFName.of('Kids'))
        .map((kid) => tree.context.lookup(kid))
        .filter((kid) => kid instanceof PDFDict)
        .reverse(),
    );
  }
  return pairs;
}

export function placeIn(value: PDFObject | undefined): PDFArray | undefined {
  const place = value instanceof PDFDict ? value.lookup(PDFName.of('D')) : value;
  return place instanceof PDFArray ? place : undefined;
}

const textIn = (object: unknown) =>
  object instanceof PDFString || object instanceof PDFHexString ? object.decodeText() : undefined;

function lookupDict(dict: PDFDict, key: string): PDFDict | undefined {
  const value = dict.lookup(PDFName.of(key));
  return value instanceof PDFDict ? value : undefined;
}
