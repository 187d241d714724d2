import { Button } from '../../../components/button.tsx';
import { TileMenu } from '../../../components/tile-menu.tsx';
import { displayOf, ITEM_TYPE_DISPLAYS, typeLabelOf } from '../item-type-display.ts';
import type { CredentialPieces } from '../presenters/use-credential-vault.ts';

/** Begins a new item: of the type on screen, or else a password, with every other type behind the arrow. */
export function NewItemPicker({ vm, actions }: Pick<CredentialPieces, 'vm' | 'actions'>) {
  const { typeScope } = vm;
  if (typeScope)
    return (
      <Button leadingIcon="add" onClick={() => actions.handleNewEntry()}>
        {displayOf(typeScope)?.newLabel ?? 'Add Item'}
      </Button>
    );
  return (
    <>
      <Button leadingIcon="add" onClick={() => actions.handleNewEntry('login')}>
        New password
      </Button>
      <TileMenu
        label="Choose an item type"
        icon="expand_more"
        sections={[
          {
            id: 'types',
            items: ITEM_TYPE_DISPLAYS.map(({ type, icon }) => ({
              id: type,
              icon,
              label: typeLabelOf(type),
              onAction: () => actions.handleNewEntry(type),
            })),
          },
        ]}
      />
    </>
  );
}
