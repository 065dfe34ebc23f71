/** A condition on a sensor's value. */
export interface NewTrigger {
  name: string;
  /** From 1: a place in the list of sensor functions. */
  function_id: number;
  operands: (string | number)[];
}

export type TriggerChannel = 'email' | 'mobile';

/** As the service lists it. */
export interface TriggerRecord extends NewTrigger {
  id: number;
  alert?: Partial<Record<TriggerChannel, boolean>>;
}

/** As screens show it. */
export interface SensorTrigger {
  id: number;
  name: string;
  channel: Record<TriggerChannel, boolean>;
  function: { label: string | undefined; value: (string | number)[] };
  sensor: { id: number; name: string; custom_name: string | null | undefined };
}
