import type { DuplicateRequest, ListedDocument } from '@korvano/shared/bridge/relationships.ts';
import { PANEL_BARS, pairsOf } from '@korvano/shared/duplicates/duplicate-edges.ts';
import { getBridge } from '../../../api/bridge.ts';
import { settleAll } from '../../shared/settle-all.ts';
import {
  type DuplicateReviewGroup,
  surestFirst,
  toDuplicateReviewGroup,
  toKeptApartGroup,
} from './duplicate-groups.ts';
import type { RunOrganizing } from './use-busy-actions.ts';
import { useLoaded } from './use-loaded.ts';

/** More than anybody settles at one go; the rest comes when these are settled. */
const LISTED = 100;

interface Decision extends DuplicateRequest {
  readonly documentId: string;
}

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

  /** Either all is decided, or the person is told that some of it is not. */
  const decide = (key: string, decisions: readonly Decision[], done: string) =>
    run(key, 'Could not save your decision.', async () => {
      const { failures } = await settleAll(decisions, ({ documentId, ...request }) =>
        getBridge().organization.resolveDuplicate(documentId, request),
      );
      await load();
      if (failures.length > 0) throw failures[0];
      return done;
    });

  return {
    state: { loading: isLoading, loadError: error },
    groups: groups ?? [],
    load,
    actions: {
      handleKeepBoth: ({ id, documents }: DuplicateReviewGroup) =>
        decide(
          `keep:${id}`,
          keepEachPair(documents),
          documents.length === 2
            ? 'Both documents are kept. You won’t be asked about them again.'
            : `All ${documents.length} documents are kept. You won’t be asked about them again.`,
        ),

      /** The others stay as earlier versions, whatever joins them to one another. */
      handleMarkLatest: ({ documents }: DuplicateReviewGroup, documentId: string) => {
        const earlier = documents.filter(({ id }) => id !== documentId);
        const name = documents.find(({ id }) => id === documentId)?.originalName ?? 'The document';
        return decide(
          `latest:${documentId}`,
          [
            ...earlier.map(({ id }) => ({
              documentId,
              action: 'set_latest' as const,
              targetDocumentId: id,
              latestDocumentId: documentId,
            })),
            ...keepEachPair(earlier),
          ],
          `"${name}" is marked as the latest.`,
        );
      },
    },
  };
}

const keepEachPair = (documents: readonly ListedDocument[]): readonly Decision[] =>
  pairsOf(documents).map(([one, other]) => ({
    documentId: one.id,
    action: 'keep_both',
    targetDocumentId: other.id,
  }));
