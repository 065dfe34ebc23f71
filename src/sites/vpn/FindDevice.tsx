/*
 * Lets the user search the devices of a site and start a connection to one of them. The candidates
 * are narrowed twice: the typed text gives what is found, and the chosen filter gives what is
 * shown. The filter bar receives the devices before filtering, while the count and the rows use
 * those after it. Choosing a row hands the device and the callback on to chooseConnection.
 */
import { useState } from 'react';
import { SearchInputBox } from '@/components/SearchInputBox';
import { SharedDeviceRow } from '@/components/SharedDeviceRow';
import { type StatusFilter, StatusFilterBar } from '@/components/StatusFilterBar';
import { useMediaQuery } from '@/components/useMediaQuery';
import type { Device } from '@/domain/devices/Device';
import { Placeholder } from '@/kit/Placeholder';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { chooseConnection } from './chooseConnection';
import { translate } from './vpn.texts';
import { matching, reachableDevices } from './vpnDevices';
import './FindDevice.css';

/**
 * The hint passes this number on as its count, so both change together.
 */
const MIN_CHAR_TO_SEARCH = 2;

const keyOf = ({ id }: Device) => id;
/** The last pixel is the line below the row. */
const heightOf = () => 61;

/**
 * The labels are translated once, when the module loads.
 */
const filters: StatusFilter<Device>[] = [
  { value: 'ALL', label: translate('VPN.FILTERS.ALL'), filterFn: () => true },
  {
    value: 'IMPORTANT',
    label: translate('VPN.FILTERS.IMPORTANT'),
    filterFn: ({ vital }) => vital === true,
  },
  {
    value: 'NOT IMPORTANT',
    label: translate('VPN.FILTERS.NOT_IMPORTANT'),
    // A device without the field counts as not important, so each device passes exactly one of
    // these last two filters.
    filterFn: ({ vital }) => vital !== true,
  },
];

/** Finds a device of the site to connect to; one that comes online meanwhile is found the next time. */
export function FindDevice({ onConnectionCreated }: { onConnectionCreated: () => void }) {
  // React calls the function for the first render only, so the list stays the same while the user
  // types.
  const [candidates] = useState(reachableDevices);
  const [text, setText] = useState('');
  const [filter, setFilter] = useState(filters[0]);
  const isPhone = useMediaQuery('(max-width: 767px)');
  const isLongEnough = text.length >= MIN_CHAR_TO_SEARCH;
  // With "a" the list stays empty and the hint appears; with "ab" the search runs.
  const found = isLongEnough ? matching(candidates, text) : [];
  // Without a filter the call gives undefined, and no device would be shown.
  const shown = found.filter((device) => filter?.filterFn(device));
  return (
    <div className="tvx-find-device">
      <SearchInputBox
        searchText={text}
        found={isLongEnough ? shown.length : undefined}
        onSearch={setText}
        placeholder={translate('VPN.FIND')}
      />
      <StatusFilterBar
        filterProperties={filters}
        data={found}
        onFilterClick={({ activeStatusFilter }) => setFilter(activeStatusFilter)}
      />
      {shown.length === 0 ? (
        <Placeholder
          iconName="search"
          title={
            isLongEnough
              ? translate('VPN.FOUND_NOTHING')
              : translate('VPN.FIND_HINT', { count: MIN_CHAR_TO_SEARCH })
          }
        />
      ) : (
        <VirtualRows
          aria-label={translate('VPN.FOUND')}
          rows={shown}
          question={`${text} ${filter?.value}`}
          keyOf={keyOf}
          heightOf={heightOf}
        >
          {(device) => (
            <SharedDeviceRow
              device={device}
              callback={() => chooseConnection(device, onConnectionCreated)}
              // On a phone names need the room, unless the address is what was looked for.
              rightSide={(!isPhone || device.ip?.includes(text)) && <small>{device.ip}</small>}
            />
          )}
        </VirtualRows>
      )}
    </div>
  );
}
