/*
 * Shows one finding as a row with its mark, its device and two buttons. The type picks the text
 * and the icon, while the status decides whether the first button marks the finding as safe or
 * takes that back. Both buttons hand the whole finding to the change functions, which ask and
 * report by themselves, so the row keeps no state and does not wait for them.
 */
import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { SquareSvgIcon } from '@/kit/cards/TintedIcon';
import type { IconName } from '@/kit/SvgIcon';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { TextKey } from '@/platform/texts';
import type { Zone } from '@/platform/timeZones';
import type { IssueType } from '@/requests/sites/securityRecords';
import { deleteFinding, markAsSafe, unmark } from './changeFinding';
import type { Finding } from './findings';
import { translate } from './security.texts';
import { seenText } from './seenText';

/**
 * The record type makes the compiler demand an entry for each issue type. The finding's key is
 * filled into the text: type TCP_OPEN_PORT with key 443 reads "Port 443".
 */
const looks: Record<IssueType, { name: TextKey; icon: IconName }> = {
  TCP_OPEN_PORT: { name: 'SECURITY.PORT', icon: 'open-port' },
  DEFAULT_PASSWORD: { name: 'SECURITY.USER_NAME', icon: 'default-password' },
  UPNP_IGD_FORWARD: { name: 'SECURITY.FORWARD', icon: 'upnp' },
  UPNP_IGD_SERVICE: { name: 'SECURITY.SERVICE', icon: 'upnp' },
};

/** Something that a scan has found, and what people do about it. */
export function FindingRow({ finding, timezone }: { finding: Finding; timezone: Zone }) {
  const { id, type, key, status, last_update, isNew } = finding;
  // Without a device the link and the dot behind it are both left out, so the hint starts with the
  // time.
  const device = useLive(() => {
    // An open port is one of the site, seen from outside.
    const one =
      type !== 'TCP_OPEN_PORT' && inject('deviceService').getDevice(finding.device_id ?? 0);
    return one ? { name: one.enriched_name, ...deviceLink(one) } : undefined;
  });
  // Any status other than OPEN counts as marked safe here, for the icon as well as for the first
  // button.
  const isOpen = status === 'OPEN';
  const name = translate(looks[type].name, { key });
  // Gives true for a finding with an id, 0 included, and otherwise the key of the text that says
  // why not. Both buttons take it as their right, so a finding without an id is shown but can not
  // be changed.
  const right = id != null || 'SECURITY.NOT_NAMED';
  return (
    <CardRow
      mark={
        <SquareSvgIcon
          iconName={isOpen ? looks[type].icon : 'marked-safe'}
          color={isNew ? 'offline' : 'dark-blue'}
        />
      }
      name={
        <>
          {name} {isNew && <Badge variant="negative">{translate('SECURITY.NEW')}</Badge>}
        </>
      }
      hint={
        <>
          {device && (
            <>
              <StateLink to={device.to} params={device.params}>
                {device.name}
              </StateLink>
              {' · '}
            </>
          )}
          {translate('SECURITY.LAST_SEEN', { time: seenText(last_update, timezone) })}
        </>
      }
    >
      <Button right={right} onClick={() => void (isOpen ? markAsSafe : unmark)(finding)}>
        {translate(isOpen ? 'SECURITY.MARK_AS_SAFE' : 'SECURITY.UNMARK')}
      </Button>
      <Button
        type="navigation"
        right={right}
        aria-label={translate('SECURITY.DELETE', { name })}
        onClick={() => void deleteFinding(finding)}
      >
        <SvgIcon iconName="delete" />
      </Button>
    </CardRow>
  );
}
