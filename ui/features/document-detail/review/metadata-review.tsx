import './metadata-review.css';
import { useEffect, useRef } from 'react';
import { Button } from '../../../components/button.tsx';
import { NativeSelect } from '../../../components/native-select.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { MetadataPairsEditor } from './metadata-pairs-editor.tsx';
import {
  type MetadataReviewOptions,
  type MetadataReview as Review,
  useMetadataReview,
} from './use-metadata-review.ts';

export interface MetadataReviewProps extends MetadataReviewOptions {
  isSaving: boolean;
  onCancel: () => void;
}

/** Where a person corrects what was read, and adds what was not. */
export function MetadataReview({ isSaving, onCancel, ...options }: MetadataReviewProps) {
  const { state, vm, actions } = useMetadataReview(options);
  const element = useRef<HTMLFormElement>(null);
  const { next } = state;
  useEffect(() => {
    const { id, part } = next;
    const row = element.current?.querySelector(`[data-pair="${CSS.escape(id)}"]`);
    const fields = [...(row?.querySelectorAll('input') ?? [])];
    const isName = part === 'key' || (!part && fields.length > 1 && !fields[0]?.value);
    (isName ? fields[0] : fields.at(-1))?.focus();
  }, [next]);

  return (
    <form
      ref={element}
      noValidate
      onSubmit={(event) => {
        event.preventDefault();
        actions.save();
      }}
    >
      <SurfaceSection
        title="Review Details"
        headingLevel={2}
        description="Correct what is wrong and add what is missing. Your own words stay, whatever Korvano reads later."
        headerClassName="metadataReviewHeader"
        actions={
          <>
            <Button variant="ghost" disabled={isSaving} onClick={onCancel}>
              Cancel
            </Button>
            <Button type="submit" isLoading={isSaving}>
              Save Details
            </Button>
          </>
        }
      >
        <MetadataPairsEditor
          rows={vm.rows}
          problems={state.problems}
          onUpdate={actions.update}
          onRemove={actions.remove}
          disabled={isSaving}
        />
        <div className="metadataReviewMore">
          <NativeSelect
            aria-label="Add a field"
            value=""
            disabled={isSaving}
            onChange={({ target }) => {
              const field = vm.freeFields.find(({ fieldKey }) => fieldKey === target.value);
              if (field) actions.addField(field);
            }}
          >
            <option value="">Add a field…</option>
            {vm.freeFields.map(({ fieldKey, label }) => (
              <option key={fieldKey} value={fieldKey}>
                {label}
              </option>
            ))}
          </NativeSelect>
          <Button variant="ghost" leadingIcon="add" disabled={isSaving} onClick={actions.addOwn}>
            Add a Detail of Your Own
          </Button>
        </div>
        <UnfoundFields vm={vm} actions={actions} isSaving={isSaving} />
      </SurfaceSection>
    </form>
  );
}

/** What documents of this kind normally have and this one does not show. */
function UnfoundFields({ vm, actions, isSaving }: Pick<Review, 'vm' | 'actions'> & { isSaving: boolean }) {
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
