import type { DuplicateRequest, ListedDocument } from '@korvano/shared/bridge/relationships.ts';
import { PANEL_BARS, pairsOf } from '@korvano/shared/duplicates/duplicate-edges.ts';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';
import { settleAll } from '../../shared/settle-all.ts';
import {
  type DuplicateReviewGroup,
  surestFirst,
  toDuplicateReviewGroup,
  toKeptApartGroup,
} from './duplicate-groups.ts';

/** More than anybody settles at one go; the rest comes when these are settled. */
const LISTED = 100;

interface Options {
  readonly setError: (message: string) => void;
  readonly setStatus: (message: string) => void;
}

interface Decision extends DuplicateRequest {
  readonly documentId: string;
}

/** The documents that may be held twice, and what a person decides about them. */
export function useDuplicateReviewPresenter({ setError, setStatus }: Options) {
  /** Null until they have been listed once. */
  const [groups, setGroups] = useState<readonly DuplicateReviewGroup[] | null>(null);
  const [loadError, setLoadError] = useState('');
  /** `keep:` with a group's id, `latest:` with a document's. */
  const [busyActions, setBusyActions] = useState<ReadonlySet<string>>(new Set());
  const lastLoad = useRef(0);

  const load = useCallback(async () => {
    const number = ++lastLoad.current;
    const isNewest = () => number === lastLoad.current;
    await runAction({
      action: async () => {
        const { organization } = getBridge();
        const [clusters, keptApart] = await Promise.all([
          organization.listClusters({ ...PANEL_BARS, maxClusters: LISTED, withMatchPercent: true }),
          organization.listWithheldDuplicates({ limit: LISTED }),
        ]);
        const listed = [
          ...clusters.flatMap((cluster) => toDuplicateReviewGroup(cluster) ?? []),
          ...keptApart.map(toKeptApartGroup),
        ];
        if (isNewest()) setGroups(listed.sort(surestFirst));
      },
      fallbackError: 'Could not list duplicates.',
      setError: (message) => {
        if (isNewest()) setLoadError(message);
      },
    });
  }, []);
  useEffect(() => void load(), [load]);

  /** Either all is decided, or the person is told that some of it is not. */
  const decide = (busyAction: string, decisions: readonly Decision[], done: string) =>
    runAction({
      action: async () => {
        const { failures } = await settleAll(decisions, ({ documentId, ...request }) =>
          getBridge().organization.resolveDuplicate(documentId, request),
        );
        await load();
        if (failures.length > 0) throw failures[0];
        setStatus(done);
      },
      fallbackError: 'Could not save your decision.',
      setError,
      before: () => setBusyActions((current) => new Set([...current, busyAction])),
      after: () => setBusyActions((current) => new Set([...current].filter((one) => one !== busyAction))),
    });

  return {
    state: { loading: groups === null && loadError === '', loadError, busyActions },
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
