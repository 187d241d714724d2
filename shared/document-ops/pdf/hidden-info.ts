import {
  decodePDFRawStream,
  PDFArray,
  PDFDict,
  type PDFDocument,
  PDFName,
  PDFNumber,
  type PDFPage,
  PDFRawStream,
} from '@cantoo/pdf-lib';
import { visibleBox } from '../page-frame.ts';
import { dictionariesOf } from './dictionaries.ts';
import { isAttachment } from './document-contents.ts';
import { withoutJpegMetadata } from './jpeg-metadata.ts';
import { withoutJpeg2000Metadata } from './jpeg2000-metadata.ts';

const name = (text: string) => PDFName.of(text);
const names = (...texts: string[]) => texts.map(name);

const ACTIVE_CATALOG_ENTRIES = names('OpenAction', 'AA', 'Metadata', 'PieceInfo', 'AF', 'Collection');
/** The last two are pages that only a script can show. */
const ACTIVE_NAMES = names('JavaScript', 'EmbeddedFiles', 'Templates', 'Pages');
/** Actions that run something or hand data on, rather than lead somewhere. */
const HARMFUL_ACTIONS: ReadonlySet<unknown> = new Set(
  names('JavaScript', 'Launch', 'SubmitForm', 'ImportData', 'Rendition', 'RichMediaExecute'),
);
/** What programs keep in any object beside what it shows: notes of their own, a small picture of an earlier state. */
const PRIVATE_ENTRIES = names('Metadata', 'PieceInfo', 'LastModified', 'Thumb', 'AF');
/** Who wrote a remark, and when. */
const REMARK_ENTRIES = names('T', 'M', 'CreationDate', 'NM');
/** A second text of a remark, which need not say the same as the first. */
const SECOND_TEXTS = names('RC', 'Subj');
/** What signatures leave in the catalog: who was allowed what, and their certificates. */
const SIGNATURE_ENTRIES = names('Perms', 'DSS');
const [SUBTYPE, FILTER, TYPE] = names('Subtype', 'Filter', 'Type') as [PDFName, PDFName, PDFName];

/** Takes away scripts, attached files and what a program or page would do by itself. The pages look the same. */
export function removeActiveContent(document: PDFDocument): void {
  const { catalog, context } = document;
  for (const key of ACTIVE_CATALOG_ENTRIES) catalog.delete(key);
  const named = catalog.lookup(name('Names'));
  if (named instanceof PDFDict) for (const key of ACTIVE_NAMES) named.delete(key);
  for (const { node } of document.getPages()) {
    const annotations = node.Annots();
    if (!annotations) continue;
    const kept = annotations.asArray().filter((object) => {
      const annotation = context.lookup(object);
      return !(annotation instanceof PDFDict && isAttachment(annotation));
    });
    node.set(name('Annots'), context.obj(kept));
  }
  for (const dict of dictionariesOf(document)) {
    dict.delete(name('AA'));
    for (const key of names('A', 'Next')) {
      const action = dict.lookup(key);
      if (action instanceof PDFDict && HARMFUL_ACTIONS.has(action.lookup(name('S')))) dict.delete(key);
    }
  }
}

/**
 * Takes away remarks and fields that are neither shown nor printed, and the second set of a form's answers that some
 * programs keep: nobody would know that they are there.
 */
export function removeUnseen(document: PDFDocument): void {
  const { catalog, context } = document;
  const seen = new Set<PDFDict>();
  for (const page of document.getPages()) {
    const { node } = page;
    const annotations = node.Annots()?.asArray() ?? [];
    const kept = annotations.filter((object) => {
      const annotation = context.lookup(object);
      if (!(annotation instanceof PDFDict) || isUnseen(annotation) || isOutOfSight(annotation, page))
        return false;
      seen.add(annotation);
      return true;
    });
    if (kept.length < annotations.length) node.set(name('Annots'), context.obj(kept));
  }
  const form = catalog.lookup(name('AcroForm'));
  if (!(form instanceof PDFDict)) return;
  form.delete(name('XFA'));
  const keepSeen = (holder: PDFDict, key: PDFName): boolean => {
    const fields = holder.lookup(key);
    if (!(fields instanceof PDFArray)) return false;
    const kept = fields.asArray().filter((object) => {
      const field = context.lookup(object);
      return field instanceof PDFDict && (keepSeen(field, name('Kids')) || seen.has(field));
    });
    holder.set(key, context.obj(kept));
    return kept.length > 0;
  };
  keepSeen(form, name('Fields'));
  // The order of calculations names fields too.
  form.delete(name('CO'));
}

