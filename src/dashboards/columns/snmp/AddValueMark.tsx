/*
 * Shows for one sensor whether the given devices are watched for it and, when pressed, has
 * addSensorToDevices watch it on them.
 */
import { useState } from 'react';
import type { NewOidSensor } from '@/requests/devices/deviceSensorHandlers';
import { AddMark } from '@/sensors/AddMark';
import type { WatchedDevice } from '../watchedDevices';
import { addSensorToDevices, isWatchedFor } from './addSensorToDevices';

interface AddValueMarkProps {
  sensor: NewOidSensor;
  devices: readonly WatchedDevice[];
  onAdded: (sensor: NewOidSensor) => void;
}

/** Watches a value on all devices that have it; a tick once all of them are. */
export function AddValueMark({ sensor, devices, onAdded }: AddValueMarkProps) {
  const [isAdding, setAdding] = useState(false);
  async function add() {
    setAdding(true);
    const watched = await addSensorToDevices(sensor, devices);
    // One device is enough for the value to be reported, so a partly refused value still becomes a
    // column.
    if (watched.length > 0) onAdded(sensor);
    setAdding(false);
  }
  // An empty list would pass every(), hence the check of the length: no devices means no tick.
  return (
    <AddMark
      name={sensor.custom_name ?? sensor.name}
      isAdded={devices.length > 0 && devices.every((device) => isWatchedFor(device, sensor.oid))}
      isAdding={isAdding}
      onAdd={() => void add()}
    />
  );
}
