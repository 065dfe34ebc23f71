import { useState } from 'react';
import { SvgIcon } from '@/kit/SvgIcon';
import { slot } from '@/platform/feature';
import { DeviceActionMenu } from './DeviceActionMenu';
import { useIsCompact } from './DeviceHost';
import { translate } from './detail.texts';
import { NearActions } from './NearActions';
import './DeviceActions.css';

/** The next sensible things to do, and all others behind the three dots. */
export function DeviceActions() {
  const isCompact = useIsCompact();
  const [isOpen, setOpen] = useState(false);
  if (slot('deviceActions').length === 0) return null;
  return (
    <div className="tvx-device-actions">
      {/* Otherwise the first card of the page offers them. */}
      {!isCompact && <NearActions most={3} />}
      <button
        type="button"
        className="tvx-device-actions__more"
        aria-label={translate('DEVICE.DETAILS.MORE_ACTIONS')}
        aria-haspopup="dialog"
        onClick={() => setOpen(true)}
      >
        <SvgIcon iconName="more" />
      </button>
      {isOpen && <DeviceActionMenu onClose={() => setOpen(false)} />}
    </div>
  );
}
