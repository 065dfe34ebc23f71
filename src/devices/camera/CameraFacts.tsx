/*
 * Shows a camera's video profiles or its capabilities in a modal, as a list of names and values.
 * Both kinds are brought to the same shape first, so the markup needs no further distinction.
 */
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { Fact } from '../detail/Fact';
import { translate } from './camera.texts';
import { cameraCapabilities, videoProfiles } from './cameraDetails';

interface CameraFactsProps extends OpenedProps {
  deviceId: number;
  about: 'profiles' | 'capabilities';
}

/**
 * Title and empty text for each kind, looked up by the about prop.
 */
const words = {
  profiles: { title: 'CAMERA.PROFILES', nothing: 'CAMERA.NO_PROFILES' },
  capabilities: { title: 'CAMERA.CAPABILITIES', nothing: 'CAMERA.NO_CAPABILITIES' },
} as const;

/** What a camera tells of itself. */
export function CameraFacts({ deviceId, about, show, onCloseClick }: CameraFactsProps) {
  // Computed inside useLive from the device service, so the list is not a copy handed over on
  // opening.
  const facts = useLive(() => {
    const device = inject('deviceService').getDevice(deviceId);
    // An unknown device gives no facts, which shows the same placeholder as a camera that has
    // none.
    if (!device) return [];
    // A profile with a resolution reads like "1920 × 1080"; one without is shown as not in use.
    return about === 'profiles'
      ? videoProfiles(device).map(({ token, resolution }) => ({
          name: token,
          value: resolution
            ? `${resolution.width} × ${resolution.height}`
            : translate('CAMERA.NOT_IN_USE'),
        }))
      : cameraCapabilities(device).map(({ name, count }) => ({
          name: translate(`CAMERA.${name}`),
          value: String(count),
        }));
  });
  const { title, nothing } = words[about];
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      heightFitContent
      title={translate(title)}
    >
      {facts.length === 0 && <Placeholder iconName="camera" title={translate(nothing)} />}
      <dl>
        {facts.map(({ name, value }) => (
          <Fact key={name} name={name}>
            {value}
          </Fact>
        ))}
      </dl>
    </Modal>
  );
}
