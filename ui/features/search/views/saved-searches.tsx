/*
 * Lists the kept searches and, below them, offers to keep the one that was last asked. The list,
 * the match with the present search and any error come from the view model; opening, pinning,
 * removing and saving go back through the actions. The only state held here is the name being
 * typed in the form.
 */
import { type FormEvent, useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { ListRow } from '../../../components/list-row.tsx';
import { Notice } from '../../../components/notice.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import { describeView } from '../presenters/saved-views.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';

/** The searches that the person keeps, and the way to keep the present one. */
export function SavedSearches({ state: { asked }, vm, actions }: SearchPresenter) {
  const { savedViews, savedViewsError, savedAs } = vm;
  // Built from what was asked, not from what is being typed. The text does three jobs: empty, it
  // means there is nothing to save; otherwise it is the suggested name and also the key of the
  // form.
  const present = describeView({ query: asked.query, ...asked.filters });
  // Below the list there are four outcomes, tested in this order: a search that is already saved
  // shows nothing more, one that can be described shows the form, an empty list shows the hint,
  // and anything else shows nothing.
  return (
    <>
      {savedViewsError ? <Notice tone="danger" role="alert" title={savedViewsError} /> : null}
      {savedViews.map((view) => (
        <ListRow
          key={view.id}
          leading={view.pinned ? 'push_pin' : 'bookmark'}
          title={view.name}
          detail={describeView(view)}
          selected={view.id === savedAs?.id}
          onOpen={() => actions.openView(view)}
          actions={
            <>
              <IconButton
                icon={view.pinned ? 'keep_off' : 'keep'}
                size="sm"
                label={view.pinned ? `Unpin ${view.name}` : `Pin ${view.name} to the top`}
                tooltip={view.pinned ? 'Unpin' : 'Pin to the top'}
                onClick={() => void actions.togglePinned(view.id)}
              />
              <IconButton
                icon="delete"
                size="sm"
                label={`Remove ${view.name} from saved searches`}
                tooltip="Remove"
                onClick={() => void actions.removeView(view.id)}
              />
            </>
          }
        />
      ))}
      {savedAs ? null : present ? (
        <SaveForm key={present} present={present} onSave={actions.saveView} />
      ) : savedViews.length === 0 ? (
        <p className="searchToolNote">Search for something or choose filters, and keep that search here.</p>
      ) : null}
    </>
  );
}

function SaveForm({ present, onSave }: { present: string; onSave: (name: string) => Promise<void> }) {
  // `present` only seeds the field on the first render. The caller's `key={present}` makes a new
  // form when the search changes; without it the name of the former search would stay in the
  // field.
  const [name, setName] = useState(present);
  return (
    <form
      className="searchSaveForm"
      onSubmit={(event: FormEvent) => {
        // Without this the browser would submit the form itself and reload the page.
        event.preventDefault();
        // The name is passed on as typed; trimming only decides whether the button can be pressed.
        // The promise is not awaited, so the form shows no progress of its own.
        void onSave(name);
      }}
    >
      <TextInput
        aria-label="Name for this search"
        maxLength={80}
        value={name}
        onChange={({ target }) => setName(target.value)}
      />
      <Button type="submit" variant="secondary" disabled={!name.trim()}>
        Save This Search
      </Button>
    </form>
  );
}
