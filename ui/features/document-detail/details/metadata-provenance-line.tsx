/*
 * Shows in bold the label of the source that read the details, followed by a note while the
 * document still waits for extraction on this desktop.
 */
import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';

export interface MetadataProvenanceLineProps {
  detail: Pick<DocumentDetail, 'extractionSourceLabel' | 'awaitingDesktopExtraction'>;
}

/** Who read the details. */
export function MetadataProvenanceLine({ detail }: MetadataProvenanceLineProps) {
  // Without a label the note is left out as well.
  if (!detail.extractionSourceLabel) return null;
  return (
    <>
      <strong>{detail.extractionSourceLabel}</strong>
      {detail.awaitingDesktopExtraction ? ' — this desktop will read it.' : null}
    </>
  );
}
