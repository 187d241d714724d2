import type { ImportReadiness } from '@korvano/shared/documents/import-readiness.ts';
import type {
  LocalSetupRepairResult,
  UnresolvedSetupIssue,
} from '@korvano/shared/documents/local-setup-repair.ts';
import { toUserFacingProcessingMessage } from '../../domain/processing-message.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { EmbeddingService } from '../local-models/embedding-service.ts';
import type { ModelHydrationResult } from '../local-models/embedding-types.ts';
import type { ExtractionModelService } from '../local-models/extraction-model-service.ts';

export interface SetupServices {
  readonly documentStoreService: Pick<DocumentStoreService, 'isDatabaseReady' | 'logAuditEvent'>;
  readonly embeddingService: Pick<EmbeddingService, 'ensureDefaultModelHydrated' | 'getReadiness'>;
  readonly extractionModelService: Pick<ExtractionModelService, 'ensureRequiredModelHydrated' | 'getStatus'>;
  readonly processingQueueService: { getImportPreflight(): ImportReadiness };
}

const DETAILS = 'Smart Details';
const SEARCH = 'Search by Meaning';
const READERS = 'Offline Reader Files';

const GET_MODELS = 'Open Settings > Documents to download or import the local AI model pack.';
const RUN_ONCE = 'Run setup once while online so Korvano can prepare the local reader files.';
const NEEDS_ATTENTION = 'Local setup needs attention before this feature can work offline.';

/** Words that tell a person nothing. */
const TECHNICAL = /hf_hub|huggingface|reader|gguf|llama|cached snapshot|stack trace/i;

/**
 * Puts back model files of which there are copies on this computer, and lists what only the person can do. It may run
 * before there is a vault.
 */
export async function repairLocalSetup(services: SetupServices): Promise<LocalSetupRepairResult> {
  const { embeddingService, extractionModelService, documentStoreService: store } = services;
  const issues = new SetupIssues();
  const repaired: { area: string; message: string }[] = [];
  const restore = (area: string, helper: string, { copied, error }: ModelHydrationResult) => {
    if (copied)
      repaired.push({ area, message: `Local ${helper} helper restored from available setup files.` });
    issues.add(area, error?.message, GET_MODELS);
  };

  restore(DETAILS, 'smart-detail', await extractionModelService.ensureRequiredModelHydrated());
  issues.add(DETAILS, extractionModelService.getStatus().startupIssue, GET_MODELS);
  const search = await embeddingService.ensureDefaultModelHydrated();
  restore(SEARCH, 'search', search);
  if (!search.sourcePath) issues.add(SEARCH, embeddingService.getReadiness().startupIssue, GET_MODELS);
  const readiness = services.processingQueueService.getImportPreflight();
  const { offlineReaderFiles, embedding } = readiness.components;
  if (!offlineReaderFiles.ready) issues.add(READERS, offlineReaderFiles.startupIssue ?? '', RUN_ONCE);
  if (!embedding.ready) issues.add(SEARCH, embedding.startupIssue ?? '', GET_MODELS);

  const unresolved = issues.list();
  if (store.isDatabaseReady())
    store.logAuditEvent('local_setup_repair_checked', null, {
      repaired: repaired.map(({ area }) => area),
      unresolved: unresolved.map(({ area }) => area),
      offlineReady: readiness.offline.ready,
    });
  return { ok: unresolved.length === 0, repaired, unresolved, readiness };
}

/** The issues in the order in which they were found, the same one once. */
class SetupIssues {
  readonly #issues = new Map<string, UnresolvedSetupIssue>();

  /** Nothing is added where there is no message; an empty one is an issue that nobody put into words. */
  add(area: string, issue: string | null | undefined, action: string): void {
    if (issue === null || issue === undefined) return;
    const message = cleanSetupIssueMessage(issue);
    const key = `${area}\n${message}`;
    if (this.#issues.has(key)) return;
    const isSaid = message.toLowerCase().includes(setupActionDestination(action).toLowerCase());
    this.#issues.set(key, { area, message, action: isSaid ? '' : action });
  }

  list(): readonly UnresolvedSetupIssue[] {
    return [...this.#issues.values()];
  }
}

/** The issue as a person is to read it. */
export function cleanSetupIssueMessage(message: string, fallback = NEEDS_ATTENTION): string {
  const text = message.trim();
  const sentence = toUserFacingProcessingMessage(text, fallback);
  if (sentence !== fallback || !text) return sentence;
  return TECHNICAL.test(text) ? fallback : text;
}

/** Where an action leads: what stands before its first "to". */
export function setupActionDestination(action: string): string {
  return (action.split(/\sto\s/i, 1)[0] ?? '').trim();
}
