/*
 * Shows the last snapshot of a camera with buttons for a new one and for live pictures, and tiles
 * that open its profiles and capabilities. The snapshot state comes from useSnapshot; the device
 * is read live for its name, lock state and time zone. Clicks look the device up again by id and
 * hand it to the action along with the component's lifetime. A failed snapshot keeps the former
 * picture under a notice, and only without a picture does the placeholder report it.
 */
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { openLayer } from '@/kit/layers/openLayer';
import { Placeholder } from '@/kit/Placeholder';
import { SvgIcon } from '@/kit/SvgIcon';
import { StatusBanner } from '@/kit/status/StatusBanner';
import { momentText } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLifetime } from '@/platform/lifetime';
import { askToUnlock } from '../access/askToUnlock';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { DeviceTile } from '../detail/DeviceTile';
import { CameraFacts } from './CameraFacts';
import { translate } from './camera.texts';
import { isCameraUnlocked } from './cameraGate';
import { explainPictures } from './explainPictures';
import { useSnapshot } from './useSnapshot';
import { watchLive } from './watchLive';
import './CameraTab.css';

/** What a camera sees, for those who may look, and what it can do. */
export function CameraTab() {
  const { deviceId } = useDeviceHost();
  // The key mounts a new Camera for another device, so state held by its hooks, such as the
  // snapshot, does not carry over from the former one.
  return <Camera key={deviceId} />;
}

function Camera() {
  const { deviceId } = useDeviceHost();
  const lifetime = useLifetime();
  // Only these three facts are picked, not the device itself, which is why the actions below fetch
  // it by id.
  const device = useDevice((device) => ({
    name: device.enriched_name,
    isLocked: !isCameraUnlocked(device),
    zone: device.getAgent()?.timezone,
  }));
  const { snapshot, hasFailed, take, onBroken } = useSnapshot();
  // Must stay below the hooks: React needs them called in the same order on each render, with or
  // without a device.
  if (!device) return null;
  const { name, isLocked, zone } = device;
  // Told in the time zone of the device's agent, where there is one. Without a snapshot the text
  // is not shown.
  const time = momentText(snapshot?.at, zone);

  // Wraps take and watchLive alike, so both must accept a device and a lifetime. The device is
  // looked up at the click, and nothing happens if it is gone by then.
  const withDevice = (act: typeof watchLive) => () => {
    const device = inject('deviceService').getDevice(deviceId);
    if (device) void act(device, lifetime);
  };
  // While locked, a tile asks to unlock instead of opening the facts. The picture buttons differ:
  // they show the lock but call their action either way.
  const showFacts = (about: 'profiles' | 'capabilities') => () => {
    if (isLocked) askToUnlock(deviceId);
    else openLayer(CameraFacts, { deviceId, about });
  };
  const lock = isLocked && <SvgIcon iconName="lock" size={2} />;

  return (
    <div className="tvx-camera">
      <TitledCard
        title={translate('CAMERA.PICTURE')}
        actions={
          <Button type="navigation" aria-label={translate('CAMERA.HELP')} onClick={explainPictures}>
            <SvgIcon iconName="help" />
          </Button>
        }
      >
        {snapshot && hasFailed && (
          <StatusBanner
            variant="notice"
            firstRow={translate('CAMERA.NO_NEWER')}
            secondRow={translate('CAMERA.SNAPSHOT_FAILED_HINT')}
          />
        )}
        {snapshot ? (
          <figure>
            <img
              src={snapshot.address}
              alt={translate('CAMERA.SNAPSHOT_OF', { name, time })}
              onError={onBroken}
            />
            <figcaption>{time}</figcaption>
          </figure>
        ) : (
          <Placeholder
            iconName="camera"
            title={translate(hasFailed ? 'CAMERA.SNAPSHOT_FAILED' : 'CAMERA.NO_SNAPSHOT')}
            hint={translate(
              hasFailed
                ? 'CAMERA.SNAPSHOT_FAILED_HINT'
                : isLocked
                  ? 'CAMERA.LOCKED_HINT'
                  : 'CAMERA.NO_SNAPSHOT_HINT',
            )}
          />
        )}
        <div className="tvx-camera__buttons">
          <Button leftIcon={lock} onClick={withDevice(take)}>
            {translate('CAMERA.SNAPSHOT')}
          </Button>
          <Button variant="positive" leftIcon={lock} onClick={withDevice(watchLive)}>
            {translate('CAMERA.LIVE')}
          </Button>
        </div>
      </TitledCard>
      <div className="tvx-camera__tiles">
        <DeviceTile
          tileIcon="media-player"
          tileTitle={translate('CAMERA.PROFILES')}
          tileAccessoryIcon="chevron-right"
          showLockIcon={isLocked}
          clickCallback={showFacts('profiles')}
        />
        <DeviceTile
          tileIcon="camera"
          tileTitle={translate('CAMERA.CAPABILITIES')}
          tileAccessoryIcon="chevron-right"
          showLockIcon={isLocked}
          clickCallback={showFacts('capabilities')}
        />
      </div>
    </div>
  );
}
