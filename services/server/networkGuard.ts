import { BlockList } from 'node:net';
import { networkInterfaces } from 'node:os';

/** Keeps pages that only this machine may use from others in the network, which the setting HOST lets in. */

const familyOf = (address: string) => (address.includes(':') ? 'ipv6' : 'ipv4');

export const addressesOfThisMachine = (): string[] =>
  Object.values(networkInterfaces())
    .flatMap((addresses = []) => addresses)
    .map(({ address }) => address);

export const ONLY_THIS_MACHINE = 'Only the machine on which the services run can open this page.';

/**
 * Whether a connection that comes from the address begins on this machine. Headers such as `X-Forwarded-For`
 * say nothing about that: anybody can send them.
 */
export function isThisMachine(address = ''): boolean {
  // Also knows IPv4 addresses that are written as IPv6 ones.
  const own = new BlockList();
  own.addSubnet('127.0.0.0', 8);
  for (const one of ['::1', ...addressesOfThisMachine()]) own.addAddress(one, familyOf(one));
  return own.check(address, familyOf(address));
}
