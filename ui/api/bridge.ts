import type { Korvano } from './korvano.ts';
import { withStepUpRetry } from './step-up-bridge.ts';

let source: Korvano | undefined;
let wrapped: Korvano | undefined;

/**
 * The way into the main process. A request that wants a fresh proof of presence asks the person for it and goes
 * out again; subscriptions pass as they are. Every caller gets the same methods.
 *
 * @throws when the page doesn't run inside the application
 */
export function getBridge(): Korvano {
  const { korvano } = globalThis;
  if (!korvano) throw new Error('Korvano can only be used in its own window.');
  if (wrapped === undefined || source !== korvano) {
    source = korvano;
    wrapped = wrapNamespaces(korvano);
  }
  return wrapped;
}

function wrapNamespaces(korvano: Korvano): Korvano {
  const { env, ...members } = korvano;
  const namespaces = Object.entries(members).map(([name, member]) => [
    name,
    typeof member === 'object' ? wrapMethods(member as Namespace) : member,
  ]);
  return { env, ...Object.fromEntries(namespaces) };
}

type Namespace = Readonly<Record<string, (...input: unknown[]) => unknown>>;

function wrapMethods(namespace: Namespace): Namespace {
  const wrappers = new Map<string, Namespace[string]>();
  return new Proxy({} as Namespace, {
    get(_target, name: string) {
      const method = namespace[name];
      if (typeof method !== 'function' || /^on[A-Z]/.test(name)) return method;
      const wrapper = wrappers.get(name) ?? withStepUpRetry((...input) => method.apply(namespace, input));
      wrappers.set(name, wrapper);
      return wrapper;
    },
  });
}
