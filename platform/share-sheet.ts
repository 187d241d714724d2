import type { ApplicationWindow } from './window.ts';

/** The computer's own way to hand files to another program. Only macOS has one. */
export interface ShareSheet {
  /** Opens over the window. The files must stay until the other program has read them. */
  show(paths: readonly string[], window: ApplicationWindow | undefined): Promise<void>;
}
