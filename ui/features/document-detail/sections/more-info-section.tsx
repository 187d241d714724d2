import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { DocumentVersionRow } from '@korvano/shared/bridge/document-files.ts';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { ActivitySection } from './activity-section.tsx';
import { type NoteActions, PrivateNoteSection } from './private-note-section.tsx';
import { type VersionActions, VersionHistorySection } from './version-history-section.tsx';

export interface MoreInfoSectionProps {
  state: { readonly pendingAction: string };
  vm: {
    readonly userNoteText: string;
    readonly versions: readonly DocumentVersionRow[];
    readonly versionsError: string;
    readonly detail: Pick<DocumentDetail, 'history'>;
  };
  actions: NoteActions & VersionActions;
}

export function MoreInfoSection({ state: { pendingAction }, vm, actions }: MoreInfoSectionProps) {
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
      <PrivateNoteSection pendingAction={pendingAction} userNoteText={vm.userNoteText} actions={actions} />
      <VersionHistorySection
        pendingAction={pendingAction}
        versions={vm.versions}
        versionsError={vm.versionsError}
        actions={actions}
      />
      <ActivitySection history={vm.detail.history} />
    </SurfaceSection>
  );
}
