/*
 * Shows the passage that an answer quoted, with a way to open the document and a way back to the
 * search. It keeps no state: the caller owns both actions and tells through `pendingAction`
 * whether the document is being opened.
 */
import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { type CitationFocus, describePlace } from '../../search/answers/cited-answers.ts';

export interface CitationFocusSectionProps {
  /**
   * Null when the person did not come from an answer; the section then draws nothing.
   */
  citationFocus: CitationFocus | null;
  /** `preview` and `export-open` are ways to open the document. */
  pendingAction: string;
  documentActionLabel: string;
  onOpenDocument: () => void;
  onReturnToSearch: () => void;
}

/** What an answer quoted of this document, for a person who came here from the answer. */
export function CitationFocusSection({
  citationFocus,
  pendingAction,
  documentActionLabel,
  onOpenDocument,
  onReturnToSearch,
}: CitationFocusSectionProps) {
  // From here on there is a citation, though its place or its quote may still be empty; each has a
  // text of its own to stand in for it.
  if (!citationFocus) return null;
  // Either way of opening blocks the button and changes its words. Any other pending action leaves
  // it usable.
  const isOpening = pendingAction === 'preview' || pendingAction === 'export-open';
  return (
    <SurfaceSection
      id="document.citation-focus"
      title="Evidence From Your Vault Answer"
      headingLevel={2}
      description="Opened from a cited search answer."
      leading={<Icon name="format_quote" />}
      count={describePlace(citationFocus) || 'Document evidence'}
      padded
    >
      <blockquote className="citationQuote">
        {citationFocus.quote || 'Open the original document to review the cited evidence.'}
      </blockquote>
      <div className="citationActions">
        <Button size="sm" disabled={isOpening} onClick={onOpenDocument}>
          {isOpening ? 'Opening...' : documentActionLabel}
        </Button>
        <Button variant="secondary" size="sm" onClick={onReturnToSearch}>
          Back to Search
        </Button>
      </div>
    </SurfaceSection>
  );
}
