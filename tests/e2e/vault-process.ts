import { servicesWithoutWindow } from '@korvano/main/bootstrap/testing/services-without-window.ts';

/**
 * The main process without its window, for tests that kill it: `FOLDER`. Its parent sends the name of a task with its
 * arguments and gets the answer.
 */
const PASSWORD = 'four calm grey herons';
const [folder = ''] = process.argv.slice(2);

const services = servicesWithoutWindow(folder);
const { authService, documentStoreService, processingQueueService, systemStateService, vaultService } =
  services;

const TASKS = {
  async open(): Promise<void> {
    if (authService.getStatus().isSetup) await authService.unlock(PASSWORD);
    else await authService.setupMasterPassword(PASSWORD);
    await services.afterUnlock();
  },
  import: async (paths: readonly string[]) =>
    (await vaultService.importService.importFiles(paths)).imported.map(({ id }) => id),
  press: (state: string) => systemStateService.setE2ePressureState(state),
  continue: (id: string) => processingQueueService.continueUnderPressure(id),
  pending: () => processingQueueService.getPendingCount(),
  report: () =>
    documentStoreService.listDocuments().map(({ id, originalName, status, notes }) => ({
      id,
      originalName,
      status,
      notes,
      waitState: processingQueueService.getDocumentWaitState(id),
    })),
  stored(id: string) {
    return {
      document: documentStoreService.getDocument(id),
      facts: documentStoreService.listDocumentFacts(id),
      core: documentStoreService.annotationOf(id, 'metadata_core_v1'),
      reliability: documentStoreService.annotationOf(id, 'extraction_reliability_v1'),
      preview: documentStoreService.annotationOf(id, 'metadata_preview_v1'),
    };
  },
};

export type Tasks = typeof TASKS;

async function answer({ task, value }: { task: keyof Tasks; value: never }): Promise<void> {
  process.send?.({ answer: (await TASKS[task](value)) ?? null });
}

process.on('message', (message: Parameters<typeof answer>[0]) => void answer(message));
