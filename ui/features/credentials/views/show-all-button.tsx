import { Button } from '../../../components/button.tsx';
import type { CredentialPieces } from '../presenters/use-credential-vault.ts';

/** The way back from a search, a filter or the Trash to every item. */
export function ShowAllButton({ actions }: Pick<CredentialPieces, 'actions'>) {
  return (
    <Button
      variant="ghost"
      size="sm"
      onClick={() => {
        actions.handleSearchChange('');
        actions.handleSetActiveView('all');
      }}
    >
      Show all
    </Button>
  );
}
