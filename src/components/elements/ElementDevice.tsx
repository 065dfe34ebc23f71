import { Button } from '@/kit/Button';
import { injectOptional } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { ElementRow } from './ElementRow';
import { contentOf } from './elementContent';
import { translate } from './elements.texts';

interface ElementDeviceProps {
  /** The chosen one, on the open site. */
  deviceId?: number;
  /** Stands there while none is chosen, and makes a press tell no device. */
  placeHolder?: string;
  removable?: boolean;
  removeText?: string;
  /** Gets the id of the device, unless there is a place holder. */
  clickCallback?: (deviceId?: number) => void;
}

/** The device that a form is about: to be chosen, replaced or removed. */
export function ElementDevice({
  deviceId,
  placeHolder = '',
  removable = false,
  removeText = translate('ELEMENTS.REMOVE'),
  clickCallback,
}: ElementDeviceProps) {
  const shown = useLive(() => {
    const device = deviceId && injectOptional('deviceService')?.getDevice(deviceId);
    return device ? contentOf(device) : undefined;
  });
  const onPress = () => (placeHolder ? clickCallback?.() : clickCallback?.(deviceId));
  if (!shown || !removable) {
    return (
      <ElementRow
        {...(shown ?? { name: placeHolder, icon: 'plus' })}
        accessoryType="detail"
        clickCallback={onPress}
      />
    );
  }
  return (
    <div className="tvx-element-device">
      <ElementRow {...shown} />
      <Button variant="negative" type="option" onClick={onPress}>
        {removeText}
      </Button>
    </div>
  );
}
