import type { ListedDocument } from '@korvano/shared/bridge/relationships.ts';
import { PANEL_BARS } from '@korvano/shared/duplicates/duplicate-edges.ts';
import { useCallback } from 'react';
import { getBridge } from '../../../api/bridge.ts';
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

async function listCopies(): Promise<readonly DuplicateReviewGroup[]> {
  const clusters = await getBridge().organization.listClusters({
    ...PANEL_BARS,
    maxClusters: LISTED,
    withMatchPercent: true,
  });
  return clusters.flatMap((cluster) => toDuplicateReviewGroup(cluster) ?? []);
}

/** Takes longer: each pair is compared once more. */
async function listLookAlikes(): Promise<readonly DuplicateReviewGroup[]> {
  const pairs = await getBridge().organization.listWithheldDuplicates({ limit: LISTED });
  return pairs.map(toKeptApartGroup);
}

/** The documents that may be held twice, and what a person decides about them. */
export function useDuplicateReviewPresenter(run: RunOrganizing) {
  const copies = useLoaded(listCopies, 'Could not list duplicates.');
  const lookAlikes = useLoaded(listLookAlikes, 'Could not list duplicates.');
  const [loadCopies, loadLookAlikes] = [copies.load, lookAlikes.load];
  const load = useCallback(() => Promise.all([loadCopies(), loadLookAlikes()]), [loadCopies, loadLookAlikes]);

  const decide = ({ reviewKind }: DuplicateReviewGroup, key: string, action: () => Promise<Done>) =>
    run(key, 'Could not save your decision.', () =>
      // What is decided stays decided when the rest fails. The person waits only for the list in which it shows.
      action().finally(() => {
        const [first, other] =
          reviewKind === 'not_paired' ? [loadLookAlikes, loadCopies] : [loadCopies, loadLookAlikes];
        void other();
        return first();
      }),
    );

  return {
    state: {
      loading: copies.isLoading,
      loadError: copies.error || lookAlikes.error,
    },
    groups: [...(copies.value ?? []), ...(lookAlikes.value ?? [])].sort(surestFirst),
    load,
    loadCopies,
    loadLookAlikes,
    actions: {
      handleKeepBoth: (group: DuplicateReviewGroup) => {
        const { id, documents } = group;
        return decide(group, `keep:${id}`, async () => {
          const { undoId } = await keepAll(documents);
          const kept =
            documents.length === 2
              ? 'Both documents are kept.'
              : `All ${documents.length} documents are kept.`;
          return { message: `${kept} You won’t be asked about them again.`, undoId };
        });
      },

      /** The others stay as earlier versions; whether any of them are copies is asked by itself. */
      handleMarkLatest: (group: DuplicateReviewGroup, documentId: string) => {
        const earlier = group.documents.filter(({ id }) => id !== documentId).map(({ id }) => id);
        const name = group.documents.find(({ id }) => id === documentId)?.originalName ?? 'The document';
        return decide(group, `latest:${documentId}`, async () => {
          const { undoId } = await getBridge().organization.markLatest(documentId, earlier);
          return { message: `"${name}" is marked as the latest.`, undoId };
        });
      },
    },
  };
}

const keepAll = (documents: readonly ListedDocument[]) =>
  getBridge().organization.keepAllDocuments(documents.map(({ id }) => id));
