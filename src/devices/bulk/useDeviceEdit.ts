import { use } from 'react';
import { useWrite } from '@/api/useWrite';
import { useTellOutcome } from '@/components/outcome/outcomeContext';
import { DeviceNewsContext, DeviceSource } from '../row/DeviceSource';
import './bulk.texts';
import { type DeviceEdit, editDevices } from './editDevices';

/** Changes the selected devices, wherever their list has them from. */
export function useDeviceEdit(deviceIds: readonly number[]) {
  const getDevice = use(DeviceSource);
  const onNews = use(DeviceNewsContext);
  const tell = useTellOutcome();
  const edit = (change: DeviceEdit, ids = deviceIds, tellPart = tell) =>
    editDevices(ids, change, { getDevice, onNews, tell: tellPart });
  const { run, isBusy } = useWrite((send: () => Promise<unknown>) => send(), {
    failed: 'EDIT_COLUMN.NOT_CHANGED',
  });
  return {
    /** For a form, which tells itself that nothing was accepted. */
    edit,
    /** For a control. */
    change: (change: DeviceEdit) => run(() => edit(change)),
    run,
    isBusy,
    getDevice,
  };
}
