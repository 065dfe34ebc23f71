import { Live } from '@/platform/live';
import { type OidSensorRecord, oidSensorHandler } from '@/requests/devices/deviceSensorHandlers';
import { mergeRecord } from './mergeRecord';

const SensorFields = Live as abstract new () => Live & OidSensorRecord;

/** One SNMP value of a device that the site's agent watches. */
export class OidSensor extends SensorFields {
  static readonly className = 'OidSensor';
  readonly className = OidSensor.className;

  constructor(
    record: OidSensorRecord,
    readonly parentDeviceId: number,
  ) {
    super();
    this.updateOidSensorWith(record);
  }

  updateOidSensorWith(record: Partial<OidSensorRecord>): this {
    mergeRecord(this, record);
    return this;
  }

  async rename(custom_name: string): Promise<void> {
    await oidSensorHandler.updateDeviceOidSensor(this.parentDeviceId, this.id, { custom_name });
    this.custom_name = custom_name;
  }
}
