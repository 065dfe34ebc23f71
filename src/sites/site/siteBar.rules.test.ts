/*
 * Checks which message `siteBarOf` prefers, by mending a site with every fault one fact at a time,
 * and then looks at a new site that finds devices.
 */
import { expect, it } from 'vitest';
import { type SiteBarFacts, siteBarOf } from './siteBar';

const everythingWrong: SiteBarFacts = {
  isJustCreated: true,
  isOffline: true,
  hasEchoFailed: true,
  findsDevices: false,
  isWithoutNetwork: true,
  serverError: true,
};

it('tells the most important thing only, and the next one once that is mended', () => {
  // Each row holds the fact that is mended and the message that must follow. The discovery banner
  // comes twice: first for a new site, last for one that is set up.
  const mended: [Partial<SiteBarFacts>, string | undefined][] = [
    [{}, 'DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.BANNER'],
    [{ isJustCreated: false }, 'SITES.NO_NETWORK'],
    [{ isWithoutNetwork: false }, 'CANT_CONNECT_SERVER'],
    [{ serverError: false }, 'AGENT_OFFLINE'],
    [{ isOffline: false }, 'NETWORK_DELAYS'],
    [{ hasEchoFailed: false }, 'DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.BANNER'],
    [{ findsDevices: true }, undefined],
  ];
  // Mends add up in this copy, while `everythingWrong` stays whole for the next test.
  const site = { ...everythingWrong };
  for (const [change, told] of mended) {
    expect(siteBarOf(Object.assign(site, change))?.barAgentStatus).toBe(told);
  }
});

it('does not worry about a new site that comes and goes', () => {
  const bar = siteBarOf({ ...everythingWrong, findsDevices: true });
  expect(bar).toMatchObject({ barType: 'configuring', barAgentStatus: 'CONFIGURING_BE_PATIENT' });
});
