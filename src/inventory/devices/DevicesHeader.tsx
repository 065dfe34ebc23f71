/*
 * Draws the strip of counts above the device table. The counts come from one request that depends
 * on the ids of the user's alerts, and each tile picks its own number from the answer. Pressing a
 * filter tile calls choose, which it shares with the saved filter tile, while tile and savedFilter
 * say what is chosen now.
 */
import { Card } from '@/kit/Card';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { translate as translateInventory } from '../inventory.texts';
import { FilterTile } from '../tiles/FilterTile';
import { HeaderTile } from '../tiles/HeaderTile';
import { SavedFilterTile } from '../tiles/SavedFilterTile';
import { useCounters } from '../tiles/useCounters';
import type { useInventoryList } from '../useInventoryList';
import { deviceCounters } from './deviceQueries';
import { translate } from './deviceTable.texts';
import { deviceTiles } from './deviceTiles';

type DevicesHeaderProps = Pick<
  ReturnType<typeof useInventoryList<SearchedDevice>>,
  'list' | 'tile' | 'savedFilter' | 'choose'
> & { mayFilter: boolean };

/**
 * The order here is the order on the screen. Each name is looked up in the counts, and each but
 * 'withAlerts' also in deviceTiles, so a new tile needs an entry in both.
 */
const tiles = [
  { name: 'online', title: translate('INVENTORY_DASHBOARD.DEVICES.HEADER.ONLINE'), isFine: true },
  {
    name: 'important',
    title: translate('INVENTORY_DASHBOARD.DEVICES.HEADER.IMPORTANT'),
    isFine: true,
  },
  {
    name: 'importantOffline',
    title: translate('INVENTORY_DASHBOARD.DEVICES.HEADER.IMPORTANT_OFFLINE'),
  },
  {
    name: 'withSensors',
    title: translate('INVENTORY_DASHBOARD.DEVICES.HEADER.WITH_SENSORS'),
    isFine: true,
  },
  { name: 'withAlerts', title: translate('INVENTORY_DASHBOARD.DEVICES.HEADER.WITH_ALERTS') },
  {
    name: 'setupToBeConfigured',
    title: translate('INVENTORY_DASHBOARD.DEVICES.HEADER.TO_UNLOCK'),
    isFine: true,
  },
] as const;

/** How the devices of the account are; most counts filter the table below. */
export function DevicesHeader({ list, tile, savedFilter, choose, mayFilter }: DevicesHeaderProps) {
  // The ids go into the counters' question. A user without a list of alerts gives an empty array,
  // so the other counts can still be asked for.
  const alertIds = useLive(
    () =>
      inject('userService')
        .getUser()
        .getEventProfiles()
        ?.map(({ id }) => id) ?? [],
  );
  const { answer, hasFailed } = useCounters(deviceCounters(alertIds), list);
  // There are three outcomes: a number, a text once the request has failed, or undefined while the
  // answer is awaited, which the plain tiles show as loading. A count of 0 is a number and stays,
  // as ?? replaces only null and undefined.
  const countOf = (name: keyof NonNullable<typeof answer>) =>
    answer?.[name] ??
    (hasFailed ? translateInventory('INVENTORY_DASHBOARD.NOT_COUNTED') : undefined);
  const total = countOf('total');
  return (
    <Card className="tvx-tile-strip">
      <HeaderTile
        value={total}
        isLoading={total === undefined}
        title={translate('INVENTORY_DASHBOARD.DEVICES.HEADER.TOTAL')}
      />
      {tiles.map(({ name, ...shown }) =>
        name === 'withAlerts' ? (
          <HeaderTile
            key={name}
            {...shown}
            value={countOf(name)}
            isLoading={countOf(name) === undefined}
          />
        ) : (
          <FilterTile
            key={name}
            {...shown}
            tile={deviceTiles[name]}
            count={countOf(name)}
            chosen={tile}
            onChoose={choose}
            event="INVENTORY_DASHBOARD_DEVICES_HEADER_FILTER"
          />
        ),
      )}
      {mayFilter && (
        <SavedFilterTile entity="DEVICE" chosen={savedFilter} list={list} onChoose={choose} />
      )}
    </Card>
  );
}