const [HIDDEN, PRINTED, NOT_ON_SCREEN] = [2, 4, 32];

/** A window of a remark has its own flags and goes with it. */
function isUnseen(annotation: PDFDict): boolean {
  const remark =
    annotation.lookup(SUBTYPE) === name('Popup') ? annotation.lookup(name('Parent')) : annotation;
  const flags = remark instanceof PDFDict ? remark.lookup(name('F')) : undefined;
  const bits = flags instanceof PDFNumber ? flags.asNumber() : 0;
  return (bits & HIDDEN) !== 0 || ((bits & NOT_ON_SCREEN) !== 0 && (bits & PRINTED) === 0);
}

/** Whether the field has no size or lies beside the page. Only fields are drawn within their place alone. */
function isOutOfSight(annotation: PDFDict, page: PDFPage): boolean {
  const place = annotation.lookup(name('Rect'));
  if (annotation.lookup(SUBTYPE) !== name('Widget') || !(place instanceof PDFArray)) return false;
  const { x, y, width, height } = place.asRectangle();
  const box = visibleBox(page);
  const reach = (from: number, size: number, start: number, length: number) =>
    Math.min(Math.max(from, from + size), start + length) - Math.max(Math.min(from, from + size), start);
  return reach(x, width, box.x, box.width) <= 0 || reach(y, height, box.y, box.height) <= 0;
}

/** Takes away who signed the document, where and when. What the signatures show on the pages stays. */
export function removeSignatures(document: PDFDocument): void {
  const { catalog } = document;
  for (const key of SIGNATURE_ENTRIES) catalog.delete(key);
  const form = catalog.lookup(name('AcroForm'));
  if (form instanceof PDFDict) form.delete(name('SigFlags'));
  for (const dict of dictionariesOf(document)) {
    const value = dict.lookup(name('V'));
    if (value instanceof PDFDict && value.has(name('Contents'))) dict.delete(name('V'));
  }
}

/** Takes away who made the document, with what and when, and what its pictures tell of their camera and place. */
export function removeTraces(document: PDFDocument): void {
  const { context } = document;
  for (const dict of dictionariesOf(document)) {
    for (const key of PRIVATE_ENTRIES) dict.delete(key);
    const isRemark = dict.lookup(TYPE) === name('Annot') || dict.has(name('Rect'));
    // The title of a field is its name.
    if (!isRemark || dict.lookup(SUBTYPE) === name('Widget')) continue;
    for (const key of REMARK_ENTRIES) dict.delete(key);
    // Text that stands on the page may have this form alone.
    const isShown = dict.lookup(SUBTYPE) === name('FreeText') && !dict.has(name('AP'));
    if (!isShown) for (const key of SECOND_TEXTS) dict.delete(key);
  }
  for (const [ref, object] of context.enumerateIndirectObjects())
    if (object instanceof PDFRawStream && object.dict.lookup(SUBTYPE) === name('Image')) {
      const clean = cleanPicture(object);
      if (clean) context.assign(ref, clean);
    }
  delete context.trailerInfo.Info;
  delete context.trailerInfo.ID;
}

/** By how the picture is packed. */
const CLEANERS: ReadonlyMap<unknown, (picture: Uint8Array) => Uint8Array> = new Map([
  [name('DCTDecode'), withoutJpegMetadata],
  [name('JPXDecode'), withoutJpeg2000Metadata],
]);

/** The picture without what its camera wrote into it; nothing when its kind holds no such thing. */
function cleanPicture(stream: PDFRawStream): PDFRawStream | undefined {
  const filter = stream.dict.lookup(FILTER);
  const filters = filter instanceof PDFArray ? filter.asArray() : [filter];
  const packedAs = filters.at(-1);
  const clean = CLEANERS.get(packedAs);
  if (!packedAs || !clean) return undefined;
  const dict = stream.dict.clone(stream.dict.context);
  let picture = stream.contents;
  if (filters.length > 1) {
    // Packed once more, as some programs do.
    const packing = stream.dict.clone(stream.dict.context);
    packing.set(FILTER, packing.context.obj(filters.slice(0, -1) as PDFName[]));
    packing.delete(name('DecodeParms'));
    picture = decodePDFRawStream(PDFRawStream.of(packing, stream.contents)).decode();
    dict.set(FILTER, packedAs);
    dict.delete(name('DecodeParms'));
  }
  return PDFRawStream.of(dict, clean(picture));
}
