/*
 * Opens a window that lists name and value pairs read from one device. The caller hands over a
 * reader function instead of finished pairs, and the window runs it through useDevice while
 * rendering. DeviceModal gets the id and title, and the remaining properties go both to it and to
 * the content.
 */
import { useDevice } from '@/devices/detail/DeviceHost';
import { DeviceModal } from '@/devices/detail/DeviceModal';
import { Facts } from '@/devices/detail/Facts';
import type { Device } from '@/domain/devices/Device';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayer } from '@/kit/layers/openLayer';
import './InformationWindow.css';

interface Information {
  deviceId: number;
  title: string;
  /** Names and values. */
  read: (device: Device) => [string, string][];
  /** Said when there is none. */
  nothing?: string;
}

/** Shows what a device tells about one matter. */
export function openInformation(information: Information): void {
  openLayer(InformationWindow, information);
}

const InformationWindow = ({ deviceId, title, ...rest }: Information & OpenedProps) => (
  <DeviceModal {...{ deviceId, title }} {...rest} isFitting>
    <Told {...rest} />
  </DeviceModal>
);

/**
 * A component of its own, so that its useDevice call runs beneath DeviceModal.
 */
function Told({ read, nothing }: Pick<Information, 'read' | 'nothing'>) {
  // A missing device and an empty list end alike, in the text of `nothing` if there is one.
  const facts = useDevice(read) ?? [];
  return (
    <div className="tvx-information-window">
      {facts.length > 0 ? <Facts facts={facts} /> : nothing}
    </div>
  );
}
