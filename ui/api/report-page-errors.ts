import { getBridge } from './bridge.ts';

/** Tells the main process of errors that nobody caught; what may leave this computer is decided there. */
export function reportPageErrors(): void {
  window.addEventListener('error', ({ error }) => reportPageError(error));
  window.addEventListener('unhandledrejection', ({ reason }) => reportPageError(reason));
}

/** The message stays here: it may name a paper. */
export function reportPageError(error: unknown): void {
  if (!(error instanceof Error)) return;
  const { name, message, stack = '' } = error;
  const start = stack.indexOf(message);
  try {
    getBridge()
      .diagnostics.reportPageError({ name, stack: start < 0 ? '' : stack.slice(start + message.length) })
      .catch(() => {});
  } catch {
    // Outside the application's window there is nobody to tell.
  }
}
