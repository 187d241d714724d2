import type { MemoryViewOptions } from '@korvano/platform/memory-view.ts';
import type { ApplicationWindow } from '@korvano/platform/window.ts';
import { beforeEach, expect, test } from 'vitest';
import { MemoryPreviewOpener } from './memory-preview-window.ts';

interface OpenView extends MemoryViewOptions {
  isOpen: boolean;
}

let views: OpenView[];
let loading: Promise<void>;
let previews: MemoryPreviewOpener;

beforeEach(() => {
  views = [];
  loading = Promise.resolve();
  previews = new MemoryPreviewOpener({
    parentWindow: () => ({ isDestroyed: () => false }) as ApplicationWindow,
    openMemoryView(_window, options) {
      const view = { ...options, isOpen: true };
      views.push(view);
      return {
        loaded: loading,
        close: () => {
          view.isOpen = false;
        },
      };
    },
  });
});

const open = (extension: string) =>
  previews.open({ name: 'Meldebestätigung.pdf', extension, bytes: Uint8Array.of(1, 2, 3) });
const ask = async (view: OpenView | undefined, path: string, method = 'GET') => {
  const { status, headers, body } = (await view?.answer({ method, path })) ?? {};
  return { status, type: headers?.['Content-Type'], body };
};

test('a page gets its document, and only what the viewer needs beside it', async () => {
  await open('.pdf');
  const [pdf] = views;
  expect(pdf?.entry).toBe('/viewer?type=pdf');
  expect(await ask(pdf, '/content')).toEqual({
    status: 200,
    type: 'application/pdf',
    body: Uint8Array.of(1, 2, 3),
  });
  const { body: name } = await ask(pdf, '/name');
  expect(new TextDecoder().decode(name)).toBe('Meldebestätigung.pdf');
  for (const path of ['/viewer?type=pdf', '/viewer.css', '/viewer.js', '/source-sans-3.woff2'])
    expect(await ask(pdf, path)).toMatchObject({ status: 200 });
  for (const path of ['/pdf/pdf.mjs', '/pdf/pdf.worker.mjs', '/pdf/wasm/openjpeg.wasm'])
    expect(await ask(pdf, path)).toMatchObject({ status: 200 });
  for (const path of ['/', '/pdf/wasm/../package.json', '/pdf/wasm/..', '/constructor', '/pdf/'])
    expect(await ask(pdf, path)).toMatchObject({ status: 404 });
  expect(await ask(pdf, '/content', 'POST')).toMatchObject({ status: 404 });

  await open('.png');
  expect(await ask(views[1], '/pdf/pdf.mjs')).toMatchObject({ status: 404 });
});

test('one document is open at a time, and whatever closes it overwrites its copy', async () => {
  const ways = [
    () => open('.jpg'),
    async () => previews.closeAll(),
    async () => views.at(-1)?.onNavigate('/close'),
    async () => views.at(-1)?.onGone(),
  ];
  for (const close of ways) {
    await open('.pdf');
    const view = views.at(-1);
    const { body } = await ask(view, '/content');
    await close();
    expect([...(body ?? [])]).toEqual([0, 0, 0]);
    expect(view?.isOpen).toBe(false);
    expect(await ask(view, '/content')).toMatchObject({ status: 404 });
  }
});

test('what cannot be shown leaves the open document, and a page that does not load leaves nothing', async () => {
  await open('.pdf');
  await expect(open('.docx')).rejects.toThrow('This format needs an explicit export');
  await expect(
    previews.open({ name: 'Empty.pdf', extension: '.pdf', bytes: new Uint8Array() }),
  ).rejects.toThrow('unavailable');
  expect(views.map(({ isOpen }) => isOpen)).toEqual([true]);

  loading = Promise.reject(new Error('The page is gone.'));
  await expect(open('.png')).rejects.toThrow('The page is gone.');
  expect(views.map(({ isOpen }) => isOpen)).toEqual([false, false]);
});

test('a second click on the way opens the document once, without an error', async () => {
  loading = Promise.reject(new Error('The view was closed before it had loaded.'));
  const first = open('.pdf');
  loading = Promise.resolve();
  await Promise.all([first, open('.pdf')]);
  expect(views.map(({ isOpen }) => isOpen)).toEqual([false, true]);
});
