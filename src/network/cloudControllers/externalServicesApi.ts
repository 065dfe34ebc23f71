/*
 * Makes the requests about a site's connections to other services: reading, creating, changing and
 * removing them, and listing what can be chosen on the other side. The addresses all grow from one
 * pattern, and lists pass through soundRecords with the fields that callers rely on. A new
 * connection starts with createConnection, whose id the later calls need, and becomes active
 * through updateConnection.
 */
import { createdId } from '@/api/created';
import { httpClient } from '@/api/sessionClient';
import { soundRecords } from '@/api/soundRecords';
import { userAddress } from '@/api/userAddress';
import type {
  Connections,
  ControllerSite,
  MerakiNetwork,
  MerakiOrganization,
  ServiceName,
} from './cloudConnection';

interface ConnectionId {
  agentId: number;
  serviceName: ServiceName;
  remoteConnectionId: number;
}

/** What opens the other side. The service keeps it, and never tells it again. */
export type Secrets = { api_key: string } | { host: string; username: string; password: string };

const PATH = 'agent/:agent_id/remote-connection/:service';
/**
 * The rest joins the pattern before the values are filled in, so '/organization' comes right after
 * the service.
 */
const ofSite = (agent_id: number, service: ServiceName, rest = '') =>
  userAddress(`${PATH}${rest}`, { agent_id, service });
/**
 * Here the rest follows the id of the connection: '/site' makes the pattern end in
 * /:service/:id/site.
 */
const one = ({ agentId, serviceName, remoteConnectionId }: ConnectionId, rest = '') =>
  userAddress(`${PATH}/:id${rest}`, {
    agent_id: agentId,
    service: serviceName,
    id: remoteConnectionId,
  });

export const externalServicesApi = {
  // The type parameter ties the answer to the name: 'unifi' gives UnifiConnection records.
  async getConnection<Name extends ServiceName>(
    agentId: number,
    serviceName: Name,
    lifetime?: AbortSignal,
  ): Promise<Connections[Name][]> {
    type Answer = Connections[Name] | Connections[Name][];
    const { data } = await httpClient.get<Answer>(ofSite(agentId, serviceName), { lifetime });
    // The service may send one record or a list. Wrapping and flattening makes a list of both: a
    // becomes [a], and [a, b] stays [a, b].
    const records = [data].flat() as Connections[Name][];
    return soundRecords(records, `Connections to ${serviceName}`, ['id', 'status']);
  },

  /** It is incomplete until it is told what belongs to the site. */
  async createConnection(
    agentId: number,
    serviceName: ServiceName,
    secrets: Secrets,
  ): Promise<number> {
    return createdId(await httpClient.post(ofSite(agentId, serviceName), secrets));
  },

  // The payload is split off to be the body; the other three fields only make the address.
  updateConnection: ({ payload, ...id }: ConnectionId & { payload: object }) =>
    httpClient.put(one(id), payload),
  removeConnection: (id: ConnectionId) => httpClient.delete(one(id)),

  // Needs no connection id, as a site has one Meraki connection at most.
  async getOrganizations(agentId: number): Promise<MerakiOrganization[]> {
    const address = ofSite(agentId, 'cisco-meraki', '/organization');
    const { data } = await httpClient.get<MerakiOrganization[]>(address);
    return soundRecords(data, 'The organizations of an account', ['id', 'name']);
  },
  async getNetworksList(agentId: number, organization: string | number): Promise<MerakiNetwork[]> {
    const address = userAddress(`${PATH}/organization/:organization/network`, {
      agent_id: agentId,
      service: 'cisco-meraki',
      organization,
    });
    const { data } = await httpClient.get<MerakiNetwork[]>(address);
    return soundRecords(data, 'The networks of an organization', ['id', 'name']);
  },
  // Needs the connection id, because a site may have several controllers, each with its own sites.
  async getControllerSites(agentId: number, connection: number): Promise<ControllerSite[]> {
    const id: ConnectionId = { agentId, serviceName: 'unifi', remoteConnectionId: connection };
    const { data } = await httpClient.get<ControllerSite[]>(one(id, '/site'));
    return soundRecords(data, 'The sites of a controller', ['name']);
  },
};
