import { Button } from '../../../components/button.tsx';
import { MenuButton } from '../../../components/menu-button.tsx';
import { displayOf, ITEM_TYPE_DISPLAYS, typeLabelOf } from '../item-type-display.ts';
import type { CredentialPieces } from '../presenters/use-credential-vault.ts';

/** Begins a new item: of the type on screen, or else of the one that is chosen. */
export function NewItemPicker({ vm, actions }: Pick<CredentialPieces, 'vm' | 'actions'>) {
  const { typeScope } = vm;
  if (typeScope)
    return (
      <Button leadingIcon="add" onClick={() => actions.handleNewEntry()}>
        {displayOf(typeScope)?.newLabel ?? 'Add Item'}
      </Button>
    );
  return (
    <MenuButton
      icon="add"
      label="Add Item"
      menuLabel="Choose an item type"
      items={ITEM_TYPE_DISPLAYS.map(({ type, icon }) => ({
        id: type,
        icon,
        label: typeLabelOf(type),
        onAction: () => actions.handleNewEntry(type),
      }))}
    />
  );
}
