import { useParams } from 'react-router';
import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { RenewalView } from './renewal-view.tsx';
import { useRenewal } from './use-renewal.ts';

export function RenewalPage() {
  const { documentId = '' } = useParams();
  return <DocumentRenewal key={documentId} documentId={documentId} />;
}

function DocumentRenewal({ documentId }: { documentId: string }) {
  const presenter = useRenewal(documentId);
  return (
    <WorkspacePage>
      <RenewalView {...presenter} />
    </WorkspacePage>
  );
}
