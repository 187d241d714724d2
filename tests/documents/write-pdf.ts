/**
 * A PDF written by hand, for what no program here would write. The first object is the catalog; a stream is given as its
 * dictionary's entries and its content.
 */
export function writePdf(
  objects: readonly (string | { readonly entries?: string; readonly content: string })[],
): Uint8Array {
  let file = '%PDF-1.7\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    const text =
      typeof object === 'string'
        ? object
        : `<< ${object.entries ?? ''} /Length ${object.content.length} >>\nstream\n${object.content}\nendstream`;
    file += `${index + 1} 0 obj\n${text}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}
