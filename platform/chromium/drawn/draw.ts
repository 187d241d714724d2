import { BINDING, callText, installScript, type PageObject } from '../browser/page-script.ts';
import type { PageSession } from '../browser/page-session.ts';
import type { ProtocolSession } from '../browser/protocol.ts';
import { type DrawnMessage, type DrawnPort, makeToolkit, type Toolkit } from '../page-scripts/toolkit.ts';
import { layerPage } from './layer-page.ts';

const HEADERS = {
  'Content-Type': 'text/html; charset=utf-8',
  'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'; font-src data:",
  'Cache-Control': 'no-store',
};

/**
 * Draws something over a window and resolves with the person's answer; undefined when the window went away first.
 * `respond` answers what the drawn page asks meanwhile.
 */
export async function draw<Setup>(
  page: PageSession,
  script: (setup: Setup, toolkit: Toolkit) => DrawnPort,
  setup: Setup,
  respond: (question: unknown) => Promise<unknown> = () => Promise.resolve(undefined),
): Promise<unknown> {
  let finish: (answer: unknown) => void = () => {};
  const answered = new Promise<unknown>((resolve) => {
    finish = resolve;
  });
  const opening = page.addLayer({
    entry: '/',
    hasOrigin: false,
    hasMenu: false,
    answer: ({ path }) =>
      path === '/' ? { status: 200, headers: HEADERS, body: Buffer.from(layerPage()) } : { status: 404 },
    onGone: () => finish(undefined),
  });
  try {
    const layer = await opening;
    await layer.loaded;
    const session = layer.session as ProtocolSession;
    await Promise.all([
      session.send('Runtime.enable'),
      session.send('Runtime.addBinding', { name: BINDING }),
    ]);
    const toolkit = { code: callText(makeToolkit, BINDING) };
    const port = installScript<DrawnPort>(session, callText(script, setup, toolkit));
    port.catch(finish);
    session.on('Runtime.bindingCalled', ({ name, payload }: { name: string; payload: string }) => {
      if (name !== BINDING) return;
      const message = JSON.parse(payload) as DrawnMessage;
      if (message.kind === 'answer') finish(message.value);
      else void reply(port, message.id, respond(message.question));
    });
    return await answered;
  } catch {
    return undefined;
  } finally {
    opening.then(
      (layer) => layer.close(),
      () => {},
    );
  }
}

async function reply(
  port: Promise<PageObject<DrawnPort>>,
  id: number,
  answer: Promise<unknown>,
): Promise<void> {
  const drawn = await port;
  await answer.then(
    (value) => drawn.tell('reply', id, value),
    (error: Error) => drawn.tell('reply', id, undefined, error.message),
  );
}
