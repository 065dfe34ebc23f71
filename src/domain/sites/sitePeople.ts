/*
 * Asks and changes who belongs to a site, and mirrors accepted role and customer changes into the
 * shared site data. Calls without an id take `data.current.id` at the moment of the call. Reads of
 * customers, contacts and roles run on the signal of the open site, while writes carry no signal.
 * Role changes go through `sitesWritten`, which also updates the store; customers are put on the
 * live site directly.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { userCredentialsHandler } from '@/requests/account/userCredentialsHandler';
import {
  agentContactInfoHandler,
  agentCustomerHandler,
  agentRoleHandler,
  type SiteCustomer,
} from '@/requests/sites/sitePeopleHandlers';
import { beforeAsking, isWrittenSince, noteWrite } from '../core/acceptedWrites';
import { siteLifetime } from './siteLifetime';
import type { SitesData } from './sitesData';
import { sitesWritten } from './takeInSites';

type NewCustomer = Parameters<typeof agentCustomerHandler.setAgentCustomer>[1];

/** The customers, contacts and keepers of a site; without an id, of the open one. */
export function createSitePeople(data: SitesData) {
  const openId = () => data.current.id as number;

  /** Lists show who looks after a site. */
  const keep = (siteId: number, role: string, name?: string) => {
    // One entry for each role: with KEEPER and another role present, a new KEEPER drops the old
    // entry and is appended after the other. The comparison is exact, so both callers pass the
    // role in upper case.
    const others = data.agents[siteId]?.roles?.filter((one) => one.role !== role) ?? [];
    const user = name === undefined ? null : { name };
    const roles = user ? [...others, { role, user }] : others;
    // `keeper` is left out for other roles, since every field named here is noted as written and
    // replaces what was there.
    sitesWritten([{ id: siteId, roles, ...(role === 'KEEPER' && { keeper: user }) }]);
  };

  const people = {
    async getAgentCustomer(siteId = openId()): Promise<SiteCustomer[]> {
      const asked = beforeAsking();
      const customers = await agentCustomerHandler.getAgentCustomer(siteId, siteLifetime.signal);
      // A customer write noted since the question makes this answer stale, so it is dropped and
      // asked again with a fresh `asked`.
      if (isWrittenSince(asked, `site ${siteId}`, 'customer'))
        return people.getAgentCustomer(siteId);
      const site = data.agents[siteId];
      if (site) site.customer = customers;
      return customers;
    },
    async setAgentCustomer(customer: NewCustomer, siteId = openId()) {
      const answer = await agentCustomerHandler.setAgentCustomer(siteId, customer);
      // Noted only once accepted; a read already under way then repeats itself.
      noteWrite(`site ${siteId}`, ['customer']);
      return answer;
    },
    async revokeAgentCustomer(customerId: number, siteId = openId()): Promise<void> {
      await goneAnyway(agentCustomerHandler.revokeAgentCustomer(siteId, customerId));
      noteWrite(`site ${siteId}`, ['customer']);
      const site = data.agents[siteId];
      if (site) site.customer = site.customer?.filter(({ id }) => id !== customerId) ?? [];
    },
    sendAgentCustomerConfirmationEmail: userCredentialsHandler.sendAgentCustomerConfirmationEmail,

    getContactInfo: (siteId = openId()) =>
      agentContactInfoHandler.getContactInfo(siteId, siteLifetime.signal),
    saveContactInfo: (contactId: number, siteId = openId()) =>
      agentContactInfoHandler.setContactInfo(siteId, contactId),

    getAgentRole: (siteId = openId()) => agentRoleHandler.getAgentRole(siteId, siteLifetime.signal),
    async setAgentRole(
      assignment: { role: string; user: string },
      siteId = openId(),
    ): Promise<void> {
      await agentRoleHandler.setAgentRole(siteId, assignment);
      keep(siteId, assignment.role.toUpperCase(), assignment.user);
    },
    async removeAgentRole(assignment: { role: string }, siteId = openId()): Promise<void> {
      await agentRoleHandler.removeAgentRole(siteId, assignment);
      keep(siteId, assignment.role.toUpperCase());
    },
  };
  return people;
}
