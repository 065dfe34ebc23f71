import { inject } from '@/platform/injector';
import { Live } from '@/platform/live';
import type { UserGroupRecord } from '@/requests/account/userGroupHandler';

/** Devices that belong together: those of one person, of the family, or what is left. */
export class DeviceGroup extends Live {
  static readonly className = 'DeviceGroup';
  readonly className = DeviceGroup.className;
  readonly id: string;
  name = '';
  type: UserGroupRecord['type'] = 'OTHER';
  picture?: string | null;
  /** At home: one of the devices is online. Unknown while the group has none. */
  isOnline?: boolean;
  #deviceIds: number[] = [];

  constructor(record: UserGroupRecord, id: number | string) {
    super();
    this.id = String(id);
    this.updateDeviceGroupWith(record);
  }

  get calculated(): { name: string } {
    return { name: this.name };
  }

  updateDeviceGroupWith({ name, type, picture }: Partial<UserGroupRecord>): void {
    this.name = name ?? this.name;
    this.type = type ?? this.type;
    this.picture = picture ?? this.picture;
  }

  /** Takes the members on the open site. */
  setDevices(members: { id: number }[]): void {
    this.#deviceIds = members.map(({ id }) => id);
    this.updateStatus();
  }
  clearDevices(): void {
    this.setDevices([]);
  }
  getDevices(): number[] {
    return this.#deviceIds;
  }
  addDevice(deviceId: number): void {
    this.#deviceIds = [...this.#deviceIds, deviceId];
    this.updateStatus();
  }
  removeDevice(deviceId: number): void {
    this.#deviceIds = this.#deviceIds.filter((id) => id !== deviceId);
    this.updateStatus();
  }

  updateStatus(): void {
    const { getDevice } = inject('deviceService');
    this.isOnline = this.#deviceIds.length
      ? this.#deviceIds.some((id) => getDevice(id)?.isOnline)
      : undefined;
  }
}
