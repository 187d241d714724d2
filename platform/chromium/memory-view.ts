import type { MemoryView, MemoryViewOptions } from '../memory-view.ts';
import type { Layer } from './browser/layer.ts';
import type { ChromiumWindow } from './window.ts';

/** Lays a page of the private origin over a window. */
export function openMemoryView(window: ChromiumWindow, options: MemoryViewOptions): MemoryView {
  let isOpen = true;
  const opening: Promise<Layer> = window.session.then((session) =>
    session.addLayer({
      entry: options.entry,
      hasOrigin: true,
      hasMenu: true,
      answer: async (request) => options.answer(request),
      onNavigate: (path) => {
        if (isOpen) options.onNavigate(path);
      },
      onGone: () => {
        if (!isOpen) return;
        isOpen = false;
        options.onGone();
      },
    }),
  );
  const loaded = opening.then((layer) => layer.loaded);
  loaded.catch(() => {});
  return {
    loaded,
    close() {
      isOpen = false;
      opening.then(
        (layer) => layer.close(),
        () => {},
      );
    },
  };
}
