import type { BridgePort } from '@korvano/platform/bridge-port.ts';
import type { EventEntry, NamespaceEntries, Parameter } from './define-namespace.ts';

/**
 * Makes the page's global object from the table of namespaces. It runs in the page from its own text, so it uses
 * nothing but its arguments and the language itself.
 */
export function exposeBridge(
  port: BridgePort,
  namespaces: Readonly<Record<string, NamespaceEntries>>,
  locale?: string,
): object {
  /** The entry's parameters and nothing else the page may have passed. */
  function fill(
    { parameters }: { parameters: readonly Parameter[] },
    values: readonly unknown[],
  ): [string, unknown][] {
    return parameters.map((parameter, index) => {
      const [name, byDefault] = typeof parameter === 'string' ? [parameter] : parameter;
      return [name, values[index] === undefined ? structuredClone(byDefault) : values[index]];
    });
  }

  function subscription(entry: EventEntry): (listener: unknown) => () => void {
    const early: unknown[] = [];
    const stopHolding = entry.waitsForListener
      ? port.listen(entry.channel, (payload) => early.push(payload))
      : () => {};
    return (listener) => {
      const deliver = (payload: unknown): void => {
        if (typeof listener !== 'function' || (entry.only && !entry.only.includes(payload))) return;
        listener(payload ?? structuredClone(entry.emptyPayload));
      };
      stopHolding();
      const held = early.splice(0);
      if (held.length > 0) queueMicrotask(() => held.forEach(deliver));
      return port.listen(entry.channel, deliver);
    };
  }

  function member(entry: NamespaceEntries[string]): unknown {
    if (entry.kind === 'event') return subscription(entry);
    return (...values: unknown[]): unknown => {
      const named = fill(entry, values);
      const sent = named.map(([, value]) => value);
      if (entry.kind === 'send') return port.send(entry.channel, sent);
      if (entry.takesDroppedFiles) {
        const files: unknown[] = Array.isArray(values[0]) ? values[0] : [];
        return port.request(entry.channel, [
          files.map((file) => port.pathForDroppedFile(file)).filter(Boolean),
        ]);
      }
      const args = entry.asRecord ? [Object.fromEntries(named)] : sent;
      return entry.isSecret ? port.requestSealed(entry.channel, args) : port.request(entry.channel, args);
    };
  }

  const korvano: Record<string, unknown> = {
    env: Object.freeze({ isDevBuild: port.isDev, locale }),
    pathForDroppedFile: (file: unknown) => port.pathForDroppedFile(file),
    pathForDroppedFolder: (folder: unknown) => port.pathForDroppedFolder(folder),
  };
  for (const [name, entries] of Object.entries(namespaces))
    korvano[name] = Object.freeze(
      Object.fromEntries(Object.entries(entries).map(([method, entry]) => [method, member(entry)])),
    );
  return Object.freeze(korvano);
}
