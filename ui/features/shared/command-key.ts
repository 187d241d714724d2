export const isMac = (): boolean => navigator.platform.startsWith('Mac');

/** On a Mac Cmd gives commands, while Ctrl moves and deletes in texts. */
export const hasCommandKey = ({ metaKey, ctrlKey }: Pick<KeyboardEvent, 'metaKey' | 'ctrlKey'>): boolean =>
  metaKey || (ctrlKey && !isMac());
