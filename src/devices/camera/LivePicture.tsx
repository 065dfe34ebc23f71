/*
 * Shows a camera's live picture in an iframe inside a modal until its lifetime runs out, then
 * offers to watch again. Expiry is timed here and does not depend on what the iframe reports. The
 * iframe is also taken out as soon as the modal is no longer shown, which ends its page.
 */
import { useEffect, useState } from 'react';
import type { Device } from '@/domain/devices/Device';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './camera.texts';
import { calculateLowerResolution } from './cameraDetails';
import './LivePicture.css';

interface LivePictureProps extends OpenedProps {
  deviceId: number;
  /**
   * Must be an absolute URL, since it is parsed without a base. Its origin also decides what the
   * iframe's sandbox permits.
   */
  address: string;
  /** Milliseconds until the relay ends it. */
  lifetime: number;
  again: (device: Device) => unknown;
}

/** What a camera sees now, for as long as the relay shows it. */
export function LivePicture({
  deviceId,
  address,
  lifetime,
  again,
  show,
  onCloseClick,
}: LivePictureProps) {
  // Never goes back to false: watching again closes this layer and leaves the rest to the again
  // callback.
  const [hasExpired, setExpired] = useState(false);
  // The cleanup stops the timer when the modal is unmounted or the lifetime changes.
  useEffect(() => {
    const timer = setTimeout(() => setExpired(true), lifetime);
    return () => clearTimeout(timer);
  }, [lifetime]);
  const device = useLive(() => {
    const device = inject('deviceService').getDevice(deviceId);
    return device && { name: device.enriched_name, size: calculateLowerResolution(device) };
  });
  const title = translate('CAMERA.LIVE_OF', { name: device?.name });
  // Only the ratio counts, for the frame's shape: 16 by 9 gives about 1.78 while no size is known.
  const { width, height } = device?.size ?? { width: 16, height: 9 };

  function watchAgain() {
    // Looked up at the click, so again gets the current device. The old layer closes first, and if
    // the device is gone, closing is all that happens.
    const device = inject('deviceService').getDevice(deviceId);
    onCloseClick();
    if (device) again(device);
  }

  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      blockDropdownClick
      heightFitContent
      title={title}
    >
      {hasExpired || !show ? (
        <Placeholder
          iconName="clock"
          title={translate('CAMERA.EXPIRED')}
          hint={translate('CAMERA.EXPIRED_HINT')}
        >
          <Button variant="positive" onClick={watchAgain}>
            {translate('CAMERA.WATCH_AGAIN')}
          </Button>
        </Placeholder>
      ) : (
        <iframe
          className="tvx-live-picture"
          style={{ aspectRatio: width / height }}
          src={address}
          title={title}
          sandbox={permissionsOf(address)}
          referrerPolicy="no-referrer"
        />
      )}
    </Modal>
  );
}

/** Whatever answers there can't lead our page elsewhere, and on our own origin not even read it. */
const permissionsOf = (address: string): string =>
  new URL(address).origin === location.origin ? 'allow-scripts' : 'allow-scripts allow-same-origin';
