/*
 * Lists the devices of the open site that are marked as ignored, each with a button that ends
 * this. The rows are worked out live from the device service's data: filtered, sorted by the
 * chosen order and cut down to ids. The button's write changes that same data, so a restored
 * device drops out of the rows without a callback to this component.
 */
import '../devices.labels.texts';
import { useState } from 'react';
import { cameFrom } from '@/components/cameFrom';
import { PathHeader } from '@/components/header/PathHeader';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { DeviceRows } from '../list/DeviceRows';
import { sortSiteDevices } from '../list/deviceSorting';
import { SiteDevicesPlaceholder } from '../list/SiteDevicesPlaceholder';
import { getSortChoices, orderBy, type SortChoice } from '../listChoices';
import { translate } from './ignored.texts';
import { StopIgnoring } from './StopIgnoring';
import './IgnoredDevices.css';

const deviceList = 'app.agent.devices';

/** Devices of the open site that somebody doesn't want to see in its lists. */
export function IgnoredDevices() {
  const siteId = useOpenSiteId();
  // Worked out on the first render and then kept, so later renders can't change where the link
  // leads; without a known origin it is the plain device list.
  const [wayBack] = useState(() => cameFrom([deviceList]) ?? { to: deviceList });
  const [sortChoices] = useState(getSortChoices);
  // The cast relies on there being at least one sort choice.
  const [order, setOrder] = useState(() => orderBy(sortChoices[0] as SortChoice));
  const { data } = inject('deviceService');
  const { hasDevices, rows } = useLive(() => {
    const ignored = data.devices.filter((device) => device.is_blacklisted);
    const sorted = sortSiteDevices(ignored, order.sortBy.property, order.sortByReverse);
    // All devices count for hasDevices, not just the ignored ones. With 20 devices and none
    // ignored the page says so, while with 0 devices it shows the placeholder of the site instead.
    return { hasDevices: data.devices.length > 0, rows: sorted.map(({ id }) => id) };
  });
  return (
    <div className="tvx-ignored-devices">
      <PathHeader
        path={[{ ...wayBack, label: translate('DEVICE.IGNORED.BACK') }]}
        title={translate('DEVICE.IGNORED.TITLE')}
      >
        <p>{translate('DEVICE.IGNORED.HINT')}</p>
      </PathHeader>
      {rows.length > 0 && (
        <DeviceRows
          rows={rows}
          question={`ignored ${siteId}`}
          order={order}
          sortChoices={sortChoices}
          onSort={setOrder}
          hideRtd
          rowAction={(id) => <StopIgnoring deviceId={id} />}
        />
      )}
      {rows.length === 0 && hasDevices && (
        <Placeholder iconName="devices" title={translate('DEVICE.IGNORED.NONE')} />
      )}
      {!hasDevices && <SiteDevicesPlaceholder />}
    </div>
  );
}
