import { useEffect, useState } from 'react';
import { useLatest } from '../../shared/use-latest.ts';

const carriesFiles = (event: DragEvent) => event.dataTransfer?.types.includes('Files') ?? false;

/** Takes files that are dropped anywhere on the window; answers whether some are held over it now. */
export function useFileDrop(onDrop: (event: DragEvent) => unknown): boolean {
  const [isOver, setOver] = useState(false);
  const latest = useLatest(onDrop);
  useEffect(() => {
    const over = (event: DragEvent) => {
      if (!carriesFiles(event)) return;
      // Without this the browser refuses the drop.
      event.preventDefault();
      if (event.dataTransfer) event.dataTransfer.dropEffect = 'copy';
      setOver(true);
    };
    const leave = (event: DragEvent) => {
      if (event.relatedTarget === null) setOver(false);
    };
    const drop = (event: DragEvent) => {
      setOver(false);
      if (carriesFiles(event)) void latest.current(event);
    };
    // The shell holds the first drop back until it knows the files' paths.
    const end = () => setOver(false);
    window.addEventListener('dragover', over);
    window.addEventListener('dragleave', leave);
    window.addEventListener('drop', drop);
    window.addEventListener('drop', end, true);
    // While something is held the pointer tells nothing: if it moves, the drag was given up, which not every desktop says.
    window.addEventListener('pointermove', end);
    return () => {
      window.removeEventListener('dragover', over);
      window.removeEventListener('dragleave', leave);
      window.removeEventListener('drop', drop);
      window.removeEventListener('drop', end, true);
      window.removeEventListener('pointermove', end);
    };
  }, [latest]);
  return isOver;
}
