/** What cameras, scanners, phones and chats call the files that they make, and what computers call those without a name. */
const DEVICE_WORDS: ReadonlySet<string> = new Set(
  `img image images imagen bild bilder foto fotos photo photos picture pic pxl mvimg dsc dscf dscn dscn dcim gopr vid
   scan scans scanned scanner scannen numerisation escaneo scansione camscanner genius adobe lens office hp epson canon brother
   screenshot screen shot bildschirmfoto capture snip whatsapp signal telegram wa at am pm um
   doc document documents dokument documento file datei page seite untitled unbenannt new copy kopie img edited hdr burst cover`
    .split(/\s+/)
    .filter(Boolean),
);
/** A random name, as browsers and programs give it. */
const RANDOM = /^(?=.*\d)[0-9a-f]{8,}(?:-[0-9a-f]{4,})*$/i;

/** What a document is called first: what somebody called its file, or its title where only a device did. */
export const leadingNameOf = (fileName: string, title: string | null | undefined): string =>
  title && isDeviceFileName(fileName) ? title : fileName;

/** Whether a file's name was made by a device and tells nothing of the paper. "2024.pdf" may well be somebody's own. */
export function isDeviceFileName(fileName: string | null | undefined): boolean {
  const name = (fileName ?? '').replace(/\.[^.\s]{1,10}$/, '').trim();
  if (RANDOM.test(name)) return true;
  const words = name.toLowerCase().match(/\p{L}+/gu) ?? [];
  return words.length === 0 ? /(?:\d\D*){5}/.test(name) : words.every((word) => DEVICE_WORDS.has(word));
}
