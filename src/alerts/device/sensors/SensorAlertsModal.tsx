/*
 * Leads from a button to the form for a new sensor alert. A click opens a popup that either lists
 * the sensors or, if there are none, says so; where the device has the SNMP tab, both also offer a
 * way there. Choosing a sensor closes the popup and opens `NewSensorAlert` for it.
 */
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { Button } from '@/kit/Button';
import { openLayer } from '@/kit/layers/openLayer';
import type { TvxPopupButton } from '@/kit/layers/tvxPopupOptions';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from '../deviceAlerts.texts';
import { hasTab } from '../hasTab';
import { readSensors } from './alertedSensors';
import { NewSensorAlert } from './NewSensorAlert';
import { SensorList } from './SensorList';

/** The button that adds an alert: first people choose the sensor, if the device has any. */
export function SensorAlertsModal() {
  const { deviceId, selectTab } = useDeviceHost();
  const device = useDevice((device) => ({
    sensors: readSensors(device),
    hasSensorTab: hasTab(device, 'snmp'),
  }));
  // Until there is a device, the list is empty and the tab counts as missing, so the button stays
  // away.
  const { sensors = [], hasSensorTab } = device ?? {};

  // There is nothing to choose, and nowhere to add it.
  if (sensors.length === 0 && !hasSensorTab) return null;

  function open() {
    const buttons: TvxPopupButton[] = [
      { text: translate('CANCEL'), type: 'tvx-neutral', isCancelButton: true, onTap() {} },
    ];
    if (hasSensorTab) {
      buttons.push({
        text: translate('DEVICE.DETAILS.CHOOSE_SENSOR_POPUP.CREATE_SENSOR'),
        type: 'tvx-positive',
        isOkButton: true,
        // Nothing is created here: the person is only taken to the tab where sensors are added.
        onTap: () => selectTab('snmp'),
      });
    }
    const { custom } = inject('tvxPopup');
    // Getting here without sensors means that the SNMP tab exists, as the button is not drawn
    // otherwise. This popup therefore has the button for adding a sensor besides the one to
    // cancel.
    if (sensors.length === 0) {
      void custom({
        iconClass: 'notice2',
        title: translate('DEVICE.DETAILS.CHOOSE_SENSOR_POPUP.NO_SENSORS_AVAILABLE'),
        subTitle: translate('DEVICE.DETAILS.CHOOSE_SENSOR_POPUP.PLEASE_ADD_SENSOR_VIGILS_TAB'),
        buttons,
      });
      return;
    }
    void custom({
      title: translate('DEVICE.DETAILS.CHOOSE_SENSOR_POPUP.CHOOSE_SENSOR'),
      cssClass: 'tvx-sensor-list-popup',
      contentTemplate: ({ closeCurrentPopup }) => (
        <SensorList
          sensors={sensors}
          onChoose={(sensorId) => {
            // The list goes first, so that the form does not open on top of it.
            closeCurrentPopup();
            openLayer(NewSensorAlert, { deviceId, sensorId });
          }}
        />
      ),
      buttons,
    });
  }

  return (
    <Button type="option" leftIcon={<SvgIcon iconName="plus" size={1} />} onClick={open}>
      {translate('ALERTS.ADD_SENSOR_ALERT')}
    </Button>
  );
}
