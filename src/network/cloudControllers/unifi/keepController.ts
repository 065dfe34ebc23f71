import { externalServicesApi } from '../externalServicesApi';
import { hostOfController } from './controllerAddress';

export interface ControllerLogin {
  host: string;
  username: string;
  password: string;
}

/** Tells the service where a controller is. One that was begun before is gone on with, not made twice. */
export async function keepController(
  agentId: number,
  login: ControllerLogin,
  /** The connection that was begun before somebody came back to this step. */
  begunId: number | undefined,
): Promise<number> {
  const connections = await externalServicesApi.getConnection(agentId, 'unifi');
  const host = hostOfController(login.host);
  const begun = connections
    .filter(({ status }) => status === 'INCOMPLETE')
    .find(
      ({ id, configuration_data }) =>
        id === begunId || configuration_data?.controller?.hostname === host,
    );
  if (!begun) return externalServicesApi.createConnection(agentId, 'unifi', { ...login });
  await externalServicesApi.updateConnection({
    agentId,
    serviceName: 'unifi',
    remoteConnectionId: begun.id,
    payload: login,
  });
  return begun.id;
}
