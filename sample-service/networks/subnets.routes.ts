/*
 * Lists, adds, replaces and removes the subnets of a site. Both writing routes pass check before
 * they touch the map, so a refused request changes nothing and the stored networks don't overlap.
 */
import { isSwitch, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Site } from '../sites/sites.records';
import type { Subnet } from './networks.records';
import { bitsOf, isMask, prefixLength } from './subnetMask';

type Range = Pick<Subnet, 'address' | 'subnet_mask'>;

/**
 * A shorter prefix means a larger network, so 24 allows 256 addresses at most.
 */
const SMALLEST_PREFIX = 24;

/** The networks behind routers that a site's collector looks into as well. */
export const addRoutes: AddRoutes = ({ site, world }) => {
  const subnetsOf = ({ id }: Site) => world.records.subnets.get(id);

  site.get('/subnet/IP', (c) => c.json([...subnetsOf(c.var.site).values()]));
  site.post('/subnet/IP', async (c) => {
    const subnets = subnetsOf(c.var.site);
    const told = await c.req.json<Omit<Subnet, 'id'>>();
    check(told, [ownNetwork(c.var.site), ...subnets.values()]);
    const id = nextId(subnets);
    // The id comes after the spread, so one in the body can't replace it.
    subnets.set(id, { ...told, id });
    return created(c, id);
  });

  const one = '/subnet/IP/:subnet{[0-9]+}';
  site.put(one, async (c) => {
    const subnets = subnetsOf(c.var.site);
    const id = Number(c.req.param('subnet'));
    if (!subnets.has(id)) throw notFound('subnet');
    const told = await c.req.json<Omit<Subnet, 'id'>>();
    // Leaves out the subnet being replaced, which would otherwise overlap with itself.
    const others = [...subnets.values()].filter((subnet) => subnet.id !== id);
    check(told, [ownNetwork(c.var.site), ...others]);
    subnets.set(id, { ...told, id });
    return done(c);
  });
  site.delete(one, (c) => {
    if (!subnetsOf(c.var.site).delete(Number(c.req.param('subnet')))) throw notFound('subnet');
    return done(c);
  });
};

/**
 * The site's own network counts as a /24 around its address.
 */
const ownNetwork = ({ ip_address }: Site): Range => ({
  address: ip_address,
  subnet_mask: '255.255.255.0',
});

/** A subnet is always told whole. */
function check(told: Omit<Subnet, 'id'>, watched: readonly Range[]): void {
  const { name, address, subnet_mask, advanced_discovery } = told;
  // Naming the four fields again puts in a missing one as undefined, so its key is there.
  refuseNonsense(
    { ...told, name, address, subnet_mask, advanced_discovery },
    {
      name: (text) => typeof text === 'string' && text.trim() !== '',
      address: (text) => typeof text === 'string',
      subnet_mask: (mask) => isMask(mask) && prefixLength(String(mask)) >= SMALLEST_PREFIX,
      advanced_discovery: isSwitch,
    },
  );
  const prefix = prefixLength(subnet_mask);
  if (!/^0*$/.test(bitsOf(address)?.slice(prefix) ?? 'none')) {
    throw new Refusal(400, 'INVALID_HOST', 'No network with this mask begins there');
  }
  // Has to follow the address test, because overlap would take two unreadable addresses for equal.
  if (watched.some((other) => overlap(other, told))) {
    throw new Refusal(409, 'NETWORK_OVERLAP', 'The site watches this network already');
  }
}

function overlap(one: Range, other: Range): boolean {
  const shared = Math.min(prefixLength(one.subnet_mask), prefixLength(other.subnet_mask));
  return bitsOf(one.address)?.slice(0, shared) === bitsOf(other.address)?.slice(0, shared);
}
