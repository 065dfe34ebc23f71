/*
 * Builds the table column for a device's uptime in one period, with an info button before the
 * figure when its accuracy is low. Value, text, cell and export read the same statistics entry,
 * and a device without statistics passes through as undefined instead of throwing. The button puts
 * one label on its tooltip and its popup, whose body depends on the accuracy and on whether there
 * is a value.
 */
import { Button } from '@/kit/Button';
import { OverlayTrigger } from '@/kit/layers/OverlayTrigger';
import { Tooltip } from '@/kit/layers/Tooltip';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { SvgIcon } from '@/kit/SvgIcon';
import type { Column } from '@/kit/table/column';
import type { MonitoredDevice } from './monitoredRow';
import { translate } from './table.texts';

/** In per cent of the period: below that the figure says little. */
const SOUND = 80;

/** How long the device was up while it was watched; the period is a key of its statistics. */
export function uptimeColumn(period: string): Omit<Column<MonitoredDevice>, 'id' | 'title'> {
  const uptimeOf = ({ statistics }: MonitoredDevice) => statistics?.uptime?.[period];
  const text = (device: MonitoredDevice) => {
    const { agent, device: up } = uptimeOf(device) ?? {};
    // The null check comes first because Number(null) is 0 as well: a missing share must go on to
    // the next line, while a share of 0 gives a dash even beside an uptime figure.
    if (agent != null && Number(agent) === 0) return '–';
    return up == null ? translate('MONITORING_TABLE.RETRIEVING') : `${Number(up).toFixed(2)}%`;
  };
  return {
    value: (device) => uptimeOf(device)?.device,
    text,
    cell: (device) => {
      const share = uptimeOf(device)?.agent;
      // Rounded before it is compared with SOUND: 79.996 becomes 80 and shows no button, 79.994
      // becomes 79.99 and does.
      const accuracy = share == null ? undefined : Math.round(Number(share) * 100) / 100;
      return (
        <>
          {accuracy !== undefined && accuracy < SOUND && (
            <AccuracyButton
              device={device}
              accuracy={accuracy}
              value={uptimeOf(device)?.device == null ? undefined : text(device)}
            />
          )}
          {text(device)}
        </>
      );
    },
    isFigure: true,
    width: 140,
    export: text,
  };
}

interface AccuracyProps {
  device: MonitoredDevice;
  accuracy: number;
  /** Absent while nobody has worked it out. */
  value: string | undefined;
}

function explain({ device, accuracy, value }: AccuracyProps): string {
  const known = { device: device.name, site: device.agent_name, accuracy, value };
  if (accuracy === 0) return translate('MONITORING_TABLE.NO_ACCURACY_EXPLAINED', known);
  if (value === undefined) return translate('MONITORING_TABLE.RETRIEVING_EXPLAINED', known);
  return translate('MONITORING_TABLE.ACCURACY_EXPLAINED', known);
}

function AccuracyButton(props: AccuracyProps) {
  const label = translate('MONITORING_TABLE.ACCURACY', { accuracy: props.accuracy });
  return (
    <OverlayTrigger overlay={<Tooltip>{label}</Tooltip>}>
      <Button
        type="navigation"
        height="small"
        aria-label={label}
        onClick={(event) => {
          // Keeps the click from also running handlers on the elements around the button.
          event.stopPropagation();
          void tvxPopup.alert({ title: label, subTitle: explain(props) });
        }}
      >
        <SvgIcon iconName="info-2" size={1} />
      </Button>
    </OverlayTrigger>
  );
}
