/*
 * Gathers the private note, the versions and the activity of a document in one section that starts
 * folded. The state of the note is held here through `usePrivateNote`, while the versions and
 * their actions are passed through from the caller.
 */
import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { DocumentVersionRow } from '@korvano/shared/bridge/document-files.ts';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import type { ShownVersion } from '../presenters/use-document-versions.ts';
import { usePrivateNote } from '../presenters/use-private-note.ts';
import { ActivitySection } from './activity-section.tsx';
import { PrivateNoteSection } from './private-note-section.tsx';
import { type VersionActions, VersionHistorySection } from './version-history-section.tsx';

export interface MoreInfoSectionProps {
  state: { readonly pendingAction: string };
  vm: {
    readonly versions: readonly DocumentVersionRow[];
    readonly versionsError: string;
    readonly shownVersion: ShownVersion | null;
    /**
     * The whole of it goes to the note hook; the activity list takes only `history`.
     */
    readonly detail: Pick<DocumentDetail, 'id' | 'userNote' | 'history'>;
  };
  /**
   * Handed on as it is to the version history; the note has actions of its own from its hook.
   */
  actions: VersionActions;
}

export function MoreInfoSection({ state: { pendingAction }, vm, actions }: MoreInfoSectionProps) {
  // Here, so that a letter typed draws no more than this section, and closing it forgets none.
  const note = usePrivateNote(vm.detail);
  // The count is fixed text, so it has to be changed by hand when a section is added or taken out
  // below.
  return (
    <SurfaceSection
      id="document.more-info"
      title="More Info"
      headingLevel={2}
      description="Private notes, versions, and activity history."
      count="3 sections"
      collapsible
      defaultOpen={false}
      padded
      bodyClassName="moreInfo"
    >
      <PrivateNoteSection {...note} />
      <VersionHistorySection
        pendingAction={pendingAction}
        versions={vm.versions}
        versionsError={vm.versionsError}
        shownVersion={vm.shownVersion}
        actions={actions}
      />
      <ActivitySection history={vm.detail.history} />
    </SurfaceSection>
  );
}
