import { DocumentPicture } from '../../shared/documents/document-preview.tsx';
import { useThumbnail } from '../../shared/documents/thumbnail-loader.ts';
import type { DocumentDetailPresenter } from '../presenters/use-document-detail-page.ts';

/** The document as it looks; a press opens it. */
export function DocumentFirstPage({ state, vm, actions }: DocumentDetailPresenter) {
  const { detail, canPreview } = vm;
  const thumbnail = useThumbnail(detail);
  if (!canPreview) return null;
  return (
    <button
      type="button"
      className="documentFirstPage"
      aria-label={`Preview ${detail.originalName}`}
      data-blurred={state.isBlurred || undefined}
      disabled={state.previewingDocId !== ''}
      onClick={() => void actions.handleOpenPreview()}
    >
      <DocumentPicture document={detail} thumbnail={thumbnail} />
    </button>
  );
}
