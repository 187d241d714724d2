import type { PreferencesService } from '../../config/preferences/preferences-service.ts';
import { ProcessingHold } from '../../services/processing-queue/processing-hold.ts';
import type { ProcessingQueueService } from '../../services/processing-queue/processing-queue-service.ts';

export function buildProcessingHold(services: {
  processingQueueService: ProcessingQueueService;
  preferencesService: PreferencesService;
}) {
  return { processingHold: new ProcessingHold(services) };
}
