/** What is marked on the page. */
export interface Mark {
  /** Tells it from others. */
  readonly ends: readonly unknown[];
  /** Marks the same again. */
  readonly renew: () => void;
}

export type TextField = HTMLInputElement | HTMLTextAreaElement;

export const markIn = (field: TextField): Mark | null =>
  field.selectionStart === field.selectionEnd ? null : placeIn(field);

function placeIn(field: TextField): Mark {
  const { selectionStart, selectionEnd, selectionDirection } = field;
  return {
    ends: [field, selectionStart, selectionEnd],
    renew: () => field.setSelectionRange(selectionStart, selectionEnd, selectionDirection ?? undefined),
  };
}

interface Withheld {
  /** Marks again at once what would be a moment later. */
  readonly giveBack: () => void;
  /** For what was marked in the field just now: a quick hand cuts it before it lets go of the key that marked it. */
  readonly cut: (field: TextField) => void;
  readonly stop: () => void;
}

/** With them a hand has marked something. Only on Linux that can be pasted at once. */
const ENDINGS = navigator.platform.startsWith('Linux') ? ['mouseup', 'keyup'] : [];

/** Keeps what the person marks by hand from other programs, as long as `find` gives it. */
export function withholdMarked(find: () => Mark | null): Withheld {
  let giveBlankBack = () => {};
  const giveBack = () => giveBlankBack();
  // A click on what is marked already marks nothing: with it the browser takes the mark away.
  let pressed: { readonly place: string; readonly mark: Mark | null } | undefined;
  const press = (event: MouseEvent) => {
    giveBack();
    pressed = { place: placeOf(event), mark: find() };
  };
  const isMereClick = (event: Event, { ends }: Mark) =>
    event instanceof MouseEvent &&
    event.detail === 1 &&
    pressed?.place === placeOf(event) &&
    pressed.mark?.ends.every((end, index) => end === ends[index]) === true;
  const withhold = (event: Event) => {
    const mark = find();
    if (mark && !isMereClick(event, mark)) giveBlankBack = offerBlank(mark);
  };
  for (const ending of ENDINGS) document.addEventListener(ending, withhold, true);
  document.addEventListener('mousedown', press, true);
  // A quick hand types before the moment is over, and means what it has marked.
  document.addEventListener('keydown', giveBack, true);
  return {
    giveBack,
    cut(field) {
      document.execCommand('delete');
      if (ENDINGS.length > 0) giveBlankBack = offerBlank(placeIn(field));
    },
    stop() {
      for (const ending of ENDINGS) document.removeEventListener(ending, withhold, true);
      document.removeEventListener('mousedown', press, true);
      document.removeEventListener('keydown', giveBack, true);
    },
  };
}

const placeOf = ({ screenX, screenY }: MouseEvent): string => `${screenX} ${screenY}`;

/**
 * Other programs get what was marked last by hand, and nothing takes it from them again. So that is a blank for a moment. What the page
 * marks by itself they don't get: at the end of that moment, or by what it gives, the text is marked again.
 */
function offerBlank(mark: Mark): () => void {
  const selection = document.getSelection();
  const blank = document.createElement('span');
  blank.textContent = ' ';
  blank.style.cssText = 'position: fixed; white-space: pre; opacity: 0';
  document.body.append(blank);
  selection?.selectAllChildren(blank);
  const giveBack = () => {
    const isLast = blank.contains(selection?.anchorNode ?? null);
    blank.remove();
    if (isLast) mark.renew();
  };
  setTimeout(giveBack);
  return giveBack;
}
