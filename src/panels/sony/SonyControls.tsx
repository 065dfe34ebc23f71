/*
 * Draws one card of controls whose rows depend on what the device has. The selector joins the
 * settings that sonySettings finds among the outlets with the right to control the device and two
 * facts from its internal type. The rows for power, applications and inputs write by themselves,
 * the volume is changed in a popup, and mute is written from here.
 */
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SwitchField } from '@/kit/form/SwitchField';
import { inject } from '@/platform/injector';
import { canControl } from '../controls/controlRights';
import { RebootRow } from '../controls/RebootRow';
import { ValueRow } from '../controls/ValueRow';
import { translate } from '../panels.texts';
import { Applications } from './Applications';
import { InputRow } from './InputRow';
import { PowerRow } from './PowerRow';
import { sonySettings } from './sonySettings';
import { openVolume } from './VolumePopup';

/** What can be changed on a display, a receiver or a soundbar. */
export function SonyControls() {
  const { deviceId } = useDeviceHost();
  const device = useDevice((device) => {
    // Both functions are taken off the service and called on their own, so they must not depend on
    // this.
    const { isSonySoundbar, isSonyAndroid } = inject('internalTypeService');
    return {
      ...sonySettings(device),
      right: canControl(device),
      isSoundbar: isSonySoundbar(device.internal_type),
      hasApplications: isSonyAndroid(device.internal_type),
    };
  });
  // The hooks stand above this return because React needs the same hooks in the same order at each
  // render.
  if (!device) return null;
  // For a soundbar the rows for inputs, volume and mute are left out, even if its outlets report
  // such settings.
  const { zone, av, video, sound, right, isSoundbar } = device;
  // Without the right, the value is the text key of the reason, which the card shows as its hint.
  // The reboot row gets this flag as isExplained, not as disabled.
  const disabled = right !== true;
  return (
    <TitledCard title={translate('PANELS.CONTROLS')} hint={right !== true && translate(right)}>
      <ul>
        <PowerRow {...{ deviceId, zone, disabled, isSoundbar }} />
        <RebootRow isExplained={disabled} />
        {device.hasApplications && <Applications disabled={disabled} />}
        {!isSoundbar && av && (
          <InputRow
            {...{ deviceId, disabled }}
            inputs={av}
            name={translate('SONY_CONFIG.AV_INPUT_SOURCE')}
            title={translate('SONY_CONFIG.POPUP.AV_TITLE')}
          />
        )}
        {!isSoundbar && video && (
          <InputRow
            {...{ deviceId, disabled }}
            inputs={video}
            name={translate('VIDEO.INPUT_SOURCE')}
            title={translate('SONY_CONFIG.POPUP.VIDEO_TITLE')}
          />
        )}
        {!isSoundbar && sound && (
          <ValueRow
            name={translate('AUDIO.VOLUME_STATUS')}
            value={String(sound.volume)}
            disabled={disabled}
            onClick={() => openVolume(deviceId, sound)}
          />
        )}
        {!isSoundbar && sound && (
          <li className="tvx-card-row">
            <SwitchField
              label={translate('AUDIO.MUTE')}
              value={sound.isMuted ?? false}
              disabled={disabled}
              failed="PANELS.NOT_CHANGED"
              onChange={(mute) =>
                inject('outletService').setOutletSound(deviceId, sound.outletId, { mute })
              }
            />
          </li>
        )}
      </ul>
    </TitledCard>
  );
}
