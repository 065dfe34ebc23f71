/*
 * Offers the network services as calls to try out by hand in the gallery, run against the sample
 * data. Each call returns its result or a line that sums it up; the ping also tells of every reply
 * as it comes in.
 */
import { dtoolsService } from '@/integrations/dtools/dtoolsService';
import { inject } from '@/platform/injector';
import { rtdSessionHandler } from '@/requests/sites/siteConnectionHandlers';
import { type Call, Calls } from '../../gallery/Calls';
import type { GalleryEntry } from '../../gallery/galleryEntry';

export const entry: GalleryEntry = {
  name: 'Services: network',
  use: 'What a collector measures and finds on its network, asked of the sample service.',
  examples: { 'On the open site': () => <Calls calls={calls} /> },
  isDrawnOnce: true,
};

const SITE = 107_001;

/**
 * Rounds to whole megabits: 94,300,000 bits give "94 Mb/s", and a missing value gives "0 Mb/s".
 */
const megabits = (bits: number | undefined) => `${Math.round((bits ?? 0) / 1e6)} Mb/s`;

const calls: Record<string, Call> = {
  async 'Live ping'(tell) {
    const { connection } = await rtdSessionHandler.openRTDConnection(SITE);
    // The first device that is online and has an address; the ping needs both.
    const device = inject('deviceService').data.devices.find(({ isOnline, ip }) => isOnline && ip);
    const { connectToTheAgent, close } = inject('agentWebSocketService');
    // The promise settles by the replies: the first with sequence 5 or higher closes the line and
    // lets the call go on, while a failed connection rejects it. A reply without a sequence counts
    // as 0 and never ends it.
    await new Promise((resolve, reject) => {
      connectToTheAgent(connection.link, device?.ip ?? '', ({ sequence = 0, rtd }) => {
        tell(`${device?.ip} answered ping ${sequence} after ${rtd?.toFixed(1)} ms`);
        if (sequence >= 5) resolve(close());
      }).catch(reject);
    });
    return 'Five pings, then the line was closed';
  },
  async 'Speed test'() {
    const { startSpeedTest } = inject('netToolsService');
    const { speed } = (await startSpeedTest(7)).speedTest;
    return `${megabits(speed?.download)} down, ${megabits(speed?.upload)} up`;
  },
  Route: () => inject('netToolsService').startMtrTest('198.51.100.20', 3),
  async 'Security findings'() {
    const issues = await inject('securityService').getIssuesForCurrentAgent(true);
    return `${issues.length} findings`;
  },
  'Collectors that wait': () => inject('discoveryService').getNotConfiguredAgents(),
  'Projects, with a wrong key': () => dtoolsService.getProjects('wrong'),
};
