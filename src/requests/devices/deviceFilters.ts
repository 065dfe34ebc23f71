export interface FilterChoice {
  id: string | number;
  label: string;
}

/** One condition of an advanced device search, as a person has set it. */
export interface DeviceFilter {
  name: string;
  label: string;
  value: string | FilterChoice;
}

/** What the service's device searches are narrowed by; texts match any part. */
export interface DeviceFilters {
  name?: string;
  ip_address?: string;
  hw_address?: string;
  vendor?: string;
  model?: string;
  agent_name?: string;
  room?: string;
  zone?: string;
  user_type?: number;
  importance?: string;
  status?: 'ONLINE' | 'OFFLINE' | 'DOWN';
}

const fields: Readonly<Record<string, keyof DeviceFilters>> = {
  name: 'name',
  ip: 'ip_address',
  mac: 'hw_address',
  vendor: 'vendor',
  model: 'model',
  agent: 'agent_name',
  location: 'room',
  zone: 'zone',
  type: 'user_type',
  importance: 'importance',
};

/** Of two filters of one name the later counts; unknown names are left out. */
export function buildFilters(filters: readonly DeviceFilter[] = []): DeviceFilters {
  return Object.fromEntries(
    filters.flatMap(({ name, value }) => {
      const field = Object.hasOwn(fields, name) && fields[name];
      return field ? [[field, typeof value === 'string' ? value : value.id]] : [];
    }),
  );
}
