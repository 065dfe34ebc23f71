import { question } from '@/api/question';
import { externalServicesApi } from './externalServicesApi';

export const merakiConnection = question('merakiConnection', async (lifetime, agentId: number) => {
  const [connection] = await externalServicesApi.getConnection(agentId, 'cisco-meraki', lifetime);
  // `undefined` would count as not answered yet.
  return connection ?? null;
});

export const unifiConnections = question('unifiConnections', (lifetime, agentId: number) =>
  externalServicesApi.getConnection(agentId, 'unifi', lifetime),
);

/** What the screen shows of a service once something about it was changed. */
export const questionOf = (serviceName: 'cisco-meraki' | 'unifi', agentId: number) =>
  serviceName === 'unifi' ? unifiConnections(agentId) : merakiConnection(agentId);
