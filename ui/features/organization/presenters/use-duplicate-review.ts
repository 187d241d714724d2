import type { ListedDocument } from '@korvano/shared/bridge/relationships.ts';
import { PANEL_BARS } from '@korvano/shared/duplicates/duplicate-edges.ts';
import { getBridge } from '../../../api/bridge.ts';
import { settleAll } from '../../shared/settle-all.ts';
import {
  type DuplicateReviewGroup,
  surestFirst,
  toDuplicateReviewGroup,
  toKeptApartGroup,
} from './duplicate-groups.ts';
import type { Done, RunOrganizing } from './use-busy-actions.ts';
import { useLoaded } from './use-loaded.ts';

/** More than anybody settles at one go; the rest comes when these are settled. */
const LISTED = 50;

async function listGroups(): Promise<readonly DuplicateReviewGroup[]> {
  const { organization } = getBridge();
  const [clusters, keptApart] = await Promise.all([
    organization.listClusters({ ...PANEL_BARS, maxClusters: LISTED, withMatchPercent: true }),
    organization.listWithheldDuplicates({ limit: LISTED }),
  ]);
  return [
    ...clusters.flatMap((cluster) => toDuplicateReviewGroup(cluster) ?? []),
    ...keptApart.map(toKeptApartGroup),
  ].sort(surestFirst);
}

/** The documents that may be held twice, and what a person decides about them. */
export function useDuplicateReviewPresenter(run: RunOrganizing) {
  const { value: groups, error, load, isLoading } = useLoaded(listGroups, 'Could not list duplicates.');

  const decide = (key: string, action: () => Promise<Done>) =>
    // What is decided stays decided when the rest fails.
    run(key, 'Could not save your decision.', () => action().finally(load));

  return {
    state: { loading: isLoading, loadError: error },
    groups: groups ?? [],
    load,
    actions: {
      handleKeepBoth: ({ id, documents }: DuplicateReviewGroup) =>
        decide(`keep:${id}`, async () => {
          const { undoId } = await keepAll(documents);
          const kept =
            documents.length === 2
              ? 'Both documents are kept.'
              : `All ${documents.length} documents are kept.`;
          return { message: `${kept} You won’t be asked about them again.`, undoId };
        }),

      /** The others stay as earlier versions, whatever joins them to one another. */
      handleMarkLatest: ({ documents }: DuplicateReviewGroup, documentId: string) => {
        const earlier = documents.filter(({ id }) => id !== documentId);
        const name = documents.find(({ id }) => id === documentId)?.originalName ?? 'The document';
        return decide(`latest:${documentId}`, async () => {
          const { failures } = await settleAll(earlier, ({ id }) =>
            getBridge().organization.resolveDuplicate(documentId, {
              action: 'set_latest',
              targetDocumentId: id,
              latestDocumentId: documentId,
            }),
          );
          if (failures.length > 0) throw failures[0];
          if (earlier.length > 1) await keepAll(earlier);
          return `"${name}" is marked as the latest.`;
        });
      },
    },
  };
}

const keepAll = (documents: readonly ListedDocument[]) =>
  getBridge().organization.keepAllDocuments(documents.map(({ id }) => id));
