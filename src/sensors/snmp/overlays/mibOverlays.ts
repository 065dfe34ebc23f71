import { askedApart } from '@/api/askedApart';
import { question } from '@/api/question';
import type { Kinds } from '@/api/soundFields';
import { soundRecords } from '@/api/soundRecords';
import { inject } from '@/platform/injector';
import { graphqlHandler } from '@/requests/search/graphqlHandler';

const MIB_OVERLAYS = `query mib_overlays($id: Int) {
  devices(filters: { device_ids: [$id] }) {
    data { mib_overlay {
      id name display_name description category sensor_cost variable_path is_linked link_creation_time
      layout {
        tables { display_name variable_path columns { display_name variable_path_suffix units value_type } }
      }
    } }
  }
}`;

const SCALARS = `query mib_overlay_scalars($id: Int) {
  devices(filters: { device_ids: [$id] }) {
    data { mib_overlay { id layout { scalars { display_name variable_path_suffix units value_type } } } }
  }
}`;

/** One value of a ready-made set, or a column of its table. */
export interface OverlayValue {
  display_name: string;
  /** The last part of the path of its variable. */
  variable_path_suffix: string;
  units?: string | null;
  value_type?: string | null;
}

export interface OverlayTable {
  display_name: string;
  variable_path: string;
  columns: OverlayValue[];
}

/** A ready-made set of SNMP values. A device that it is linked to is read for all of them. */
export interface MibOverlay {
  id: number;
  display_name: string;
  description?: string | null;
  category?: string | null;
  /** What it takes from the sensors of the site. */
  sensor_cost?: number | null;
  variable_path: string;
  is_linked: boolean;
  link_creation_time?: string | null;
  /**
   * Either single values or tables, of which the first is shown. A service that does not tell the single
   * values here still has the variables.
   */
  layout: { scalars?: OverlayValue[] | null; tables?: OverlayTable[] | null };
}

const overlayKinds: Kinds<MibOverlay> = {
  display_name: 'text',
  description: 'text',
  category: 'text',
  variable_path: 'text',
  link_creation_time: 'time',
  layout: {
    tables: [
      {
        display_name: 'text',
        variable_path: 'text',
        columns: [{ display_name: 'text', variable_path_suffix: 'text', units: 'text' }],
      },
    ],
  },
};

/**
 * The sets that a device can be read for, linked or not. Older collectors read none; others read those that
 * are linked, but take no further ones.
 */
export const mibOverlays = question('mibOverlays', async (lifetime, deviceId: number) => {
  const site = inject('deviceService').getDevice(deviceId)?.getAgent();
  if (!site?.capabilities?.includes('SNMP_STATUS_CHECK')) return [];
  const ask = async <Overlay>(query: string) => {
    const { data } = await graphqlHandler.customQuery<{
      devices: { data: { mib_overlay?: Overlay[] | null }[] };
    }>({ query, variables: { id: deviceId }, fetchPolicy: 'no-cache', lifetime });
    return data.devices.data[0]?.mib_overlay ?? [];
  };
  const [overlays, withScalars = []] = await Promise.all([
    ask<MibOverlay>(MIB_OVERLAYS),
    askedApart('A ready-made set', ask<Pick<MibOverlay, 'id' | 'layout'>>(SCALARS)),
  ]);
  const takesMore = site.capabilities.includes('NETWORK/SNMP/OVERLAY_DISCOVER');
  const needs = ['id', 'layout', 'display_name'] as const;
  return soundRecords(overlays, 'Ready-made sets', needs, overlayKinds)
    .filter(({ is_linked }) => is_linked || takesMore)
    .map((overlay) => {
      const scalars = withScalars.find((one) => one?.id === overlay.id)?.layout?.scalars;
      return { ...overlay, layout: { ...overlay.layout, scalars } };
    });
});

const TRAFFIC = 'Network Traffic';
const isTraffic = ({ display_name }: Pick<MibOverlay, 'display_name'>) =>
  display_name.startsWith(TRAFFIC);

/** Those that can still be linked. The sets about traffic tell the same, so one of them is enough. */
export function offeredOverlays<One extends Pick<MibOverlay, 'display_name' | 'is_linked'>>(
  all: readonly One[],
): One[] {
  const hasTraffic = all.some((one) => one.is_linked && isTraffic(one));
  return all.filter((one) => !one.is_linked && !(hasTraffic && isTraffic(one)));
}
