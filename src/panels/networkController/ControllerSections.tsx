import type { ComponentType } from 'react';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { DeviceTile } from '@/devices/detail/DeviceTile';
import { Facts } from '@/devices/detail/Facts';
import type { Device } from '@/domain/devices/Device';
import { Card } from '@/kit/Card';
import type { IconName } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import { ClientGroups, useAccessPointClients } from '../accessPoint/ClientGroups';
import { rebootFacts } from '../accessPoint/rebootFacts';
import { translate } from '../panels.texts';
import { ControlledDevices } from './ControlledDevices';
import { ControllerSystem } from './ControllerSystem';
import { controllerDetails } from './controllerDetails';
import { NetworkAndMesh } from './NetworkAndMesh';
import { openSection, type SectionProps } from './openSection';
import { RadioSettings } from './RadioSettings';

interface ControllerSection {
  title: TextKey;
  icon: IconName;
  /** Most tell something about every controller. */
  isShown?: (device: Device) => boolean;
  Content: ComponentType<SectionProps>;
}

const has = (device: Device, type: string) =>
  Object.values(device.outlet).some((outlet) => outlet.type === type);

const TEXTS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT';
const SECTIONS: ControllerSection[] = [
  { title: `${TEXTS}.AP_CONTROLLED.TITLE`, icon: 'network-equipment', Content: ControlledDevices },
  {
    title: `${TEXTS}.CLIENTS.TITLE`,
    icon: 'team',
    isShown: (device) => has(device, 'WIFI'),
    Content: Clients,
  },
  {
    title: `${TEXTS}.NETWORK_INFO.TITLE`,
    icon: 'settings',
    isShown(device) {
      const { network, mesh } = controllerDetails(device);
      return Boolean(network ?? mesh);
    },
    Content: NetworkAndMesh,
  },
  {
    title: `${TEXTS}.RADIO.SETTINGS`,
    icon: 'wifi',
    isShown: (device) =>
      has(device, 'RADIO_PROPERTY') || Boolean(controllerDetails(device).radio_properties),
    Content: RadioSettings,
  },
  { title: `${TEXTS}.SYSTEM.TITLE`, icon: 'radio-chart', Content: ControllerSystem },
  { title: `${TEXTS}.REBOOTS.TITLE`, icon: 'rebooting', Content: Reboots },
];

function Clients({ onLeave }: SectionProps) {
  const { deviceId } = useDeviceHost();
  return <ClientGroups groups={useAccessPointClients(deviceId)} onLeave={onLeave} />;
}

function Reboots() {
  return <Facts facts={useDevice(({ details }) => rebootFacts(details)) ?? []} />;
}

/** All that a controller tells: each part opens in a window. */
export function ControllerSections() {
  const { deviceId } = useDeviceHost();
  const shown = useDevice((device) =>
    SECTIONS.filter(({ isShown }) => isShown?.(device) ?? true).map(({ title }) => title),
  );
  return (
    <Card Component="section" flexDirection="column" py="xs">
      {SECTIONS.filter(({ title }) => shown?.includes(title)).map(({ title, icon, Content }) => (
        <DeviceTile
          key={title}
          tileIcon={icon}
          tileTitle={translate(title)}
          tileAccessoryIcon="chevron-right"
          clickCallback={() => openSection({ deviceId, title: translate(title), Content })}
        />
      ))}
    </Card>
  );
}
