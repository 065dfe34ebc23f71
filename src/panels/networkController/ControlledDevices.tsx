import { SharedDeviceRow } from '@/components/SharedDeviceRow';
import { useMediaQuery } from '@/components/useMediaQuery';
import { canRebootThrough } from '@/devices/actions/actionRights';
import { rebootDevice } from '@/devices/actions/rebootDevice';
import { isRunning } from '@/devices/actions/runningActions';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { Button } from '@/kit/Button';
import { CardHeading } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../panels.texts';
import { controllerDetails } from './controllerDetails';
import { controlledDevices } from './managedDevices';
import type { SectionProps } from './openSection';
import '../controls/deviceRows.css';

const TEXTS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT.AP_CONTROLLED.DETAILS_LABELS';

/** What the controller manages, each with the way to restart it. */
export function ControlledDevices({ onLeave }: SectionProps) {
  const { deviceId } = useDeviceHost();
  const controller = useDevice((device) => ({
    kinds: controlledDevices(device),
    licensed: controllerDetails(device).system.max_ap,
  }));
  if (!controller?.kinds.length) return <p>{translate(`${TEXTS}.NO_CONNECTED_DEVICES`)}</p>;
  const { kinds, licensed } = controller;
  return kinds.map(({ label, devices }) => (
    <section key={label} className="tvx-panel-devices">
      <CardHeading
        Heading="h3"
        title={translate(label)}
        count={devices.length}
        hint={licensed && translate(`${TEXTS}.LICENSED_AP`, { count: licensed })}
      />
      {devices.map(({ key, id }) => (
        <ControlledDevice key={key} id={id} controllerId={deviceId} onLeave={onLeave} />
      ))}
    </section>
  ));
}

interface ControlledDeviceProps extends SectionProps {
  id: number;
  controllerId: number;
}

function ControlledDevice({ id, controllerId, onLeave }: ControlledDeviceProps) {
  const isPhone = useMediaQuery('(max-width: 767px)');
  const label = translate('REBOOT_NOW');
  const device = inject('deviceService').getDevice(id);
  const reboot = useLive(
    () =>
      device && {
        right: canRebootThrough(device, controllerId),
        isBusy: isRunning('reboot', id),
      },
  );
  if (!device || !reboot) return null;
  const { right, isBusy } = reboot;
  return (
    <SharedDeviceRow
      device={device}
      navigateOnClick
      callback={onLeave}
      rightSide={
        <Button
          height="small"
          aria-label={label}
          loading={isBusy}
          right={right}
          onClick={(event) => {
            // The row leads to the device.
            event.stopPropagation();
            void rebootDevice(device, { controllerId });
          }}
        >
          {isPhone ? <SvgIcon iconName="alert-reboot" /> : label}
        </Button>
      }
    />
  );
}
