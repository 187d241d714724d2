/*
 * Checks that `pickLanIp` finds the one address that phones can use among those of virtual,
 * link-local and loopback interfaces, or null if there is none.
 */
import { expect, it } from 'vitest';
import { type Interfaces, pickLanIp } from './lan-address.ts';

const at = (address: string, internal = false) =>
  [
    { address, internal, family: address.includes(':') ? 'IPv6' : 'IPv4', netmask: '', mac: '', cidr: null },
  ] as Interfaces[string];

// In the last case both addresses lie between 172.16 and 172.31, so the physical name `en0`
// decides.
it.each<[string, Interfaces, string | null]>([
  ['a virtual machine’s network', { vboxnet0: at('192.168.56.1'), en0: at('192.168.1.20') }, '192.168.1.20'],
  [
    'an address that no phone understands',
    { 'Ethernet 2': at('fe80::1'), 'Wi-Fi': at('10.0.0.5') },
    '10.0.0.5',
  ],
  [
    'containers and no network',
    { docker0: at('172.17.0.1'), eth0: at('169.254.3.4'), lo: at('127.0.0.1', true) },
    null,
  ],
  [
    'a home network that looks like a container’s',
    { docker0: at('172.17.0.1'), en0: at('172.20.10.2') },
    '172.20.10.2',
  ],
])('with %s finds the address for phones', (_what, interfaces, address) => {
  expect(pickLanIp(interfaces)).toBe(address);
});
