import { Button } from '../../../components/button.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { TextAreaField } from '../../../components/text-area-field.tsx';

const MAX_NOTE_LENGTH = 10_000;

export interface PrivateNoteSectionProps {
  pendingAction: string;
  userNoteText: string;
  actions: NoteActions;
}

export interface NoteActions {
  readonly setUserNoteText: (text: string) => void;
  readonly handleSaveUserNote: () => void;
}

export function PrivateNoteSection({ pendingAction, userNoteText, actions }: PrivateNoteSectionProps) {
  const isSaving = pendingAction === 'note';
  return (
    <SurfaceSection
      id="document.private-note"
      title="Private Note"
      headingLevel={4}
      variant="plain"
      description="Stored only in this vault and separate from processing diagnostics."
      collapsible
    >
      <div className="privateNote">
        <TextAreaField
          aria-label="Private note"
          placeholder="Add context, a reminder, or why this document matters..."
          rows={4}
          maxLength={MAX_NOTE_LENGTH}
          value={userNoteText}
          onChange={({ target }) => actions.setUserNoteText(target.value)}
        />
        <Button variant="secondary" size="sm" disabled={isSaving} onClick={actions.handleSaveUserNote}>
          {isSaving ? 'Saving...' : 'Save Private Note'}
        </Button>
      </div>
    </SurfaceSection>
  );
}
