/*
 * Changes the settings of single outlets of a device. Each route first finds the outlet on an
 * online host, then checks that the outlet can do what is asked, and only then writes or restarts.
 * New settings go through one helper that gives the outlet details of its own, while the links of
 * the site tell which devices a network change or a reset must restart.
 */
import { isOneOf, isSwitch, refuseNonsense } from '../core/changes';
import { merge } from '../core/merge';
import { notFound, Refusal } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Device } from '../devices/devices.records';
import type { Outlet } from './createOutlet';

type Details = NonNullable<Outlet['details']>;

const isAddress = (value: unknown) => /^\d{1,3}(\.\d{1,3}){3}$/.test(String(value));

/** What people set on a zone, a screen, a sound output, or on that which a controller controls. */
export const addRoutes: AddRoutes = ({ device, world }) => {
  const { devices, links } = world.records;

  function outletOf(host: Device, id: string): Outlet {
    const outlet = host.outlet.find((one) => one.id === id);
    // An unknown outlet is refused first, so the offline answer is given only for outlets that
    // exist.
    if (!outlet) throw notFound('outlet');
    if (host.status !== 'ONLINE') throw new Refusal(409, 'DEVICE_OFFLINE');
    return outlet;
  }

  // Links are matched by the outlet object itself, not by its id. An outlet must therefore be
  // changed in place: a copy put into the host's list would no longer match its links. A link
  // whose device is not in the records is passed over.
  const hangingOn = ({ id, agent_id }: Device, outlet: Outlet) =>
    links
      .get(agent_id)
      .filter((link) => link.host_device_id === id && link.outlet === outlet)
      .flatMap((link) => devices.of(agent_id).get(link.attached_device_id) ?? []);

  device.put('/outlet/:outlet/video-configuration', async (c) => {
    const outlet = outletOf(c.var.device, c.req.param('outlet'));
    const { possible_inputs, hdmi } = outlet.details ?? {};
    const body = await c.req.json<{ hdmi_port?: string }>();
    const inputs = possible_inputs ?? hdmi?.available ?? [];
    refuseNonsense(body, { hdmi_port: isOneOf(...inputs.map(({ id }) => id)) });
    if (body.hdmi_port) changeDetails(outlet, { input_id: body.hdmi_port });
    return done(c);
  });

  device.put('/outlet/:outlet/audio-configuration', async (c) => {
    const outlet = outletOf(c.var.device, c.req.param('outlet'));
    const { volume, min_volume = 0, max_volume = 100 } = outlet.details ?? {};
    // Only a missing volume means that there is no sound here; a volume of 0 goes on.
    if (volume === undefined) throw notFound('sound');
    const body = await c.req.json<Pick<Details, 'volume' | 'mute'>>();
    // Both limits belong to the range, and 0 to 100 holds where the outlet names none.
    const isVolume = (value: unknown) => Number(value) >= min_volume && Number(value) <= max_volume;
    refuseNonsense(body, { volume: isVolume, mute: isSwitch });
    changeDetails(outlet, body);
    return done(c);
  });

  device.put('/outlet/:outlet/network-configuration', async (c) => {
    const outlet = outletOf(c.var.device, c.req.param('outlet'));
    refuseUnless(outlet, 'CONFIGURE_NETWORK');
    const body = await c.req.json<Partial<Details['network']>>();
    refuseNonsense(body ?? {}, {
      ip_mode: isOneOf('static', 'dhcp', 'autoip'),
      address: isAddress,
      subnet_mask: isAddress,
      gateway: isAddress,
    });
    // The old network settings are laid under the new ones here because changeDetails replaces a
    // nested object as a whole. Without this, a body with only a gateway would drop the address
    // and the mask.
    changeDetails(outlet, { network: Object.assign({}, outlet.details?.network, body) });
    // What hangs on it, or the device itself where it is a port of its own.
    const hanging = hangingOn(c.var.device, outlet);
    for (const device of hanging.length > 0 ? hanging : [c.var.device]) device.restart();
    return done(c);
  });

  device.put('/outlet/:outlet/factory-reset', (c) => {
    const outlet = outletOf(c.var.device, c.req.param('outlet'));
    if (outlet.type !== 'AV_CONTROLLER') throw new Refusal(409, 'NOT_SUPPORTED');
    for (const device of hangingOn(c.var.device, outlet)) device.restart();
    return done(c);
  });
};

function refuseUnless({ capabilities = [] }: Outlet, ability: string): void {
  if (!capabilities.includes(ability)) throw new Refusal(409, 'NOT_SUPPORTED');
}

/** Outlets of a kind begin with the same details, so that each gets its own when they change. */
function changeDetails(outlet: Outlet, changes: Details): void {
  outlet.details = Object.assign(merge({}, outlet.details ?? {}), changes);
}
