import { externalServicesApi } from '../externalServicesApi';

/**
 * Gives the key to the service, and tells the id of the connection that it belongs to. A site has one at
 * most: one that was begun before, perhaps in another window, is gone on with.
 */
export async function keepApiKey(
  agentId: number,
  api_key: string,
  /** It went to the service already, and goes there only once. */
  isKnown: boolean,
): Promise<number> {
  const [begun] = await externalServicesApi.getConnection(agentId, 'cisco-meraki');
  if (begun?.status !== 'INCOMPLETE') {
    return externalServicesApi.createConnection(agentId, 'cisco-meraki', { api_key });
  }
  if (api_key && !isKnown) {
    await externalServicesApi.updateConnection({
      agentId,
      serviceName: 'cisco-meraki',
      remoteConnectionId: begun.id,
      payload: { api_key },
    });
  }
  return begun.id;
}
