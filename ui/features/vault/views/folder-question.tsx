import { type FormEvent, useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import { Notice } from '../../../components/notice.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import { CitedAnswer } from '../../shared/cited-answer.tsx';
import { documentDetailRoute } from '../../shared/documents/document-words.ts';
import { useFolderQuestion } from '../presenters/use-folder-question.ts';
import type { VaultPieces } from '../presenters/use-vault-page.ts';

/** The way to a question about the documents in sight. */
export function FolderQuestion({ state, vm }: Pick<VaultPieces, 'state' | 'vm'>) {
  const [isOpen, setOpen] = useState(false);
  const isKnown = vm.openFolder !== null || state.currentFolderId === null;
  return (
    <>
      <Button
        variant="ghost"
        size="sm"
        leadingIcon="auto_awesome"
        disabled={!isKnown}
        onClick={() => setOpen(true)}
      >
        Ask
      </Button>
      {isOpen && isKnown ? (
        <FolderQuestionDialog folder={vm.openFolder} openFrom={vm.openFrom} onClose={() => setOpen(false)} />
      ) : null}
    </>
  );
}

interface FolderQuestionDialogProps {
  /** Null for Vault Home. */
  folder: { readonly id: string; readonly name: string } | null;
  /** Where the way back from a document leads. */
  openFrom: string;
  onClose: () => void;
}

/** Answers a question from the documents in sight, each answer with the places that it rests on. */
function FolderQuestionDialog({ folder, openFrom, onClose }: FolderQuestionDialogProps) {
  const name = folder?.name ?? 'Vault Home';
  const { state, actions } = useFolderQuestion(folder?.id ?? null, name);
  return (
    <Dialog
      open
      title={`Ask ${name}`}
      description={
        folder
          ? 'Answers come from the documents in this folder and in the folders within it.'
          : 'Answers come from all your documents. Open a folder to ask only those in it.'
      }
      onClose={onClose}
    >
      <form
        className="folderQuestion"
        onSubmit={(event: FormEvent) => {
          event.preventDefault();
          void actions.handleAskFolder();
        }}
      >
        <TextInput
          autoFocus
          aria-label="Your question"
          placeholder="When does my home insurance end?"
          value={state.question}
          onChange={({ target }) => actions.setQuestion(target.value)}
        />
        <Button type="submit" disabled={state.isAsking}>
          {state.isAsking ? 'Answering...' : 'Ask'}
        </Button>
      </form>
      {state.error ? <Notice tone="danger" role="alert" title={state.error} /> : null}
      {state.answer ? (
        <CitedAnswer
          answer={state.answer}
          wayTo={({ documentId }) => (
            <LinkButton variant="link" size="sm" to={documentDetailRoute(documentId, openFrom)}>
              Open
            </LinkButton>
          )}
        />
      ) : null}
    </Dialog>
  );
}
