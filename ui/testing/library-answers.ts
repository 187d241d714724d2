import type { LibraryApi, LibraryDocument, LibraryPart } from '@korvano/shared/bridge/library.ts';
import { familyOf } from '@korvano/shared/organization/library-families.ts';

type LibraryAnswers = Pick<
  LibraryApi,
  'listLibraryRange' | 'listLibraryIds' | 'countLibraryFamilies' | 'getLibraryOverview'
>;

/** What the main process answers about the library when it holds the documents that are given at each question. */
export function libraryAnswers(listDocuments: () => Promise<readonly LibraryDocument[]>): LibraryAnswers {
  const documentsOf = async ({ inFolder, notInFolder, family }: LibraryPart) =>
    (await listDocuments()).filter(
      (document) =>
        (!inFolder || document.folderId === inFolder) &&
        (!notInFolder || document.folderId !== notInFolder) &&
        (!family || familyOf(document.docType, null) === family),
    );
  return {
    listLibraryRange: async (part, start, count) => {
      const documents = await documentsOf(part);
      return { documents: documents.slice(start, start + count), total: documents.length };
    },
    listLibraryIds: async (part, start = 0, count) =>
      (await documentsOf(part)).slice(start, count ? start + count : undefined).map(({ id }) => id),
    countLibraryFamilies: async (part) => {
      const families = (await documentsOf(part)).map(({ docType }) => familyOf(docType, null));
      return Object.fromEntries(
        families.map((one) => [one, families.filter((other) => other === one).length]),
      );
    },
    getLibraryOverview: async () => {
      const documents = await listDocuments();
      const withStatus = (...statuses: readonly string[]) =>
        documents.filter(({ status }) => statuses.includes(status)).length;
      const starredDocuments = documents.filter(({ starred }) => starred);
      return {
        total: documents.length,
        searchable: withStatus('ready', 'needs_review'),
        toReview: withStatus('needs_review'),
        starred: starredDocuments.length,
        recentlyOpened: documents.filter(({ lastOpenedAt }) => lastOpenedAt),
        starredDocuments,
      };
    },
  };
}
