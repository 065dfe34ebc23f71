/*
 * Draws the head of the device screen: breadcrumbs on a page, then the name, the state and the
 * actions. The host tells which device it is and how narrow the place is, and the values are read
 * live from the device and the open site. With a screen below the device, the device's name
 * becomes a link in the path and the title of that screen ends it.
 */
import '../devices.labels.texts';
import '../bulk/bulk.texts';
import { useState } from 'react';
import { Breadcrumbs } from '@/components/Breadcrumbs';
import { cameFrom } from '@/components/cameFrom';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../devices.texts';
import { DeviceMark } from '../row/DeviceMark';
import { readDeviceRow } from '../row/readDeviceRow';
import { DeviceActions } from './DeviceActions';
import { useDevice, useDeviceHost, useIsCompact } from './DeviceHost';
import { DeviceStatusBadge } from './DeviceStatusBadge';
import './DeviceScreenHeader.css';

const deviceList = 'app.agent.devices';

/** Which device it is, how it is and since when, and what people do next. */
export function DeviceScreenHeader({ below }: { below: string | undefined }) {
  const { deviceId, isNarrowView } = useDeviceHost();
  // Narrow places are compact too, but a phone can be compact without being narrow. A wide page
  // has breadcrumbs and the badge, a page on a phone only the breadcrumbs, and a side panel only
  // the badge.
  const isCompact = useIsCompact();
  // With what was searched and chosen there, so that people can go through the offline ones.
  const [list] = useState(() => cameFrom([deviceList]) ?? { to: deviceList });
  const device = useDevice(readDeviceRow);
  const siteName = useLive(() => inject('agentService').getCurrentAgent()?.display_name);
  if (!device) return null;
  const { name, icon, kind, address, isImportant } = device;
  return (
    <header className="tvx-device-header">
      {!isNarrowView && (
        <Breadcrumbs
          path={[
            { to: 'app.agent', label: siteName ?? '' },
            { ...list, label: translate('DEVICES') },
            ...(below
              ? [{ to: 'app.agent.detail', params: { device_id: deviceId }, label: name }]
              : []),
          ]}
          current={below ?? name}
        />
      )}
      <div className="tvx-device-header__title">
        {isNarrowView && <SvgIcon iconName={icon} className="tvx-device-header__icon" />}
        <div className="tvx-device-header__name">
          <div className="tvx-device-header__heading">
            <h1 className="tvx-two-lines tvx-two-lines--phone" title={name}>
              {name}
            </h1>
            {isCompact && isImportant && (
              <DeviceMark
                iconName="important-device"
                meaning={translate('EDIT_COLUMN.IMPORTANT')}
              />
            )}
          </div>
          {/* Beside a table of many sites, names repeat. */}
          <small>{isNarrowView ? [siteName, address].filter(Boolean).join(' · ') : kind}</small>
        </div>
        {(isNarrowView || !isCompact) && <DeviceStatusBadge />}
        <DeviceActions />
      </div>
    </header>
  );
}
