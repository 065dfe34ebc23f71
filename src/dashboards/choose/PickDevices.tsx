/*
 * Lets people tick devices, by search or from the list that stands there before one. Two answers
 * feed the rows: the devices that were picked when this opened, and those that match the search.
 * They are merged by id, sorted and handed to PickList, while the picked ids themselves belong to
 * the parent.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { DeviceSearch } from '@/devices/search/DeviceSearch';
import { Placeholder } from '@/kit/Placeholder';
import { halvesOf } from '@/platform/addressHalves';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import type { FoundDevice } from '@/scripts/foundDevices';
import { translate } from './choose.texts';
import { chosenDevices, devicesToChoose, type SensorFilter } from './devicesToChoose';
import { inPickingOrder, type Picking, PickList, type PickRow } from './PickList';

interface PickDevicesProps extends Picking {
  sensorFilter?: SensorFilter | undefined;
}

export function PickDevices({ sensorFilter, picked, onPick }: PickDevicesProps) {
  // Frozen at the first render. If it followed the ticks, rows would jump to the top while people
  // tick them, and the question for chosenDevices would change each time.
  const [pickedBefore] = useState(picked);
  // Text and filters share one state, so a search changes both at once and asks one question.
  const [{ text, filters }, search] = useState({
    text: '',
    filters: [] as readonly DeviceFilter[],
  });
  const isSearch = text !== '' || filters.length > 0;
  const found = useAnswer(devicesToChoose(text, filters, sensorFilter), { keepsFormer: true });
  const before = useAnswer(chosenDevices([...pickedBefore]));
  // Stands for both answers: the first one that is missing, with the picked devices looked at
  // first. The list stays empty until both are there, and trying again repeats the request that
  // lacks its answer.
  const reply = [before, found].find(({ answer }) => !answer) ?? found;
  // Picked devices are added only when nothing is searched for, as they need not match a search.
  // The Map removes duplicates: picked 3 and 8 with found 8 and 9 give 3, 8, 9, where 8 holds the
  // data of the found one.
  const devices = new Map(
    [...(isSearch ? [] : (before.answer ?? [])), ...(found.answer?.devices ?? [])].map((device) => [
      device.id,
      device,
    ]),
  );
  // With 8 picked before, the names sw1, sw2 and sw10, the last being 8, come out as sw10, sw1,
  // sw2.
  const rows = inPickingOrder([...devices.values()].map(rowOf), pickedBefore);
  // The question for the list is made of text and filters together, so that a change of filters
  // alone also counts as a new one.
  return (
    <>
      <DeviceSearch
        searchText={text}
        filters={filters}
        isLoading={found.isLoading}
        found={rows.length}
        inputPlaceholder={
          found.answer
            ? translate('MONITORING_DASHBOARDS.MANAGE_DEVICES.FOUND_DEVICES', {
                number: rows.length,
              })
            : ''
        }
        onPerformSearch={(next, nextFilters) => search({ text: next, filters: nextFilters })}
      />
      <PickList
        data-testid="device-selection-list"
        name={translate('MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_DEVICES')}
        allText="DEVICE.LIST.SELECTED_ALL"
        rows={reply.answer ? rows : []}
        question={JSON.stringify([text, filters])}
        isLoading={reply.isLoading && !reply.answer}
        hasMore={found.answer?.hasMore ?? false}
        picked={picked}
        onPick={onPick}
      >
        <div data-testid="noResultContainer">
          {reply.hasFailed ? (
            <ErrorPlaceholder show onTryAgainClickCallback={reply.askAgain} />
          ) : text.trim() ? (
            <NoResultPlaceholder
              show
              searchText={text}
              firstLine={translate('MONITORING_DASHBOARDS.MANAGE_DEVICES.NO_MATCH_FOUND')}
              secondLine={translate('MONITORING_DASHBOARDS.MANAGE_DEVICES.TRY_ANOTHER')}
            />
          ) : (
            <Placeholder
              iconName="search"
              title={translate('MONITORING_DASHBOARDS.MANAGE_DEVICES.NO_DEVICES_AVAILABLE')}
            />
          )}
        </div>
      </PickList>
    </>
  );
}

/**
 * Only an address of four parts between dots is shown. Anything else gives false, which React
 * renders as nothing.
 */
const rowOf = ({ id, name, agent_name, icon, vendor, address }: FoundDevice): PickRow => ({
  id,
  title: name,
  subTitle: agent_name,
  icon,
  rightBlockTitle: vendor,
  rightBlockSubTitle: address.split('.').length === 4 && <Address address={address} />,
});

/** What tells the devices of one site apart stands out. */
function Address({ address }: { address: string }) {
  // The dot between the halves is written below; rowOf has made sure that there are four parts.
  const { first_2, last_2 } = halvesOf(address);
  return (
    <span data-testid="ipBlock">
      {first_2}.<b>{last_2}</b>
    </span>
  );
}
