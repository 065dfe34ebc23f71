import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { vpnHandler } from '@/requests/sites/siteConnectionHandlers';

/** The ways into the network of a site that the person has opened. */
export const siteTunnels = question('siteTunnels', async (lifetime, siteId: number) =>
  soundRecords(await vpnHandler.getVpnList(siteId, lifetime), 'The list of tunnels', ['id']),
);
