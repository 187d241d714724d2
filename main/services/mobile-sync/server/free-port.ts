import { createServer } from 'node:net';

/** Fixed, so that phones and firewalls find the server where it was. Both ends belong to the range. */
export const LOCAL_SERVICE_PORT_RANGES = Object.freeze({ mobileSync: [39_500, 39_600] as const });

export async function findFreePort(address: string): Promise<number> {
  const [first, last] = LOCAL_SERVICE_PORT_RANGES.mobileSync;
  for (let port = first; port <= last; port++) if (await isFree(port, address)) return port;
  throw new Error('No free port available for mobile sync server.');
}

function isFree(port: number, address: string): Promise<boolean> {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, address, () => probe.close(() => resolve(true)));
  });
}
