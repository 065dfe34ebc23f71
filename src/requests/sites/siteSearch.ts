/** What a list of sites is narrowed down to and sorted by. */
export interface SiteSearch {
  textMatch?: string;
  /** Field to value; `status` to a list such as "Healthy" and "Down". */
  filters?: Record<string, unknown> & { status?: string[] };
  /** One member: what to sort by, true for descending. */
  sort?: Record<string, boolean>;
}

interface Sorting {
  field: string;
  direction: 'ASCENDING' | 'DESCENDING';
}

const SECURITY_ISSUES = 'counters.security_issues';
/** A minus marks a field that runs the other way. */
const SORT_FIELDS: Record<string, string[]> = {
  creationTime: ['creation_time'],
  displayName: ['display_name'],
  // People read "ascending" here as the latest change first.
  lastStatusChange: ['-status.last_change'],
  importantOfflineDevices: ['status.value', 'counters.important_devices_offline'],
  securityIssues: [
    `${SECURITY_ISSUES}.total`,
    `${SECURITY_ISSUES}.tcp_open_port`,
    `${SECURITY_ISSUES}.upnp_port_forwarding`,
  ],
  chatStatus: ['chat_status', 'display_name'],
};

/** A search in the form of the service's site search. */
export function buildAgentsSearchVariables(
  textMatch: SiteSearch['textMatch'],
  filters: SiteSearch['filters'],
  sort: SiteSearch['sort'],
  size: number,
) {
  const filtering = {
    ...(filters && { fields: Object.entries(filters).flatMap(conditionsOf) }),
    ...(textMatch && { text_match: textMatch }),
  };
  return {
    filtering: filters || textMatch ? filtering : undefined,
    size,
    sorting: sortingOf(sort),
  };
}

function conditionsOf([name, value]: [string, unknown]) {
  if (name !== 'status') return [[{ field: name, values: [value] }]];
  const values = (value as string[]).map((status) => status.toUpperCase());
  return values.length > 0 ? [[{ field: 'health_status', values }]] : [];
}

function sortingOf(sort: SiteSearch['sort'] = { displayName: false }): Sorting[] {
  const [name = '', isDescending = false] = Object.entries(sort)[0] ?? [];
  return (SORT_FIELDS[name] ?? []).map((field) => ({
    field: field.replace(/^-/, ''),
    direction: isDescending !== field.startsWith('-') ? 'DESCENDING' : 'ASCENDING',
  }));
}
