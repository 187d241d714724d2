/** What is marked on the page. */
export interface Mark {
  /** Tells it from others. */
  readonly ends: readonly unknown[];
  /** Marks the same again. */
  readonly renew: () => void;
}

export type TextField = HTMLInputElement | HTMLTextAreaElement;

/** What is marked in the field, or all that can be. */
export function markIn(field: TextField, isAll: boolean): Mark | null {
  if (isAll) return { ends: [field, 0, field.value.length], renew: () => field.select() };
  return field.selectionStart === field.selectionEnd ? null : placeIn(field);
}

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
  /** Deletes what is marked in the field. A quick hand does so before it lets go of the key that marked it. */
  readonly cut: (field: TextField) => void;
  readonly stop: () => void;
}

/** With them a hand has marked something. Only on Linux that can be pasted at once. */
const ENDINGS = navigator.platform.startsWith('Linux') ? ['mouseup', 'keyup'] : [];

const MODIFIERS = ['Control', 'Shift', 'Alt', 'Meta'];
const isForAll = ({ key, ctrlKey, altKey, shiftKey }: KeyboardEvent): boolean =>
  ENDINGS.length > 0 && ctrlKey && !altKey && !shiftKey && key.toLowerCase() === 'a';

/** Whoever marks line after line goes on until they let go of Shift. A mark of our own would lose the column that they are in. */
const isAmongLines = (event: Event): boolean =>
  event instanceof KeyboardEvent && event.shiftKey && ['ArrowUp', 'ArrowDown'].includes(event.key);

/**
 * Keeps what the person marks by hand from other programs, as long as `find` gives it. It is also asked for all that the keys for
 * it would mark there.
 */
export function withholdMarked(find: (isAll: boolean) => Mark | null): Withheld {
  let withheld: Mark | null = null;
  let renewMark = () => false;
  const giveBack = () => {
    // What is marked again while a key or a button is pressed counts as marked by hand.
    if (renewMark()) withheld = null;
  };
  // A click on what is marked already marks nothing: with it the browser takes the mark away.
  let pressed: { readonly place: string; readonly mark: Mark | null } | undefined;
  const press = (event: MouseEvent) => {
    giveBack();
    pressed = { place: placeOf(event), mark: find(false) };
  };
  const isMereClick = (event: MouseEvent, mark: Mark) =>
    event.detail === 1 && pressed?.place === placeOf(event) && isSame(pressed.mark, mark);
  const withhold = (event: Event) => {
    if (isAmongLines(event)) return;
    const mark = find(false);
    // Programs that copy whatever is marked would put each blank in the place of what has just been copied.
    const isNew = event instanceof MouseEvent ? mark && !isMereClick(event, mark) : !isSame(withheld, mark);
    withheld = mark;
    if (mark && isNew) renewMark = offerBlank(mark);
  };
  const pressKey = (event: KeyboardEvent) => {
    if (MODIFIERS.includes(event.key)) return;
    // A quick hand types before the moment is over, and means what it has marked.
    giveBack();
    const all = isForAll(event) ? find(true) : null;
    if (!all) return;
    // What the key itself marks is everybody's until it is let go of.
    event.preventDefault();
    renewMark = soon(() => {
      all.renew();
      withheld = all;
      return true;
    });
  };
  for (const ending of ENDINGS) document.addEventListener(ending, withhold, true);
  document.addEventListener('mousedown', press, true);
  document.addEventListener('keydown', pressKey, true);
  return {
    giveBack,
    cut(field) {
      const isWithheld = ENDINGS.length === 0 || isSame(withheld, placeIn(field));
      document.execCommand('delete');
      if (!isWithheld) renewMark = offerBlank(placeIn(field));
    },
    stop() {
      for (const ending of ENDINGS) document.removeEventListener(ending, withhold, true);
      document.removeEventListener('mousedown', press, true);
      document.removeEventListener('keydown', pressKey, true);
    },
  };
}

const isSame = (one: Mark | null, other: Mark | null): boolean =>
  one?.ends.every((end, index) => end === other?.ends[index]) === true;

const placeOf = ({ screenX, screenY }: MouseEvent): string => `${screenX} ${screenY}`;

/**
 * Other programs get what was marked last by hand, and nothing takes it from them again. So that is a blank for a moment. What
 * the page marks by itself they don't get: at the end of that moment the text is marked again.
 */
function offerBlank(mark: Mark): () => boolean {
  const selection = document.getSelection();
  const blank = document.createElement('span');
  blank.textContent = ' ';
  blank.style.cssText = 'position: fixed; white-space: pre; opacity: 0';
  document.body.append(blank);
  selection?.selectAllChildren(blank);
  return soon(() => {
    const isLast = blank.contains(selection?.anchorNode ?? null);
    blank.remove();
    if (isLast) mark.renew();
    return isLast;
  });
}

/** Marks once the browser is done with what the hand does now, or at the call of the result, which tells whether it has marked. */
function soon(mark: () => boolean): () => boolean {
  let isDue = true;
  const markOnce = () => {
    const hasMarked = isDue && mark();
    isDue = false;
    return hasMarked;
  };
  setTimeout(markOnce);
  return markOnce;
}
