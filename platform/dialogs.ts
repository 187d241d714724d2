export interface FileFilter {
  name: string;
  extensions: readonly string[];
}

export interface FileDialogOptions {
  title?: string;
  defaultPath?: string;
  buttonLabel?: string;
  filters?: readonly FileFilter[];
}

export interface OpenDialogOptions extends FileDialogOptions {
  kind: 'files' | 'folder';
  multiple?: boolean;
}

export interface MessageOptions {
  type: 'info' | 'warning' | 'error' | 'question';
  title?: string;
  message: string;
  detail?: string;
  buttons: readonly string[];
  defaultButton?: number;
  /** The answer when the person closes the dialog. */
  cancelButton?: number;
}

/** Native dialogs; where the computer has no dialog program they are drawn by the application. */
export interface Dialogs {
  /** The absolute paths chosen; empty when cancelled. */
  showOpen(options: OpenDialogOptions): Promise<string[]>;
  /** The absolute path chosen, whose overwriting the person has agreed to; undefined when cancelled. */
  showSave(options: FileDialogOptions): Promise<string | undefined>;
  /** The index of the button pressed. */
  showMessage(options: MessageOptions): Promise<number>;
  /** Works before any window exists; resolves when the person has read it. */
  showError(title: string, text: string): Promise<void>;
}
