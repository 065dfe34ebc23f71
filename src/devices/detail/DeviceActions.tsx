import { useState } from 'react';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { slot } from '@/platform/feature';
import { translate } from '@/platform/texts';
import { DeviceActionMenu } from './DeviceActionMenu';
import { useDevice, useDeviceHost } from './DeviceHost';
import { possibleActions, runAction } from './deviceActions';
import './DeviceActions.css';

const NEAR_TO_HAND = 3;

/** The next sensible things to do, and all others behind the three dots. */
export function DeviceActions() {
  const host = useDeviceHost();
  const [isOpen, setOpen] = useState(false);
  const urgent = useDevice((device) =>
    possibleActions(device)
      .map((action) => ({ id: action.id, urgency: action.urgency?.(device) ?? 0 }))
      .filter(({ urgency }) => urgency > 0)
      .sort((a, b) => b.urgency - a.urgency)
      .slice(0, NEAR_TO_HAND)
      .map(({ id }) => id),
  );
  const actions = slot('deviceActions');
  if (actions.length === 0) return null;

  return (
    <div className="tvx-device-actions">
      {/* The most urgent one stands last, where the pointer comes first. */}
      {urgent?.toReversed().map((id) => {
        const action = actions.find((one) => one.id === id);
        if (!action) return null;
        return (
          <Button
            key={id}
            variant={id === urgent[0] ? 'positive' : 'neutral'}
            className="tvx-device-actions__near"
            onClick={() => void runAction(id, host)}
          >
            <SvgIcon iconName={action.icon} />
            {translate(action.label)}
          </Button>
        );
      })}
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
