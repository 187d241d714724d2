import { join } from 'node:path';
import type { Dialogs, FileDialogOptions, MessageOptions, OpenDialogOptions } from '../../dialogs.ts';
import type { PageSession } from '../browser/page-session.ts';
import {
  type FileAnswer,
  type FileChooserSetup,
  showFileChooser,
} from '../page-scripts/show-file-chooser.ts';
import { type MessageSetup, showMessage } from '../page-scripts/show-message.ts';
import { draw } from './draw.ts';
import { answerFileQuestion, findSaveStart, findStart } from './file-questions.ts';

/** Dialogs drawn over the window, for computers without a program for them. */
export class DrawnDialogs implements Dialogs {
  readonly #findPage: () => Promise<PageSession>;
  readonly #showNote: Dialogs['showError'] | undefined;

  /** `showNote` says what went wrong where no page is found to draw in. */
  constructor(findPage: () => Promise<PageSession>, showNote?: Dialogs['showError']) {
    this.#findPage = findPage;
    this.#showNote = showNote;
  }

  async showOpen(options: OpenDialogOptions): Promise<string[]> {
    const isFolder = options.kind === 'folder';
    const answer = await this.#choose({
      kind: options.kind,
      title:
        options.title ?? (isFolder ? 'Choose a folder' : options.multiple ? 'Choose files' : 'Choose a file'),
      buttonLabel: options.buttonLabel ?? (isFolder ? 'Choose' : 'Open'),
      multiple: options.multiple === true,
      folder: findStart(options.defaultPath),
      name: '',
      filters: options.filters ?? [],
    });
    if (!answer) return [];
    return answer.names.length > 0 ? answer.names.map((name) => join(answer.folder, name)) : [answer.folder];
  }

  async showSave(options: FileDialogOptions): Promise<string | undefined> {
    const answer = await this.#choose({
      kind: 'save',
      title: options.title ?? 'Save as',
      buttonLabel: options.buttonLabel ?? 'Save',
      multiple: false,
      ...findSaveStart(options.defaultPath),
      filters: options.filters ?? [],
    });
    return answer && join(answer.folder, ...answer.names);
  }

  async showMessage(options: MessageOptions): Promise<number> {
    const cancelButton = options.cancelButton ?? options.buttons.length - 1;
    const setup: MessageSetup = {
      type: options.type,
      message: options.message,
      detail: options.detail ?? '',
      buttons: options.buttons,
      defaultButton: options.defaultButton ?? 0,
      cancelButton,
    };
    const answer = await draw(await this.#findPage(), showMessage, setup);
    return typeof answer === 'number' ? answer : cancelButton;
  }

  async showError(title: string, text: string): Promise<void> {
    const message: MessageOptions = { type: 'error', message: title, detail: text, buttons: ['OK'] };
    await this.showMessage(message).catch((error) => {
      if (!this.#showNote) throw error;
      return this.#showNote(title, text);
    });
  }

  async #choose(setup: FileChooserSetup): Promise<FileAnswer | undefined> {
    const answer = await draw(await this.#findPage(), showFileChooser, setup, answerFileQuestion);
    return (answer as FileAnswer | null) ?? undefined;
  }
}
