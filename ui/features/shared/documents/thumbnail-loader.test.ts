/*
 * Checks which thumbnails `ThumbnailLoader` asks for, in what order, and what it keeps. In the
 * first two tests a request stays open until `answer` is called for its document, which makes the
 * limit and late answers visible.
 */
import { expect, test, vi } from 'vitest';
import { installBridge } from '../../../testing/install-bridge.ts';
import { ThumbnailLoader, thumbnailUrlOf } from './thumbnail-loader.ts';

/** A main process that answers when it is told to. */
function installThumbnails() {
  // Keyed by document id, so a second request for the same document replaces the earlier resolver.
  const answers = new Map<string, (dataUrl: string) => void>();
  const getDocumentThumbnail = vi.fn(
    (documentId: string) =>
      new Promise((resolve) => {
        answers.set(documentId, (dataUrl) => resolve({ ok: true, documentId, dataUrl }));
      }),
  );
  installBridge({ vault: { getDocumentThumbnail } });
  const answer = async (documentId: string) => {
    answers.get(documentId)?.(`data:image/png,${documentId}`);
    // A timer runs after the waiting promise callbacks, so the loader has dealt with the answer
    // before the test goes on.
    await new Promise((resolve) => setTimeout(resolve));
  };
  const asked = () => getDocumentThumbnail.mock.calls.map(([id]) => id);
  return { answer, asked };
}

test('a few are fetched at a time, and none that left the screen before its turn', async () => {
  const { answer, asked } = installThumbnails();
  const loader = new ThumbnailLoader();
  const leave = ['a', 'b', 'c', 'd'].map((id) => loader.want(`digest-${id}`, id));
  expect(asked()).toEqual(['a', 'b']);
  // 'c' gives up its turn while waiting, so the place freed by 'a' goes to 'd'.
  leave[2]?.();
  await answer('a');
  expect(asked()).toEqual(['a', 'b', 'd']);
  expect(thumbnailUrlOf(loader.entryOf('digest-a'))).toBe('data:image/png,a');
  // This digest is already loaded and must not lead to another request.
  loader.want('digest-a', 'a');
  await answer('b');
  await answer('d');
  expect(asked()).toEqual(['a', 'b', 'd']);
  // The same document with another file is another picture.
  loader.want('digest-new', 'a');
  expect(asked()).toEqual(['a', 'b', 'd', 'a']);
});

test('a lock leaves nothing, not even what was still on its way', async () => {
  const { answer, asked } = installThumbnails();
  const loader = new ThumbnailLoader();
  loader.want('digest-a', 'a');
  loader.want('digest-b', 'b');
  await answer('a');
  loader.forgetAll();
  // 'b' was asked for before the lock; its late answer must not be stored.
  await answer('b');
  expect(['a', 'b'].map((id) => thumbnailUrlOf(loader.entryOf(`digest-${id}`)))).toEqual([
    undefined,
    undefined,
  ]);
  loader.want('digest-a', 'a');
  expect(asked()).toEqual(['a', 'b', 'a']);
});

test('what can not be had is shown as an icon, and the others go on', async () => {
  const getDocumentThumbnail = vi.fn(async () => Promise.reject(new Error('Document not found.')));
  installBridge({ vault: { getDocumentThumbnail } });
  const loader = new ThumbnailLoader();
  for (const id of ['a', 'b', 'c']) loader.want(id, id);
  // 'c' is third in line, so it gets an entry only if the failures before it free their places.
  await expect.poll(() => loader.entryOf('c')).toEqual({ ok: false });
});
