import {
  PDFArray,
  PDFDict,
  type PDFDocument,
  PDFHexString,
  PDFName,
  type PDFObject,
  PDFString,
} from '@cantoo/pdf-lib';

/** Finds where a link leads that names its place; nothing when the document has no such place. */
export function namedPlacesOf({ catalog }: PDFDocument): (placeName: PDFObject) => PDFArray | undefined {
  let listed: ReadonlyMap<string, PDFObject> | undefined;
  return (placeName) => {
    if (placeName instanceof PDFName) return placeIn(lookupDict(catalog, 'Dests')?.lookup(placeName));
    const names = lookupDict(catalog, 'Names');
    listed ??= listPlaces(names && lookupDict(names, 'Dests'));
    return placeIn(listed.get(textIn(placeName) ?? ''));
  };
}

function listPlaces(tree: PDFDict | undefined): ReadonlyMap<string, PDFObject> {
  const places = new Map<string, PDFObject>();
  const seen = new Set<PDFDict>();
  const waiting = tree ? [tree] : [];
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    if (seen.has(node)) continue;
    seen.add(node);
    const pairs = itemsOf(node, 'Names');
    for (let at = 0; at + 1 < pairs.length; at += 2) {
      const place = pairs[at + 1];
      if (place) places.set(textIn(pairs[at]) ?? '', place);
    }
    waiting.push(...itemsOf(node, 'Kids').filter((kid) => kid instanceof PDFDict));
  }
  return places;
}

function itemsOf(node: PDFDict, key: string): (PDFObject | undefined)[] {
  const list = node.lookup(PDFName.of(key));
  return list instanceof PDFArray ? list.asArray().map((_, at) => list.lookup(at)) : [];
}

function placeIn(value: PDFObject | undefined): PDFArray | undefined {
  const place = value instanceof PDFDict ? value.lookup(PDFName.of('D')) : value;
  return place instanceof PDFArray ? place : undefined;
}

const textIn = (object: unknown) =>
  object instanceof PDFString || object instanceof PDFHexString ? object.decodeText() : undefined;

function lookupDict(dict: PDFDict, key: string): PDFDict | undefined {
  const value = dict.lookup(PDFName.of(key));
  return value instanceof PDFDict ? value : undefined;
}
