import { type Asked, beforeAsking } from '@/domain/core/acceptedWrites';
import { newsOf, sitesWritten, takeInSites } from '@/domain/sites/takeInSites';
import type {
  AgentRecord,
  InstallationInfo,
  SiteChanges,
  SiteRole,
  SiteSettings,
} from '@/requests/sites/agentRecord';
import type { PortScan, SecurityIssue } from '@/requests/sites/securityRecords';
import { Collector } from './Collector';

/** What a form or an answer changes about a site; shared alerts may be added to those it has. */
type AgentChanges = Omit<SiteChanges, 'id'> & { event_profile_ids_add?: number[] };

/** What is told about a site, by the service and by people. */
export abstract class DescribedAgent extends Collector {
  declare display_name: string;
  declare health_status?: AgentRecord['health_status'];
  declare access_right?: AgentRecord['access_right'];
  declare important_devices_total?: number;
  declare important_devices_offline?: number;
  declare discovered_issues_count?: number;
  declare ip_address?: string;
  declare hw_address?: string;
  declare listen_on?: AgentRecord['listen_on'];
  declare timezone?: string;
  declare location?: AgentRecord['location'];
  declare organization?: AgentRecord['organization'];
  declare keeper?: AgentRecord['keeper'];
  declare roles?: SiteRole[];
  declare installation_info?: InstallationInfo;
  declare settings?: SiteSettings;
  declare network_interfaces?: AgentRecord['network_interfaces'];

  /** It stands in a deputy's own list, not in the partner's. */
  deputy_owned = false;
  event_profile_ids: number[] = [];
  is_offline = false;
  /** The collector did not answer the last time it was asked to repeat a word. */
  echo_failed?: boolean;
  /** What the security scans found; read when somebody looks. */
  discovered_issues: SecurityIssue[];
  declare last_tcp_scans?: PortScan[];

  constructor(record: AgentRecord) {
    super();
    Object.assign(this, record);
    // Where there are none, an answer may have null.
    this.event_profile_ids ??= [];
    this.discovered_issues = [];
    this.is_offline = !this.isOnline();
  }

  /** Takes the fields as they are, nested ones too. */
  updateAgentWith(changes: AgentChanges, dropsNull = false): this {
    const { event_profile_ids_add: added = [], ...fields } = changes;
    const { periodical_tasks } = this.settings ?? {};
    for (const [name, value] of Object.entries(fields)) {
      if (value !== null || !dropsNull) Object.assign(this, { [name]: value });
    }
    this.event_profile_ids ??= [];
    if (added.length > 0) {
      this.event_profile_ids = [...new Set([...this.event_profile_ids, ...added])];
    }
    if (periodical_tasks && this.settings && this.hasSecurityCapability()) {
      // Most answers don't tell them, and the scans of the site must not seem switched off.
      this.settings = { periodical_tasks, ...this.settings };
    }
    this.is_offline = !this.isOnline();
    return this;
  }

  /** Takes in what the service has accepted. */
  protected accept(changes: Omit<SiteChanges, 'id'>): void {
    sitesWritten([{ ...changes, id: this.id }]);
    this.learn(changes, beforeAsking());
  }
  /** For what it has answered. Tables make agents of their own, which no other answer reaches. */
  protected learn(changes: Omit<SiteChanges, 'id'>, asked: Asked): void {
    const news = { ...changes, id: this.id };
    takeInSites([news], { asked, isPartial: true });
    this.updateAgentWith(newsOf(this.settings, news, asked));
  }

  get importantDevicesCount(): number {
    return this.important_devices_total ?? 0;
  }
  setSettings(settings: SiteSettings): void {
    this.accept({ settings });
  }
  updateInstallationInfo(info: InstallationInfo): void {
    this.accept({ installation_info: { ...this.installation_info, ...info } });
  }
}
