import type { ToolInput } from '@korvano/shared/bridge/document-ops.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';

export interface ShownPage {
  readonly from: 'result' | 'input';
  readonly input: ToolInput;
  readonly password?: string;
  readonly pageNumber: number;
  readonly pageCount: number;
  /** Small, until the large one has come. */
  readonly dataUrl?: string | undefined;
  /** A turn that the person has given it, clockwise. */
  readonly rotate?: number;
}

interface PageDialogProps {
  page: ShownPage | null;
  onShow: (pageNumber: number) => void;
  onClose: () => void;
}

/** One page, large enough to be read. The arrow keys lead to the others. */
export function PageDialog({ page, onShow, onClose }: PageDialogProps) {
  const large = useLargePage(page);
  useEffect(() => {
    if (!page) return;
    const turn = (event: KeyboardEvent) => {
      const step = { ArrowRight: 1, ArrowLeft: -1 }[event.key];
      const next = page.pageNumber + (step ?? 0);
      if (step && next >= 1 && next <= page.pageCount) onShow(next);
    };
    window.addEventListener('keydown', turn);
    return () => window.removeEventListener('keydown', turn);
  }, [page, onShow]);
  if (!page) return null;
  const { pageNumber, pageCount, rotate = 0 } = page;
  const place = `Page ${pageNumber} of ${pageCount}`;
  return (
    <Dialog
      open
      size="xl"
      title={page.from === 'result' ? `Result — ${place.toLowerCase()}` : place}
      closeLabel="Close page"
      closeOnBackdrop
      onClose={onClose}
      footer={
        <>
          <Button variant="secondary" disabled={pageNumber <= 1} onClick={() => onShow(pageNumber - 1)}>
            Previous
          </Button>
          <Button
            variant="secondary"
            disabled={pageNumber >= pageCount}
            onClick={() => onShow(pageNumber + 1)}
          >
            Next
          </Button>
          <Button onClick={onClose}>Done</Button>
        </>
      }
    >
      <div className="toolLargePage">
        <img
          src={large ?? page.dataUrl}
          alt={`Page ${pageNumber}`}
          data-sharp={large ? true : undefined}
          style={rotate ? { rotate: `${rotate}deg` } : undefined}
        />
      </div>
    </Dialog>
  );
}

/** The large picture of the page; of its neighbours too, once it is there. */
function useLargePage(page: ShownPage | null): string | undefined {
  const [images, setImages] = useState<ReadonlyMap<string, string>>(new Map());
  const source = JSON.stringify(page ? [page.input, page.password ?? ''] : null);
  const { pageNumber = 0, pageCount = 0 } = page ?? {};
  useEffect(() => {
    const [input, password] = (JSON.parse(source) ?? []) as [ToolInput?, string?];
    if (!input) return;
    let isWanted = true;
    const load = async () => {
      for (const number of [pageNumber, pageNumber + 1, pageNumber - 1]) {
        if (number < 1 || number > pageCount || !isWanted) continue;
        const { pages } = await getBridge().documentOps.previewPages({
          input,
          password: password ?? '',
          pageNumber: number,
        });
        const dataUrl = pages[0]?.dataUrl;
        if (dataUrl) setImages((known) => new Map(known).set(`${source} ${number}`, dataUrl));
      }
    };
    // The small picture stays.
    load().catch(() => {});
    return () => {
      isWanted = false;
    };
  }, [source, pageNumber, pageCount]);
  return images.get(`${source} ${pageNumber}`);
}
