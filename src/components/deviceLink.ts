import type { Device } from '@/domain/devices/Device';

/** Where the details of a device are. */
export const deviceLink = ({
  id,
  agent_id,
  isDummy,
}: Pick<Device, 'id' | 'agent_id' | 'isDummy'>) => ({
  to: isDummy ? 'app.agent.detail.dummy' : 'app.agent.detail',
  params: { agentId: agent_id, device_id: id, tab: 'info' },
});
