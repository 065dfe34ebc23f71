import { ScreenStrip } from '@/components/ScreenStrip';
import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../devices.texts';

/** Over the devices of the open site, once they alone could not be read again. */
export function OutdatedNotice() {
  const { data, getDevices } = inject('deviceService');
  const { isLoading, isOutdated } = useLive(() => ({
    isLoading: data.loading,
    // When the service doesn't answer at all, the bar above all of the site's screens says so.
    isOutdated: data.error && !inject('errorService').data.serverError,
  }));
  if (!isOutdated) return null;
  return (
    <ScreenStrip
      variant="notice"
      firstRow={translate('DEVICE.LIST.OUTDATED')}
      secondRow={translate('DEVICE.LIST.AS_LAST')}
    >
      <Button
        type="navigation"
        height="small"
        loading={isLoading}
        onClick={() => void getDevices()}
      >
        {translate('TRY_AGAIN')}
      </Button>
    </ScreenStrip>
  );
}
