import type {
  ClassificationProgress,
  CollectionDocumentView,
  CollectionView,
} from '@korvano/shared/bridge/collections.ts';
import { utf8Length } from '@korvano/shared/text/utf8-length.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { groupCollections } from '../../shared/collections/collection-groups.ts';
import { useConfirm } from '../../shared/confirm-provider.tsx';
import { countOf, formatCount } from '../../shared/formats.ts';
import type { RunOrganizing } from './use-busy-actions.ts';
import { useLoaded } from './use-loaded.ts';

/** As many documents of the chosen collections as are shown. */
export const PAGE_SIZE = 200;

/** Every device keeps as many bytes of a collection's name, and the service cuts the rest. */
const LONGEST_NAME = 255;

function assertNameFits(name: string): void {
  if (utf8Length(name) > LONGEST_NAME)
    throw new Error(
      `Collection name can be at most ${LONGEST_NAME} characters. Accents and other alphabets count more than once.`,
    );
}

interface ChosenDocuments {
  /** The collections that they were asked for. */
  readonly chosen: string;
  readonly documents: readonly CollectionDocumentView[];
  /** There are more. */
  readonly isTruncated: boolean;
}

/** Each document once, in the order of the collections. */
async function listChosenDocuments(collectionIds: readonly string[]): Promise<ChosenDocuments> {
  const { organization } = getBridge();
  const lists = await Promise.all(
    collectionIds.map((id) => organization.getCollectionDocuments(id, { limit: PAGE_SIZE + 1 })),
  );
  const documents = [
    ...new Map(
      lists
        .flat()
        .toReversed()
        .map((one) => [one.id, one]),
    ).values(),
  ].toReversed();
  return {
    chosen: collectionIds.join(),
    documents: documents.slice(0, PAGE_SIZE),
    isTruncated: documents.length > PAGE_SIZE,
  };
}

/** The collections, the documents of those that are chosen, and what a person does with their own. */
export function useCollections(run: RunOrganizing, selectedCollectionIds: readonly string[]) {
  const collections = useLoaded(
    () => getBridge().organization.listCollections(),
    'Could not load collections.',
  );
  const chosen = selectedCollectionIds.join();
  const found = useLoaded(
    () => listChosenDocuments(selectedCollectionIds),
    'Could not load collection documents.',
  );
  const { load: loadDocuments } = found;
  useEffect(() => {
    if (chosen) void loadDocuments();
  }, [chosen, loadDocuments]);
  const shown = found.value?.chosen === chosen ? found.value : null;

  const confirm = useConfirm();
  const [progress, setProgress] = useState<ClassificationProgress | null>(null);
  useEffect(() => getBridge().organization.onClassifyProgress(setProgress), []);
  const all = collections.value ?? [];

  /** Gives the name of a collection as it stands in a message. */
  const change = (key: string, fallbackError: string, action: () => Promise<string>) =>
    run(key, fallbackError, async () => {
      const done = await action();
      await collections.load();
      return done;
    });

  return {
    load: collections.load,
    loadDocuments,
    state: {
      collectionsLoading: collections.isLoading,
      collectionsError: collections.error,
      documentsError: shown ? '' : found.error,
      classifyProgress: progress?.phase === 'complete' ? null : progress,
    },
    vm: {
      collections: all,
      groupedCollections: groupCollections(all),
      selectedCollections: all.filter(({ id }) => selectedCollectionIds.includes(id)),
      collectionDocuments: shown?.documents ?? null,
      isTruncated: shown?.isTruncated ?? false,
      /** Nothing lies where a person would look for it. */
      isFiled: all.some(({ kind, documentCount }) => kind !== 'action' && documentCount > 0),
    },
    actions: {
      handleCreateCollection: (name: string) =>
        change('collection:create', 'Could not create the collection.', async () => {
          assertNameFits(name);
          const created = await getBridge().organization.createCollection({ name });
          return `"${created.name}" is ready. Add documents to it from their menus.`;
        }),

      handleRenameCollection: ({ id }: CollectionView, name: string) =>
        change(`collection:${id}`, 'Could not rename the collection.', async () => {
          assertNameFits(name);
          const renamed = await getBridge().organization.updateCollection(id, { name });
          return `The collection is called "${renamed.name}" now.`;
        }),

      handleDeleteCollection: async ({ id, name }: CollectionView) => {
        const isAgreed = await confirm({
          title: `Delete “${name}”?`,
          body: 'The collection is removed for good and cannot be brought back. The documents filed in it stay in your vault.',
          confirmLabel: 'Delete Collection',
          isDanger: true,
        });
        if (!isAgreed) return false;
        return change(`collection:${id}`, 'Could not delete the collection.', async () => {
          await getBridge().organization.deleteCollection(id);
          return `"${name}" is deleted. Its documents are still in your vault.`;
        });
      },

      handleOrganize: () =>
        change('organize', 'Could not organize your vault.', async () => {
          try {
            const run = await getBridge().organization.classifyAll({ all: true });
            const { classified, failed, runLimited, totalAvailable } = run;
            const filed = countOf(classified, 'document');
            if (failed > 0) return `${filed} filed; ${failed} could not be. They are tried again tomorrow.`;
            return runLimited
              ? `${formatCount(classified)} of ${countOf(totalAvailable, 'document')} looked through and filed: those that end soon and the newest. The others stay where they are.`
              : `${filed} looked through and filed.`;
          } finally {
            setProgress(null);
          }
        }),
    },
  };
}
