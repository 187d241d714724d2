import { type DragEvent, type KeyboardEvent, type MouseEvent, useEffect, useRef, useState } from 'react';
import { Skeleton } from '../../../components/skeleton.tsx';
import { hasCommandKey } from '../../shared/command-key.ts';
import { useSeen } from '../../shared/use-seen.ts';
import {
  duplicatePages,
  movePages,
  type QueuePage,
  removePages,
  stepPages,
  turnPages,
} from './page-queue.ts';
import type { PageCanvas } from './use-page-canvas.ts';

interface PageGridProps extends PageCanvas {
  onOpen: (page: QueuePage) => void;
}

/** The kind of data of a page on its way: files of the computer are another matter. */
const DRAGGED = 'application/x-korvano-page';

/** The pages in their order. They are dragged, or moved with the keyboard. */
export function PageGrid({ state, vm, actions, onOpen }: PageGridProps) {
  const { queue, selected } = state;
  const gridRef = useRef<HTMLUListElement>(null);
  const [current, setCurrent] = useState(0);
  const [place, setPlace] = useState<number | null>(null);
  /** The place that is marked, or is about to be: a quick hand drops before the mark is drawn. */
  const aimedAt = useRef<number | null>(null);
  const focused = Math.min(current, queue.length - 1);

  const focus = (index: number) => {
    const next = Math.max(0, Math.min(queue.length - 1, index));
    setCurrent(next);
    const option = gridRef.current?.children[next];
    if (option instanceof HTMLElement) option.focus();
    return queue[next];
  };
  /** The selection, or the page itself when it stands outside of it. */
  const meant = (page: QueuePage) => (selected.has(page.id) ? selected : new Set([page.id]));
  const choose = (index: number, event: MouseEvent | KeyboardEvent) => {
    const page = queue[index];
    if (!page) return;
    if (event.shiftKey) {
      const [from, to] = [Math.min(focused, index), Math.max(focused, index)];
      actions.select(new Set([...selected, ...queue.slice(from, to + 1).map(({ id }) => id)]));
    } else if (event.ctrlKey || event.metaKey || selected.has(page.id)) {
      const next = new Set(selected);
      if (!next.delete(page.id)) next.add(page.id);
      actions.select(next);
    } else actions.select(new Set([page.id]));
    setCurrent(index);
  };

  const onKeyDown = (event: KeyboardEvent, index: number) => {
    const page = queue[index];
    if (!page) return;
    const step = stepFor(event.key, gridRef.current);
    const ids = meant(page);
    if (step !== 0 && event.altKey) {
      actions.change((pages) => stepPages(pages, ids, step < 0 ? -1 : 1));
      requestAnimationFrame(() => focus(index + Math.sign(step)));
    } else if (step !== 0) {
      const next = focus(index + step);
      if (event.shiftKey && next) actions.select(new Set([...selected, page.id, next.id]));
    } else if (event.key === ' ') choose(index, event);
    else if (event.key === 'Enter') onOpen(page);
    else if (event.key === 'Delete' || event.key === 'Backspace') {
      actions.change((pages) => removePages(pages, ids));
      requestAnimationFrame(() => focus(index));
    } else if (event.key.toLowerCase() === 'r' && !event.ctrlKey && !event.metaKey)
      actions.change((pages) => turnPages(pages, ids, event.shiftKey ? 270 : 90));
    else if (event.key.toLowerCase() === 'd' && !event.ctrlKey && !event.metaKey)
      actions.change((pages) => duplicatePages(pages, ids));
    else if (event.key === 'a' && hasCommandKey(event)) actions.select(new Set(queue.map(({ id }) => id)));
    else if (event.key === 'Escape') actions.select(new Set());
    else return;
    event.preventDefault();
  };

  const aimAt = (index: number | null) => {
    aimedAt.current = index;
    setPlace(index);
  };
  const onDragOver = (event: DragEvent, index: number) => {
    if (!event.dataTransfer.types.includes(DRAGGED)) return;
    event.preventDefault();
    event.dataTransfer.dropEffect = 'move';
    const { left, width } = event.currentTarget.getBoundingClientRect();
    aimAt(event.clientX < left + width / 2 ? index : index + 1);
  };
  const onDrop = (event: DragEvent) => {
    const id = event.dataTransfer.getData(DRAGGED);
    const target = aimedAt.current;
    if (!id || target === null) return;
    event.preventDefault();
    const ids = selected.has(id) ? selected : new Set([id]);
    actions.change((pages) => movePages(pages, ids, target));
    aimAt(null);
  };

  return (
    <ul
      ref={gridRef}
      className="pageGrid"
      role="listbox"
      aria-multiselectable="true"
      aria-label="Pages of the new document"
      onDrop={onDrop}
    >
      {queue.map((page, index) => (
        <li
          key={page.id}
          role="option"
          aria-selected={selected.has(page.id)}
          aria-label={nameOf(page, index, state.files)}
          tabIndex={index === focused ? 0 : -1}
          draggable
          data-before={place === index || undefined}
          data-after={(place === queue.length && index === queue.length - 1) || undefined}
          onFocus={() => setCurrent(index)}
          onClick={(event) => choose(index, event)}
          onDoubleClick={() => onOpen(page)}
          onKeyDown={(event) => onKeyDown(event, index)}
          onDragStart={(event) => {
            event.dataTransfer.setData(DRAGGED, page.id);
            event.dataTransfer.effectAllowed = 'move';
          }}
          onDragEnd={() => aimAt(null)}
          onDragOver={(event) => onDragOver(event, index)}
        >
          <PagePicture
            page={page}
            src={vm.pictures.get(page.fileKey ?? '')?.images.get(page.sourceIndex)}
            onSeen={actions.showPicture}
          />
          <span>{index + 1}</span>
        </li>
      ))}
      {vm.opening.map(({ key, name }) => (
        <li key={key} role="presentation" className="pageComing">
          <span className="pagePicture">
            <Skeleton shape="block" />
          </span>
          <span>Opening {name}…</span>
        </li>
      ))}
    </ul>
  );
}

