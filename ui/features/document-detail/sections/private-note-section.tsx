/*
 * Shows the private note of a document as a text field that writes through `actions.write` on each
 * change, with one status line below it. The note and its state come from `vm`; nothing is kept
 * here. A skeleton stands in for the field on the first render.
 */
import { useDeferredValue } from 'react';
import { Skeleton } from '../../../components/skeleton.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { TextAreaField } from '../../../components/text-area-field.tsx';
import type { PrivateNote } from '../presenters/use-private-note.ts';

/**
 * Height that the skeleton holds until the field takes its place.
 */
const FIELD_HEIGHT = 96;

export function PrivateNoteSection({ vm, actions }: PrivateNote) {
  // The field measures its text as soon as it is there, for which the page has to be laid out.
  const isPageDrawn = useDeferredValue(true, false);
  // A problem wins over "Saved". With neither, the status line stays mounted with an empty
  // message.
  return (
    <SurfaceSection
      id="document.private-note"
      title="Private Note"
      headingLevel={4}
      variant="plain"
      description="Only in this vault, and saved while you type."
      collapsible
    >
      <div className="privateNote">
        {isPageDrawn ? (
          <TextAreaField
            aria-label="Private note"
            placeholder="Add context, a reminder, or why this document matters..."
            rows={4}
            value={vm.text}
            onChange={({ target }) => actions.write(target.value)}
          />
        ) : (
          <Skeleton shape="block" height={FIELD_HEIGHT} />
        )}
        {vm.problem ? (
          <StatusLine message={vm.problem} className="error" />
        ) : (
          <StatusLine message={vm.isSaved ? 'Saved' : ''} />
        )}
      </div>
    </SurfaceSection>
  );
}
