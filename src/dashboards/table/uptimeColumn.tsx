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
    if (agent != null && Number(agent) === 0) return '–';
    return up == null ? translate('MONITORING_TABLE.RETRIEVING') : `${Number(up).toFixed(2)}%`;
  };
  return {
    value: (device) => uptimeOf(device)?.device,
    text,
    cell: (device) => {
      const share = uptimeOf(device)?.agent;
      const accuracy = share == null ? undefined : Math.round(Number(share) * 100) / 100;
      return (
        <>
          {accuracy !== undefined && accuracy < SOUND && (
            <AccuracyButton device={device} accuracy={accuracy} value={text(device)} />
          )}
          {text(device)}
        </>
      );
    },
    isFigure: true,
    width: 140,
  };
}

interface AccuracyProps {
  device: MonitoredDevice;
  accuracy: number;
  value: string;
}

function AccuracyButton({ device, accuracy, value }: AccuracyProps) {
  const { name = '', agent_name = '' } = device;
  const label = translate('MONITORING_TABLE.ACCURACY', { accuracy });
  return (
    <OverlayTrigger overlay={<Tooltip>{label}</Tooltip>}>
      <Button
        type="navigation"
        height="small"
        aria-label={label}
        onClick={(event) => {
          event.stopPropagation();
          void tvxPopup.alert({
            title: label,
            subTitle: translate('MONITORING_TABLE.ACCURACY_EXPLAINED', {
              device: name,
              site: agent_name,
              accuracy,
              value,
            }),
          });
        }}
      >
        <SvgIcon iconName="info-2" size={1} />
      </Button>
    </OverlayTrigger>
  );
}
