import { type ColumnValue, summarize } from '@/devices/bulk/columnValue';
import {
  type SharedAlertsValue,
  summarizeSharedAlerts,
} from '@/devices/bulk/summarizeSharedAlerts';
import { isSharedByAnother } from '@/domain/core/presentation/openedSite';
import type { Agent } from '@/domain/sites/Agent';
import { inject } from '@/platform/injector';
import type { AgentRecord, InstallationInfo } from '@/requests/sites/agentRecord';

/** What is noted about the customer of a site and can be typed. */
export type CustomerField = keyof Omit<InstallationInfo, 'customer_tag'>;

export interface SiteSummary extends Record<CustomerField, ColumnValue> {
  /** The selected ones; a change shows on them too. */
  sites: readonly Agent[];
  keeper: ColumnValue;
  timezone: ColumnValue;
  sharedAlerts: SharedAlertsValue;
}

/** All that a selection of sites has in common, from what the service says about each. */
export function summarizeSites(records: readonly AgentRecord[]): SiteSummary {
  const sites = records.map(inject('agentFactory').createAgent);
  const customer = (field: CustomerField) =>
    summarize(sites, ({ installation_info }) => installation_info?.[field]);
  return {
    sites,
    keeper: summarize(sites, ({ keeper }) => keeper?.name),
    email: customer('email'),
    customer_id: customer('customer_id'),
    contract_id: customer('contract_id'),
    name: customer('name'),
    last_name: customer('last_name'),
    phone: customer('phone'),
    mobile_phone: customer('mobile_phone'),
    timezone: summarize(sites, ({ timezone }) => timezone),
    sharedAlerts: summarizeSharedAlerts(sites, sites.some(isSharedByAnother)),
  };
}
