import type { Device } from '@/entities/Device';
import { Button } from '@/kit/Button';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { ElementRow } from './ElementRow';
import { contentOf } from './elementContent';

interface ElementDeviceProps {
  /** The chosen one. */
  device?: Device;
  /** Stands there while none is chosen. */
  placeHolder?: string;
  removable?: boolean;
  removeText?: string;
  /** Gets the id of the device, or nothing from the place holder. */
  clickCallback?: (deviceId?: number) => void;
}

/** The device that a form is about: to be chosen, replaced or removed. */
export function ElementDevice({
  device,
  placeHolder = '',
  removable = false,
  removeText = translate('ELEMENTS.REMOVE'),
  clickCallback,
}: ElementDeviceProps) {
  const shown = useLive(() => device && contentOf(device));
  const onPress = () => clickCallback?.(device?.id);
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
