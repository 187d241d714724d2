import type { SearchRepairStatus } from '@korvano/shared/bridge/maintenance-jobs.ts';
import { RowsInTurn, WorkInTurns } from '../../../background/work-in-turns.ts';
import type { SearchGap } from '../../../store/document-store/search-gaps.ts';
import { type RepairedStage, type RepairServices, repairDocumentIndexes } from '../repair-document.ts';
import type { RunningJob } from './job-slot.ts';

const MOST_ERRORS = 100;

/** Repairs what lacks something, wherever in the vault it stands, and counts it. */
export async function runSearchRepair(
  services: RepairServices,
  job: RunningJob<SearchRepairStatus>,
): Promise<void> {
  const { maxDocuments, rebuildSemantic } = job.status;
  const found = await findSearchGaps(services, maxDocuments, rebuildSemantic);
  const gaps = found.length > 0 ? found : oldestEntries(services, maxDocuments);
  job.update({ scanned: gaps.length });
  const note = (errors: readonly string[]) =>
    job.update({ errors: [...job.status.errors, ...errors].slice(0, MOST_ERRORS) });
  await job.forEach(
    gaps,
    async (gap) => {
      const stages = [...stagesOf(gap), ...failedStages(services, gap.id)];
      const { repaired, failed } = await repairDocumentIndexes(services, gap.id, stages);
      const isIndexed = repaired.includes('searchIndex');
      job.update({
        searchIndexed: job.status.searchIndexed + Number(isIndexed),
        repairedDocuments: job.status.repairedDocuments + Number(failed.length === 0),
        failed: job.status.failed + failed.length,
      });
      note(failed.map(({ stage, reason }) => `${gap.id}/${stage}: ${reason}`));
    },
    (gap, reason) => note([`${gap.id}: ${reason}`]),
  );
}

/** Where nothing is missing, a person who finds too little still gets fresh entries. */
function oldestEntries({ documentStoreService }: RepairServices, most: number): SearchGap[] {
  return documentStoreService
    .listOldestEntries(most)
    .map((document) => ({ ...document, lacksEntry: true, lacksPassages: false, lacksVectors: false }));
}

/** Looks through the vault in steps. Vectors are missed only where there is a model to make them. */
export async function findSearchGaps(
  {
    documentStoreService: store,
    embeddingService,
  }: Pick<RepairServices, 'documentStoreService' | 'embeddingService'>,
  most: number,
  withVectors = true,
): Promise<SearchGap[]> {
  const model =
    withVectors && embeddingService.getReadiness().ready ? embeddingService.getModelSignature() : '';
  const found: SearchGap[] = [];
  const turns = new WorkInTurns();
  const rows = new RowsInTurn();
  for (let after: string | null = ''; after !== null && found.length < most; ) {
    await turns.pause();
    if (!store.isDatabaseReady() || !store.hasVaultKey()) break;
    const from: string = after;
    const step = rows.read((count) => store.findSearchGapsAfter(from, count, model));
    found.push(...step.gaps);
    after = step.next;
  }
  return found.slice(0, most);
}

/** What the document's own reading did not manage. */
function failedStages({ documentStoreService: store }: RepairServices, documentId: string): RepairedStage[] {
  const { stages } = store.getDocumentPipelineStatus(documentId);
  return (['preview', 'organization'] as const).filter((stage) => stages[stage].status === 'failed');
}

function stagesOf({ lacksEntry, lacksPassages, lacksVectors }: SearchGap): RepairedStage[] {
  return [
    ...(lacksVectors ? (['embedding'] as const) : []),
    ...(lacksVectors || lacksPassages ? (['chunks'] as const) : []),
    ...(lacksEntry ? (['searchIndex'] as const) : []),
  ];
}
