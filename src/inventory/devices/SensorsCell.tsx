/*
 * Counts the sensors of a device by kind in its row and opens a panel where they can be removed or
 * more can be added. The counts come with the row, so the cell asks for nothing itself. When the
 * panel reports a removal, the cell turns it into a change of the row's counters.
 */
import { maySeeScripts } from '@/domain/people/userRights';
import { MultiBadgeCell } from '@/kit/table/cells/MultiBadgeCell';
import { NoItemsNode } from '@/kit/table/cells/NoItemsNode';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { DetailsCell } from '../cells/DetailsCell';
import type { ListedDevice } from '../listedRows';
import { trackItemClick } from '../tracking';
import { isDummy } from './deviceFacts';
import { translate } from './deviceTable.texts';
import { SensorsPanel } from './SensorsPanel';
import { tellDummy } from './tellDummy';
import { useDeviceDetails, useDevicePanel } from './useDevicePanel';

type SensedDevice = ListedDevice & Pick<SearchedDevice, 'counters'>;

/**
 * The keys are names of counters, and their order is the order of the badges.
 */
const TEXTS = {
  sensor_overlay: 'INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.N_OVERLAY',
  sensor_snmp: 'INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.N_SNMP',
  sensor_tcp: 'INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.N_TCP',
  sensor_custom_driver: 'INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.N_CUSTOM_DRIVER',
} as const;

/** "3 SNMP", "1 TCP": what watches the device, by kind. */
const sensorsOf = ({ counters }: Pick<SearchedDevice, 'counters'>, hasScripts: boolean): string[] =>
  (Object.keys(TEXTS) as (keyof typeof TEXTS)[]).flatMap((kind) => {
    // Scripts are left out for a user who may not see them, even when the device has some.
    if (kind === 'sensor_custom_driver' && !hasScripts) return [];
    // Missing counters and a missing kind both count as 0.
    const count = counters?.[kind] ?? 0;
    // An empty array vanishes in flatMap, so 3 for SNMP and 0 for TCP leave the single badge "3
    // SNMP".
    return count > 0 ? translate(TEXTS[kind], { count }) : [];
  });

export function SensorsCell({ device }: { device: SensedDevice }) {
  const show = useDevicePanel('SENSORS_PANEL', device);
  const showDetails = useDeviceDetails(device);
  const hasScripts = useLive(() => maySeeScripts(inject('userService').getUser()) === true);
  const items = sensorsOf(device, hasScripts);
  function open() {
    if (isDummy(device)) {
      trackItemClick();
      return tellDummy();
    }
    // onDeviceUpdate is kept back from the panel's props and used here. The change is a function,
    // so it counts down from what the row says at that moment: 3 of a kind out of 5 become 2 out
    // of 4. Neither number goes below 0.
    show(({ onDeviceUpdate, ...panel }) => (
      <SensorsPanel
        {...panel}
        onAdd={showDetails}
        onSensorDelete={(kind) =>
          onDeviceUpdate(({ counters }) => ({
            counters: {
              [kind]: Math.max((counters?.[kind] ?? 0) - 1, 0),
              sensor_total: Math.max((counters?.sensor_total ?? 0) - 1, 0),
            },
          }))
        }
      />
    ));
  }
  return (
    <DetailsCell hasValue={items.length > 0} onClick={open}>
      <MultiBadgeCell items={items} noItemsNode={<NoItemsNode isDisabled={isDummy(device)} />} />
    </DetailsCell>
  );
}
