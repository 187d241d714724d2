import './document-preview.css';
import { Badge } from '../../../components/badge.tsx';
import { Icon } from '../../../components/icon.tsx';
import { Skeleton } from '../../../components/skeleton.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { describeReadability, documentTypeIcon } from './document-status.ts';
import type { DocumentSummary } from './document-summary.ts';
import { documentFormatLabel, documentNameOf } from './document-words.ts';
import { isThumbnailLoading, type ThumbnailEntry, thumbnailUrlOf } from './thumbnail-loader.ts';

export interface DocumentPictureProps {
  document: DocumentSummary;
  thumbnail?: ThumbnailEntry | null | undefined;
}

/** A document's picture while there is one, else the icon of its type. */
export function DocumentPicture({ document, thumbnail }: DocumentPictureProps) {
  const imageUrl = thumbnailUrlOf(thumbnail);
  if (imageUrl) return <img src={imageUrl} alt={`Preview of ${documentNameOf(document)}`} decoding="async" />;
  if (isThumbnailLoading(thumbnail)) return <Skeleton shape="block" />;
  return <Icon name={documentTypeIcon(document)} />;
}

export interface DocumentPreviewProps {
  doc: DocumentSummary;
  thumbnail?: ThumbnailEntry | null | undefined;
  /** `grid` fills the box that it stands in and tells format and readability; `mini` stands in a row. */
  variant?: 'grid' | 'mini';
}

/** A document as a small picture. */
export function DocumentPreview({ doc, thumbnail, variant = 'grid' }: DocumentPreviewProps) {
  const readability = describeReadability(doc);
  const format = documentFormatLabel(doc);
  return (
    <span
      className="documentPreview"
      data-variant={variant}
      data-has-image={thumbnailUrlOf(thumbnail) ? true : undefined}
    >
      <DocumentPicture document={doc} thumbnail={thumbnail} />
      {variant === 'mini' ? null : (
        <span className="documentPreviewBadges">
          {readability.tone === 'ok' ? null : (
            <StatusBadge tone={readability.tone} icon={readability.icon} size="xs">
              {readability.label}
            </StatusBadge>
          )}
          {format ? <Badge>{format}</Badge> : null}
        </span>
      )}
    </span>
  );
}
