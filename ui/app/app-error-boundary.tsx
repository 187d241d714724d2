import './app-error-boundary.css';
import { MissingPartError, PART_IS_MISSING, REPLACE_PROGRAM } from '@korvano/shared/bridge/missing-part.ts';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { reportPageError } from '../api/report-page-errors.ts';
import { trackEvent } from '../api/track-event.ts';
import { Button } from '../components/button.tsx';
import { Icon } from '../components/icon.tsx';
import { screenNameForRoute } from './screen-names.ts';

interface State {
  failure: { error: unknown } | null;
}

/** Stands in for the whole page when drawing it fails. Only a restart leads on from there. */
export class AppErrorBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = { failure: null };

  static getDerivedStateFromError(error: unknown): State {
    return { failure: { error } };
  }

  override componentDidCatch(error: unknown, info: ErrorInfo): void {
    console.error('[Korvano] Unhandled render error:', error, info.componentStack);
    reportPageError(error);
    trackEvent('ui_crashed', { route: screenNameForRoute(location.hash.slice(1) || location.pathname) });
  }

  override render(): ReactNode {
    const { failure } = this.state;
    return failure ? <ErrorScreen error={failure.error} /> : this.props.children;
  }
}

function ErrorScreen({ error }: { error: unknown }) {
  const isPartMissing = error instanceof MissingPartError;
  const reason = isPartMissing ? error.cause : error;
  return (
    <main className="errorScreen" role="alert">
      <Icon name="error" size={40} />
      <h1>{isPartMissing ? PART_IS_MISSING : 'Something went wrong'}</h1>
      <p>
        {isPartMissing
          ? REPLACE_PROGRAM
          : 'Korvano encountered an unexpected error. Your vault data is safe — restart to continue.'}
      </p>
      <code>{reason instanceof Error ? reason.message : String(reason)}</code>
      <Button onClick={() => location.reload()}>Restart App</Button>
    </main>
  );
}
