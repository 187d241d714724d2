import { useNavigate, useParams, useSearchParams } from 'react-router';
import { Button } from '../../components/button.tsx';
import { EmptyState } from '../../components/empty-state.tsx';
import { Page } from '../../components/page.tsx';
import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { type DetailActionsOptions } from './presenters/use-document-detail-actions.ts';
import { useDocumentDetailPage } from './presenters/use-document-detail-page.ts';
import { useDocumentRecord } from './presenters/use-document-record.ts';
import { DocumentDetailView } from './views/document-detail-view.tsx';

export function DocumentDetailPage() {
  const { documentId = '' } = useParams();
  // Nothing of one document, no late answer either, may show on the page of another.
  return <DocumentPage key={documentId} documentId={documentId} />;
}

function DocumentPage({ documentId }: { documentId: string }) {
  const { detail, loadError, reload, retry } = useDocumentRecord(documentId);
  const goBack = useWayBack();
  return (
    <WorkspacePage>
      {detail ? (
        <LoadedDocument
          detail={detail}
          loadError={loadError}
          reload={reload}
          onTrashed={goBack}
          goBack={goBack}
        />
      ) : (
        <Page title="Document" news="" visuallyHideTitle>
          {loadError ? (
            <EmptyState
              variant="error"
              title="This document cannot be shown"
              message={loadError}
              action={
                <>
                  <Button onClick={goBack}>Back to Documents</Button>
                  <Button variant="secondary" onClick={retry}>
                    Try again
                  </Button>
                </>
              }
            />
          ) : (
            <EmptyState variant="loading" message="Opening the document…" />
          )}
        </Page>
      )}
    </WorkspacePage>
  );
}

function LoadedDocument({ goBack, ...options }: DetailActionsOptions & { goBack: () => void }) {
  return <DocumentDetailView {...useDocumentDetailPage(options)} goBack={goBack} />;
}

/** Back to where the person came from, as they left it; without such a place, to the list that the address names. */
function useWayBack(): () => void {
  const navigate = useNavigate();
  const [parameters] = useSearchParams();
  const origin = parameters.get('from') ?? '';
  return () => {
    if ((window.history.state?.idx ?? 0) > 0) void navigate(-1);
    else void navigate(`/vault${origin && !origin.startsWith('?') ? '/' : ''}${origin}`, { replace: true });
  };
}
