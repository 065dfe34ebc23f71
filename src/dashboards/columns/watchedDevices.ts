/*
 * Turns the devices of a table into the SNMP columns it can show. A chosen filter becomes either a
 * filter id or a list of picked ids, and that selection goes out as the variables of one GraphQL
 * query. The values that come back with the devices have the shape from which columns are built,
 * one for each distinct oid.
 */
import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import type { ValueType, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { type ChosenFilter, pickedIds } from '../choose/chosenFilter';

/** Which devices a table shows, as the service is asked for them. */
export type DevicesOfTable = { custom_filter_id: number } | { device_ids: number[] };

/**
 * An id wins, whatever else the filter holds: `{ id: 7 }` gives `{ custom_filter_id: 7 }`. Without
 * an id, or without a filter, `pickedIds` tells the devices.
 */
export const devicesOfFilter = (
  filter: (Pick<ChosenFilter, 'id'> & Partial<ChosenFilter>) | undefined,
): DevicesOfTable =>
  filter?.id === undefined
    ? { device_ids: pickedIds(filter as ChosenFilter | undefined) }
    : { custom_filter_id: filter.id };

interface WatchedValue {
  oid: string;
  name?: string | null;
  custom_name?: string | null;
  value_type?: number | null;
}

export interface WatchedDevice
  extends Pick<
    SearchedDevice,
    'id' | 'name' | 'agent_id' | 'agent_name' | 'status' | 'agent_status'
  > {
  oid_sensors: WatchedValue[];
}

const WATCHED_DEVICES = `query watched_oids($filters: DeviceFilters) {
  devices(filters: $filters) {
    data {
      id
      name
      agent_id
      agent_name
      status
      agent_status
      oid_sensors { oid name custom_name value_type }
    }
  }
}`;

/** The devices of a table, with the SNMP values that each is watched for. */
export const watchedDevices = question(
  'watchedDevices',
  async (lifetime, filters: DevicesOfTable): Promise<WatchedDevice[]> => {
    // With nothing picked the answer is known, so no request is made. A `custom_filter_id` is sent
    // in any case, as its devices aren't known here.
    if ('device_ids' in filters && filters.device_ids.length === 0) return [];
    const { data } = await graphqlQuery<{ devices: { data: WatchedDevice[] } }>(
      { query: WATCHED_DEVICES, variables: { filters }, fetchPolicy: 'no-cache', lifetime },
      'watched_oids',
    );
    return soundRecords(data.devices.data, 'The devices of a table', ['id', 'agent_id']).map(
      (device) => ({
        ...device,
        oid_sensors: soundRecords(device.oid_sensors, 'The watched values of a device', ['oid']),
      }),
    );
  },
);

/**
 * A missing or null type counts as 1, and a number that isn't listed falls back to `STRING` as
 * well.
 */
const VALUE_TYPES: Record<number, ValueType> = { 1: 'STRING', 2: 'INT', 3: 'ENUM' };

/** Each value once, however many devices are watched for it. */
export function watchedColumns(values: readonly WatchedValue[]): WidgetColumn[] {
  // The oid is the label when both names are null or missing; an empty string still counts as a
  // name.
  const columns = values.map(({ oid, name, custom_name, value_type }): [string, WidgetColumn] => [
    oid,
    {
      id: oid,
      label: custom_name ?? name ?? oid,
      type: 'SNMP_SENSOR',
      value_type: VALUE_TYPES[value_type ?? 1] ?? 'STRING',
      pinned: 'NOT_PINNED',
    },
  ]);
  // A Map keeps the place of the first entry and the content of the last: the oids a, b, a give a,
  // b, with a labelled as in its second entry.
  return [...new Map(columns).values()];
}
