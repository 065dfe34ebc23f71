import { useSidePanelManager } from '@/components/sidePanel/sidePanelManager';
import { DeviceDetailsSidePanel } from '@/devices/detail/DeviceDetailsSidePanel';
import type { Device } from '@/domain/devices/Device';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './activity.texts';

const PANEL = 'DEVICE_DETAILS';

/** Opens a device beside the log, as long as it is on the site. */
export function ViewDevice({ device }: { device: Pick<Device, 'id' | 'agent_id'> }) {
  const panels = useSidePanelManager();
  const name = useLive(() => inject('deviceService').getDevice(device.id)?.enriched_name);
  if (name === undefined) return null;
  const open = () =>
    panels.open({
      panelId: PANEL,
      record: device.id,
      content: <DeviceDetailsSidePanel device={device} onClose={() => panels.close(PANEL)} />,
      options: { forceExpand: true, stateNames: ['app.agent.activityLog'] },
    });
  return (
    <Button
      type="navigation"
      variant="positive"
      height="small"
      data-testid="view-device-btn"
      rightIcon={<SvgIcon iconName="arrow-right" size={2} />}
      onClick={open}
    >
      <span className="tvx-log-row__view">{translate('VIEW_DEVICE')}</span>
    </Button>
  );
}
