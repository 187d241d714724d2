import type {
  Dialogs,
  FileDialogOptions,
  FileFilter,
  MessageOptions,
  OpenDialogOptions,
} from '../../../dialogs.ts';
import type { SystemTools } from '../system-tools.ts';

/** File names may hold line breaks; this character, which no keyboard has, stands between them. */
const SEPARATOR = '\x1f';

/** The dialogs of GNOME and its relatives. */
export class ZenityDialogs implements Dialogs {
  readonly #tools: SystemTools;

  constructor(tools: SystemTools) {
    this.#tools = tools;
  }

  showOpen(options: OpenDialogOptions): Promise<string[]> {
    return this.#choose(options, [
      ...(options.kind === 'folder' ? ['--directory'] : []),
      ...(options.multiple ? ['--multiple'] : []),
    ]);
  }

  async showSave(options: FileDialogOptions): Promise<string | undefined> {
    return (await this.#choose(options, ['--save', '--confirm-overwrite']))[0];
  }

  async showMessage(options: MessageOptions): Promise<number> {
    const { type, title = '', message, detail, buttons, defaultButton = 0 } = options;
    const { cancelButton = buttons.length - 1 } = options;
    // The Enter key presses the first one.
    const others = buttons.filter((_, index) => index !== defaultButton);
    const { output } = await this.#tools.run('zenity', [
      '--question',
      '--switch',
      '--no-markup',
      `--icon-name=dialog-${type === 'info' ? 'information' : type}`,
      `--title=${title || message}`,
      `--text=${detail ? `${message}\n\n${detail}` : message}`,
      ...[buttons[defaultButton], ...others].map((label) => `--extra-button=${label}`),
    ]);
    const pressed = buttons.indexOf(output.replace(/\n$/, ''));
    return pressed < 0 ? cancelButton : pressed;
  }

  async showError(title: string, text: string): Promise<void> {
    await this.#tools.run('zenity', ['--error', '--no-markup', `--title=${title}`, `--text=${text}`]);
  }

  async #choose({ title, defaultPath, filters = [] }: FileDialogOptions, kind: string[]): Promise<string[]> {
    const { exitCode, output } = await this.#tools.run('zenity', [
      '--file-selection',
      `--separator=${SEPARATOR}`,
      ...kind,
      ...(title ? [`--title=${title}`] : []),
      ...(defaultPath ? [`--filename=${defaultPath}`] : []),
      ...filters.map((filter) => `--file-filter=${filter.name} | ${listPatterns(filter)}`),
    ]);
    return exitCode === 0 ? output.replace(/\n$/, '').split(SEPARATOR).filter(Boolean) : [];
  }
}

/**
 * KDE's dialogs. Its messages have at most three buttons, of which the last one counts when they are closed; others are
 * drawn by the application.
 */
export class KdialogDialogs implements Dialogs {
  readonly #tools: SystemTools;
  readonly #others: Dialogs;

  constructor(tools: SystemTools, others: Dialogs) {
    this.#tools = tools;
    this.#others = others;
  }

  async showOpen({ kind, multiple, ...options }: OpenDialogOptions): Promise<string[]> {
    if (kind === 'folder') return this.#choose(options, '--getexistingdirectory', []);
    const several = multiple ? ['--multiple', '--separate-output'] : [];
    return this.#choose(options, '--getopenfilename', several);
  }

  async showSave(options: FileDialogOptions): Promise<string | undefined> {
    return (await this.#choose(options, '--getsavefilename', []))[0];
  }

  async showMessage(options: MessageOptions): Promise<number> {
    const { type, title = '', message, detail, buttons, cancelButton = buttons.length - 1 } = options;
    const text = detail ? `${message}\n\n${detail}` : message;
    const [first = 'OK', second, third] = buttons;
    if (buttons.length > 3 || cancelButton !== buttons.length - 1) return this.#others.showMessage(options);
    const isGrave = type === 'warning' || type === 'error';
    const kinds = isGrave ? ['--warningyesno', '--warningyesnocancel'] : ['--yesno', '--yesnocancel'];
    if (!second) {
      await this.#tools.run('kdialog', [`--title=${title}`, isGrave ? '--sorry' : '--msgbox', text]);
      return 0;
    }
    const { exitCode } = await this.#tools.run('kdialog', [
      `--title=${title}`,
      (third ? kinds[1] : kinds[0]) as string,
      text,
      `--yes-label=${first}`,
      `--no-label=${second}`,
      ...(third ? [`--cancel-label=${third}`] : []),
    ]);
    return exitCode >= 0 && exitCode < buttons.length ? exitCode : cancelButton;
  }

  async showError(title: string, text: string): Promise<void> {
    await this.#tools.run('kdialog', [`--title=${title}`, '--error', text]);
  }

  async #choose(options: FileDialogOptions, command: string, several: string[]): Promise<string[]> {
    const patterns = (options.filters ?? []).map((filter) => `${filter.name} (${listPatterns(filter)})`);
    const { exitCode, output } = await this.#tools.run('kdialog', [
      ...(options.title ? [`--title=${options.title}`] : []),
      ...several,
      command,
      options.defaultPath ?? '.',
      ...(patterns.length > 0 ? [patterns.join('\n')] : []),
    ]);
    return exitCode === 0 ? output.split('\n').filter(Boolean) : [];
  }
}

function listPatterns({ extensions }: FileFilter): string {
  return extensions.map((extension) => (extension === '*' ? '*' : `*.${extension}`)).join(' ');
}
