import { useEffect } from 'react';
import { useNavigate, useParams, useSearchParams } from 'react-router';
import { getBridge } from '../../api/bridge.ts';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';

/** Shows the document over the screen from which it was opened. */
export function DocumentPreviewRoute() {
  const { documentId = '' } = useParams();
  const [parameters] = useSearchParams();
  const navigate = useNavigate();
  const { showError } = useNotifier();
  const origin = parameters.get('from') ?? '';
  useEffect(() => {
    // The way back also leads to where the person had scrolled.
    if ((window.history.state?.idx ?? 0) > 0) void navigate(-1);
    else void navigate(`/vault${origin.startsWith('?') ? origin : ''}`, { replace: true });
    void runAction({
      action: () => getBridge().vault.openDocumentPreview(documentId),
      fallbackError: 'Could not open document preview.',
      setError: showError,
    });
  }, [documentId, origin, navigate, showError]);
  return null;
}
