import type { ChannelEvent, ChannelRegistry } from '@korvano/platform/channels.ts';
import type { Services } from '../bootstrap/build-steps.ts';
import type { PromisedAnswer } from '../bridge/promised-answers.ts';
import { vaultLockedError } from '../domain/vault-locked-error.ts';
import { answersWhileLocked, type ContractGroup } from './channel-contract.ts';
import { type IpcHandler, withIpcErrorBoundary } from './with-ipc-error-boundary.ts';

/** Binds the request channels of one area. */
export interface Registrar {
  readonly contracts: readonly ContractGroup[];
  /**
   * Binds every channel, or none when the area is switched off in this run (then it answers false). A locked vault
   * refuses each channel whose contract does not admit it. Throws, with no channel bound, when a declared dependency is missing or is never read.
   */
  register(name: string, channels: ChannelRegistry, services: Services): boolean;
}

/** The page's arguments arrive unchecked; what it gets is what it was promised. */
type Handlers<Channel extends string> = {
  readonly [Name in Channel]: (
    event: ChannelEvent,
    ...args: unknown[]
  ) => PromisedAnswer<Name> | Promise<PromisedAnswer<Name>>;
};

/**
 * Defines a registrar by the services it needs, the contracts of its channels and a function that gets exactly those
 * services and returns exactly those channels' handlers (or false to bind none).
 *
 * `build` takes its services apart in its parameter: one that is declared but never taken out is most often a gate
 * that was meant to guard the channels, so it stops the start.
 */
export function defineRegistrar<Key extends keyof Services, Channel extends string>(
  keys: readonly Key[],
  contracts: readonly ContractGroup<Channel>[],
  build: (services: Pick<Services, Key>) => Handlers<NoInfer<Channel>> | false,
): Registrar {
  return {
    contracts,
    register(name, channels, services) {
      const unread = new Set<Key>(keys);
      const handlers = build(watchReads(services, keys, (key) => unread.delete(key)));
      if (handlers === false) return false;
      if (unread.size > 0) throw new Error(unreadMessage(name, [...unread]));
      const { authService } = services;
      for (const group of contracts)
        for (const channel of group.channels) {
          const handler: IpcHandler = handlers[channel];
          const guarded = answersWhileLocked(group) ? handler : whileUnlocked(authService, handler, group);
          channels.handle(channel, withIpcErrorBoundary(guarded));
        }
      return true;
    },
  };
}

/** The database stays readable after a lock, so a page that still asks is refused here. */
function whileUnlocked(
  authService: Services['authService'],
  handler: IpcHandler,
  { lockedAnswer }: ContractGroup,
): IpcHandler {
  return (event, ...args) => {
    if (authService.isUnlocked()) return handler(event, ...args);
    if (lockedAnswer === undefined) throw vaultLockedError();
    return lockedAnswer;
  };
}

/** An object that holds the declared services and nothing else, and tells which of them are read. */
function watchReads<Key extends keyof Services>(
  services: Services,
  keys: readonly Key[],
  onRead: (key: Key) => void,
): Pick<Services, Key> {
  const declared = {};
  for (const key of keys)
    Object.defineProperty(declared, key, {
      enumerable: true,
      get() {
        onRead(key);
        return services[key];
      },
    });
  return declared as Pick<Services, Key>;
}

function unreadMessage(name: string, keys: readonly PropertyKey[]): string {
  const them = keys.length === 1 ? 'it' : 'them';
  return (
    `${name}() was given ${keys.join(', ')} but never destructures ${them}. ` +
    'A dependency that is passed but not read is a silently missing gate — ' +
    `add ${them} to the signature or stop passing ${them}.`
  );
}
