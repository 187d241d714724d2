import { membersOf } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { comparableAnyScript, textOf } from '@korvano/shared/text/text-forms.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { ComposedAnswer } from '../passages/compose-answer.ts';

type Pages = Pick<DocumentStoreService, 'listDocumentReaderOutputs'>;

/** As much of a quote as tells its page. */
const TELLING_LENGTH = 60;

/** Names the page on which each quote stands, where the reader kept the pages apart. */
export function withPages(store: Pages, answer: ComposedAnswer): ComposedAnswer {
  return {
    ...answer,
    citations: answer.citations.map((citation) => ({
      ...citation,
      pageLabel: pageOf(store, citation.documentId, citation.quote) ?? citation.pageLabel,
    })),
  };
}

function pageOf(store: Pages, documentId: string, quote: string): string | undefined {
  const wanted = comparableAnyScript(quote).slice(0, TELLING_LENGTH);
  for (const { pages = [] } of store.listDocumentReaderOutputs(documentId, { includePages: true }))
    for (const [index, page] of pages.entries()) {
      const { pageNumber, text } = membersOf(page);
      if (comparableAnyScript(textOf(text)).includes(wanted))
        return `Page ${numberOf(pageNumber) ?? index + 1}`;
    }
  return undefined;
}
