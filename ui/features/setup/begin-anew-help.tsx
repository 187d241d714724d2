/*
 * Renders written steps for moving the vault's folder away and starting over, and carries out none
 * of them itself. The folder's path is read over the bridge on mount and feeds both the copy
 * button and the folder name in the second step. vm.needsBackup picks the wording for a vault that
 * does not open even with the right password; otherwise the text speaks of lost keys. The link at
 * the end leads back to the password through the presenter's takeWay.
 */
import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { Button } from '../../components/button.tsx';
import { IconButton } from '../../components/icon-button.tsx';
import { isMac } from '../shared/command-key.ts';
import { useNotifier } from '../shared/toasts.ts';
import type { UnlockPresenter } from './use-unlock-presenter.ts';

/**
 * For whoever has neither password nor recovery key, or a vault that is too damaged for either. They move the folder by hand:
 * a button would let anybody at the keyboard hide the vault.
 */
export function BeginAnewHelp({ vm, actions }: UnlockPresenter) {
  const { showSuccess, showError } = useNotifier();
  // The second step shows only the last part of this path. It splits at both kinds of slash, so
  // /data/papers/vault and C:\papers\vault each give “vault”.
  const [folder, setFolder] = useState('');
  useEffect(() => {
    getBridge()
      .diagnostics.getAppInfo()
      .then(
        ({ dataFolder }) => setFolder(dataFolder),
        () => {},
      );
  }, []);
  // Success and refusal are both handled in the one `then`, so a refused write ends in a message
  // instead of a rejected promise, and the click handler can discard the result.
  const copy = () =>
    navigator.clipboard.writeText(folder).then(
      () => showSuccess('Path copied.'),
      () => showError('Could not copy the path. Write it down instead.'),
    );
  return (
    <section className="beginAnew">
      <header>
        <h1>Begin anew</h1>
        <p>
          {vm.needsBackup
            ? 'This vault does not open, even with the right password.'
            : 'Without its master password or recovery key, nobody can open this vault.'}{' '}
          You can set it aside:
        </p>
      </header>
      <ol>
        <li>
          Copy the path of its folder, which your computer may hide.
          <div>
            <code>{folder}</code>
            <IconButton
              icon="content_copy"
              size="sm"
              label="Copy the path"
              autoFocus
              onClick={() => void copy()}
            />
          </div>
        </li>
        <li>
          In your file manager, press {isMac() ? '⇧⌘G' : 'Ctrl+L'}, paste the path and press Enter. Then go
          one folder up: you see the folder “{folder.split(/[/\\]/).at(-1)}”.
        </li>
        <li>Quit Korvano.</li>
        <li>Move that folder to another place, such as your desktop.</li>
        <li>
          Open Korvano. It starts as on a new computer, and there you can restore a backup. That opens with
          the master password from the day of the backup.
        </li>
      </ol>
      <p>
        Moving deletes nothing: your papers stay in the folder, locked. Keep it{' '}
        {vm.needsBackup ? 'until you have all of them again' : 'in case you find the password'}.
      </p>
      <footer>
        <Button variant="link" onClick={() => actions.takeWay('password')}>
          Use the master password
        </Button>
      </footer>
    </section>
  );
}
