import { StatusBadge } from '../../../components/status-badge.tsx';
import type { DocumentStatus } from './document-status.ts';

/** What a document waits for, beside its name; nothing when it waits for nothing. */
export function DocumentStatusBadge({ status }: { status: DocumentStatus | undefined }) {
  if (!status) return null;
  return (
    <StatusBadge
      size="xs"
      status={status.status}
      tone={status.tone}
      icon={status.icon}
      title={status.fullLabel}
    >
      {status.label}
    </StatusBadge>
  );
}
