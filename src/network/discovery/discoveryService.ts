import { ownUser } from '@/api/actingUser';
import { buildAddress } from '@/api/address';
import { httpClient } from '@/api/sessionClient';
import { tvxResource } from '@/api/tvxResource';
import { inject } from '@/platform/injector';

declare module '@/platform/injector' {
  interface Services {
    discoveryService: typeof discoveryService;
  }
}

const byToken = tvxResource('not-configured-agent/activation-token/:token', {
  base: () => inject('configService').getPortalUrl(),
});
const ofUser = tvxResource('user/:user_id/not-configured-agent', { defaults: ownUser });
const ofNetwork = tvxResource('not-configured-agent', {
  base: () => inject('configService').getPivotUrl(),
});

/** A collector that waits for somebody to set it up. */
export interface WaitingAgent {
  id: number;
  /** The collector's address on the network that it waits in. */
  private_ip: string;
  port: number;
  mac_address: string;
  installation_date: string;
  platform?: string;
}

export const discoveryService = {
  getNotConfiguredActivationTokenInfo: (token: string) => byToken.get<object>({ token }),
  getNotConfiguredAgents: () => ofUser.query<WaitingAgent[]>(),
  getPublicNotConfiguredAgents: () => ofNetwork.query<WaitingAgent[]>(),

  /** Asks the collector itself, over the network that both are on. Rejects when it can't be paired. */
  async attemptAgentPairing(address: string, port: number | string): Promise<void> {
    const url = buildAddress(`http://${address}:${port}/api/v1/status`);
    const { data } = await httpClient.get<{ mode?: unknown }>(url, {
      timeout: 2000,
      isAnonymous: true,
    });
    if (data.mode !== 'RESTRICTED' && data.mode !== true) {
      throw new Error('The collector does not accept a pairing');
    }
  },
};
