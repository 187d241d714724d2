/*
 * Lays out the facts of one chosen document as a side panel. A list of label and value pairs is
 * worked out first, and the drawing then leaves out the pairs whose value is empty, so a sparse
 * document gives a shorter panel instead of blank rows. The answer found for the search goes to
 * the reason above the facts, while closing the panel and opening the document are handed to the
 * presenter's actions. Nothing is held in state here.
 */
import type { UnifiedResultDocument } from '@korvano/shared/search/unified-search.ts';
import { Button } from '../../../components/button.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import {
  documentFormatLabel,
  documentKindLabel,
  documentNameOf,
} from '../../shared/documents/document-words.ts';
import { formatDate, formatFileSize } from '../../shared/formats.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';
import type { FoundDocuments } from '../presenters/use-search-run.ts';
import { placeOf, ResultReason } from './search-result.tsx';

/**
 * The caller passes the whole presenter along with the document. `found` can't be null here, since
 * its answer is read without a check.
 */
export interface ResultDetailsProps extends SearchPresenter {
  document: UnifiedResultDocument;
  found: FoundDocuments;
}

/** What is known of the one selected result, beside the others. */
export function ResultDetails({ document, found, vm, actions }: ResultDetailsProps) {
  // The days are compared as stored text, before formatting. If expiry and payment fall on the
  // same day, `ownDay` gives an empty text for the expiry and only the "Due date" row remains.
  const { paymentDueDate } = document;
  // Lists know two days, in one of which the day to pay stands.
  const ownDay = (day: string | null) => (day === paymentDueDate ? '' : formatDate(day));
  // Order here is order on screen, and the labels serve as React keys, so each has to be unique.
  // Empty parts of the file entry are filtered out before joining: a format of PDF without a size
  // text gives "PDF", with no trailing comma.
  const facts = [
    ['Type', documentKindLabel(document)],
    ['Issuer', document.providerName],
    ['Owner', document.ownerName],
    ['Issued', formatDate(document.issueDate)],
    ['Due date', formatDate(paymentDueDate)],
    ['Expires', ownDay(document.expiryDate)],
    ['Renewal', ownDay(document.renewalDate)],
    ['Location', placeOf(document, { vm })],
    ['Added', formatDate(document.importedAt)],
    ['File', [documentFormatLabel(document), formatFileSize(document.sizeBytes)].filter(Boolean).join(', ')],
  ] as const;
  return (
    <SurfaceSection
      as="aside"
      className="searchDetails"
      title={documentNameOf(document)}
      headingLevel={3}
      padded
      actions={<IconButton icon="close" size="sm" label="Close details" onClick={actions.toggleDetails} />}
    >
      <ResultReason document={document} answer={found.answer} />
      <dl>
        {facts.map(([label, value]) =>
          value ? (
            <div key={label}>
              <dt>{label}</dt>
              <dd>{value}</dd>
            </div>
          ) : null,
        )}
      </dl>
      <Button variant="secondary" size="sm" onClick={() => actions.openDocument(document.id)}>
        Open Document
      </Button>
    </SurfaceSection>
  );
}
