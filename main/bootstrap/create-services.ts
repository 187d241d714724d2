import { BUILD_STEPS, type Services } from './build-steps.ts';
import type { Foundation } from './foundation.ts';
import { joinUnlock } from './vault/join-unlock.ts';

type BuildStep = (services: Services) => object | void;

/**
 * Builds every service, without yielding to the event loop. Throws whatever a step throws and never returns a part of
 * the container.
 */
export function createServices(
  foundation: Foundation,
  steps: readonly BuildStep[] = [...BUILD_STEPS, joinUnlock],
): Services {
  const services: Record<string, unknown> = { ...foundation };
  const builtSoFar = new Proxy(services, {
    get(target, name) {
      if (typeof name === 'string' && !(name in target))
        throw new Error(`${name} is read before it is built.`);
      return Reflect.get(target, name);
    },
  });
  for (const step of steps) Object.assign(services, step(builtSoFar as unknown as Services));
  return services as unknown as Services;
}
