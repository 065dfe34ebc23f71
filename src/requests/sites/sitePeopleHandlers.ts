/*
 * Manages the people around a site: its customers, its contacts and the holders of its roles.
 * Customers and roles each have two resources, one for the whole list and one whose path ends in
 * the entry to change or remove. Nothing is kept here, so a caller that shows a list has to read
 * it again after a change.
 */
import type { SiteRole } from './agentRecord';
import { quickList, quickListOf, siteResource } from './siteResource';

/** Somebody who uses the customer application of a site. */
export interface SiteCustomer {
  id: number;
  name: string;
  /** 1 once they have confirmed their address. */
  confirmed?: number;
}

export interface SiteContacts {
  available_contacts: { id: number; display_name?: string; display_id?: string }[];
  /**
   * Null while no contact is selected.
   */
  selected: number | null;
}

const customers = siteResource('/customer', quickListOf(['id'], { name: 'text' }));
const customer = siteResource('/customer/:customer_id');
const contacts = siteResource('/contact-info');
const contact = siteResource('/contact-info/selected');
const roles = siteResource('/role', quickList);
const role = siteResource('/role/:role');

export const agentCustomerHandler = {
  getAgentCustomer: (agent_id: number, lifetime?: AbortSignal) =>
    customers.query<SiteCustomer[]>({ agent_id }, undefined, lifetime),
  setAgentCustomer: (
    agent_id: number,
    { email, phone, name }: { email: string; phone?: string; name?: string },
  ) =>
    customers.post(
      { agent_id },
      { name: email.toLowerCase(), details: { phone, display_name: name, location: '' } },
    ),
  revokeAgentCustomer: (agent_id: number, customer_id: number) =>
    customer.delete({ agent_id, customer_id }),
};

export const agentContactInfoHandler = {
  getContactInfo: (agent_id: number, lifetime?: AbortSignal) =>
    contacts.get<SiteContacts>({ agent_id }, undefined, lifetime),
  setContactInfo: (agent_id: number, contact_info_id: number) =>
    contact.put({ agent_id }, { contact_info_id }),
};

export const agentRoleHandler = {
  getAgentRole: (agent_id: number, lifetime?: AbortSignal) =>
    roles.query<SiteRole[]>({ agent_id }, undefined, lifetime),
  // The role goes into the path and only the user into the body, so keeper and ada give a put to
  // /role/keeper with user ada.
  setAgentRole: (agent_id: number, assignment: { role: string; user: string }) =>
    role.put({ agent_id, role: assignment.role }, { user: assignment.user }),
  removeAgentRole: (agent_id: number, assignment: { role: string }) =>
    role.delete({ agent_id, role: assignment.role }),
};
