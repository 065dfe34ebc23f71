import type { Agent } from '@/entities/Agent';
import { inject, injectOptional } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { siteLifetime } from '../siteLifetime';

/** Loads at once all that the screens of the open site need; a part that fails, fails the opening. */
export async function loadSite(site: Agent, fetchAgentFeatures: boolean): Promise<void> {
  const { id } = site;
  const sites = inject('agentService');
  const devices = inject('deviceService');
  const user = inject('userService').getUser();
  const isMainEdition = settings.APPLICATION_IDENTIFIER === 'tarvex';

  devices.clearData();
  if (sites.data.current.mine && !user.isDeputy()) {
    void injectOptional('collaborationService')?.getGuestList();
  }
  const features = fetchAgentFeatures ? sites.getAgentFeatures(id) : Promise.resolve();
  await Promise.all([
    features,
    loadDevices(site, features),
    devices.loadFavourites(),
    sites.getStatus(false, id),
    sites.getAgentSettings(id),
    sites.fetchAgentCapabilities(id),
    isMainEdition && !user.isManufacturer() && sites.getAgentCustomer(id),
    isMainEdition && injectOptional('netToolsService')?.fetchLatestSpeedTest(),
  ]);
}

/** Shared alerts are shown on devices, so these come first. */
async function loadDevices(site: Agent, features: Promise<void>): Promise<void> {
  const lifetime = siteLifetime.signal;
  await inject('deviceService').getDevices();
  lifetime.throwIfAborted();
  const alerts = injectOptional('alertService');
  void alerts?.getAlerts(site.id);
  void alerts?.getAgentAlerts();
  void inject('agentService').attemptLANPairing();

  await features;
  if (site.hasSecurityCapability()) await findOutAboutScans(site.id);
  await Promise.all([site.fetchEventProfiles(), site.fetchDeviceEventProfiles()]);
}

/** Without an answer the screens show the scans as switched off. */
async function findOutAboutScans(siteId: number): Promise<void> {
  await injectOptional('securityService')
    ?.getAutomaticTCPPortsScanSetting(siteId)
    .catch(() => {});
}
