/*
 * Opens a device's own alert rules from the list and shows itself as loading until openOwnRules
 * settles.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../siteAlerts.texts';
import { openOwnRules } from './openOwnRules';

interface OwnRulesButtonProps {
  deviceId: number;
  deviceName: string;
  isShort: boolean;
}

export function OwnRulesButton({ deviceId, deviceName, isShort }: OwnRulesButtonProps) {
  const [isBusy, setBusy] = useState(false);

  async function open() {
    setBusy(true);
    await openOwnRules({ deviceId, deviceName });
    setBusy(false);
  }

  // The label names the device in both forms: the short one is only an icon, and the long one
  // reads the same in each row.
  return (
    <Button
      type="option"
      height="small"
      loading={isBusy}
      aria-label={translate('ALERTS.OWN_RULES_FOR', { name: deviceName })}
      onClick={() => void open()}
    >
      {isShort ? <SvgIcon iconName="edit" size={1} /> : translate('ALERTS.OWN_RULES')}
    </Button>
  );
}
