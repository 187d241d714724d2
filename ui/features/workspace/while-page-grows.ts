/** As long as a page may take to grow to its height. */
const PATIENCE_MS = 1_000;

/**
 * Scrolls the page in every frame until it is where it should be: what is still being fetched may make it high enough. Ends
 * when the person scrolls, and by the returned function.
 */
export function whilePageGrows(scroller: Element, scroll: () => boolean): () => void {
  const start = performance.now();
  let frame = requestAnimationFrame(function again() {
    const isThere = scroll();
    const isGrowing =
      performance.now() - start < PATIENCE_MS || scroller.querySelector('[aria-busy="true"]') !== null;
    if (!isThere && isGrowing) frame = requestAnimationFrame(again);
  });
  const giveUp = () => {
    cancelAnimationFrame(frame);
    scroller.removeEventListener('wheel', giveUp);
  };
  scroller.addEventListener('wheel', giveUp, { passive: true });
  return giveUp;
}
