/*
 * Shows the power state of a zone as a row and opens a choice of on and off when it is clicked.
 * The choice starts at the present state and its answer goes to outletService. The row keeps no
 * state of its own and shows what its props say.
 */
import { inject } from '@/platform/injector';
import { openChoice } from '../controls/openChoice';
import { ValueRow } from '../controls/ValueRow';
import { translate } from '../panels.texts';

interface PowerRowProps {
  deviceId: number;
  /**
   * There may be no zone, which disables the row, or a zone whose power is not known. Both read
   * "Change" instead of a state.
   */
  zone: { id: string; power: 'ON' | 'OFF' | undefined } | undefined;
  disabled: boolean;
  isSoundbar: boolean;
}

export function PowerRow({ deviceId, zone, disabled, isSoundbar }: PowerRowProps) {
  const name = translate('DEVICE.DETAILS.DENON.POWER_STATUS_TITLE');
  function change() {
    if (!zone) return;
    openChoice({
      title: translate('DEVICE.DETAILS.SONY.CHANGE_STATUS_POPUP.TITLE'),
      label: name,
      options: [
        { id: 'status_on', value: 'ON', title: translate('ON') },
        { id: 'status_off', value: 'OFF', title: translate('OFF') },
      ],
      value: zone.power,
      note: isSoundbar && (
        <p>
          <b>{translate('PAY_ATTENTION')}</b>
          <br />
          {translate('DEVICE.DETAILS.SONY.CHANGE_STATUS_POPUP.SUBTITLE')}
        </p>
      ),
      // The cast holds because the two options above have no other values than ON and OFF.
      onChoose: (power) =>
        inject('outletService').setOutletPower(deviceId, zone.id, power as 'ON' | 'OFF'),
    });
  }
  return (
    <ValueRow
      name={name}
      value={translate(zone?.power ?? 'CHANGE_STATUS')}
      disabled={disabled || !zone}
      onClick={change}
    />
  );
}
