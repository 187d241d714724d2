import { fitInto, type ShownDocument } from './shown-document.ts';

/** Resolves once the picture has loaded into its element. */
export async function showPicture(
  address: string,
  image: HTMLImageElement,
  frame: HTMLElement,
): Promise<ShownDocument> {
  image.src = address;
  await image.decode();
  const natural = { width: image.naturalWidth, height: image.naturalHeight };
  return {
    pageCount: 1,
    async draw(_page, zoom) {
      image.hidden = false;
      // A small picture is not blown up until the person asks for it.
      image.style.width = `${natural.width * fitInto(frame, natural, 1) * zoom}px`;
      return true;
    },
  };
}
