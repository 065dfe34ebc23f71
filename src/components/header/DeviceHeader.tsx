/*
 * Sums up one device: the name, marks and an optional edit button go to `AppHeader`, and a
 * description list below holds the facts. The facts are gathered into one record first and then
 * drawn by a single loop, which leaves out those without a value. The address is cut in two by
 * `splitAddress` so that its second half can be set in bold.
 */
import { useMediaQuery } from '@/components/useMediaQuery';
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { MOBILE_LAYOUT_BREAKPOINT } from '@/platform/platformDetector';
import { ElementStatusBadge } from '../elements/ElementStatusBadge';
import type { ElementState } from '../elements/elementStatus';
import { AppHeader } from './AppHeader';
import { translate } from './header.texts';
import './DeviceHeader.css';

/**
 * Props that `DeviceHeader` doesn't take out by name end up in `state` and go to
 * `ElementStatusBadge`, so a new prop of the header itself has to be destructured there.
 */
interface DeviceHeaderProps extends ElementState {
  name: string;
  icon?: IconName;
  ip?: string;
  mac?: string;
  vendor?: string;
  model?: string;
  room?: string;
  location?: string;
  agentName?: string;
  isImportant?: boolean;
  isDummy?: boolean;
  /** It stands in a narrow column of a wide screen. */
  isNarrowView?: boolean;
  isDarkMode?: boolean;
  /** Leads to the fields that can be edited. */
  onEdit?: () => void;
}

/** Which device a screen is about. On phones its facts stand below one another. */
export function DeviceHeader({
  name,
  icon,
  ip = '',
  mac,
  vendor,
  model,
  room,
  location,
  agentName,
  isImportant = false,
  isDummy = false,
  isNarrowView = false,
  isDarkMode = false,
  onEdit,
  ...state
}: DeviceHeaderProps) {
  // The comparison is strict: a screen exactly as wide as the breakpoint still gets the wide
  // layout.
  const isPhone = useMediaQuery(`(width < ${MOBILE_LAYOUT_BREAKPOINT}px)`);
  const [network, host] = splitAddress(ip);
  // Each key is also the end of a text key, `DEVICE_HEADER.MAC` for one, so a new fact needs its
  // text too. Rows appear in the order written here. Missing parts are filtered out before
  // joining, so a room without a location leaves no stray comma, and with neither the empty string
  // drops the row.
  const facts = {
    ADDRESS: ip && (
      <>
        {network}
        <b>{host}</b>
      </>
    ),
    MAC: mac,
    MODEL: [vendor, model].filter(Boolean).join(' '),
    LOCATION: [room, location].filter(Boolean).join(', '),
    SITE: agentName,
  };
  return (
    <div
      className={classNames(
        'tvx-device-summary',
        (isNarrowView || isPhone) && 'tvx-device-summary--narrow',
        isDarkMode && 'tvx-night',
      )}
    >
      <AppHeader
        name={name}
        icon={icon}
        marks={
          <>
            {isImportant && (
              <SvgIcon
                iconName="favourite"
                color="favourites"
                size={2}
                aria-label={translate('DEVICE_HEADER.IMPORTANT')}
              />
            )}
            <ElementStatusBadge {...state} />
          </>
        }
        subtitle={isDummy ? translate('DEVICE_HEADER.DUMMY') : undefined}
      >
        {onEdit && (
          <Button leftIcon={<SvgIcon iconName="edit" size="small" />} onClick={onEdit}>
            {translate('DEVICE_HEADER.EDIT')}
          </Button>
        )}
      </AppHeader>
      <dl>
        {Object.entries(facts).map(
          ([fact, value]) =>
            value && (
              <div key={fact}>
                <dt>{translate(`DEVICE_HEADER.${fact as keyof typeof facts}`)}</dt>
                <dd>{value}</dd>
              </div>
            ),
        )}
      </dl>
    </div>
  );
}

/** What tells one device of a site from the others stands out; longer addresses stay whole. */
export function splitAddress(ip: string): [network: string, host: string] {
  const parts = ip.split('.');
  // An address without exactly three dots, such as an IPv6 one in colons or an empty one, comes
  // back whole with an empty host.
  if (parts.length !== 4) return [ip, ''];
  return [`${parts.slice(0, 2).join('.')}.`, parts.slice(2).join('.')];
}
