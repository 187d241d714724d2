import './alert-picture.css';
import { useRef } from 'react';
import { DocumentPreview } from '../shared/documents/document-preview.tsx';
import type { DocumentSummary } from '../shared/documents/document-summary.ts';
import { useThumbnail } from '../shared/documents/thumbnail-loader.ts';
import { useSeen } from '../shared/use-seen.ts';

interface AlertPictureProps {
  readonly doc: DocumentSummary;
  /** The person wants no picture of it on the screen: its icon stands there. */
  readonly isHidden: boolean;
}

/** The first page of what an alert is about, fetched once its row comes into sight. */
export function AlertPicture({ doc, isHidden }: AlertPictureProps) {
  const place = useRef<HTMLSpanElement>(null);
  const wasSeen = useSeen(place);
  const thumbnail = useThumbnail(wasSeen && !isHidden ? doc : { id: doc.id });
  return (
    <span ref={place} className="alertPicture">
      <DocumentPreview doc={doc} thumbnail={thumbnail} variant="mini" />
    </span>
  );
}
