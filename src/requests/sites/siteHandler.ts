import { actingUser } from '@/api/actingUser';
import { soundFields } from '@/api/soundFields';
import { tvxResource } from '@/api/tvxResource';
import type { AgentRecord } from './agentRecord';
import { calculateLastSeenDate } from './lastSeenDate';
import { siteKinds } from './siteKinds';
import { quickGet, siteResource } from './siteResource';
import { siteSettingsOf } from './siteSettings';

/** How a site is at the moment. */
export interface StatusAnswer {
  /** "online" or "offline". */
  status?: string;
  last_change?: string;
  last_seen_date?: Date;
  important_devices_offline?: number;
}

const sites = tvxResource('user/:user_id/agent', {
  defaults: actingUser,
  actions: { create: { method: 'POST', transform: readRegistration } },
});
const site = siteResource('', { get: { ...quickGet.get, kinds: siteKinds } });
const status = siteResource('/status', { get: { ...quickGet.get, transform: readStatus } });
const echo = siteResource('/echo', quickGet);
const credentials = siteResource('/credentials');

export const agentHandler = {
  createAgent: (
    display_name: string,
    mac_address: string,
    platform?: string,
    architecture?: string,
  ) =>
    sites.create<Partial<Registration>>(
      {},
      {
        display_name,
        mac_address,
        platform,
        architecture,
        ...(platform?.toLowerCase() === 'luxul' && { type: 'LUXUL' }),
      },
    ),
  async getAgent(agent_id: number, lifetime?: AbortSignal): Promise<AgentRecord> {
    const record = await site.get<AgentRecord>({ agent_id }, undefined, lifetime);
    return record.settings ? { ...record, settings: siteSettingsOf(record.settings) } : record;
  },
  getStatus: (agent_id: number, lifetime?: AbortSignal) =>
    status.get<StatusAnswer>({ agent_id }, undefined, lifetime),
  echoAgent: (agent_id: number, text: string, lifetime?: AbortSignal) =>
    echo.get<{ result?: string }>({ agent_id, text }, undefined, lifetime),
  resumeAgent: (agent_id: number, password: string) => credentials.put({ agent_id }, { password }),
};

interface Registration {
  location: string;
  mqtt_credentials?: string;
}

function readRegistration(body: string, headers: Headers): Registration | string {
  const location = headers.get('Location');
  const mqtt_credentials = headers.get('mqtt-credentials');
  return location ? { location, ...(mqtt_credentials && { mqtt_credentials }) } : body;
}

function readStatus(body: string, headers: Headers): StatusAnswer {
  const told: StatusAnswer = body ? JSON.parse(body) : {};
  const answer = soundFields(told, { status: 'text', last_change: 'time' });
  if (answer.status !== 'offline' || !answer.last_change) return answer;
  const serviceNow = new Date(headers.get('Date') ?? Date.now());
  const last_seen_date = calculateLastSeenDate(serviceNow, new Date(answer.last_change));
  return { ...answer, last_seen_date };
}
