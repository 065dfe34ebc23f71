import { useAnswer } from '@/api/useAnswer';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { ONE_MINUTE } from '@/platform/dates';
import { alertedVariables } from '@/requests/alerts/monitoringProfiles';

const none: readonly number[] = [];

/** The device whose values stand in a table, and which of them somebody is told about. */
export function useReadingDevice() {
  const { deviceId } = useDeviceHost();
  const device = useDevice((one) => {
    const site = one.getAgent();
    return {
      siteId: one.agent_id,
      timezone: site?.timezone,
      /** What a downloaded file is called after. */
      fileName: `${site?.display_name ?? ''}_${one.enriched_name}`,
    };
  });
  const { answer } = useAnswer(device && alertedVariables(device.siteId, deviceId), {
    every: ONE_MINUTE,
  });
  return { deviceId, alertedVariableIds: answer ?? none, ...device };
}
