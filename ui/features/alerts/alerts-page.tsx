import { DocumentReminderDialog } from '../reminders/document-reminder-dialog.tsx';
import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { AlertsView } from './alerts-view.tsx';
import { useAlerts } from './use-alerts.ts';

export function AlertsPage() {
  const presenter = useAlerts();
  return (
    <WorkspacePage>
      <AlertsView {...presenter} />
      <DocumentReminderDialog {...presenter.ownReminders} documentName={presenter.state.subjectName} />
    </WorkspacePage>
  );
}
