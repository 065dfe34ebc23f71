import { LazyMap } from '../core/LazyMap';

declare module '../core/records' {
  interface Records {
    /** What a site's customer was told about its devices: by site, then by device. */
    customerData: LazyMap<number, Map<number, CustomerData>>;
  }
}

interface CustomerData {
  device_id: number;
  visibility?: boolean | null;
  power_management?: boolean | null;
  customer_name?: string | null;
  customer_type?: { id: number } | null;
}

export const records = { customerData: () => new LazyMap(() => new Map<number, CustomerData>()) };
