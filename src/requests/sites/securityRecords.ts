export type IssueType =
  'TCP_OPEN_PORT' | 'DEFAULT_PASSWORD' | 'UPNP_IGD_FORWARD' | 'UPNP_IGD_SERVICE';

/** Something that a scan has found. */
export interface SecurityIssue {
  /** A finding without an id can only be read. */
  id?: number | null;
  type: IssueType;
  /** "ACKNOWLEDGED": somebody has marked it as safe. */
  status: 'OPEN' | 'ACKNOWLEDGED';
  /** The port, the user name, the forward. */
  key: string;
  last_update: string;
  device_id?: number | null;
}

export interface PortScan {
  status: 'RUNNING' | 'FINISHED';
  start_time?: string;
  end_time?: string | null;
}
