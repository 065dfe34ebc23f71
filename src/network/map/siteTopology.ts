import { question } from '@/api/question';
import { inject } from '@/platform/injector';

/** A map that is drawn without the links would show every device on its own for a moment. */
export const siteTopology = question('siteTopology', async (_lifetime, siteId: number) => {
  const { data, getNetworkTopology } = inject('deviceService');
  if (data.network_topology.length === 0) await getNetworkTopology(siteId);
  return true;
});
