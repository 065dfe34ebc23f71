import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import {
  type Category,
  categoryOf,
  describePhone,
  type Found,
  isPhoneItself,
  type Recognised,
  recognise,
} from './firstCategory';
import { type OwnAddress, readOwnAddress } from './ownAddress';

declare module '@/platform/injector' {
  interface Services {
    classificationService: ReturnType<typeof createClassificationService>;
  }
}

/** Ids of types whose devices belong to people, and of those that belong to nobody in particular. */
const REGULAR_FAMILY_TYPES = [8, 20, 21, 26, 11, 30, 23];
const REGULAR_PERSONAL_TYPES = [4, 9, 10, 13, 12, 19, 29, 31];
const FAMILY_GROUP_TYPES = [8, 19, 20, 21, 26, 11, 12, 29, 31, 30, 23];
const NEVER_OTHER = [1, 4, 9, 10, 13];

/** Gives newly found devices a first category, type and name. */
export function createClassificationService() {
  /** Each device is classified once as long as the page lives. */
  const classified = new Set<number>();
  let own: OwnAddress | undefined;
  /** Without a network the phone may have no address yet. */
  async function getMyDeviceIpAndMac(): Promise<OwnAddress> {
    if (!own?.ip && !own?.mac) own = await readOwnAddress();
    return own;
  }

  return {
    REGULAR_FAMILY_TYPES,
    REGULAR_PERSONAL_TYPES,
    getMyDeviceIpAndMac,

    /** Tells how many devices were given each category. */
    async classifyDevices(devices: readonly Found[], collectorIp?: string, gatewayIp?: string) {
      const phone = await getMyDeviceIpAndMac();
      const counter = { family: 0, tech: 0 };

      async function tag(device: Found, category: Category): Promise<void> {
        const { identifier } = device.enriched_type;
        console.info(`Setting category ${category} for device of type ${identifier}`);
        await inject('deviceService').setTag(device.id, category, 'category');
        if (!classified.has(device.id)) counter[category]++;
        classified.add(device.id);
      }

      async function classify(device: Found): Promise<void> {
        if (isPhoneItself(device, phone)) {
          console.info('Found My device');
          await tag(device, 'family');
          await describe(device, describePhone());
        }
        // Somebody has looked at it before.
        if (device.keyed_tags) return;
        const roles = recognise(device, collectorIp, gatewayIp);
        for (const role of roles) await describe(device, role);
        const category = categoryOf(device, roles.length > 0);
        if (category) await tag(device, category);
      }

      for (const device of devices.filter(({ id }) => !classified.has(id))) {
        // One device that fails must not keep the others from being classified.
        await classify(device).catch((error) =>
          logFailure(`The device ${device.id} was not classified`, error),
        );
      }
      return { counter };
    },

    /** Only the partner editions have groups. */
    async classifyDevicesAsGroup(devices: readonly Found[]): Promise<void> {
      const groups = inject('deviceGroupService');
      const [family, other] = [groups.getGroupByType('FAMILY'), groups.getGroupByType('OTHER')];
      for (const { id, enriched_type } of devices) {
        const type = Number(enriched_type.id);
        const group = FAMILY_GROUP_TYPES.includes(type)
          ? family
          : !NEVER_OTHER.includes(type) && other;
        const present = groups.getGroupIdforDevice(id);
        if (!group || present === family?.id || present === other?.id) continue;
        console.info(`Add device to ${group.type} group`);
        await groups
          .addDeviceToGroup(id, group.id)
          .catch((error) => logFailure(`The device ${id} belongs to no group`, error));
      }
    },
  };
}

async function describe({ id }: Found, { type, name }: Recognised): Promise<void> {
  const { updateDevice, setDeviceCustomerData } = inject('deviceService');
  if (settings.APPLICATION_IDENTIFIER === 'norbek') {
    await updateDevice(id, { user_type: Number(type), ...(name && { custom_name: name }) });
    return;
  }
  await setDeviceCustomerData(id, 'customer_type', type);
  if (name) await setDeviceCustomerData(id, 'customer_name', name);
}
