import type { InstallationInfo } from '@/requests/sites/agentRecord';
import type {
  CustomerAddress,
  CustomerDetails,
  InstallationRecord,
} from './agentInstallationHandler';

export const toDetails = (record: InstallationRecord): CustomerDetails => ({
  name: record.name ?? '',
  last_name: record.last_name ?? '',
  email: record.email ?? '',
  phone: record.phone ?? '',
  mobile_phone: record.mobile_phone ?? '',
  customer_tag: record.customer_tag ?? '',
  contract_id: record.contract_id ?? '',
  note: record.note ?? '',
  address: {
    street: record.street_address ?? '',
    city: record.city ?? '',
    zip: record.post_code ?? '',
    state: record.state ?? '',
    country: {
      full_name: record.country?.full_name ?? '',
      iso_code: record.country?.iso_code ?? '',
    },
    latitude: record.latitude ?? null,
    longitude: record.longitude ?? null,
  },
});

/** Lists and tiles know the tag by another name. */
export const toInstallationInfo = ({
  address: _,
  note: _note,
  ...details
}: CustomerDetails): InstallationInfo => ({ ...details, customer_id: details.customer_tag });

/** In one line, as it would stand on a letter. */
export const addressText = ({ street, zip, city, state, country }: CustomerAddress): string =>
  [street, [zip, city].filter(Boolean).join(' '), state, country.full_name]
    .filter(Boolean)
    .join(', ');
