import { Skeleton } from '../../../components/skeleton.tsx';
import { type LivePreview, NO_PREVIEW } from '../presenters/use-live-preview.ts';

/** The first page of the result, before there is one. */
export function LivePreviewPane({ preview }: { preview: LivePreview }) {
  const { status, dataUrl, message, opening } = preview;
  return (
    <figure className="toolPreview" aria-busy={status === 'loading'}>
      <div className="toolPreviewPage" data-updating={status === 'loading' || undefined}>
        {dataUrl ? (
          <img src={dataUrl} alt="Preview of the first page with these options" />
        ) : status === 'loading' || opening ? (
          <Skeleton shape="block" />
        ) : (
          <p>{message || 'Your document could not be shown here.'}</p>
        )}
      </div>
      <figcaption role="status">{captionOf(preview)}</figcaption>
    </figure>
  );
}

function captionOf({ status, dataUrl, message, pageCount, opening }: LivePreview): string {
  const hasPicture = dataUrl !== null;
  switch (status) {
    case 'failed':
      if (!hasPicture) return 'No preview for this file';
      // What the tool refuses now it refuses later, too.
      return message === NO_PREVIEW
        ? 'Showing your document. The preview could not be updated, but your options still apply.'
        : message;
    case 'ready':
      return `Preview of page 1 of ${pageCount}. Nothing is saved yet.`;
    case 'loading':
      return hasPicture ? 'Updating the preview…' : 'Opening your document…';
    case 'idle':
      if (hasPicture) return 'Showing your document. Fill in the options to preview them.';
      return opening ? 'Opening your document…' : 'Fill in the options to continue.';
  }
}
