import type { MenuEditState } from '@korvano/shared/bridge/app.ts';

const TEXT_INPUT_TYPES: ReadonlySet<string> = new Set([
  'email',
  'number',
  'password',
  'search',
  'tel',
  'text',
  'url',
]);

/** Whether keys typed at this element become text. */
export function isEditable(element: EventTarget | null): boolean {
  if (element instanceof HTMLInputElement)
    return TEXT_INPUT_TYPES.has(element.type) && !element.readOnly && !element.disabled;
  if (element instanceof HTMLTextAreaElement) return !element.readOnly && !element.disabled;
  return element instanceof HTMLElement && element.isContentEditable;
}

/** What the Edit menu can do with the focused element and the selection. */
export function readEditState(): MenuEditState {
  const focused = document.activeElement;
  const editable = isEditable(focused);
  const isHiddenText = focused instanceof HTMLInputElement && focused.type === 'password';
  const selected = hasSelection(focused);
  return {
    canUndo: editable && canCommand('undo'),
    canRedo: editable && canCommand('redo'),
    canCut: editable && selected && !isHiddenText,
    canCopy: selected && !isHiddenText,
    canPaste: editable,
    canDelete: editable && selected,
    canSelectAll: editable,
  };
}

function hasSelection(focused: Element | null): boolean {
  if (focused instanceof HTMLInputElement || focused instanceof HTMLTextAreaElement) {
    const { selectionStart, selectionEnd } = focused;
    if (selectionStart !== null) return selectionStart !== selectionEnd;
  }
  const selection = document.getSelection();
  // Asking for the text of a selection lays the whole page out, also when there is none.
  return selection !== null && !selection.isCollapsed && selection.toString() !== '';
}

/** Only the browser knows the element's history, and tells it in this old way alone. */
function canCommand(command: 'undo' | 'redo'): boolean {
  return document.queryCommandEnabled?.(command) ?? false;
}
