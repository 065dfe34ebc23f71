import { HeaderIcon } from '@/kit/rows/HeaderIcon';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { translate } from './elements.texts';
import './ElementPicture.css';

export interface ElementPictureProps {
  name?: string | undefined;
  /** An address. */
  picture?: string | null | undefined;
  icon?: IconName | undefined;
  hasAlert?: boolean | undefined;
  /** The site's service provider looks after the device. */
  isSupported?: boolean | undefined;
}

/** The picture of a person or a device; without one its icon, or the first letters of its name. */
export function ElementPicture({
  name = '',
  picture,
  icon,
  hasAlert = false,
  isSupported = false,
}: ElementPictureProps) {
  return (
    <span className="tvx-element-picture">
      {picture ? (
        <img src={picture} alt="" />
      ) : icon ? (
        <HeaderIcon iconName={icon} />
      ) : (
        // No text of the page: nobody reads them out or searches for them.
        <span className="tvx-element-picture__initials" data-initials={initialsOf(name)} />
      )}
      {hasAlert && (
        <SvgIcon iconName="alert" color="offline" aria-label={translate('ELEMENTS.ALERTED')} />
      )}
      {isSupported && (
        <SvgIcon
          iconName="tick-circle"
          color="online"
          aria-label={translate('ELEMENTS.SUPPORTED')}
        />
      )}
    </span>
  );
}

/** Whole characters, whatever the script of the name. */
export function initialsOf(name: string): string {
  const [first = '', second = ''] = name;
  return first.toUpperCase() + second.toLowerCase();
}
