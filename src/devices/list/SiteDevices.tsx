/*
 * Shows the devices of the open site with their search, filters and sorting, and lets people
 * select some to edit together. useSiteDevices gives the rows and the options behind them; the
 * search, the filters, the sorting and "show all" hand their changes back through its one change
 * function, naming just the fields they alter. useMarkedDevices gives the selection that goes with
 * these rows, and SelectionFrame gets it for its title, notes and edit column. When no row is
 * left, a placeholder takes the place of the rows inside the same frame.
 */
import '../bulk/bulk.texts';
import '../devices.texts';
import { useState } from 'react';
import { OutcomeCard } from '@/components/outcome/OutcomeCard';
import { SelectionFrame } from '@/components/selection/SelectionFrame';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { DeviceEditColumn } from '../bulk/DeviceEditColumn';
import { DeviceSearch } from '../search/DeviceSearch';
import { endSelection, onDevicesMerged } from '../selection/deviceEdits';
import { translate } from '../selection/selection.texts';
import { useClearedSelection } from '../selection/useClearedSelection';
import { DeviceListFilters } from './DeviceListFilters';
import { DeviceRows } from './DeviceRows';
import { HeardCount } from './HeardCount';
import { OutdatedNotice } from './OutdatedNotice';
import { SelectionNotes } from './SelectionNotes';
import { SiteDeviceActions } from './SiteDeviceActions';
import { SiteDeviceNotes } from './SiteDeviceNotes';
import { SiteDevicesPlaceholder } from './SiteDevicesPlaceholder';
import { useMarkedDevices } from './useMarkedDevices';
import { useSiteDevices } from './useSiteDevices';
import './DeviceList.css';
import './SiteDevices.css';

/** The devices of the open site. */
export function SiteDevices() {
  const { rows, question, counts, choices, options, hasDelays, change } = useSiteDevices();
  const { searchText, searchFilters, activeCategoryId, activeStatusFilter } = options;
  // Blanks alone are no search: "  " trims to an empty text, just as findDevices trims the text
  // before it matches.
  const isSearched = Boolean(searchText.trim() || searchFilters.length > 0);
  // The category id 0 stands for no category, so it narrows nothing; "show all" sets it back to 0.
  const isNarrowed = isSearched || Boolean(activeCategoryId || activeStatusFilter);
  const { selectedDevices, leftOut, selectionBox, selectAllDevices } = useMarkedDevices(
    rows,
    isNarrowed,
  );
  // Asks the service and not the rows: when a filter hides every device, rows is empty, yet the
  // search and filters must stay on screen so that people can undo them.
  const hasDevices = useLive(() => inject('deviceService').data.devices.length > 0);
  const hasSelection = selectedDevices.length > 0;
  const isPhone = useMediaQuery('(max-width: 700px)');
  // The selection counts here on the first render alone: a list that opens with devices selected
  // starts in selecting mode. Afterwards the mode changes through the button and selectNothing,
  // not with hasSelection. Both places that hand it to the rows also ask for isPhone, so on wide
  // screens the boxes show whatever its value.
  const [isSelecting, setSelecting] = useState(hasSelection);

  const { getDevice } = inject('deviceService');
  const deselect = (deviceIds: readonly number[]) => endSelection(deviceIds, getDevice);

  // Ends the selection of all selected devices and leaves selecting mode as well. The button on
  // phones switches just the mode and leaves the selection alone.
  function selectNothing(): void {
    deselect(selectedDevices);
    setSelecting(false);
  }
  // Gets the same function as the frame's onEnd, so that either way out also resets the mode.
  useClearedSelection(selectNothing);

  return (
    <div className="tvx-device-list tvx-site-devices">
      {hasDevices && (
        <>
          <div className="tvx-device-list__tools">
            <DeviceSearch
              searchText={searchText}
              filters={searchFilters}
              onPerformSearch={(text, filters) =>
                change({ searchText: text, searchFilters: filters })
              }
            />
            <DeviceListFilters filters={options} counts={counts} onChange={change} {...choices}>
              {isPhone && (
                <Button
                  aria-label={translate('DEVICE.LIST.SELECT')}
                  selected={isSelecting}
                  onClick={() => setSelecting(!isSelecting)}
                >
                  <SvgIcon iconName="select" />
                </Button>
              )}
              <SiteDeviceActions />
            </DeviceListFilters>
          </div>
          <OutdatedNotice />
          <SiteDeviceNotes />
        </>
      )}
      <SelectionFrame
        hasSelection={hasSelection}
        title={translate('EDIT_COLUMN.DEVICES', { count: selectedDevices.length })}
        detail={
          <SelectionNotes
            rows={rows}
            selectedDevices={selectedDevices}
            leftOut={leftOut}
            onDeselect={deselect}
          />
        }
        column={
          <DeviceEditColumn
            deviceIds={selectedDevices}
            onDevicesMerged={() => void onDevicesMerged(selectedDevices, getDevice)}
          />
        }
        onEnd={selectNothing}
      >
        <OutcomeCard />
        <HeardCount rows={rows} />
        {rows.length > 0 ? (
          <DeviceRows
            rows={rows}
            question={question}
            groupedBy={options.groupBy.name}
            order={options}
            sortChoices={choices.sortChoices}
            onSort={change}
            selectionBox={isPhone && !isSelecting ? undefined : selectionBox}
            isSelecting={isPhone && isSelecting}
            onSelectAll={selectAllDevices}
            navigateOnClick
            hideRtd={!hasDelays}
          />
        ) : (
          <SiteDevicesPlaceholder
            isSearched={isSearched}
            isNarrowed={isNarrowed}
            onShowAll={() =>
              change({
                searchText: '',
                searchFilters: [],
                activeCategoryId: 0,
                activeStatusFilter: undefined,
              })
            }
          />
        )}
      </SelectionFrame>
    </div>
  );
}
