import { ToastQueue } from '@react-spectrum/s2/Toast';

export type ToastTone = 'info' | 'success' | 'warning' | 'error';

// The library lets them slide in as view transitions, in which the browser takes no click anywhere on the page: one that
// a person made while a message came or went would be lost. `base.css` lets them rise instead.
Reflect.deleteProperty(Document.prototype, 'startViewTransition');

/**
 * How a tone looks, how long there is to read it, and whether it still holds after that. Behind a later message the
 * library lets none grow old, so that a bill would be called paid when the person has long taken that back.
 */
const TONES = {
  info: { kind: 'neutral', timeout: 6_000, mayComeLate: false },
  success: { kind: 'neutral', timeout: 5_000, mayComeLate: false },
  warning: { kind: 'neutral', timeout: 15_000, mayComeLate: true },
  error: { kind: 'negative', timeout: 12_000, mayComeLate: true },
} as const;

/** With something to do. */
const ACTION_TIMEOUT = 30_000;
/** After the pointer or the keyboard was seen on it. */
const FURTHER_TIMEOUT = 5_000;

interface ShownToast {
  readonly text: string;
  readonly close: () => void;
}

const shown = new Map<number, ShownToast>();
let lastId = 0;

export interface ToastAction {
  readonly label: string;
  readonly run: () => void;
  /** Whether the message stays until the person has dealt with it, as nothing else offers the same. */
  readonly isOnlyWay?: boolean | undefined;
  /** Once the person has taken the action or closed the message; not when that goes by itself. */
  readonly onSettled?: () => void;
}

/** Answers the toast's id, or null when there was nothing to say. */
function showToast(message: string, tone: ToastTone = 'info', action?: ToastAction): number | null {
  const text = message.trim();
  if (!text) return null;
  // Said again, it takes the place of the first.
  for (const [id, earlier] of shown) if (earlier.text === text) dismissToast(id);
  const id = ++lastId;
  const { kind, timeout, mayComeLate } = Object.hasOwn(TONES, tone) ? TONES[tone] : TONES.info;
  const options = action
    ? { actionLabel: action.label, onAction: action.run, shouldCloseOnAction: true }
    : { timeout };
  const close = ToastQueue[kind](text, {
    ...options,
    id: elementIdOf(id),
    // What the application takes away is not among them any more.
    onClose: () => shown.delete(id) && action?.onSettled?.(),
  });
  shown.set(id, { text, close });
  if (action) {
    // The library itself never closes a message with a button.
    if (!action.isOnlyWay) closeUnused(id, ACTION_TIMEOUT);
  } else if (!mayComeLate) closeUnused(id, timeout);
  return id;
}

const elementIdOf = (id: number) => `toast-${id}`;

function closeUnused(id: number, timeout: number): void {
  setTimeout(() => {
    const isUsed = document
      .getElementById(elementIdOf(id))
      ?.closest('[role="region"]')
      ?.matches(':hover, :focus-within');
    if (isUsed) closeUnused(id, FURTHER_TIMEOUT);
    else dismissToast(id);
  }, timeout);
}

export function dismissToast(id: number): void {
  const toast = shown.get(id);
  shown.delete(id);
  toast?.close();
}

/** A message may name a document, so none outlives the open vault. */
export function dismissAllToasts(): void {
  for (const id of shown.keys()) dismissToast(id);
}

const TOASTS = { showToast, dismissToast };
const NOTIFIER = {
  showToast,
  showSuccess: (message: string) => showToast(message, 'success'),
  showError: (message: string) => showToast(message, 'error'),
  showWarning: (message: string) => showToast(message, 'warning'),
};

/** Short messages at the window's lower edge, for what happened away from where the person looks. */
export function useToast(): typeof TOASTS {
  return TOASTS;
}

/** The same toasts by what they mean. */
export function useNotifier(): typeof NOTIFIER {
  return NOTIFIER;
}
