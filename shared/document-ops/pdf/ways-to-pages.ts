import {
  PDFArray,
  PDFDict,
  type PDFDocument,
  PDFName,
  PDFNumber,
  type PDFObject,
  PDFRef,
} from '@cantoo/pdf-lib';
import { isThere, itemsAt } from './dictionaries.ts';
import { type FindPlace, namedPlacesOf, pairsIn, placeIn } from './named-places.ts';

// What a document has beside its pages and leads to them: its structure, bookmarks, named places and articles. What leads only
// to pages that are gone goes too, for it tells of them.

const name = (text: string) => PDFName.of(text);

/** Whether it leads to a page that is there; nothing for what leads to none at all, such as a heading. */
type Lead = boolean | undefined;

const leadOfAll = (leads: readonly Lead[]): Lead =>
  leads.includes(true) || (leads.includes(false) ? false : undefined);

/** Keeps of a list what there still is, or what is chosen of that, and returns how much it is. */
export function keepItems(holder: PDFDict, key: PDFName, isKept?: (item: PDFObject) => boolean): number {
  const { context } = holder;
  const items = itemsAt(holder, key);
  const kept = items.filter((item) => isThere(context.lookup(item)) && isKept?.(item) !== false);
  if (kept.length < items.length) holder.set(key, context.obj(kept));
  return kept.length;
}

/** What an element of the structure says itself, in place of what stands on the page or beside it. */
const OWN_WORDS = ['ActualText', 'Alt', 'E', 'T', 'ID'].map(name);

export function settleStructure({ catalog, context }: PDFDocument): void {
  const known = new Set<PDFDict>();
  const empty: PDFDict[] = [];
  let isCut = false;
  const settle = (element: PDFDict): Lead => {
    known.add(element);
    const hasPage = isThere(element.lookup(name('Pg')));
    const leads = new Map(itemsAt(element, name('K')).map((item) => [item, leadOf(item, hasPage)]));
    if (keepItems(element, name('K'), (item) => leads.get(item) !== false) < leads.size) isCut = true;
    // A picture may have words and no content.
    const lead =
      leads.size === 0 && element.has(name('Pg')) ? hasPage : leadOfAll(Array.from(leads.values()));
    if (lead === undefined) empty.push(element);
    return lead;
  };
  const leadOf = (item: PDFObject, hasPage: boolean): Lead => {
    const part = context.lookup(item);
    if (part instanceof PDFNumber) return hasPage;
    if (!(part instanceof PDFDict)) return false;
    if (part.has(name('MCID'))) return part.has(name('Pg')) ? isThere(part.lookup(name('Pg'))) : hasPage;
    if (part.lookup(name('Type')) === name('OBJR')) return isThere(part.lookup(name('Obj')));
    const lead = known.has(part) || settle(part);
    // Pages and names have lists of their own in which it stands.
    if (lead === false && item instanceof PDFRef) context.delete(item);
    return lead;
  };
  const root = catalog.lookup(name('StructTreeRoot'));
  if (!(root instanceof PDFDict)) return;
  settle(root);
  // Some stand under no other, and only in the list by which pages find theirs.
  for (const [ref, element] of context.enumerateIndirectObjects())
    if (element instanceof PDFDict && !known.has(element) && element.has(name('Pg')))
      if (!isThere(element.lookup(name('Pg')))) context.delete(ref);
  // Nobody can tell to which page they belonged. As the empty cells of a table they are still needed.
  if (isCut) for (const element of empty) for (const key of OWN_WORDS) element.delete(key);
  settleNames(root, name('IDTree'), isThere);
}

export function settleBookmarks(document: PDFDocument): void {
  const { catalog, context } = document;
  const findPlace = namedPlacesOf(document);
  const known = new Set<PDFObject>();
  const settle = (above: PDFDict): Lead => {
    const items: PDFObject[] = [];
    for (let item = above.get(name('First')); item && !known.has(item); ) {
      known.add(item);
      items.push(item);
      const bookmark = context.lookup(item);
      item = bookmark instanceof PDFDict ? bookmark.get(name('Next')) : undefined;
    }
    const leads = items.map((item) => {
      const bookmark = context.lookup(item);
      return bookmark instanceof PDFDict
        ? leadOfAll([leadOfLink(bookmark, findPlace), settle(bookmark)])
        : false;
    });
    if (leads.includes(false))
      chain(
        above,
        items.filter((_, at) => leads[at] !== false),
      );
    return leadOfAll(leads);
  };
  const bookmarks = catalog.lookup(name('Outlines'));
  if (bookmarks instanceof PDFDict) settle(bookmarks);
}

function chain(above: PDFDict, items: readonly PDFObject[]): void {
  const put = (holder: PDFDict, key: string, value: PDFObject | undefined) =>
    value ? holder.set(name(key), value) : holder.delete(name(key));
  const count = above.lookup(name('Count'));
  // What is folded counts below zero.
  const sign = count instanceof PDFNumber && count.asNumber() < 0 ? -1 : 1;
  put(above, 'First', items[0]);
  put(above, 'Last', items.at(-1));
  put(above, 'Count', items.length > 0 ? above.context.obj(sign * items.length) : undefined);
  for (const [at, item] of items.entries()) {
    const bookmark = above.context.lookup(item, PDFDict);
    put(bookmark, 'Prev', items[at - 1]);
    put(bookmark, 'Next', items[at + 1]);
  }
}

function leadOfLink(link: PDFDict, findPlace: FindPlace): Lead {
  const action = link.lookup(name('A'));
  const given =
    link.lookup(name('Dest')) ?? (action instanceof PDFDict ? action.lookup(name('D')) : undefined);
  const place = given instanceof PDFArray ? given : given && findPlace(given);
  return place && leadsToPage(place);
}

const leadsToPage = (place: PDFArray) => isThere(place.lookup(0));

export function settlePlaces({ catalog, context }: PDFDocument): void {
  const isLeft = (value?: PDFObject) => {
    const place = placeIn(value);
    return place === undefined || leadsToPage(place);
  };
  const names = catalog.lookup(name('Names'));
  if (names instanceof PDFDict) settleNames(names, name('Dests'), isLeft);
  const places = catalog.lookup(name('Dests'));
  if (places instanceof PDFDict)
    for (const [key, value] of places.entries()) if (!isLeft(context.lookup(value))) places.delete(key);
  // Articles run from page to page.
  if (!catalog.has(name('Threads'))) return;
  keepItems(catalog, name('Threads'), (item) => {
    const thread = context.lookup(item);
    const begin = thread instanceof PDFDict ? thread.lookup(name('F')) : undefined;
    return begin instanceof PDFDict && isThere(begin.lookup(name('P')));
  });
}

/** What is left of a tree of names becomes one list, if it is less. */
function settleNames(holder: PDFDict, key: PDFName, isLeft: (value?: PDFObject) => boolean): void {
  const tree = holder.lookup(key);
  if (!(tree instanceof PDFDict)) return;
  const pairs = pairsIn(tree);
  const left = pairs.filter(([, value]) => isLeft(holder.context.lookup(value)));
  if (left.length < pairs.length) holder.set(key, holder.context.obj({ Names: left.flat() }));
}
