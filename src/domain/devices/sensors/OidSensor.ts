/*
 * Holds one watched SNMP value of a device, with the fields of its record merged onto the object
 * itself. Changes go to the service first and reach the object only after the request has gone
 * through. Triggers are read on demand and kept as views made for screens, which later calls
 * extend, alter or filter. Those views carry copies of the sensor's names, so a rename has to
 * update them as well.
 */
import { logFailure } from '@/api/failure';
import { goneAnyway } from '@/api/goneAnyway';
import { savedAnyway } from '@/api/savedAnyway';
import { inject } from '@/platform/injector';
import { Live } from '@/platform/live';
import { type OidSensorRecord, oidSensorHandler } from '@/requests/devices/deviceSensorHandlers';
import { noteWrite } from '../../core/acceptedWrites';
import { mergeRecord } from '../../core/mergeRecord';
import type { NewTrigger, SensorTrigger, TriggerChannel, TriggerRecord } from './sensorTrigger';

/**
 * The cast only adds the record's fields to the type. At run time the base is plain Live, and the
 * fields arrive when the constructor merges the record.
 */
const SensorFields = Live as abstract new () => Live & OidSensorRecord;

/** The kind of a value that is one of `possible_values`. */
const OF_A_LIST = 3;

/** One SNMP value of a device that the site's agent watches. */
export class OidSensor extends SensorFields {
  static readonly className = 'OidSensor';
  readonly className = OidSensor.className;
  /** Undefined until they were read. */
  triggers?: SensorTrigger[];

  constructor(
    record: OidSensorRecord,
    readonly parentDeviceId: number,
  ) {
    // Has to come before the merge: the class's own fields are set up right after it, and the
    // record then goes on top.
    super();
    this.updateOidSensorWith(record);
  }

  updateOidSensorWith(record: Partial<OidSensorRecord>): this {
    mergeRecord(this, record);
    return this;
  }

  async rename(custom_name: string): Promise<void> {
    await savedAnyway(
      oidSensorHandler.updateDeviceOidSensor(this.parentDeviceId, this.id, { custom_name }),
      async () => {
        // The comparison below reads this object, so it depends on the fetch bringing the stored
        // name into this same instance.
        await inject('deviceService').fetchDeviceOidSensors(this.parentDeviceId);
        return this.custom_name === custom_name;
      },
    );
    // The same text is used when a sensor is added, so both kinds of write are noted under one
    // key.
    noteWrite(`SNMP sensors of device ${this.parentDeviceId}`);
    this.custom_name = custom_name;
    for (const { sensor } of this.triggers ?? []) sensor.custom_name = custom_name;
  }

  async getTriggers(): Promise<SensorTrigger[]> {
    // An empty list counts as read, too, so a sensor without triggers isn't asked about again.
    if (this.triggers) return this.triggers;
    const records = await inject('sensorsService').getSensorTriggers(this.parentDeviceId, this.id);
    this.triggers = records.map((record) => this.#viewOf(record));
    return this.triggers;
  }

  /** Who is told is what the service has accepted: people rely on it. */
  async createTrigger(
    trigger: NewTrigger,
    wanted: Partial<Record<TriggerChannel, boolean>>,
  ): Promise<SensorTrigger> {
    const { createSensorTrigger, createAlertSetup } = inject('sensorsService');
    // Another site may be open before the trigger is there.
    const siteId = inject('agentService').getCurrentAgentID();
    const { id } = await createSensorTrigger(this.parentDeviceId, this.id, trigger);
    // Without an id no channel could be set up for the trigger, nor could it be found or deleted
    // later.
    if (id === undefined) throw new Error('The service did not name the new trigger');
    const alert: TriggerRecord['alert'] = {};
    // A channel that fails is logged and doesn't reject, so the trigger is still returned. If both
    // are wanted and mobile fails, alert holds only email, and the view shows mobile as false.
    await Promise.all(
      (['email', 'mobile'] as const)
        .filter((channel) => wanted[channel])
        .map((channel) =>
          createAlertSetup(this.parentDeviceId, this.id, id, channel, siteId).then(
            () => {
              alert[channel] = true;
            },
            (error) => logFailure(`A sensor's trigger could not be told by ${channel}`, error),
          ),
        ),
    );
    const view = this.#viewOf({ ...trigger, id, alert });
    this.triggers = [...(this.triggers ?? []), view];
    return view;
  }

  async setTriggerChannel(id: number, channel: TriggerChannel, isOn: boolean): Promise<void> {
    const { createAlertSetup, deleteAlertSetup } = inject('sensorsService');
    // Both functions take the same arguments, so only the choice between them depends on isOn. If
    // the call fails, the view keeps its old state.
    await (isOn ? createAlertSetup : deleteAlertSetup)(this.parentDeviceId, this.id, id, channel);
    const trigger = this.triggers?.find((one) => one.id === id);
    if (trigger) trigger.channel[channel] = isOn;
  }

  async deleteTrigger(id: number): Promise<unknown> {
    const { deleteSensorTrigger } = inject('sensorsService');
    const answer = await goneAnyway(deleteSensorTrigger(this.parentDeviceId, this.id, id));
    // Triggers that are still undefined stay so, and a later getTriggers reads them.
    this.triggers = this.triggers?.filter((trigger) => trigger.id !== id);
    return answer;
  }

  /** Of a value out of a list people know the text, such as "up". */
  _getTriggerFunctionValues(operands: readonly (string | number)[]): (string | number)[] {
    // For a value out of a list, operand 1 with the text "up" becomes "up (1)". Operands of other
    // kinds are returned unchanged.
    const texts = this.value_type === OF_A_LIST ? this.oid_info?.possible_values : undefined;
    return operands.map((operand) => (texts ? `${texts[operand]} (${operand})` : operand));
  }

  #viewOf({ id, name, alert, function_id, operands }: TriggerRecord): SensorTrigger {
    // Function ids count from 1 and the list from 0, so id 1 takes the first entry. An id outside
    // the list leaves the label undefined.
    const label = inject('sensorsService').getSensorFunctions()[function_id - 1]?.name;
    return {
      id,
      name,
      channel: { mobile: Boolean(alert?.mobile), email: Boolean(alert?.email) },
      function: { label, value: this._getTriggerFunctionValues(operands ?? []) },
      sensor: { id: this.id, name: this.name, custom_name: this.custom_name },
    };
  }
}
