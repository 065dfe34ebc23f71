import { useState } from 'react';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import './OutdatedNotice.css';

/** A list must not look well only because no news comes any more. */
export function OutdatedNotice() {
  const { data, getDevices } = inject('deviceService');
  const { isLoading, error } = useLive(() => ({ isLoading: data.loading, error: data.error }));
  const [hasFailed, setFailed] = useState(error);
  // While the next attempt is on its way the last one still counts.
  if (!isLoading && error !== hasFailed) setFailed(error);
  if (!hasFailed) return null;
  return (
    <p role="alert" className="tvx-outdated-notice">
      <SvgIcon iconName="warning" size="small" />
      <span>{translate('DEVICE.LIST.OUTDATED')}</span>
      <Button
        type="navigation"
        height="small"
        loading={isLoading}
        onClick={() => void getDevices()}
      >
        {translate('TRY_AGAIN')}
      </Button>
    </p>
  );
}
