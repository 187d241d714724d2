import type { Services } from '../build-steps.ts';

/**
 * The page tells when it leaves the tools, and when nobody waits for a search any more. One that breaks down or loses its
 * window cannot.
 */
export function endWithPage({
  application,
  documentOperationsService,
  desktopSearchService,
}: Services): void {
  const leaveTools = () => void documentOperationsService.forgetInputs();
  application.on('page-gone', (page) => {
    leaveTools();
    desktopSearchService.cancel(page);
  });
  application.on('all-windows-closed', () => {
    leaveTools();
    desktopSearchService.cancelAll();
  });
}
