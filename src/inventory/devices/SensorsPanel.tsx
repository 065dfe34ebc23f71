/*
 * Lists the running sensors of one device in a card for each kind, and lets people remove them or
 * go to where more are added. The sensors are read when the panel opens, and the cards are drawn
 * from that answer. A removal passes a confirmation and a write before the row behind the panel is
 * told. Scripts have rules of their own, both for who sees them and for devices of shared sites.
 */
import { useAnswer } from '@/api/useAnswer';
import { write } from '@/api/write';
import { Loaded } from '@/components/Loaded';
import type { DeviceTabKey } from '@/devices/detail/deviceParts';
import { useClosedWithDevice } from '@/devices/detail/useClosedWithDevice';
import { maySeeScripts } from '@/domain/people/userRights';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { sensorBudget } from '@/sensors/budget/sensorBudget';
import { useIsShared } from '../cells/useIsShared';
import { DevicePanelHeader, type PanelDevice } from '../panels/DevicePanelHeader';
import { RowPanel } from '../panels/RowPanel';
import { deviceSensors, type RunningSensor, type SensorKind } from './deviceSensors';
import { translate } from './deviceTable.texts';
import { SensorsPanelCard } from './SensorsPanelCard';
import { availableSensors } from './sensorsRule';

interface SensorsPanelProps {
  device: PanelDevice;
  onClose: () => void;
  /** Opens the place where sensors of this kind are added, and all are listed. */
  onAdd: (tab: DeviceTabKey) => void;
  /**
   * Called only after a removal has succeeded, so that the owner can lower its counts.
   */
  onSensorDelete: (kind: SensorKind) => void;
}

/**
 * The order of the cards. Two kinds lead to the same 'snmp' tab, so the kind and not the tab has
 * to serve as the key.
 */
const cards: { kind: SensorKind; tab: DeviceTabKey }[] = [
  { kind: 'sensor_overlay', tab: 'snmp' },
  { kind: 'sensor_snmp', tab: 'snmp' },
  { kind: 'sensor_tcp', tab: 'tcp' },
  { kind: 'sensor_custom_driver', tab: 'driver' },
];

/** What watches a device, kind by kind. */
export function SensorsPanel({ device, onClose, onAdd, onSensorDelete }: SensorsPanelProps) {
  const { id, agent_id } = device;
  useClosedWithDevice(id, onClose);
  // The same question is renewed after a removal, which brings the cards up to date.
  const reply = useAnswer(deviceSensors(id));
  const isShared = useIsShared(agent_id);
  const hasScripts = useLive(() => maySeeScripts(inject('userService').getUser()) === true);

  async function remove(kind: SensorKind, sensor: RunningSensor | undefined) {
    // The sensor is looked up by its id among those shown, and the lookup may find none.
    if (!sensor) return;
    // On a shared site a script gets an explanation instead of the question, so nobody confirms a
    // removal that will not follow.
    if (isShared && kind === 'sensor_custom_driver') return tellShared('REMOVE');
    const isSure = await inject('tvxPopup').confirm({
      type: 'negative',
      iconClass: 'delete',
      title: translate('SENSORS_PANEL.REMOVE_TITLE', { name: sensor.name }),
      subTitle: translate('SENSORS_PANEL.REMOVE_HINT'),
      okText: translate('SENSORS_PANEL.REMOVE'),
      okType: 'tvx-destructive',
    });
    if (!isSure) return;
    // Besides the sensors of this device, the budget of its whole site is read again, as it is
    // kept by agent_id.
    const isGone = await write(() => sensor.remove(device), {
      failed: 'SENSORS_PANEL.NOT_REMOVED',
      renews: [deviceSensors(id), sensorBudget(agent_id)],
    });
    // After a failed write the counts in the row stay as they were.
    if (isGone) onSensorDelete(kind);
  }
  // A card offers to add sensors only if the device page has the tab for it, so that onAdd is not
  // sent to a tab that is not there.
  const tabs = slot('deviceTabs').map(({ key }) => key);
  // Without the right to see scripts their card is left out altogether, and the other three
  // remain.
  const shown = cards.filter(({ kind }) => hasScripts || kind !== 'sensor_custom_driver');
  return (
    <RowPanel
      title={translate('SENSORS_PANEL.TITLE')}
      onClose={onClose}
      header={<DevicePanelHeader device={device} />}
      data-testid="sensorsPanel"
    >
      <Loaded reply={reply}>
        {(sensors) =>
          shown.map(({ kind, tab }) => (
            <SensorsPanelCard
              key={kind}
              title={availableSensors[kind] ?? ''}
              description={translate(`SENSORS_PANEL.${kind}.DESCRIPTION`)}
              worksWith={translate(`SENSORS_PANEL.${kind}.WORKS_WITH`)}
              sensors={sensors[kind]}
              canAdd={tabs.includes(tab)}
              onAdd={() =>
                isShared && kind === 'sensor_custom_driver' ? tellShared('ADD') : onAdd(tab)
              }
              onDelete={(sensorId) =>
                void remove(
                  kind,
                  sensors[kind].find((one) => one.id === sensorId),
                )
              }
            />
          ))
        }
      </Loaded>
    </RowPanel>
  );
}

/** The scripts of a site belong to its owner. */
const tellShared = (what: 'ADD' | 'REMOVE') =>
  void inject('tvxPopup').alert({
    title: translate(`SENSORS_PANEL.CUSTOM_DRIVERS.COLLABORATED_AGENT.${what}.TITLE`),
    subTitle: translate('SENSORS_PANEL.CUSTOM_DRIVERS.COLLABORATED_AGENT.DESCRIPTION'),
  });
