import { logFailure } from '@/api/failure';
import type { Agent } from '@/domain/sites/Agent';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { deviceCustomerDataHandler } from '@/requests/devices/deviceSettingHandlers';
import { beforeAsking } from '../core/acceptedWrites';
import { announceMoment } from '../core/moments';
import { siteLifetime } from './siteLifetime';

/** Loads at once all that the screens of the open site need; a part that fails, fails the opening. */
export async function loadSite(site: Agent, fetchAgentFeatures: boolean): Promise<void> {
  const { id } = site;
  const sites = inject('agentService');

  inject('deviceService').clearData();
  const features = fetchAgentFeatures ? sites.getAgentFeatures(id) : Promise.resolve();
  // Lists tell only some of it; where the collector can be reached stands nowhere else.
  const record = sites.getAgentFromEngine(id);
  loadMeanwhile('network of the collector', record.then(sites.attemptLANPairing));
  await Promise.all([
    features,
    record,
    loadDevices(site, features),
    sites.getStatus(false, id),
    sites.getAgentSettings(id),
    sites.fetchAgentCapabilities(id),
  ]);
}

/** With all that is shown on devices, so that comes after them. */
async function loadDevices(site: Agent, features: Promise<void>): Promise<void> {
  const lifetime = siteLifetime.signal;
  const devices = inject('deviceService');
  await devices.getDevices();
  lifetime.throwIfAborted();
  announceMoment('siteOpened', site, lifetime);
  await Promise.all([
    devices.loadFavourites().catch(leaveOut('favourites')),
    loadCustomers(site.id),
    findOutAboutScans(site, features),
    site.fetchEventProfiles(),
    site.fetchDeviceEventProfiles(),
  ]);
}

/** Customers may have other names for devices, and may not want them switched off. */
async function loadCustomers(siteId: number): Promise<void> {
  if (inject('userService').getUser().isManufacturer()) return;
  if (isMainEdition()) {
    const customers = await inject('agentService').getAgentCustomer(siteId);
    if (customers.length === 0) return;
  }
  const { getCustomerData } = deviceCustomerDataHandler;
  const { setCustomerData } = inject('deviceService');
  const asked = beforeAsking();
  loadMeanwhile(
    'wishes of the customers',
    getCustomerData(siteId, siteLifetime.signal).then((rows) => setCustomerData(rows, asked)),
  );
}

/** Without an answer the screens show the scans as switched off. */
async function findOutAboutScans(site: Agent, features: Promise<void>): Promise<void> {
  await features;
  if (!site.hasSecurityCapability()) return;
  await inject('securityService')
    .getAutomaticTCPPortsScanSetting(site.id)
    .catch(() => {});
}

const isMainEdition = (): boolean => settings.APPLICATION_IDENTIFIER === 'tarvex';

/** The screens can be shown without it. */
function loadMeanwhile(what: string, answer: Promise<unknown>): void {
  answer.catch(leaveOut(what));
}

const leaveOut = (what: string) => (error: unknown) =>
  logFailure(`Could not load the ${what} of a site`, error);
