/*
 * Puts the cards for adding sensors into a dropdown under a button that looks like a card. Two
 * answers, the overlays and the supported values of the device, decide whether the button shows at
 * all. The dropdown then draws SensorCards in its compact layout.
 */
import { useId } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { DropDownButton } from '@/kit/layers/DropDownButton';
import { SvgIcon } from '@/kit/SvgIcon';
import type { SensorPlace } from '../../sensorPlace';
import { mibOverlays, offeredOverlays } from '../overlays/mibOverlays';
import { translate } from '../snmpSensors.texts';
import { SensorCards } from './SensorCards';
import { supportedMibs } from './supportedMibs';
import './AddSnmpSensors.css';

/** The ways to watch more of a device, once it has told what it offers. */
export function AddSnmpSensors({ place }: { place: SensorPlace }) {
  // Names the button by its title alone, without the description that stands inside it.
  const titleId = useId();
  const { answer: overlays = [] } = useAnswer(mibOverlays(place.deviceId));
  const { answer: offered } = useAnswer(supportedMibs(place.deviceId, ''));
  // Hides the button only once the device is known to offer nothing. While offered is undefined
  // the comparison is false, so the button stays during loading or after a failure.
  if (offeredOverlays(overlays).length === 0 && offered?.data.length === 0) return null;
  const title = translate('DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ADD_SENSORS');
  return (
    <DropDownButton
      className="tvx-add-sensors"
      placement="bottom-start"
      dropdownWidth="min(420px, 92vw)"
      dropdownMaxHeight="640px"
      forceCloseOnInnerClick
      mobilePopupTitle={title}
      button={
        <button type="button" aria-labelledby={titleId} className="tvx-card tvx-add-sensors__face">
          <span>
            <SvgIcon iconName="plus" size={2} />
          </span>
          <span>
            <b id={titleId}>{title}</b>
            <small>{translate('DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ADD_SENSORS_DESCRIPTION')}</small>
          </span>
          <SvgIcon iconName="arrow-down" size={2} />
        </button>
      }
    >
      <div>
        <SensorCards place={place} layout="compact" />
      </div>
    </DropDownButton>
  );
}
