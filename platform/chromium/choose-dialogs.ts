import type { Dialogs, MessageOptions } from '../dialogs.ts';
import type { Desktop } from './desktop/desktop.ts';
import { ScriptedDialogs } from './desktop/scripted-dialogs.ts';

export interface DialogSurroundings {
  desktop: Desktop;
  environment: NodeJS.ProcessEnv;
  automation: boolean;
}

/** The desktop's own dialogs where it has a program for them, else those that the application draws. */
export function chooseDialogs(surroundings: DialogSurroundings, drawn: Dialogs): Dialogs {
  const { desktop, environment, automation } = surroundings;
  if (automation) {
    const answers = environment['KORVANO_E2E_DIALOGS'];
    return answers ? new ScriptedDialogs(answers, drawn) : drawn;
  }
  return desktop.hasDisplay ? desktop.dialogs(drawn) : new UnseenDialogs();
}

/** Without a display nobody can answer: every dialog counts as closed, and its text goes to the console. */
class UnseenDialogs implements Dialogs {
  showOpen(): Promise<string[]> {
    return Promise.resolve([]);
  }

  showSave(): Promise<undefined> {
    return Promise.resolve(undefined);
  }

  showMessage({
    message,
    detail,
    buttons,
    cancelButton = buttons.length - 1,
  }: MessageOptions): Promise<number> {
    console.warn([message, detail].filter(Boolean).join('\n'));
    return Promise.resolve(cancelButton);
  }

  showError(title: string, text: string): Promise<void> {
    console.error(`${title}\n${text}`);
    return Promise.resolve();
  }
}
