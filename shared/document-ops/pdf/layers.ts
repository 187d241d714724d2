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

// Layers that a reader can switch. The document's list of them says which are off when it opens; a layer that stands in no
// list is shown.

const name = (text: string) => PDFName.of(text);
const [PROPERTIES, GROUPS, SETTING, ON, OFF] = ['OCProperties', 'OCGs', 'D', 'ON', 'OFF'].map(name) as [
  PDFName,
  PDFName,
  PDFName,
  PDFName,
  PDFName,
];
/** Lists of a setting that two documents simply have one after the other. */
const JOINED = ['Order', 'RBGroups', 'Locked', 'AS'].map(name);

export const layersOf = ({ catalog }: PDFDocument): PDFDict | undefined => dictAt(catalog, PROPERTIES);

/** Whether some layer is not shown. */
export function hasHiddenLayers(document: PDFDocument): boolean {
  const layers = layersOf(document);
  return layers !== undefined && hiddenLayers(layers).length > 0;
}

/** Adds the layers of another document, whose pages were copied into this one: what was switched off there stays so. */
export function addLayers(document: PDFDocument, added: PDFDict): void {
  const own = layersOf(document);
  if (!own) {
    document.catalog.set(PROPERTIES, added);
    return;
  }
  const { context } = document;
  const both = [own, added];
  const settings = both.map((layers) => dictAt(layers, SETTING) ?? context.obj({}));
  const setting = context.obj({});
  setting.set(OFF, context.obj(both.flatMap(hiddenLayers)));
  for (const key of JOINED) {
    const items = settings.flatMap((one) => itemsAt(one, key));
    if (items.length > 0) setting.set(key, context.obj(items));
  }
  own.set(GROUPS, context.obj(both.flatMap((layers) => itemsAt(layers, GROUPS))));
  own.set(SETTING, setting);
  // Other settings know the layers of one document only.
  own.delete(name('Configs'));
}

/** Takes all others out of every list of layers, with the headings that then stand over none. */
export function keepLayers(layers: PDFDict, kept: ReadonlySet<PDFObject>): void {
  const gone = new Set(itemsAt(layers, GROUPS).filter((layer) => !kept.has(layer)));
  if (gone.size === 0) return;
  const { context } = layers;
  const known = new Set<PDFObject>();
  const settle = (list: PDFDict | PDFArray): void => {
    if (known.has(list)) return;
    known.add(list);
    for (const one of list instanceof PDFDict ? list.values() : list.asArray()) {
      const inner = context.lookup(one);
      if (inner instanceof PDFArray || (inner instanceof PDFDict && !kept.has(one))) settle(inner);
    }
    if (list instanceof PDFArray)
      for (let at = list.size() - 1; at >= 0; at -= 1)
        if (gone.has(list.get(at)) || isOnlyHeading(list.lookup(at))) list.remove(at);
  };
  settle(layers);
}

const isOnlyHeading = (list: PDFObject | undefined) =>
  list instanceof PDFArray &&
  list.asArray().every((item) => item instanceof PDFString || item instanceof PDFHexString);

function hiddenLayers(layers: PDFDict): PDFObject[] {
  const setting = dictAt(layers, SETTING);
  if (!setting) return [];
  if (setting.lookup(name('BaseState')) !== OFF) return itemsAt(setting, OFF);
  const shown = new Set(itemsAt(setting, ON));
  return itemsAt(layers, GROUPS).filter((layer) => !shown.has(layer));
}

function dictAt(dict: PDFDict, key: PDFName): PDFDict | undefined {
  const value = dict.lookup(key);
  return value instanceof PDFDict ? value : undefined;
}
