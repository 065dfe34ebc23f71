import type { Agent } from '@/domain/sites/Agent';
import type { InstallationInfo, SiteChanges } from '@/requests/sites/agentRecord';

/** What many sites take at once, as the service takes it. */
export interface SiteChange {
  timezone?: string;
  installation_info?: InstallationInfo;
  event_profile_ids?: number[];
  event_profile_ids_add?: number[];
  /** Sent by a request of its own, unlike the other fields. */
  keeper?: { name: string } | null;
}

type Changed = Pick<Agent, 'id' | 'installation_info'> & Partial<Pick<Agent, 'event_profile_ids'>>;

/** What a site is after such a change: what is told in parts joins what it had. */
export function afterChange(site: Changed, change: SiteChange): SiteChanges {
  const { installation_info, event_profile_ids_add: added, ...fields } = change;
  return {
    id: site.id,
    ...fields,
    ...(installation_info && {
      installation_info: { ...site.installation_info, ...installation_info },
    }),
    ...(added && {
      event_profile_ids: [...new Set([...(site.event_profile_ids ?? []), ...added])],
    }),
  };
}
