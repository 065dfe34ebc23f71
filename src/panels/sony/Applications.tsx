/*
 * Draws a row with one button that sends the terminate-application action to the device and
 * confirms it with a popup. The request runs through useWrite, which also tells when the button
 * has to show that it is busy and gets the text key for a failure.
 */
import { useWrite } from '@/api/useWrite';
import { useDeviceHost } from '@/devices/detail/DeviceHost';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { inject } from '@/platform/injector';
import { translate } from '../panels.texts';

/** Closes what runs on the screen, such as a player that hangs. */
export function Applications({ disabled }: { disabled: boolean }) {
  const { deviceId } = useDeviceHost();
  const { run, isBusy } = useWrite(
    () => inject('deviceService').performAction(deviceId, 'terminate-application'),
    { failed: 'SONY_CONFIG.APPLICATIONS_STAY' },
  );
  async function terminate() {
    // The popup says that all is closed, so it may only follow a truthy result of run.
    if (!(await run())) return;
    void inject('tvxPopup').alert({
      type: 'positive',
      title: translate('SONY_CONFIG.TERMINATE_APPLICATIONS_POPUP.TITLE'),
      subTitle: translate('SONY_CONFIG.TERMINATE_APPLICATIONS_POPUP.DESCRIPTION'),
    });
  }
  return (
    <CardRow name={translate('APPLICATIONS')}>
      <Button height="small" loading={isBusy} disabled={disabled} onClick={() => void terminate()}>
        {translate('TERMINATE_ALL')}
      </Button>
    </CardRow>
  );
}
