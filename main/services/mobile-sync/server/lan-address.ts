import { type NetworkInterfaceInfo, networkInterfaces } from 'node:os';

export type Interfaces = NodeJS.Dict<NetworkInterfaceInfo[]>;

const PHYSICAL = /^(en|eth|wlan|wlp|wi-?fi|ethernet)/i;
const VIRTUAL = /virtual|vmware|vmnet|vbox|vethernet|hyper-v|loopback/i;
/** Containers and virtual machines take these, but some home networks do too. */
const OFTEN_VIRTUAL = /^172\.(1[6-9]|2\d|3[01])\./;

/** The address at which phones in the same network reach this computer; null where there is no network. */
export function pickLanIp(interfaces: Interfaces = networkInterfaces()): string | null {
  const names = Object.keys(interfaces).sort((a, b) => rankOf(a) - rankOf(b));
  const addressesOf = (name: string) =>
    (interfaces[name] ?? [])
      .filter(
        ({ family, internal, address }) => family === 'IPv4' && !internal && !address.startsWith('169.254.'),
      )
      .map(({ address }) => address);
  return (
    names.flatMap(addressesOf).find((address) => !address.startsWith('172.')) ??
    names
      .filter((name) => rankOf(name) === 0)
      .flatMap(addressesOf)
      .find((address) => OFTEN_VIRTUAL.test(address)) ??
    null
  );
}

function rankOf(name: string): number {
  if (PHYSICAL.test(name)) return 0;
  return VIRTUAL.test(name) ? 2 : 1;
}
