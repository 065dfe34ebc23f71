/*
 * Links one overlay to many devices at once and returns the errors, an empty list when nothing was
 * refused. The devices are gathered first, those already linked are reported, and the rest are
 * judged site by site, so one call can succeed for one site and fail for another. New links are
 * written straight into the map that overlayLinks() gives.
 */
import { type DeviceFilters, findDevicesBy } from '../devices/findDevices';
import type { Asker } from '../search/schema';
import { sensorLimitOf } from '../sites/limitSensors';
import type { Site } from '../sites/sites.records';
import { OVERLAYS } from './overlays';

interface Wanted {
  device_ids: number[];
  custom_filter_id?: number | null;
}

const property = 'overlay_id';

/** Watches the given devices, and those of a saved filter, with a ready-made set of sensors. */
export function linkOverlay(
  asker: Asker,
  { device_ids, custom_filter_id }: Wanted,
  overlayId: number,
): object[] {
  const { world } = asker;
  const overlay = OVERLAYS.find(({ id }) => id === overlayId);
  if (!overlay) throw new Error(`There is no overlay ${overlayId}`);
  const find = (filters: DeviceFilters) => findDevicesBy(asker, filters).data;
  // Keyed by id, so a device that is both listed and in the saved filter counts once; twice, it
  // would double its cost below.
  const chosen = new Map(
    [
      ...(device_ids.length > 0 ? find({ device_ids }) : []),
      ...(custom_filter_id == null ? [] : find({ custom_filter_id })),
    ].map((device) => [device.id, device]),
  );
  const isWatched = [...chosen.values()].filter((device) => device.overlayLinks().has(overlayId));
  const errors: object[] = isWatched.map(({ id }) => ({
    __typename: 'UpdateDeviceError',
    error_code: 'DEVICE_SENSOR_ALREADY_PRESENT',
    reason: 'The device has this sensor already',
    property,
    device_id: id,
  }));
  // Devices linked before keep the time of their first link and add nothing to the cost of their
  // site.
  const others = [...chosen.values()].filter((device) => !isWatched.includes(device));
  for (const siteId of new Set(others.map(({ agent_id }) => agent_id))) {
    const site = world.records.sites.get(siteId);
    const devices = others.filter(({ agent_id }) => agent_id === siteId);
    const refusal = site && refusalOf(site, devices.length * overlay.sensor_cost);
    if (refusal) {
      const ids = devices.map(({ id }) => id);
      errors.push({
        __typename: 'UpdateAgentError',
        property,
        ...refusal,
        agent_id: siteId,
        device_ids: ids,
      });
    } else for (const device of devices) device.overlayLinks().set(overlayId, world.now());
  }
  return errors;
}

/** A site takes all of its devices, or none. */
function refusalOf(site: Site, cost: number) {
  if (!site.capabilities.includes('NETWORK/SNMP/OVERLAY_DISCOVER')) {
    return {
      error_code: 'AGENT_MISSING_FEATURE',
      reason: 'The collector does not know sets of sensors',
    };
  }
  // Reaching the limit exactly is allowed: with 297 used of 300, three devices at a cost of 1 make
  // 300 and pass, while four make 301 and all four are refused.
  return site.counters.usage.sensor + cost > sensorLimitOf(site)
    ? {
        error_code: 'AGENT_CONSUMPTION_LIMIT_EXCEEDED',
        reason: 'This site has all the sensors it may have',
      }
    : undefined;
}
