import type { DrawnPort, Toolkit } from './toolkit.ts';

export interface MessageSetup {
  type: 'info' | 'warning' | 'error' | 'question';
  message: string;
  detail: string;
  buttons: readonly string[];
  defaultButton: number;
  cancelButton: number;
}

/** Draws a message with its buttons; the answer is the index of the one pressed. */
export function showMessage(setup: MessageSetup, { element, answer, holdKeys, port }: Toolkit): DrawnPort {
  const buttons = setup.buttons.map((label, index) =>
    element('button', {
      type: 'button',
      textContent: label,
      className: index === setup.defaultButton ? 'primary' : '',
      onclick: () => answer(index),
    }),
  );
  const paragraphs = setup.detail.split(/\n+/).filter(Boolean);
  document.body.append(
    element(
      'main',
      {
        className: `sheet message ${setup.type}`,
        'aria-modal': 'true',
        'aria-labelledby': 'message',
        'aria-describedby': 'detail',
        role: setup.type === 'info' || setup.type === 'question' ? 'dialog' : 'alertdialog',
      },
      element('h1', { id: 'message', textContent: setup.message }),
      element('div', { id: 'detail' }, ...paragraphs.map((text) => element('p', { textContent: text }))),
      element('footer', {}, ...buttons),
    ),
  );
  holdKeys(() => answer(setup.cancelButton));
  (buttons[setup.defaultButton] ?? buttons[0])?.focus();
  return port;
}
