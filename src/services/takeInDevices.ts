import { createDeviceContext } from '@/entities/device/deviceContext';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import type { LinkRecord } from '@/requests/devices/linkRecord';
import { deriveFlags } from './siteDevices/deriveFlags';
import { keepDeviceCopies } from './siteDevices/deviceCopies';
import { countDevices } from './siteDevices/deviceCounts';
import { takeInLinks } from './siteDevices/deviceLinks';
import { forgetDevices } from './siteDevices/deviceList';
import { type DeviceNews, mergeRecords } from './siteDevices/mergeRecords';

interface Options {
  /** The records hold only some fields: they change devices that are there and add none. */
  isPartial?: boolean;
  /** Devices that have left the site. */
  gone?: number[];
  /**
   * The records are all devices of the site, asked for while these were known. Who is missing has
   * left the site; who is no longer known was removed here in the meantime.
   */
  expected?: ReadonlySet<number>;
  /** All links of the site. */
  links?: LinkRecord[] | undefined;
}

/**
 * The one way for what the service says about the open site's devices, after a read or an accepted
 * write. It updates the live objects and the store's copies together, in one dispatch, and leaves
 * alone what has not changed.
 */
export function takeInDevices(
  records: readonly DeviceNews[],
  { isPartial = false, gone = [], expected, links }: Options = {},
): void {
  const { data } = inject('deviceService');
  const context = createDeviceContext();
  const updated = mergeRecords(data, records, { isWhole: !isPartial, expected, context });

  const left = expected ? missingFrom(records, expected) : gone;
  if (left.length > 0) forgetDevices(data, left);
  if (links) takeInLinks(data, links);
  if (expected) data.outlet_assoc = {};
  deriveFlags(data, expected ? data.devices : updated, context);
  countDevices(data);
  keepDeviceCopies(left);
  data.revision++;
  liveChanged();
}

function missingFrom(records: readonly { id: number }[], expected: ReadonlySet<number>): number[] {
  const listed = new Set(records.map(({ id }) => id));
  return [...expected].filter((id) => !listed.has(id));
}
