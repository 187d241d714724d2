import type { BrowserProcess } from './browser-process.ts';
import type { ProtocolSession, Target } from './protocol.ts';

/**
 * Resolves when the browser shows a window and lets nobody draw in it. Whoever runs a computer can order that by two
 * policies: with `RemoteDebuggingAllowed` the browser says so and is silent from then on, with `DeveloperToolsAvailability`
 * it tells of its page and lends it to nobody. One that is only slow has done neither.
 */
export function awaitRefusal({ forbidden, connection }: BrowserProcess): Promise<void> {
  return Promise.race([forbidden, awaitWithheldPage(connection.browser)]);
}

function awaitWithheldPage(browser: ProtocolSession): Promise<void> {
  return new Promise((resolve) => {
    const stop = browser.on('Target.targetCreated', ({ targetInfo }: { targetInfo: Target }) => {
      if (targetInfo.type !== 'page' || !targetInfo.url.startsWith('data:')) return;
      stop();
      // What the browser lends is lent before it answers.
      browser
        .send<{ targetInfo: { attached: boolean } }>('Target.getTargetInfo', {
          targetId: targetInfo.targetId,
        })
        .then(
          ({ targetInfo: { attached } }) => attached || resolve(),
          () => {},
        );
    });
  });
}
