import type { KorvanoApi } from '@korvano/shared/bridge/korvano-api.ts';
import { withStepUpRetry } from './step-up-bridge.ts';

declare global {
  var korvano: KorvanoApi | undefined;
}

let source: KorvanoApi | undefined;
let wrapped: KorvanoApi | undefined;

/**
 * The way into the main process. A request that wants a fresh proof of presence asks the person for it and goes
 * out again; subscriptions pass as they are. Every caller gets the same methods.
 *
 * @throws when the page doesn't run inside the application
 */
export function getBridge(): KorvanoApi {
  const korvano = getSilentBridge();
  if (wrapped === undefined || source !== korvano) {
    source = korvano;
    wrapped = wrapNamespaces(korvano);
  }
  return wrapped;
}

/** The same for work that nobody asked for: a request that wants a proof is refused, and no prompt opens. */
export function getSilentBridge(): KorvanoApi {
  const { korvano } = globalThis;
  if (!korvano) throw new Error('Korvano can only be used in its own window.');
  return korvano;
}

function wrapNamespaces(korvano: KorvanoApi): KorvanoApi {
  const { env, ...members } = korvano;
  const namespaces = Object.entries(members).map(([name, member]) => [
    name,
    typeof member === 'object' ? wrapMethods(member) : member,
  ]);
  return { env, ...Object.fromEntries(namespaces) };
}

function wrapMethods(namespace: object): object {
  const methods = Object.entries(namespace).map(([name, method]) => [
    name,
    /^on[A-Z]/.test(name) ? method : withStepUpRetry(method, name),
  ]);
  return Object.fromEntries(methods);
}
