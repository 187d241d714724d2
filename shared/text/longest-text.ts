/** What the person reads of a text that is too long for what takes it. */
export const tooLongMessage = (name: string, longest: number): string =>
  `${name} can be at most ${longest.toLocaleString('en-US')} characters.`;

/** For a text whose service would cut it: throws that sentence, so that nothing is sent and all that was typed is still there. */
export function assertFits(name: string, text: string, longest: number): void {
  if (text.trim().length > longest) throw new Error(tooLongMessage(name, longest));
}
