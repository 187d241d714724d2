import { exposeBridge } from './expose-bridge.ts';
import { NAMESPACES } from './namespaces.ts';

/**
 * The text that the shell runs in the page: a function from its `BridgePort` to the global object `korvano`. The page
 * takes the presence of `korvano.e2e` for automation mode, so it is there in no other run.
 */
export function bridgeScript({ isE2E, locale }: { isE2E: boolean; locale?: string }): string {
  const { e2e, ...always } = NAMESPACES;
  const namespaces = isE2E ? { ...always, e2e } : always;
  return `(port) => (${exposeBridge.toString()})(port, ${JSON.stringify(namespaces)}, ${JSON.stringify(locale)})`;
}
