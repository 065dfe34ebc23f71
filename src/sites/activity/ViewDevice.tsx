import { useSidePanelManager } from '@/components/sidePanel/sidePanelManager';
import { DeviceDetailsSidePanel } from '@/devices/detail/DeviceDetailsSidePanel';
import type { Device } from '@/domain/devices/Device';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './activity.texts';

const PANEL = 'DEVICE_DETAILS';
const LOG = 'app.agent.activityLog';

/** Opens a device beside the log, as long as it is on the site. */
export function ViewDevice({ device }: { device: Pick<Device, 'id' | 'agent_id'> }) {
  const panels = useSidePanelManager();
  const name = useLive(() => inject('deviceService').getDevice(device.id)?.enriched_name);
  if (name === undefined) return null;
  function open() {
    panels.open({
      panelId: PANEL,
      record: device.id,
      content: <DeviceDetailsSidePanel device={device} onClose={() => panels.close(PANEL)} />,
      options: { forceExpand: true, stateNames: [LOG] },
    });
    // The device may leave room for half of the screen: for the log, not for who may come in.
    inject('router').stateService.go(LOG);
  }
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
