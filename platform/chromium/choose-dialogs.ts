import type { Dialogs, MessageOptions } from '../dialogs.ts';
import { KdialogDialogs, ZenityDialogs } from './desktop/program-dialogs.ts';
import { ScriptedDialogs } from './desktop/scripted-dialogs.ts';
import type { SystemTools } from './desktop/system-tools.ts';

export interface DialogSurroundings {
  tools: SystemTools;
  environment: NodeJS.ProcessEnv;
  hasDisplay: boolean;
  automation: boolean;
}

/** The desktop's own dialogs where it has a program for them, else those that the application draws. */
export function chooseDialogs(surroundings: DialogSurroundings, drawn: Dialogs): Dialogs {
  const { tools, environment, hasDisplay, automation } = surroundings;
  if (automation) {
    const answers = environment['KORVANO_E2E_DIALOGS'];
    return answers ? new ScriptedDialogs(answers, drawn) : drawn;
  }
  if (!hasDisplay) return new UnseenDialogs();
  if (tools.find('zenity')) return new ZenityDialogs(tools);
  if (tools.find('kdialog')) return new KdialogDialogs(tools, drawn);
  return drawn;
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