interface PagePictureProps {
  page: QueuePage;
  src: string | undefined;
  onSeen: (fileKey: string, pageNumber: number) => void;
}

function PagePicture({ page, src, onSeen }: PagePictureProps) {
  const place = useRef<HTMLSpanElement>(null);
  const isWanted = useSeen(place) && src === undefined;
  const { fileKey, sourceIndex } = page;
  useEffect(() => {
    if (isWanted && fileKey !== null) onSeen(fileKey, sourceIndex);
  }, [isWanted, fileKey, sourceIndex, onSeen]);
  return (
    <span ref={place} className="pagePicture" data-blank={page.fileKey === null || undefined}>
      {page.fileKey === null ? (
        'Blank'
      ) : src ? (
        <img
          src={src}
          alt=""
          data-on-side={page.rotate % 180 !== 0 || undefined}
          style={{ rotate: `${page.rotate}deg` }}
        />
      ) : (
        <Skeleton shape="block" />
      )}
    </span>
  );
}

function nameOf(
  { fileKey, sourceIndex, rotate }: QueuePage,
  index: number,
  files: PageCanvas['state']['files'],
) {
  if (fileKey === null) return `Page ${index + 1}: blank`;
  const file = files.find(({ key }) => key === fileKey);
  const turn = rotate === 0 ? '' : `, turned by ${rotate} degrees`;
  return `Page ${index + 1}: page ${sourceIndex} of ${file?.name ?? 'a file'}${turn}`;
}

/** How many pages an arrow key leads on. */
function stepFor(key: string, grid: HTMLElement | null): number {
  if (key === 'ArrowRight') return 1;
  if (key === 'ArrowLeft') return -1;
  if (key !== 'ArrowDown' && key !== 'ArrowUp') return 0;
  const tops = [...(grid?.children ?? [])].map((child) => (child as HTMLElement).offsetTop);
  const columns = tops.filter((top) => top === tops[0]).length;
  return key === 'ArrowDown' ? columns : -columns;
}
