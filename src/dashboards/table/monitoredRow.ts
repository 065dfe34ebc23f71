import type { RowVariable } from '@/components/variables/WithCallToActionButtonCard';
import type { ListedDevice, ListedSite } from '@/inventory/listedRows';

/** One line of a table: a device has as many as its sensor. */
export type MonitoredRow = (ListedSite | ListedDevice) & {
  /** Its id with the value that tells it from the other lines of the device. */
  key: string;
  variable_data: RowVariable[];
};
