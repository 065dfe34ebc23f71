/*
 * Opens a window with the devices attached to a controller, filtered by a search text. endpointsOf
 * filters and sorts; it runs once with the search and once with an empty one, and the two lengths
 * decide whether the button that clears the search appears. The rows receive ids and look up their
 * devices themselves. Opened from an endpoint, the window starts with that device's MAC address as
 * the search, so that it is found first among many.
 */
import { useState } from 'react';
import { matchesSearch } from '@/components/elements/elementGroups';
import { SharedDeviceRow } from '@/components/SharedDeviceRow';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalHeader } from '@/kit/layers/ModalParts';
import { openLayer } from '@/kit/layers/openLayer';
import { Placeholder } from '@/kit/Placeholder';
import { SearchInput } from '@/kit/SearchInput';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../panels.texts';
import '../controls/deviceRows.css';

interface Endpoints {
  controllerId: number;
  /** The one on whose screen it was opened. */
  presentId?: number;
}

/** All that a controller of audio and video sends to and receives from. */
export function openEndpoints(endpoints: Endpoints): void {
  openLayer(EndpointsWindow, endpoints);
}

/**
 * Numeric comparison puts "Decoder 2" before "Decoder 10", which plain text order would reverse.
 */
const byName = new Intl.Collator('en', { numeric: true });

/**
 * An unknown controller gives an empty list, and an attached id without a device is dropped,
 * because flatMap flattens the empty array away. Sorting happens on the new array, so the
 * controller's own list keeps its order.
 */
function endpointsOf(controllerId: number, search: string) {
  const { getDevice } = inject('deviceService');
  return (getDevice(controllerId)?.getAttachedDevices() ?? [])
    .flatMap((id) => getDevice(id) ?? [])
    .filter((device) => matchesSearch(device, search))
    .sort((a, b) => byName.compare(a.enriched_name, b.enriched_name));
}

function EndpointsWindow({ controllerId, presentId, show, onCloseClick }: Endpoints & OpenedProps) {
  // The function runs for the first render only, so later changes to the device do not overwrite
  // what was typed. Without presentId, or without a MAC address, the search starts empty.
  const [search, setSearch] = useState(
    () => (presentId && inject('deviceService').getDevice(presentId)?.mac) || '',
  );
  const { ids, count } = useLive(() => ({
    ids: endpointsOf(controllerId, search).map(({ id }) => id),
    count: endpointsOf(controllerId, '').length,
  }));
  // With 1 of 12 found, the button offers all 12; once 12 are listed it vanishes. An empty list
  // names the search as the cause only if there is one.
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      title={translate('DEVICE.DETAILS.WYRESTORM.ENDPOINTS')}
      blockDropdownClick
    >
      <ModalHeader flexDirection="column">
        <SearchInput
          value={search}
          found={ids.length}
          placeholder={translate('DEVICE.DETAILS.WYRESTORM.ENDPOINTS_SEARCH')}
          onChange={setSearch}
        />
      </ModalHeader>
      {ids.length === 0 && (
        <Placeholder
          iconName="search"
          title={translate(search ? 'KIT.NOTHING_FOUND' : 'DEVICE.DETAILS.WYRESTORM.NO_ENDPOINTS')}
        />
      )}
      <div className="tvx-panel-devices">
        {ids.map((id) => (
          <Endpoint key={id} id={id} isPresent={id === presentId} onLeave={() => onCloseClick()} />
        ))}
      </div>
      {ids.length < count && (
        <Button type="navigation" variant="positive" m="sm" onClick={() => setSearch('')}>
          {translate('DEVICE.DETAILS.WYRESTORM.ALL_ENDPOINTS', { count })}
        </Button>
      )}
    </Modal>
  );
}

interface EndpointProps {
  id: number;
  isPresent: boolean;
  onLeave: () => void;
}

/**
 * Draws nothing if the device is gone by the time the row renders.
 */
function Endpoint({ id, isPresent, onLeave }: EndpointProps) {
  const device = inject('deviceService').getDevice(id);
  return (
    device && (
      <SharedDeviceRow
        device={device}
        navigateOnClick
        callback={onLeave}
        rightSide={isPresent && <Badge>{translate('DEVICE.DETAILS.WYRESTORM.THIS_ONE')}</Badge>}
      />
    )
  );
}
