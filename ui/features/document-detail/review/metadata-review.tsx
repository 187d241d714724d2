/*
 * Draws the form in which a person checks, corrects and adds details, on top of what
 * `useMetadataReview` returns. Edits leave through `actions` and come back as new rows, and
 * `state.next` tells an effect which row gets the focus. One submit button serves two ends: it
 * confirms when `onConfirm` is given and nothing is changed or incomplete, and saves otherwise.
 * Focus and Enter handling look rows up in the DOM by `data-pair` and `data-doubtful`, so the
 * markup of the rows must carry these attributes.
 */
import './metadata-review.css';
import { type KeyboardEvent, useEffect, useRef } from 'react';
import { Button } from '../../../components/button.tsx';
import { MenuButton } from '../../../components/menu-button.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { MetadataPairsEditor } from './metadata-pairs-editor.tsx';
import {
  type MetadataReviewOptions,
  type MetadataReview as Review,
  useMetadataReview,
} from './use-metadata-review.ts';

export interface MetadataReviewProps extends MetadataReviewOptions {
  /** The person finds right what was read; absent where nobody has asked them. */
  onConfirm?: (() => void) | undefined;
  onCancel: () => void;
}

/** Where a person corrects what was read, and adds what was not. */
export function MetadataReview({ onConfirm, onCancel, ...options }: MetadataReviewProps) {
  const { state, vm, actions } = useMetadataReview(options);
  const { isSaving } = options;
  const element = useRef<HTMLFormElement>(null);
  const { next } = state;
  // Runs after the commit, so a row that was just added is already in the DOM. A new `next` object
  // runs it again even for the same row.
  useEffect(() => {
    const { id, part } = next;
    // Escaped because a quote or backslash in an id would break the selector. With no such row,
    // `fields` is empty and the focus stays where it is.
    const row = element.current?.querySelector(`[data-pair="${CSS.escape(id)}"]`);
    const fields = [...(row?.querySelectorAll<HTMLInputElement>(FIELD) ?? [])];
    // With no `part`, a row of several fields whose first is empty gets the focus in its name; a
    // row of one field goes straight to its value, even an empty one.
    const isName = part === 'key' || (!part && fields.length > 1 && !fields[0]?.value);
    (isName ? fields[0] : fields.at(-1))?.focus();
  }, [next]);
  const isConfirming = onConfirm !== undefined && !vm.isChanged && vm.isComplete;

  return (
    <form
      ref={element}
      noValidate
      onKeyDown={goToNextDoubt}
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and load a page, and the unsaved
        // rows would be lost.
        event.preventDefault();
        if (isConfirming) onConfirm();
        else actions.save();
      }}
    >
      <SurfaceSection
        title="Review Details"
        headingLevel={2}
        headerClassName="metadataReviewHeader"
        actions={
          <>
            <Button variant="ghost" disabled={isSaving} onClick={onCancel}>
              Cancel
            </Button>
            <Button type="submit" isLoading={isSaving}>
              {isConfirming ? 'Looks Right' : 'Save Details'}
            </Button>
          </>
        }
        headerExtra={
          <p className="metadataReviewHint">
            Correct what is wrong and add what is missing. Your own words stay, unless you choose Read Again.
          </p>
        }
      >
        <MetadataPairsEditor
          rows={vm.rows}
          doubts={options.doubts}
          problems={state.problems}
          onUpdate={actions.update}
          onRemove={actions.remove}
          disabled={isSaving}
        />
        <div className="metadataReviewMore">
          <MenuButton
            variant="secondary"
            label="Add a Field"
            menuLabel="Fields"
            disabled={isSaving}
            items={vm.freeFields.map((field) => ({
              id: field.fieldKey,
              label: field.label,
              onAction: () => actions.addField(field),
            }))}
          />
          <Button variant="ghost" leadingIcon="add" disabled={isSaving} onClick={actions.addOwn}>
            Add a Detail of Your Own
          </Button>
        </div>
        <UnfoundFields vm={vm} actions={actions} isSaving={isSaving} />
      </SurfaceSection>
    </form>
  );
}

const FIELD = 'input, select';

/** Enter leads from one doubtful detail to the next, and from the last one to the button that ends the review. */
function goToNextDoubt(event: KeyboardEvent<HTMLFormElement>): void {
  const { key, target, currentTarget: form, nativeEvent } = event;
  const row = (target as Element).closest('[data-doubtful]');
  // An Enter that accepts a candidate of an input method, or one pressed on a button in the row,
  // keeps its usual effect.
  if (key !== 'Enter' || nativeEvent.isComposing || !row || !(target as Element).matches(FIELD)) return;
  // Enter in an input would otherwise submit the form while doubts are left.
  event.preventDefault();
  const rows = [...form.querySelectorAll('[data-doubtful]')];
  // Past the last row the index finds nothing: of three rows, the third looks up `rows[3]`, and
  // the focus falls to the submit button.
  const next = rows[rows.indexOf(row) + 1];
  const field = next ? [...next.querySelectorAll<HTMLElement>(FIELD)].at(-1) : null;
  (field ?? form.querySelector<HTMLElement>('button[type="submit"]'))?.focus();
}

/** What documents of this kind normally have and this one does not show. */
function UnfoundFields({ vm, actions, isSaving }: Pick<Review, 'vm' | 'actions'> & { isSaving: boolean }) {
  // Keeps a labelled list without entries out of the page.
  if (vm.missingFields.length + vm.absent.length === 0) return null;
  return (
    <ul className="metadataReviewUnfound" aria-label="Fields that were not found">
      {vm.missingFields.map((field) => (
        <li key={field.fieldKey}>
          <span>
            <b>{field.label}</b> was not found.
          </span>
          <Button variant="ghost" size="sm" disabled={isSaving} onClick={() => actions.addField(field)}>
            Add
          </Button>
          <Button variant="ghost" size="sm" disabled={isSaving} onClick={() => actions.markAbsent(field)}>
            Not on This Document
          </Button>
        </li>
      ))}
      {vm.absent.map(({ id, key }) => (
        <li key={id}>
          <span>
            <b>{key}</b> is not on this document.
          </span>
          <Button variant="ghost" size="sm" disabled={isSaving} onClick={() => actions.remove(id)}>
            Undo
          </Button>
        </li>
      ))}
    </ul>
  );
}
