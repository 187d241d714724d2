import type { VaultStatus } from '@korvano/shared/bridge/auth.ts';
import {
  EMPTY_LIBRARY,
  type LibraryOverview,
  type QueueEntry,
  type QueueStats,
} from '@korvano/shared/bridge/library.ts';
import { startTransition, useCallback, useMemo, useRef, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { forgetCitedAnswers } from '../search/answers/cited-answers.ts';
import { forgetSearchHealth } from '../settings/documents/use-search-index.ts';
import { libraryLists } from '../shared/documents/library-lists.ts';
import { thumbnailLoader } from '../shared/documents/thumbnail-loader.ts';
import { codeOf } from '../shared/user-message.ts';
import { forgetSuggestedFolders } from '../vault/presenters/use-folder-lists.ts';

/** The vault's status; `loading` until the first answer. */
export type SessionStatus = VaultStatus & { readonly loading: boolean };

/** Whether what the vault holds is known. Once it is, a failure to ask again leaves it on the screen. */
export type DocumentsState = 'loading' | 'ready' | 'failed';

/** What every screen of the open vault shares. */
export interface SharedData {
  readonly library: LibraryOverview;
  readonly processingQueue: readonly QueueEntry[];
  readonly queueStats: QueueStats;
}

const NOT_ASKED: SessionStatus = {
  loading: true,
  isSetup: false,
  isUnlocked: false,
  sessionId: null,
  lockedAt: null,
  lockReason: null,
  hasRecoveryKey: false,
  viaRecovery: false,
  recoveryCoversStoredPasswords: false,
};

const NOTHING: SharedData = {
  library: EMPTY_LIBRARY,
  processingQueue: [],
  queueStats: { pending: 0, failed: 0, paused: false, pausedBy: [] },
};

/** How each part is asked for; nothing where this build lacks its area. */
const SOURCES: { readonly [Key in keyof SharedData]: () => Promise<SharedData[Key]> | undefined } = {
  library: () => getBridge().vault.getLibraryOverview(),
  processingQueue: () => getBridge().vault.listProcessingQueue(100),
  queueStats: () => getBridge().vault.getQueueStats(),
};

/** A vault that was locked meanwhile has no answer, and that is no failure: the next unlock asks anew. */
async function unlessLocked<Answer>(request: Promise<Answer> | undefined): Promise<Answer | undefined> {
  try {
    return await request;
  } catch (failure) {
    if (codeOf(failure) === 'vault_locked') return undefined;
    throw failure;
  }
}

/** Holds the vault's status and the data that the open vault's screens share, each as last answered. */
export function useAppDataLoader() {
  const [status, setStatus] = useState(NOT_ASKED);
  /** In this page's life, whatever the status is now. */
  const [hasShownVault, setShownVault] = useState(false);
  const [data, setData] = useState(NOTHING);
  /** Why the documents could not be had when they were last asked for. */
  const [failure, setFailure] = useState<unknown>();
  /** Whether the main process repairs the vault's database, and answers nothing. */
  const [isMending, setMending] = useState(false);
  const clearings = useRef(0);

  const loadStatus = useCallback(async () => {
    const answer = await getBridge().auth.getStatus();
    if (answer.isUnlocked) setShownVault(true);
    setStatus({ ...answer, loading: false });
  }, []);

  const loaders = useMemo(() => {
    let requests = 0;
    const answered = new Map<keyof SharedData, number>();
    const load = async (key: keyof SharedData) => {
      const clearing = clearings.current;
      const request = ++requests;
      const answer = await unlessLocked<SharedData[typeof key]>(SOURCES[key]());
      // Neither an answer from before a lock nor one that a newer answer has overtaken has a place on the screen.
      if (answer === undefined || clearing !== clearings.current || request < (answered.get(key) ?? 0))
        return;
      const isFirst = !answered.has(key);
      answered.set(key, request);
      const show = () => setData((current) => ({ ...current, [key]: answer }));
      // With the first one comes the whole library, which takes time to draw.
      if (isFirst) startTransition(show);
      else show();
    };
    /** What is told of all documents, and those that are in sight. */
    const loadDocuments = async () => {
      try {
        await Promise.all([load('library'), unlessLocked(libraryLists.refresh())]);
        setFailure(undefined);
      } catch (reason) {
        setFailure(reason);
        throw reason;
      }
    };
    return {
      loadDocuments,
      loadProcessingQueue: () => load('processingQueue'),
      loadQueueStats: () => load('queueStats'),
      /** Asks for everything at once. What is answered is stored; the first failure then reaches the caller. */
      refreshAll: async () => {
        const outcomes = await Promise.allSettled(
          (Object.keys(SOURCES) as (keyof SharedData)[]).map((key) =>
            key === 'library' ? loadDocuments() : load(key),
          ),
        );
        const failed = outcomes.find((outcome) => outcome.status === 'rejected');
        if (failed) throw failed.reason;
      },
      clearUnlockedData: () => {
        clearings.current += 1;
        answered.clear();
        setData(NOTHING);
        setMending(false);
        libraryLists.forgetAll();
        thumbnailLoader.forgetAll();
        forgetCitedAnswers();
        forgetSearchHealth();
        forgetSuggestedFolders();
      },
    };
  }, []);

  const isMissing = data.library === NOTHING.library;
  const documentsState: DocumentsState = isMissing ? (failure ? 'failed' : 'loading') : 'ready';
  return {
    status,
    hasShownVault,
    data,
    documentsState,
    failure,
    isMending,
    setMending,
    loadStatus,
    ...loaders,
  };
}
