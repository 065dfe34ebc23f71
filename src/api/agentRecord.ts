/** What the service sends about a site. */
export interface AgentRecord {
  id: number;
  display_name: string;
  status: { value: string; last_change?: string };
  health_status: string;
  organization: { id: number; name: string } | null;
}
