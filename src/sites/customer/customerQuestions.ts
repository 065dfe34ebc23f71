import { logAndThrow } from '@/api/logAndThrow';
import { keptQuestion, question } from '@/api/question';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { takeInSites } from '@/domain/sites/takeInSites';
import { inject } from '@/platform/injector';
import { deviceCustomerDataHandler } from '@/requests/devices/deviceSettingHandlers';
import { detailsService } from './detailsService';

export const customerDetails = question('customerDetails', (lifetime, siteId: number) =>
  detailsService
    .getCustomerDetail(siteId, lifetime)
    .catch((error) => logAndThrow('Something went wrong retrieving the Customer details', error)),
);

/** Who uses the client app of a site; at most one of them is shown. */
export const siteCustomers = keptQuestion(
  'siteCustomers',
  (_, siteId: number) => inject('agentService').getAgentCustomer(siteId),
  { kept: (siteId) => inject('agentService').getAgent(siteId)?.customer },
);

/** What the customer may see and do; the devices keep it. */
export const customerRights = question('customerRights', async (lifetime, siteId: number) => {
  const asked = beforeAsking();
  const rows = await deviceCustomerDataHandler.getCustomerData(siteId, lifetime);
  inject('deviceService').setCustomerData(rows, asked);
  return true;
});

/** What colleagues have changed of a site since it was opened; the site keeps it. */
export const siteAnew = question('siteAnew', async (_, siteId: number) => {
  await inject('agentService').getAgentFromEngine(siteId);
  return true;
});

/** In the retail programme: who looks after a site, which keeps it. */
export const siteRoles = question('siteRoles', async (_, siteId: number) => {
  const asked = beforeAsking();
  const roles = await inject('agentService').getAgentRole(siteId);
  const keeper = roles.findLast(({ role }) => role === 'KEEPER')?.user ?? null;
  takeInSites([{ id: siteId, roles, keeper }], { asked, isPartial: true });
  return true;
});

/** In the retail programme: where the customer may have bought. */
export const siteStores = question('siteStores', (_, siteId: number) =>
  inject('agentService').getContactInfo(siteId),
);
