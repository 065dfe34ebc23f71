/*
 * Offers two number fields for the thresholds of a device and, unless told otherwise, the switches
 * for who is alerted. What is shown comes live from the device and its alerts; an effect reads the
 * thresholds once the device is known to have a delay. Saving goes through the device itself.
 */
import { useEffect } from 'react';
import { logFailure } from '@/api/failure';
import type { Device } from '@/entities/Device';
import { SwitchField } from '@/kit/form/SwitchField';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { delayAlertsOf, type Medium, switchDelayAlert } from './delayAlerts';
import { readThresholds, thresholdsOf } from './delayThresholds';
import { hasDelay } from './hasDelay';
import { ThresholdField } from './ThresholdField';
import './DelayThresholds.css';

interface DelayThresholdsProps {
  deviceId: number;
  /** Without the switches, where the alerts of the device stand elsewhere. */
  displayThresholdsOnly?: boolean;
}

const MOST_DELAY = 10_000;

/** From when on a device counts as slow, and who is told then. */
export function DelayThresholds({ deviceId, displayThresholdsOnly }: DelayThresholdsProps) {
  // Looked up at the moment of use, so a save reaches the device the service holds then.
  const find = (): Device | undefined => inject('deviceService').getDevice(deviceId);
  const known = useLive(() => {
    const device = find();
    if (!device || !hasDelay(device)) return undefined;
    return { ...thresholdsOf(device), ...delayAlertsOf(deviceId) };
  });
  // The effect depends on this boolean because known is a new object whenever it is worked out,
  // which would start the reading again.
  const isOffered = known !== undefined;
  useEffect(() => {
    const device = inject('deviceService').getDevice(deviceId);
    if (!device || !isOffered) return;
    readThresholds(device).catch((error) =>
      logFailure('The delay thresholds could not be read', error),
    );
  }, [deviceId, isOffered]);
  if (!known) return null;

  // Both thresholds are written together, so each field sends the other's present value along:
  // with 100 ms and 15 %, saving 44 ms calls setRTDThreshold(44, 15).
  const { avg, packet_loss } = known;
  const hasApp = inject('userService').getUser().presentationRules.can_have_mobile_app;
  // The mobile switch appears just for users who can have the app; satisfies keeps the pair a
  // tuple.
  const switches: [Medium, boolean][] = [
    ['email', known.email],
    ...(hasApp ? [['mobile', known.mobile] satisfies [Medium, boolean]] : []),
  ];
  return (
    <div className="tvx-delay-thresholds">
      <ThresholdField
        label={translate('DEVICE.DELAY.ABOVE')}
        unit="ms"
        value={avg}
        most={MOST_DELAY}
        onSave={async (value) => find()?.setRTDThreshold(value, packet_loss)}
      />
      <ThresholdField
        label={translate('DEVICE.DELAY.LOST_ABOVE')}
        unit="%"
        value={packet_loss}
        most={100}
        onSave={async (value) => find()?.setRTDThreshold(avg, value)}
      />
      {!displayThresholdsOnly && (
        <div>
          {switches.map(([medium, isOn]) => (
            <SwitchField
              key={medium}
              label={translate(medium === 'email' ? 'DEVICE.DELAY.EMAIL' : 'DEVICE.DELAY.MOBILE')}
              value={isOn}
              failed="ALERT.UNABLE_UPDATE_ALERT_PROFILE_RULES"
              onChange={async (next) => {
                const device = find();
                if (device) await switchDelayAlert(device, medium, next);
              }}
            />
          ))}
        </div>
      )}
    </div>
  );
}
