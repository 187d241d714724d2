import type { Dialogs, FileDialogOptions, MessageOptions, OpenDialogOptions } from '../../../dialogs.ts';
import { findSaveStart, findStart } from '../../drawn/file-questions.ts';
import type { SystemTools } from '../system-tools.ts';

/** What a script ends with when the person has closed its dialog. */
const CANCELLED = '(-128)';

/** Answers with the chosen paths. What comes from outside is an argument, never a part of the script. */
const CHOOSE = `
function run([question]) {
  const { command, options, folder } = JSON.parse(question);
  const application = Application.currentApplication();
  application.includeStandardAdditions = true;
  application.activate();
  const chosen = application[command]({ ...options, defaultLocation: Path(folder) });
  return JSON.stringify((Array.isArray(chosen) ? chosen : [chosen]).map((path) => path.toString()));
}`;

const SHOW_ERROR = `
function run([title, message]) {
  const application = Application.currentApplication();
  application.includeStandardAdditions = true;
  application.activate();
  application.displayAlert(title, { message, as: 'critical' });
}`;

/** The dialogs that scripts can show. Questions are drawn, because a script's have three buttons at most. */
export class MacDialogs implements Dialogs {
  readonly #tools: SystemTools;
  readonly #drawn: Dialogs;

  constructor(tools: SystemTools, drawn: Dialogs) {
    this.#tools = tools;
    this.#drawn = drawn;
  }

  showOpen({ kind, title, defaultPath, multiple = false }: OpenDialogOptions): Promise<string[]> {
    return this.#choose(kind === 'folder' ? 'chooseFolder' : 'chooseFile', findStart(defaultPath), {
      withPrompt: title,
      multipleSelectionsAllowed: multiple,
      invisibles: false,
    });
  }

  async showSave({ title, defaultPath }: FileDialogOptions): Promise<string | undefined> {
    const { folder, name } = findSaveStart(defaultPath);
    const options = { withPrompt: title, defaultName: name || undefined };
    return (await this.#choose('chooseFileName', folder, options))[0];
  }

  showMessage(options: MessageOptions): Promise<number> {
    return this.#drawn.showMessage(options);
  }

  /** Needs no window: it may be what keeps one from opening. */
  async showError(title: string, text: string): Promise<void> {
    await this.#run(SHOW_ERROR, title, text);
  }

  async #choose(command: string, folder: string, options: object): Promise<string[]> {
    const { exitCode, output, errors } = await this.#run(
      CHOOSE,
      JSON.stringify({ command, folder, options }),
    );
    if (exitCode === 0) return JSON.parse(output) as string[];
    if (errors.includes(CANCELLED)) return [];
    throw new Error(errors.trim() || 'The dialog could not be shown.');
  }

  #run(script: string, ...args: string[]) {
    return this.#tools.run('osascript', ['-l', 'JavaScript', '-e', script, ...args]);
  }
}
