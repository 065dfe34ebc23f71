/*
 * Lets a person set the delay and the packet loss above which a device counts as slow, and choose
 * how to be told. The values shown come from the device through useDevice, while an effect asks
 * for the thresholds to be read. Saving goes through withDevice, which fetches the device by its
 * id at that moment. Each field sends its own value alone, so changing the delay leaves the packet
 * loss out of the request to changeThresholds.
 */
import '@/alerts/device/deviceAlerts.texts';
import { useEffect } from 'react';
import { logFailure } from '@/api/failure';
import type { Device } from '@/domain/devices/Device';
import { Card } from '@/kit/Card';
import { CardHeading } from '@/kit/cards/TitledCard';
import { SwitchField } from '@/kit/form/SwitchField';
import { inject } from '@/platform/injector';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { translate } from './delay.texts';
import { delayAlertsOf, switchDelayAlert } from './delayAlerts';
import { changeThresholds, readThresholds, thresholdsOf } from './delayThresholds';
import { ThresholdField } from './ThresholdField';
import './DelayAlert.css';

/**
 * The highest delay the field accepts, in milliseconds: ten seconds.
 */
const MOST_DELAY = 10_000;

/** From when on a device counts as slow, and how the person is told then. */
export function DelayAlert() {
  const { deviceId } = useDeviceHost();
  const known = useDevice((device) => ({
    ...thresholdsOf(device),
    ...delayAlertsOf(device),
    usual: device.rtd?.avg_median,
    hasApp: inject('userService').getUser().presentationRules.can_have_mobile_app,
  }));
  // Runs when the card appears and again when it is given another device. A failed reading is
  // logged and the card stays usable with what is known.
  useEffect(() => {
    const device = inject('deviceService').getDevice(deviceId);
    if (!device) return;
    readThresholds(device).catch((error) =>
      logFailure('The delay thresholds could not be read', error),
    );
  }, [deviceId]);
  // Stands after the hooks, because React needs the same hooks in the same order on each render.
  if (!known) return null;

  const { avg, packet_loss, usual } = known;
  const withDevice = async (write: (device: Device) => Promise<void>) => {
    // If the device is gone by the time of saving, nothing is written and the promise still
    // resolves.
    const device = inject('deviceService').getDevice(deviceId);
    if (device) await write(device);
  };
  // The usual delay is rounded to whole milliseconds but never shown below 1: 0.3 rounds to 0 and
  // reads 1. Without a median there is no hint. The switch for mobile is offered just to people
  // whose rules allow the app.
  return (
    <Card Component="section" p={5} className="tvx-delay-alert">
      <CardHeading
        title={translate('DEVICE.DELAY.ALERT')}
        hint={
          usual !== undefined &&
          translate('DEVICE.DELAY.USUAL', { usual: Math.max(1, Math.round(usual)) })
        }
      />
      <div className="tvx-delay-alert__controls">
        <ThresholdField
          label={translate('DEVICE.DELAY.ABOVE')}
          unit="ms"
          value={avg}
          most={MOST_DELAY}
          onSave={(avg) => withDevice((device) => changeThresholds(device, { avg }))}
        />
        <ThresholdField
          label={translate('DEVICE.DELAY.LOST_ABOVE')}
          unit="%"
          value={packet_loss}
          most={100}
          onSave={(packet_loss) =>
            withDevice((device) => changeThresholds(device, { packet_loss }))
          }
        />
        <div>
          {(known.hasApp ? (['email', 'mobile'] as const) : (['email'] as const)).map((medium) => (
            <SwitchField
              key={medium}
              label={translate(medium === 'email' ? 'DEVICE.DELAY.EMAIL' : 'DEVICE.DELAY.MOBILE')}
              value={known[medium]}
              failed="ALERT.UNABLE_UPDATE_ALERT_PROFILE_RULES"
              onChange={(isOn) => withDevice((device) => switchDelayAlert(device, medium, isOn))}
            />
          ))}
        </div>
      </div>
    </Card>
  );
}
