/*
 * Defines what the sharing sections ask for: accesses and manufacturers by site, and the support
 * teams. The two questions about a site can also be answered from what their service holds
 * already.
 */
import { keptQuestion, question } from '@/api/question';
import { inject } from '@/platform/injector';
import { supportTeamHandler } from '@/requests/account/accountHandlers';
import { sortedManufacturers } from './manufacturers/manufacturerAccess';

/** Who was let in on the open site: guests, support teams among them, and makers. */
export const siteAccesses = keptQuestion(
  'siteAccesses',
  (lifetime, siteId: number) => inject('collaborationService').getGuestList(siteId, lifetime),
  {
    kept(siteId) {
      // Data of another site gives undefined, so its guests can't pass for those of this one.
      const { data } = inject('collaborationService');
      const { guestList, manufacturerSupport } = data;
      return data.siteId === siteId ? { guestList, manufacturerSupport } : undefined;
    },
  },
);

/** The makers that offer support on the open site. */
export const siteManufacturers = keptQuestion(
  'siteManufacturers',
  (lifetime, siteId: number) => inject('manufacturersService').fetchManufacturers(siteId, lifetime),
  {
    kept(siteId) {
      const { data } = inject('manufacturersService');
      // Sorts a copy: supportedManufacturers points to places in the original list, which must
      // keep its order.
      return data.siteId === siteId ? sortedManufacturers(data.manufacturers) : undefined;
    },
  },
);

export const supportTeams = question('supportTeams', async (lifetime) => {
  const teams = await supportTeamHandler.getSupportTeams(lifetime);
  // Leaves out empty entries and teams without a user name.
  return teams.filter((team) => team?.user?.name);
});
