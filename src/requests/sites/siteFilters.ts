import type { DeviceFilter } from '../devices/deviceFilters';

/** What people can search sites for, and where the service's search finds it. */
const fields: Readonly<Record<string, string>> = {
  name: 'display_name',
  ip: 'ip_address',
  mac: 'hw_address',
  organization: 'organization.name',
  keeper: 'keeper.name',
  email: 'installation_info.email',
  customer: 'installation_info.customer_id',
  contract: 'installation_info.contract_id',
};

/** Of two filters of one name the later counts; unknown names are left out. */
export const buildSiteFilters = (filters: readonly DeviceFilter[]): Record<string, string> =>
  Object.fromEntries(
    filters.flatMap(({ name, value }) => {
      const field = Object.hasOwn(fields, name) && fields[name];
      return field && typeof value === 'string' ? [[field, value]] : [];
    }),
  );
