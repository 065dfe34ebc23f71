/*
 * The customer of a site has two shapes here. The record as read is flat, and each of its fields
 * may be missing or null; the details as edited have every field and keep the address as an object
 * of its own. Writing turns the second back into the flat form, with street as street_address and
 * zip as post_code.
 */
import type { Kinds } from '@/api/soundFields';
import { siteResource } from '@/requests/sites/siteResource';

/** The customer of a site, as the service tells. */
export interface InstallationRecord {
  name?: string | null;
  last_name?: string | null;
  email?: string | null;
  phone?: string | null;
  mobile_phone?: string | null;
  customer_tag?: string | null;
  contract_id?: string | null;
  note?: string | null;
  street_address?: string | null;
  city?: string | null;
  post_code?: string | null;
  state?: string | null;
  /**
   * Read as an object but written as the bare iso_code, so the record can't be sent back in the
   * form in which it was read.
   */
  country?: { full_name?: string; iso_code?: string } | null;
  latitude?: number | null;
  longitude?: number | null;
}

/** The same as people edit it, which is how it is saved. */
export interface CustomerDetails {
  name: string;
  last_name: string;
  email: string;
  phone: string;
  mobile_phone: string;
  customer_tag: string;
  contract_id: string;
  note: string;
  /**
   * One value for the form, so that street, town and position change together.
   */
  address: CustomerAddress;
}

export interface CustomerAddress {
  street: string;
  city: string;
  zip: string;
  state: string;
  country: { full_name: string; iso_code: string };
  /**
   * Null stands for an address without a known position, for example one that was typed.
   */
  latitude: number | null;
  longitude: number | null;
}

/** Not of the answer itself: it is written back whole, as it came. */
export const installationKinds: Kinds<InstallationRecord> = {
  name: 'text',
  last_name: 'text',
  email: 'text',
  phone: 'text',
  mobile_phone: 'text',
  customer_tag: 'text',
  contract_id: 'text',
  note: 'text',
  street_address: 'text',
  city: 'text',
  post_code: 'text',
  state: 'text',
  country: { full_name: 'text', iso_code: 'text' },
};
const installation = siteResource('/installation');

/**
 * Reading gives the record as it came, so callers have to turn it into details themselves. Writing
 * names each field one by one: a field added to CustomerDetails reaches the service only when it
 * is listed there too.
 */
export const agentInstallationHandler = {
  getCustomerDetail: (agent_id: number, lifetime?: AbortSignal) =>
    installation.get<InstallationRecord>({ agent_id }, undefined, lifetime),
  /** The service takes the record only whole; what is empty is sent as null. */
  setCustomerDetail: async (agent_id: number, { address, ...detail }: CustomerDetails) =>
    installation.put(
      { agent_id },
      {
        city: address.city || null,
        country: address.country.iso_code || null,
        customer_tag: detail.customer_tag || null,
        contract_id: detail.contract_id || null,
        email: detail.email || null,
        last_name: detail.last_name || null,
        latitude: address.latitude || null,
        longitude: address.longitude || null,
        mobile_phone: detail.mobile_phone || null,
        name: detail.name || null,
        note: detail.note || null,
        phone: detail.phone || null,
        post_code: address.zip || null,
        state: address.state || null,
        street_address: address.street || null,
      },
    ),
};
