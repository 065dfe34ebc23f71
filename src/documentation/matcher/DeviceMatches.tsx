/*
 * Lists the devices of one site, each row with a cell for its asset. DeviceMatches opens the site
 * first, because MatchedDevices reads the devices from the shared deviceService instead of getting
 * them as props. useMatches then writes the matched asset onto those same device objects as
 * linkedAsset, which the status filters here and the counts in MatchActions read.
 */
import '@/devices/devices.texts';
import { useMemo, useState } from 'react';
import { Loaded } from '@/components/Loaded';
import { SearchInputBox } from '@/components/SearchInputBox';
import { DeviceList } from '@/devices/list/DeviceList';
import type { DeviceStatusFilter } from '@/devices/listChoices';
import { translate as translateSearch } from '@/devices/search/search.texts';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../documentation.texts';
import type { DocumentationSystem } from '../documentationSystems';
import { AssetMatchCell } from './AssetMatchCell';
import { MatchActions } from './MatchActions';
import { matchesSearch } from './matchesSearch';
import { useMatches } from './useMatches';
import { useOpenedSite } from './useOpenedSite';
import './DeviceMatches.css';

/**
 * Both filters ask for linkedAsset alone, so a device passes exactly one of them. The labels are
 * translated once, when the module is loaded.
 */
const filters: DeviceStatusFilter[] = [
  {
    value: 'UNMATCHED',
    label: translate('UNMATCHED'),
    filterFn: ({ linkedAsset }) => !linkedAsset,
  },
  {
    value: 'MATCHED',
    label: translate('MATCHED'),
    filterFn: ({ linkedAsset }) => Boolean(linkedAsset),
  },
];

interface DeviceMatchesProps {
  system: DocumentationSystem;
  siteId: number;
  organizationUid: string;
}

/** The devices of a linked site, each with its asset. */
export function DeviceMatches(props: DeviceMatchesProps) {
  // The hook also closes the site and clears the devices when this component goes, so it has to
  // stay mounted around the whole list.
  const site = useOpenedSite(props.siteId);
  return <Loaded reply={site}>{() => <MatchedDevices {...props} />}</Loaded>;
}

function MatchedDevices({ system, siteId, organizationUid }: DeviceMatchesProps) {
  // Here system is the id alone, as the questions and requests need it, while the components below
  // get the whole object for its words.
  const context = { system: system.id, siteId, organizationUid };
  const matches = useMatches(context);
  const [text, setText] = useState('');
  // The devices change in place, so their array can't show that something is new. The revision
  // stands in for that and makes the filtered list be computed again.
  const { revision, hasDevices } = useLive(() => {
    const { data } = inject('deviceService');
    return { revision: data.revision, hasDevices: data.devices.length > 0 };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the devices change in place
  const devices = useMemo(
    () => inject('deviceService').data.devices.filter(matchesSearch(text)),
    [text, revision],
  );
  // Asks for devices of the site, not for found ones: a search without a hit keeps the list and
  // the box to change the text in. It has to follow the hooks, which must run in the same order on
  // each render.
  if (!hasDevices) {
    return (
      <Placeholder
        role="status"
        iconName="search"
        title={translate('EXTERNAL_INTEGRATIONS.IT_GLUE.MATCH_CONFIGURATION.NO_DEVICE_FOUND')}
      />
    );
  }
  // Waits for the bindings only. The assets may still be on their way, and until they come a match
  // can consist of a uid without a name.
  return (
    <Loaded reply={matches.bindings}>
      {() => (
        <div className="tvx-device-matches">
          <DeviceList
            devices={devices}
            question={text}
            statusFilterProperties={filters}
            navigateOnClick
            deviceRowAction={(deviceId) => (
              <AssetMatchCell
                deviceId={deviceId}
                system={system}
                context={context}
                assets={matches.assets}
                known={matches.known}
              />
            )}
            pickAnAction={(deviceIds) => (
              <MatchActions system={system} context={context} deviceIds={deviceIds} />
            )}
          >
            <SearchInputBox
              data-testid="search-devices"
              searchText={text}
              onSearch={setText}
              placeholder={translateSearch('SEARCH_FOR_DEVICES')}
            />
          </DeviceList>
        </div>
      )}
    </Loaded>
  );
}
