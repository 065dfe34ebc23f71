/*
 * The services watched on a device are listed by port, each with switches for how the person is
 * told when it stops answering. The sensors come from a question about site and device, their
 * names from a catalogue in the store. A switch dispatches a thunk for its sensor, records the
 * outcome and lets a failure pass on to ToldSwitches. With nothing to list, a text says either
 * that no service is watched or that the collector is too old.
 */
import '../switches/switches.texts';
import { useSelector } from 'react-redux';
import { failureFacts } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { hasVersion } from '@/domain/core/presentation/openedSite';
import { type RootState, store } from '@/domain/core/store';
import { tcpSensors } from '@/domain/devices/sensors/tcpSensors';
import { deviceThunks } from '@/domain/devices/store/deviceThunks';
import { selectTcpService } from '@/domain/organizations/tableSelectors';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import type { ContactType } from '@/requests/devices/deviceTcpServices';
import { CUSTOM } from '@/sensors/tcp/tcpNames';
import { ToldSwitches } from '../switches/ToldSwitches';
import { trackAlert } from '../switches/trackAlert';
import { translate } from './deviceAlerts.texts';
import { hasTab } from './hasTab';

/** Who is told when a service of the device stops answering on its port. */
export function TcpAlerts() {
  const { deviceId, selectTab } = useDeviceHost();
  const device = useDevice((device) => {
    const site = device.getAgent();
    return {
      siteId: device.agent_id,
      canBeWatched: site !== undefined && hasVersion(site, '1.1.7'),
      hasTcpTab: hasTab(device, 'tcp'),
    };
  });
  // Until the device is known the site is 0, which keeps the question below from being asked.
  const { siteId = 0, canBeWatched, hasTcpTab } = device ?? {};
  const asked = useAnswer(siteId ? tcpSensors(siteId, deviceId) : undefined);
  const { answer: sensors } = asked;

  // The sensors may have come before the catalogue that names them.
  const catalogue = useSelector((state: RootState) => selectTcpService(state));
  // Three outcomes: a catalogue name is shown as it is, the special custom entry gets a translated
  // name, and an id that the catalogue lacks, as before it has loaded, gets a general one.
  const nameOf = (serviceId: number) => {
    const name = catalogue.find(({ id }) => id === serviceId)?.name;
    if (name === CUSTOM) return translate('ALERTS.CUSTOM_SERVICE');
    return name ?? translate('ALERTS.TCP_SERVICE');
  };

  async function change(id: string, contactType: ContactType, isOn: boolean) {
    // Rows carry ids as strings. A sensor that is no longer in the answer ends the change without
    // a request.
    const sensor = sensors?.find((one) => one.id === Number(id));
    if (!sensor) return;
    const { addAlertToTcpSensor, removeAlertFromTcpSensor } = deviceThunks;
    const set = isOn ? addAlertToTcpSensor : removeAlertFromTcpSensor;
    // Switching on gives DEVICE_PERSONAL_ALERT_CUSTOM_SET_TCP, switching off the same with UNSET.
    const event = `DEVICE_PERSONAL_ALERT_CUSTOM_${isOn ? 'SET' : 'UNSET'}_TCP`;
    try {
      // Awaited, so that success is recorded only once the change has gone through.
      await store.dispatch(set({ agentId: siteId, deviceId, sensor, contactType }));
    } catch (error) {
      trackAlert(event, contactType, { error: failureFacts(error) });
      // Thrown again after it is recorded; otherwise ToldSwitches would take the refused change
      // for a success.
      throw error;
    }
    trackAlert(event, contactType);
  }

  // Sorting makes a copy, so the shared answer keeps its order: 443 and 22 are shown as 22, 443. A
  // sensor without alert data gets an empty object, so nothing is marked as told. The button below
  // needs both a recent enough site and a TCP tab to lead to.
  return (
    <TitledCard title={translate('ALERTS.TCP_SERVICES')}>
      <Loaded reply={asked}>
        {(watched) =>
          watched.length === 0 ? (
            <p>
              {translate(canBeWatched ? 'ALERTS.NO_TCP_SERVICES' : 'ALERTS.TCP_COLLECTOR_TOO_OLD')}
            </p>
          ) : (
            <ToldSwitches
              title={translate('ALERTS.STOPS_ANSWERING')}
              rows={watched
                .toSorted((a, b) => a.port - b.port)
                .map(({ id, serviceId, port, alert }) => ({
                  id: String(id),
                  label: nameOf(serviceId),
                  hint: translate('ALERTS.TCP_PORT', { port }),
                  told: alert ?? {},
                }))}
              onSwitch={change}
              failed="ALERTS.NOT_CHANGED"
              renews={[tcpSensors]}
            />
          )
        }
      </Loaded>
      {canBeWatched && hasTcpTab && (
        <Button
          type="option"
          leftIcon={<SvgIcon iconName="plus" size={1} />}
          onClick={() => selectTab('tcp')}
        >
          {translate('ALERTS.WATCH_TCP_SERVICE')}
        </Button>
      )}
    </TitledCard>
  );
}
