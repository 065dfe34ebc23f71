import { httpClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';

interface MergedInterfaces {
  agentId: number;
  /** The hardware address that the merged device goes by. */
  preferred: string;
  /** Those of all devices, the preferred one among them. */
  interfaceAddresses: readonly string[];
}

/** Makes one device out of several that are one machine. */
export const mergeDevices = ({ agentId, preferred, interfaceAddresses }: MergedInterfaces) =>
  httpClient.post(userAddress('agent/:agent_id/device/cluster', { agent_id: agentId }), {
    preferred,
    interface_addresses: interfaceAddresses,
  });

/** Splits a merged device into those that it was made of. */
export const unMergeDevices = ({ agentId, deviceId }: { agentId: number; deviceId: number }) =>
  httpClient.delete(
    userAddress('agent/:agent_id/device/cluster/:device_id', {
      agent_id: agentId,
      device_id: deviceId,
    }),
  );
