/*
 * Offers the collections as toggles in a popup, grouped by kind, and leads to the dialog that
 * manages them. What is chosen lives in the presenter: a press on a toggle calls its action, and
 * the new `selectedCollectionIds` come back as props to mark the buttons. Whether the popup and
 * the dialog are open is local state. `useHoverPopover` tracks whether a press or the mouse opened
 * the popup, with one timer for both delays.
 */
import type { CollectionView } from '@korvano/shared/bridge/collections.ts';
import { type PointerEvent, useEffect, useRef, useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';
import { PopupAnchor, PopupPanel } from '../../../components/popup-panel.tsx';
import { formatCount } from '../../shared/formats.ts';
import { usePopup } from '../../shared/popups.ts';
import type { OrganizationPresenter } from '../presenters/use-organization-page.ts';
import { ManageCollectionsDialog } from './manage-collections-dialog.tsx';

/**
 * Each `kind` is a key into `vm.groupedCollections`, and the groups appear in this order.
 */
const GROUPS = [
  { kind: 'system', title: 'Category', emptyText: 'No categories yet.' },
  { kind: 'action', title: 'Status', emptyText: 'No statuses yet.' },
  { kind: 'custom', title: 'Yours', emptyText: 'No collections of your own yet.' },
] as const;

/** Chooses the collections whose documents are shown. */
export function CollectionFilterMenu(presenter: OrganizationPresenter) {
  const { state, vm, actions } = presenter;
  const [isManaging, setManaging] = useState(false);
  const { isOpen, close, toggle, hoverProps } = useHoverPopover();
  const { popupRootProps } = usePopup({ open: isOpen, onClose: close, idPrefix: 'collection-filters' });
  const selectedCount = state.selectedCollectionIds.length;
  // Stands after the hooks, which must be called in the same order on each render.
  if (vm.collections.length === 0) return null;
  return (
    <>
      <PopupAnchor {...popupRootProps} {...hoverProps}>
        <Button
          variant="secondary"
          size="sm"
          leadingIcon="filter_alt"
          trailingIcon="expand_more"
          aria-label={`Collection filters, ${selectedCount} selected`}
          aria-haspopup="dialog"
          aria-expanded={isOpen}
          onClick={toggle}
        >
          Filters{selectedCount > 0 ? ` ${formatCount(selectedCount)}` : ''}
        </Button>
        {isOpen ? (
          <PopupPanel
            label="Collection filters"
            title="Filter by selecting a Collection"
            width={460}
            className="filterPanel"
            actions={
              selectedCount > 0 ? (
                <Button variant="link" size="sm" onClick={actions.clearSelectedCollections}>
                  Clear {formatCount(selectedCount)}
                </Button>
              ) : null
            }
          >
            {GROUPS.map(({ kind, title, emptyText }) => (
              <FilterGroup
                key={kind}
                title={title}
                emptyText={emptyText}
                collections={vm.groupedCollections[kind]}
                selectedIds={state.selectedCollectionIds}
                onToggle={actions.toggleSelectedCollectionId}
              />
            ))}
            <div className="filterOwn">
              <p>
                <b>Your own collections</b>
                Group documents any way you like — a trip, a purchase, a person. Filter by them above.
              </p>
              <Button
                variant="secondary"
                size="sm"
                onClick={() => {
                  // The dialog is rendered outside the popup, so it stays when the popup goes.
                  close();
                  setManaging(true);
                }}
              >
                Manage collections
              </Button>
            </div>
          </PopupPanel>
        ) : null}
      </PopupAnchor>
      {isManaging ? <ManageCollectionsDialog {...presenter} onClose={() => setManaging(false)} /> : null}
    </>
  );
}

interface FilterGroupProps {
  title: string;
  emptyText: string;
  /**
   * May be empty; the group then keeps its heading and shows `emptyText`.
   */
  collections: readonly CollectionView[];
  selectedIds: readonly string[];
  onToggle: (collectionId: string) => void;
}

function FilterGroup({ title, emptyText, collections, selectedIds, onToggle }: FilterGroupProps) {
  return (
    <section className="filterGroup" aria-label={title}>
      <h3>{title}</h3>
      {collections.length === 0 ? <p>{emptyText}</p> : null}
      {collections.map(({ id, name, documentCount }) => {
        const isSelected = selectedIds.includes(id);
        return (
          <button key={id} type="button" aria-pressed={isSelected} onClick={() => onToggle(id)}>
            <Icon name={isSelected ? 'check_box' : 'check_box_outline_blank'} />
            <span>{name}</span>
            <small>{formatCount(documentCount)}</small>
          </button>
        );
      })}
    </section>
  );
}

/**
 * The mouse has to rest for 250 ms before the popup opens. After leaving, it has 350 ms to come
 * back, since entering again cancels the closing.
 */
const OPENING_DELAY_MS = 250;
const CLOSING_DELAY_MS = 350;

/**
 * Opens by a press, or when the pointer rests on it. What a press opened stays until the next one; what only the
 * pointer opened goes when it leaves.
 */
function useHoverPopover() {
  // `null` is closed; the other two are open and differ in whether leaving closes the popup.
  const [openedBy, setOpenedBy] = useState<'press' | 'pointer' | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, a timer could still fire after the component is gone.
  useEffect(() => () => clearTimeout(timer.current), []);
  // One timer serves both directions, so a new move replaces the pending one: entering and leaving
  // after 100 ms cancels the opening. Touch and pen set no timer and open the popup through
  // `toggle` alone.
  const later = (event: PointerEvent, delay: number, change: typeof openedBy) => {
    clearTimeout(timer.current);
    if (event.pointerType !== 'mouse') return;
    // The check is made when the timer fires: leaving a popup that a press opened schedules
    // `null`, but `press` stays.
    timer.current = setTimeout(
      () => setOpenedBy((current) => (current === 'press' ? current : change)),
      delay,
    );
  };
  return {
    isOpen: openedBy !== null,
    close: () => setOpenedBy(null),
    toggle: () => {
      // A press overrules a pending hover. Pressing while the pointer holds the popup open turns
      // `pointer` into `press` and keeps it open; the next press closes it.
      clearTimeout(timer.current);
      setOpenedBy((current) => (current === 'press' ? null : 'press'));
    },
    hoverProps: {
      onPointerEnter: (event: PointerEvent) => later(event, OPENING_DELAY_MS, 'pointer'),
      onPointerLeave: (event: PointerEvent) => later(event, CLOSING_DELAY_MS, null),
    },
  };
}
