import { httpClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';

/** Splits a merged device into those that it was made of. */
export const unMergeDevices = ({ agentId, deviceId }: { agentId: number; deviceId: number }) =>
  httpClient.delete(
    userAddress('agent/:agent_id/device/cluster/:device_id', {
      agent_id: agentId,
      device_id: deviceId,
    }),
  );
