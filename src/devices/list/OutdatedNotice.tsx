import { useState } from 'react';
import { OldNews } from '@/components/OldNews';
import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import './OutdatedNotice.css';

/** Over the devices of the open site, once they could not be read again. */
export function OutdatedNotice() {
  const { data, getDevices } = inject('deviceService');
  const { isLoading, error } = useLive(() => ({ isLoading: data.loading, error: data.error }));
  const [hasFailed, setFailed] = useState(error);
  // While the next attempt is on its way the last one still counts.
  if (!isLoading && error !== hasFailed) setFailed(error);
  if (!hasFailed) return null;
  return (
    <OldNews iconName="warning" className="tvx-devices-outdated">
      <span>{translate('DEVICE.LIST.OUTDATED')}</span>
      <Button
        type="navigation"
        height="small"
        loading={isLoading}
        onClick={() => void getDevices()}
      >
        {translate('TRY_AGAIN')}
      </Button>
    </OldNews>
  );
}
