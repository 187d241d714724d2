import { PDFDict, PDFName, PDFNumber } from '@cantoo/pdf-lib';

// What a form keeps of how its fields look.

const name = (text: string) => PDFName.of(text);
export const LOOKS = name('AP');
export const STATE = name('AS');
export const OFF = name('Off');
/** Flags of an annotation that is not shown on the screen. */
const HIDDEN = 2 | 32;

/** What a field usually shows: its look, or one for each state. */
export function looksOf(widget: PDFDict): unknown {
  const looks = widget.lookup(LOOKS);
  return looks instanceof PDFDict ? looks.lookup(name('N')) : undefined;
}

export function isHidden(widget: PDFDict): boolean {
  const flags = widget.lookup(name('F'));
  return flags instanceof PDFNumber && (flags.asNumber() & HIDDEN) !== 0;
}

/** The state that a box is in, by the name that its look has. */
export function stateOf(widget: PDFDict, states: PDFDict): PDFName {
  const own = widget.lookup(STATE) ?? widget.lookup(name('V'));
  const state = own ?? inherited(widget, 'V');
  if (state instanceof PDFName && states.has(state)) return state;
  // Some programs write another name for "ticked" than the one that has a look.
  const [ticked, other] = states.keys().filter((key) => key !== OFF);
  return own instanceof PDFName && own !== OFF && ticked && !other ? ticked : OFF;
}

export function inherited(dict: PDFDict, key: string): unknown {
  const parent = dict.lookup(name('Parent'));
  return dict.lookup(name(key)) ?? (parent instanceof PDFDict ? parent.lookup(name(key)) : undefined);
}
