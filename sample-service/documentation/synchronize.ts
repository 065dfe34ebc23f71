/*
 * Copies mapped fields between a site's devices and the assets they are matched with. synchronize
 * pairs them up, move settles the direction for one field, and the FIELDS table tells how that
 * field is read from a device and which changes write it back. Assets are written to directly, but
 * devices go through changeDevice.
 */
import { USER_TYPES } from '../catalogues/userTypes';
import { changeDevice, type DeviceChanges } from '../devices/changeDevice';
import type { Device } from '../devices/devices.records';
import type { Asset, DocumentationSystem, DocumentedOrganization } from './documentation.records';
import type { FieldMapping } from './offeredDocumentationSystems';

/**
 * USER leaves the direction to each mapping; the other two impose one on all enabled fields.
 */
export type SyncOrder = FieldMapping['sync_direction'] | 'USER';

type EditedDevice = Device & Record<string, unknown>;

/**
 * What somebody typed goes before what was found: 'Model B' typed over a found 'Model A' gives
 * 'Model B', and with neither the text is empty.
 */
const typedOr = (device: EditedDevice, typed: string, found: string | null) =>
  String(device[typed] || found || '');

/** How each field is read, and written where people may write it. */
const FIELDS: Record<
  string,
  { read: (device: EditedDevice) => string; write?: (value: string) => DeviceChanges }
> = {
  name: { read: ({ name }) => name, write: (custom_name) => ({ custom_name }) },
  type: {
    read: ({ type }) => type.label,
    write(label) {
      // Assets hold the label, devices the number of the type, so the label is looked up
      // backwards. An unknown one gives no changes and the type stays.
      const id = Object.keys(USER_TYPES).find((key) => USER_TYPES[Number(key)]?.label === label);
      return id ? { user_type: Number(id) } : {};
    },
  },
  make: {
    read: (device) => typedOr(device, 'user_vendor', device.vendor),
    write: (user_vendor) => ({ user_vendor }),
  },
  model: {
    read: (device) => typedOr(device, 'user_model', device.model),
    write: (user_model) => ({ user_model }),
  },
  room: { read: ({ details }) => details.room, write: (room) => ({ room }) },
  notes: {
    read: ({ details }) => String((details as { user_note?: string }).user_note ?? ''),
    write: (user_note) => ({ user_note }),
  },
  user_serial: {
    read: (device) => typedOr(device, 'user_serial', device.details.serial),
    write: (user_serial) => ({ user_serial }),
  },
  hw_address: { read: ({ hw_address }) => hw_address },
  primary_ip: { read: ({ primary_ip_address }) => primary_ip_address ?? '' },
  status: { read: ({ status }) => status },
};

/** Moves the fields of all matched devices. Tells whether every asset could be reached. */
export function synchronize(
  { fields, matches }: DocumentationSystem,
  organization: DocumentedOrganization | undefined,
  devices: ReadonlyMap<number, Device>,
  siteId: number,
  order: SyncOrder,
): boolean {
  const pairs = [...matches.get(siteId)].map(([deviceId, uid]) => ({
    device: devices.get(deviceId) as EditedDevice | undefined,
    asset: organization?.assets.get(uid),
  }));
  // A pair that lacks a side is passed over, so one lost asset doesn't keep the others from being
  // synced.
  for (const { device, asset } of pairs) {
    if (!device || !asset) continue;
    for (const field of fields) if (field.enabled) move(field, device, asset, order);
  }
  // With three matches and one asset gone, two are synced and the result is false. A device that
  // is gone doesn't count as a failure, and neither does a site without matches.
  return pairs.every(({ device, asset }) => !device || asset);
}

function move(field: FieldMapping, device: EditedDevice, asset: Asset, order: SyncOrder): void {
  const { tarvex_field, documentation_system_field, sync_direction } = field;
  const known = FIELDS[tarvex_field];
  if (!known) return;
  // user_serial is mapped to come from the system, yet an order of TARVEX_2_DOC_SYSTEM sends it
  // out like the rest.
  if ((order === 'USER' ? sync_direction : order) === 'TARVEX_2_DOC_SYSTEM') {
    asset[documentation_system_field] = known.read(device);
    return;
  }
  const value = asset[documentation_system_field];
  // An empty value in the asset never clears the device's own. Fields without write, such as
  // status, are left alone in this direction.
  if (known.write && value) changeDevice(device, known.write(value));
}
