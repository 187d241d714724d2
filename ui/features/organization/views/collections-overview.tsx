import type { CollectionView } from '@korvano/shared/bridge/collections.ts';
import { useState } from 'react';
import { readStored, writeStored } from '../../../api/device-storage.ts';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Icon } from '../../../components/icon.tsx';
import { ListRow } from '../../../components/list-row.tsx';
import { SearchInput } from '../../../components/search-input.tsx';
import { Grid } from '../../../components/stack.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { groupCollections } from '../../shared/collections/collection-groups.ts';
import { type ViewModeOption, ViewModeToggle } from '../../shared/documents/view-mode-toggle.tsx';
import { countOf } from '../../shared/formats.ts';
import type { OrganizationPresenter } from '../presenters/use-organization-page.ts';
import {
  collectionBadge,
  collectionIcon,
  collectionSubtitle,
  documentCountOf,
  isOwnCollection,
} from './collection-words.ts';
import { ManageCollectionsDialog } from './manage-collections-dialog.tsx';
import { OrganizeAction } from './organize-get-started.tsx';

type OverviewView = 'list' | 'grid';

const VIEWS: readonly ViewModeOption<OverviewView>[] = [
  { value: 'list', label: 'List', icon: 'view_list' },
  { value: 'grid', label: 'Cards', icon: 'grid_view' },
];
const VIEW_KEY = 'korvano.collectionsView';

/** Every collection with what lies in it. */
export function CollectionsOverview(presenter: OrganizationPresenter) {
  const { state, vm, actions } = presenter;
  const { collections } = vm;
  const [query, setQuery] = useState('');
  const [isManaging, setManaging] = useState(false);
  const [view, setView] = useState<OverviewView>(() => (readStored(VIEW_KEY) === 'grid' ? 'grid' : 'list'));
  if (state.collectionsLoading) return <EmptyState variant="loading" message="Loading collections…" />;
  if (state.collectionsError && collections.length === 0)
    return (
      <EmptyState
        variant="error"
        title="Could not load collections"
        message={state.collectionsError}
        action={<Button onClick={() => void actions.loadCollections()}>Try again</Button>}
      />
    );
  if (!vm.isFiled && !collections.some(isOwnCollection))
    return (
      <EmptyState
        icon="folder_open"
        title="No collections yet"
        message={
          presenter.vm.isVaultEmpty
            ? 'Bring in your first papers, and Korvano sorts them into collections.'
            : 'Organize your vault to create smart collections.'
        }
        action={<OrganizeAction {...presenter} />}
      />
    );

  const wanted = query.trim().toLowerCase();
  const matching = collections.filter(({ name, description }) =>
    `${name}\n${description ?? ''}`.toLowerCase().includes(wanted),
  );
  return (
    <>
      <div className="collectionsTools">
        <SearchInput
          aria-label="Find a collection"
          placeholder="Find a collection"
          value={query}
          onChange={setQuery}
        />
        <ViewModeToggle
          ariaLabel="Collection view"
          value={view}
          options={VIEWS}
          onChange={(next) => {
            setView(next);
            writeStored(VIEW_KEY, next);
          }}
        />
        <Button variant="secondary" leadingIcon="add" onClick={() => setManaging(true)}>
          New Collection
        </Button>
      </div>
      <p className="collectionsHint">
        Open a collection to see its documents and refine the view with filters.
      </p>
      {matching.length === 0 ? (
        <EmptyState
          icon="search_off"
          title="No collections match"
          message={`Nothing is called "${query.trim()}". Clear the search to see ${collections.length === 1 ? 'your collection' : `all ${collections.length} collections`}.`}
          action={
            <Button variant="secondary" onClick={() => setQuery('')}>
              Clear search
            </Button>
          }
        />
      ) : (
        <CollectionGroups
          collections={matching}
          view={view}
          // Whoever searches for one finds it, whatever lies in it.
          showsEmpty={wanted !== ''}
          onOpen={actions.onOpen}
        />
      )}
      {isManaging ? <ManageCollectionsDialog {...presenter} onClose={() => setManaging(false)} /> : null}
    </>
  );
}

interface CollectionGroupsProps {
  collections: readonly CollectionView[];
  view: OverviewView;
  showsEmpty: boolean;
  onOpen: (collectionId: string) => void;
}

function CollectionGroups({ collections, view, showsEmpty, onOpen }: CollectionGroupsProps) {
  const [isAllShown, setAllShown] = useState(false);
  const isShown = (collection: CollectionView) =>
    showsEmpty || isAllShown || isOwnCollection(collection) || collection.documentCount > 0;
  const shown = groupCollections(collections.filter(isShown));
  const hiddenCount = collections.filter((collection) => !isShown(collection)).length;
  const Collection = view === 'grid' ? CollectionOverviewCard : CollectionOverviewRow;
  return (
    <>
      {[
        { title: 'Yours', members: shown.custom },
        { title: 'Category', members: shown.system },
        { title: 'Status', members: shown.action },
      ].map(({ title, members }) => {
        if (members.length === 0) return null;
        const items = members.map((collection) => (
          <Collection key={collection.id} collection={collection} onOpen={() => onOpen(collection.id)} />
        ));
        return (
          <SurfaceSection
            key={title}
            title={title}
            headingLevel={2}
            variant={view === 'grid' ? 'plain' : 'card'}
            rows={view === 'list'}
          >
            {view === 'grid' ? <Grid columnWidth={260}>{items}</Grid> : items}
          </SurfaceSection>
        );
      })}
      {hiddenCount > 0 ? (
        <div>
          <Button variant="ghost" size="sm" onClick={() => setAllShown(true)}>
            Show {countOf(hiddenCount, 'empty collection')}
          </Button>
        </div>
      ) : null}
    </>
  );
}

interface CollectionProps {
  collection: CollectionView;
  onOpen: () => void;
}

function CollectionOverviewRow({ collection, onOpen }: CollectionProps) {
  const count = documentCountOf(collection);
  return (
    <ListRow
      leading={collectionIcon(collection)}
      title={collection.name}
      detail={collectionSubtitle(collection)}
      openLabel={`Open ${collection.name} collection, ${count}`}
      onOpen={onOpen}
      badges={
        <>
          <Badge>{collectionBadge(collection)}</Badge>
          <span className="collectionCount">{count}</span>
          <Icon name="chevron_right" />
        </>
      }
    />
  );
}

function CollectionOverviewCard({ collection, onOpen }: CollectionProps) {
  return (
    <article className="collectionCard">
      <header>
        <span className="kvRowIcon">
          <Icon name={collectionIcon(collection)} />
        </span>
        <h3>{collection.name}</h3>
        <Badge>{collectionBadge(collection)}</Badge>
      </header>
      <p>{collection.description || 'Keep related documents together in one place.'}</p>
      <footer>
        {documentCountOf(collection)}
        <Button
          variant="secondary"
          size="sm"
          aria-label={`Open ${collection.name} collection`}
          onClick={onOpen}
        >
          Open
        </Button>
      </footer>
    </article>
  );
}
