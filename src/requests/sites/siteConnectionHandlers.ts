import { ownUser } from '@/api/actingUser';
import { type FileAnswer, fileOf } from '@/api/fileAnswer';
import { tvxResource } from '@/api/tvxResource';
import type { C2eSession } from '../devices/deviceAccessHandlers';
import { quickGet, siteResource } from './siteResource';

const sessions = siteResource('/c2e');
const usage = siteResource('/c2e/usage', quickGet);
const pingSession = siteResource('/wss-session', { post: { method: 'POST', timeout: 30_000 } });
/** A tunnel ends on the machine of the person who opens it, whoever they act for. */
const tunnels = tvxResource('user/:user_id/agent/:agent_id/vpn', {
  defaults: ownUser,
  actions: { create: { method: 'POST', answer: 'bytes', transform: fileOf } },
});
const tunnel = tvxResource('user/:user_id/agent/:agent_id/vpn/:vpn_id', { defaults: ownUser });

/** Remote connections to the devices of a site. */
export const agentC2eHandler = {
  getLatestC2eConnections: (agent_id: number, lifetime?: AbortSignal) =>
    sessions.query<C2eSession[]>({ agent_id }, undefined, lifetime),
};

export const c2eUsageHandler = {
  /** Bytes that went through them, and how many may. */
  getAgentC2eUsage: (agent_id: number, lifetime?: AbortSignal) =>
    usage.get<{ current: number; limit: number }>({ agent_id }, undefined, lifetime),
};

export const rtdSessionHandler = {
  /** The answer links to the socket that tells each ping. */
  openRTDConnection: (agent_id: number) =>
    pingSession.post<{ connection: { link: string } }>({ agent_id }, { agent_id }),
};

export type RoutingPolicy = 'global' | 'local';

/** A way into the network of a site, for the machine of one person. */
export interface VpnTunnel {
  id: string | number;
  expiration_time: string;
  details?: { routing_policy?: RoutingPolicy };
}

export const vpnHandler = {
  getVpnList: (agent_id: number, lifetime?: AbortSignal) =>
    tunnels.query<VpnTunnel[]>({ agent_id }, undefined, lifetime),
  /** The answer is the profile that a VPN client opens. */
  createVpnTunnel: (
    agent_id: number,
    public_ip: string,
    routing_policy: RoutingPolicy = 'global',
  ) =>
    tunnels.create<FileAnswer>(
      { agent_id },
      { public_ip, authentication: 'RSA', schema: 'vpn', routing_policy },
    ),
  closeVpnTunnel: (agent_id: number, vpn_id: string | number) =>
    tunnel.delete({ agent_id, vpn_id }),
};
