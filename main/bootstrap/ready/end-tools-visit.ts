import type { Services } from '../build-steps.ts';

/** The page tells when it leaves the tools. One that breaks down or loses its window cannot. */
export function endToolsVisit({ application, documentOperationsService }: Services): void {
  const end = () => void documentOperationsService.forgetInputs();
  application.on('page-gone', end);
  application.on('all-windows-closed', end);
}
