import './paper-beside-review.css';
import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { Button } from '../../../components/button.tsx';
import { Skeleton } from '../../../components/skeleton.tsx';
import { useSeen } from '../../shared/use-seen.ts';

export interface PaperBesideReviewProps {
  detail: DocumentDetail;
  isBlurred: boolean;
  onOpen: (page: number) => void;
  /** What is shown of a document that has neither pages to be drawn nor a plain text. */
  fallback: ReactNode;
}

/**
 * The document itself, large enough to be compared with what was read of it. Where it stands above, it can be folded away.
 * Another file needs another one: its key is the file's digest.
 */
export function PaperBesideReview({ detail, isBlurred, onOpen, fallback }: PaperBesideReviewProps) {
  const { pageCount, text, images, load } = usePageImages(detail.id);
  const [isFolded, setFolded] = useState(false);
  if (pageCount === 0 && !text) return fallback;
  return (
    <section className="paperBeside" aria-label="The document" data-folded={isFolded || undefined}>
      <div className="paperBesideFold">
        <Button
          variant="ghost"
          size="sm"
          inLine
          trailingIcon={isFolded ? 'expand_more' : 'expand_less'}
          onClick={() => setFolded(!isFolded)}
        >
          {isFolded ? 'Show Document' : 'Hide Document'}
        </Button>
      </div>
      <div className="paperBesidePages" data-blurred={isBlurred || undefined}>
        {text ? <pre>{text}</pre> : null}
        {Array.from({ length: pageCount ?? 1 }, (_, index) => index + 1).map((number) => (
          <PaperPage key={number} number={number} image={images.get(number)} load={load} onOpen={onOpen} />
        ))}
      </div>
    </section>
  );
}

interface PaperPageProps {
  number: number;
  image: string | undefined;
  load: (page: number) => void;
  onOpen: (page: number) => void;
}

function PaperPage({ number, image, load, onOpen }: PaperPageProps) {
  const place = useRef<HTMLButtonElement>(null);
  const isWanted = useSeen(place) && image === undefined;
  useEffect(() => {
    if (isWanted) load(number);
  }, [isWanted, load, number]);
  return (
    <button ref={place} type="button" aria-label={`Preview page ${number}`} onClick={() => onOpen(number)}>
      {image ? <img src={image} alt="" /> : <Skeleton shape="block" />}
    </button>
  );
}

/**
 * Large pictures of the pages that are asked for. How many there are is known with the first, and 0 when none can be drawn;
 * then there may be a text.
 */
function usePageImages(documentId: string) {
  const [pageCount, setPageCount] = useState<number | null>(null);
  const [text, setText] = useState<string>();
  const [images, setImages] = useState<ReadonlyMap<number, string>>(new Map());
  const load = useCallback(
    (pageNumber: number) => {
      getBridge()
        .documentOps.previewPages({ input: { documentId }, pageNumber })
        .then(
          (answer) => {
            const [page] = answer.pages;
            setPageCount(answer.pageCount);
            setText(answer.text);
            if (page) setImages((known) => new Map(known).set(pageNumber, page.dataUrl));
          },
          () => setPageCount((known) => known ?? 0),
        );
    },
    [documentId],
  );
  useEffect(
    () => () =>
      void getBridge()
        .documentOps.reset()
        .catch(() => {}),
    [],
  );
  return { pageCount, text, images, load };
}
