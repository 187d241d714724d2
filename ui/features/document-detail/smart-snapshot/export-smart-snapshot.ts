/*
 * Saves a snapshot as a picture, a text file or a table. The format picks a maker from one table,
 * the person picks the path, and only then is the content made, turned into base64 and handed to
 * the vault bridge to be written.
 */
import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { getBridge } from '../../../api/bridge.ts';
import { exportBaseName } from '../presenters/export-names.ts';
import { renderSmartSnapshotCanvas } from './render-snapshot-canvas.ts';
import type { SmartSnapshot } from './smart-snapshot.ts';
import { formatSmartSnapshotCsv, formatSmartSnapshotText } from './snapshot-files.ts';

/**
 * The names double as file extensions. A new one needs an entry in both tables below, or they no
 * longer compile.
 */
export type SnapshotFormat = 'png' | 'txt' | 'csv';

export const SNAPSHOT_SAVED: Readonly<Record<SnapshotFormat, string>> = {
  png: 'Smart Preview saved as a picture.',
  txt: 'Details saved as a text file.',
  csv: 'Details saved as a table.',
};

const FORMATS: Readonly<
  Record<SnapshotFormat, { name: string; make: (snapshot: SmartSnapshot) => Promise<Blob> }>
> = {
  png: { name: 'PNG image', make: drawPicture },
  csv: {
    name: 'CSV file',
    make: async (snapshot) =>
      new Blob([formatSmartSnapshotCsv(snapshot)], { type: 'text/csv;charset=utf-8' }),
  },
  txt: {
    name: 'Text file',
    make: async (snapshot) =>
      new Blob([formatSmartSnapshotText(snapshot)], { type: 'text/plain;charset=utf-8' }),
  },
};

/** Writes the snapshot where the person says. Answers false when they closed the save dialog. */
export async function exportSmartSnapshot(
  snapshot: SmartSnapshot | null | undefined,
  detail: Pick<DocumentDetail, 'id' | 'originalName'> | null | undefined,
  wanted: string = 'png',
): Promise<boolean> {
  // Both checks come before the save dialog, so nobody picks a place for a file that cannot be
  // made.
  if (!snapshot) throw new Error('Smart document metadata is not available yet.');
  if (!detail?.id) throw new Error('Document is not available yet.');
  // An unknown format becomes a PNG. `Object.hasOwn` keeps inherited names such as "toString" from
  // passing as a format.
  const format = Object.hasOwn(FORMATS, wanted) ? (wanted as SnapshotFormat) : 'png';
  const { name, make } = FORMATS[format];
  const { vault } = getBridge();
  const baseName = exportBaseName(snapshot.title, exportBaseName(detail.originalName));
  const path = await vault.pickExportDestination(`${baseName}.${format}`, {
    title: 'Export Smart document metadata',
    filters: [{ name, extensions: [format] }],
  });
  // A closed dialog ends here, before anything is drawn or encoded.
  if (!path) return false;
  const contentBase64 = await toBase64(await make(snapshot));
  await vault.exportSmartDocumentMetadataFile(detail.id, path, { format, contentBase64 });
  return true;
}

function drawPicture(snapshot: SmartSnapshot): Promise<Blob> {
  const canvas = renderSmartSnapshotCanvas(snapshot);
  return new Promise((resolve, reject) => {
    // `toBlob` reports failure by a null blob and not by throwing, so null is turned into a
    // rejection here.
    canvas.toBlob(
      (blob) => (blob ? resolve(blob) : reject(new Error('Unable to render Smart Snapshot image.'))),
      'image/png',
    );
  });
}

function toBase64(content: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    // A data URL reads "data:image/png;base64,AAAA". Everything up to the first comma is cut, as
    // the bridge takes only the base64 part.
    reader.onload = () => resolve((reader.result as string).replace(/^[^,]*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}
