/*
 * Draws the head of a device's screen: a path of links back to the list and the site, then the
 * name, the kind, the state and the actions. The host around it says which device it is and
 * whether the place is narrow, where the path is left out. Both the device and the site name are
 * read live, so the head follows them without being told.
 */
import { StateLink } from '@/components/StateLink';
import { Badge } from '@/kit/Badge';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { readDeviceRow } from '../row/readDeviceRow';
import { DeviceActions } from './DeviceActions';
import { useDevice, useDeviceHost } from './DeviceHost';
import './DeviceHeader.css';

/** Which device it is, how it is and since when, and what people do next. */
export function DeviceHeader() {
  const { isNarrowView } = useDeviceHost();
  const device = useDevice(readDeviceRow);
  // The name belongs to the site that is open now; it is not looked up from the device.
  const siteName = useLive(() => inject('agentService').getCurrentAgent()?.display_name);
  if (!device) return null;
  // The badge joins two parts of the status: "Offline" and "2 hrs" give "Offline 2 hrs", and
  // without a since the text stands alone, with no space behind it.
  const { name, kind, status } = device;
  return (
    <header className="tvx-device-header">
      {!isNarrowView && (
        <nav className="tvx-device-header__path" aria-label={translate('SITE.PATH')}>
          <StateLink to="app.agent.devices" className="tvx-device-header__back">
            <SvgIcon iconName="arrow-back" />
            <span>{translate('DEVICES')}</span>
          </StateLink>
          <StateLink to="app.agent">{siteName}</StateLink>
          <SvgIcon iconName="chevron-right" size="tiny" />
          <StateLink to="app.agent.devices">{translate('DEVICES')}</StateLink>
          <SvgIcon iconName="chevron-right" size="tiny" />
          <span aria-current="location">{name}</span>
        </nav>
      )}
      <div className="tvx-device-header__title">
        <div className="tvx-device-header__name">
          <h1 title={name}>{name}</h1>
          <small>{kind}</small>
        </div>
        <Badge
          variant={status.variant}
          title={status.explanation}
          className={`tvx-device-status--${status.shape}`}
        >
          {[status.text, status.since].filter(Boolean).join(' ')}
        </Badge>
        <DeviceActions />
      </div>
    </header>
  );
}
