import type { Layer } from '../browser/layer.ts';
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

/** A window that is being closed loses what is drawn over it first, and itself so long after at most. */
const LONGEST_FAREWELL = 1_000;

/**
 * Draws something over a window and resolves with the person's answer; undefined when the window went away first, which is
 * then gone for whoever wants to go on in it. `respond` answers what the drawn page asks meanwhile.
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
  const { protocol } = page;
  if (protocol.isDetached) return undefined;
  const stop = protocol.on('detached', () => finish(undefined));
  const giveUp = () => void setTimeout(() => finish(undefined), LONGEST_FAREWELL);
  const opening = page.addLayer({
    entry: '/',
    hasOrigin: false,
    hasMenu: false,
    answer: ({ path }) =>
      path === '/' ? { status: 200, headers: HEADERS, body: Buffer.from(layerPage()) } : { status: 404 },
    onGone: giveUp,
  });
  const fill = async (layer: Layer) => {
    await layer.loaded;
    const session = layer.session as ProtocolSession;
    await Promise.all([
      session.send('Runtime.enable'),
      session.send('Runtime.addBinding', { name: BINDING }),
    ]);
    const toolkit = { code: callText(makeToolkit, BINDING) };
    const port = installScript<DrawnPort>(session, callText(script, setup, toolkit));
    port.catch(giveUp);
    session.on('Runtime.bindingCalled', ({ name, payload }: { name: string; payload: string }) => {
      if (name !== BINDING) return;
      const message = JSON.parse(payload) as DrawnMessage;
      if (message.kind === 'answer') finish(message.value);
      else void reply(port, message.id, respond(message.question));
    });
  };
  opening.then(fill).catch(giveUp);
  try {
    return await answered;
  } finally {
    stop();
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
