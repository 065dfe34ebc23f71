import { useAnswer } from '@/api/useAnswer';
import { HeaderIcon } from '@/kit/rows/HeaderIcon';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { settings } from '@/platform/settings';
import { translate } from './elements.texts';
import { groupPicture } from './groupPicture';
import './ElementPicture.css';

export interface ElementPictureProps {
  name?: string | undefined;
  /** An address. */
  picture?: string | null | undefined;
  /** The group of a person who owns devices: its picture is read and shown. */
  groupId?: string | undefined;
  icon?: IconName | undefined;
  hasAlert?: boolean | undefined;
  /** The site's service provider looks after the device. */
  isSupported?: boolean | undefined;
}

interface Badges {
  /** Null while nobody can know. */
  isOnline?: boolean | null | undefined;
  isJammed?: boolean | undefined;
}

/** The picture of a person or a device; without one its icon, or the first letters of its name. */
export function ElementPicture({
  name = '',
  picture,
  groupId,
  icon,
  hasAlert = false,
  isSupported = false,
  isOnline,
  isJammed = false,
}: ElementPictureProps & Badges) {
  const { answer: ofGroup } = useAnswer(groupId ? groupPicture(groupId) : undefined);
  const shown = ofGroup || picture;
  return (
    <span className="tvx-element-picture">
      {shown ? (
        <img src={shown} alt="" className="tvx-element-picture__image" />
      ) : icon ? (
        <HeaderIcon iconName={icon} />
      ) : (
        // No text of the page: nobody reads them out or searches for them.
        <span className="tvx-element-picture__initials" data-initials={initialsOf(name)} />
      )}
      {isOnline !== undefined && <StatusBadge isOnline={isOnline} />}
      {hasAlert && (
        <SvgIcon
          className="tvx-element-picture__alert"
          iconName="alert"
          color="offline"
          aria-label={translate('ELEMENTS.ALERTED')}
        />
      )}
      {isSupported && (
        <img
          className="tvx-element-picture__supported"
          src={`img/${settings.APPLICATION_IDENTIFIER}/vital-badge@2x.png`}
          alt={translate('ELEMENTS.SUPPORTED')}
        />
      )}
      {isJammed && (
        <SvgIcon
          className="tvx-element-picture__jammed"
          iconName="lock"
          color="offline"
          aria-label={translate('BLOCKED_STATUS')}
        />
      )}
    </span>
  );
}

function StatusBadge({ isOnline }: { isOnline: boolean | null }) {
  if (isOnline === null) {
    return <SvgIcon iconName="help-question-mark" aria-label={translate('UNKNOWN_STATUS')} />;
  }
  const status = isOnline ? 'online' : 'offline';
  return (
    <SvgIcon
      iconName={status}
      color={status}
      aria-label={translate(isOnline ? 'ONLINE_STATUS' : 'OFFLINE_STATUS')}
    />
  );
}

/** Whole characters, whatever the script of the name. */
function initialsOf(name: string): string {
  const [first = '', second = ''] = name;
  return first.toUpperCase() + second.toLowerCase();
}
