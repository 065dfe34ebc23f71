import { buildAddress } from '@/api/address';
import { question } from '@/api/question';
import { httpClient } from '@/api/sessionClient';
import type { WaitingAgent } from '@/network/discovery/discoveryService';
import { inject } from '@/platform/injector';
import { ownPageOf } from '../ownPageOf';

/** Collectors belong to who installs them, also when that is a deputy. */
export const installerAddress = (path: string): string =>
  buildAddress(`${inject('configService').getUrl()}user/:user_id/${path}`, {
    user_id: inject('userService').getUserId(),
  });

/** Windows computers on the person's networks that wait to be activated. */
export const configurableAgents = question('configurableAgents', async (lifetime) => {
  const { data } = await httpClient.get<WaitingAgent[] | undefined>(
    installerAddress('configurable-agent'),
    { lifetime },
  );
  return (data || []).filter((agent) => agent && ownPageOf(agent));
});
