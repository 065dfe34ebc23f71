import type { Kinds } from '@/api/soundFields';
import type { AgentRecord } from './agentRecord';

/** What screens rely on in the record of a site. */
export const siteKinds: Kinds<AgentRecord> = {
  display_name: 'text',
  creation_time: 'time',
  status: { value: 'text', last_change: 'time' },
  health_status: 'text',
  access_right: {
    mode: 'text',
    status: 'text',
    target_user_id: 'id',
    granting_user: { name: 'text' },
  },
  chat_status: 'text',
  ip_address: 'text',
  hw_address: 'text',
  listen_on: 'text',
  platform: 'text',
  version: { agent: 'text' },
  timezone: 'text',
  location: 'record',
  organization: { name: 'text' },
  keeper: { name: 'text' },
  roles: [{ role: 'text', user: { name: 'text' } }],
  licence: 'record',
  installation_info: {
    email: 'text',
    customer_id: 'text',
    customer_tag: 'text',
    contract_id: 'text',
    name: 'text',
    last_name: 'text',
    phone: 'text',
    mobile_phone: 'text',
  },
  settings: 'record',
  feature: { limit: [{ name: 'text', value: 'number' }] },
  capabilities: 'texts',
  event_profile_ids: 'ids',
  network_interfaces: 'record',
};
