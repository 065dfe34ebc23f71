/*
 * Draws one line of a list of overlays: icon, name, shortened description and a checkbox. It keeps
 * no tick of its own; the parent passes isChecked and hears of changes through onChange.
 */
import { useId } from 'react';
import { getIconByCategory } from '@/components/getIconByCategory';
import { ShowMore } from '@/components/ShowMore';
import { Checkbox } from '@/kit/Checkbox';
import { CardRow } from '@/kit/cards/CardRow';
import { SquareSvgIcon } from '@/kit/cards/TintedIcon';
import { translate } from '../snmpSensors.texts';
import type { MibOverlay } from './mibOverlays';

interface OverlayRowProps {
  overlay: MibOverlay;
  isChecked: boolean;
  disabled: boolean;
  /**
   * Gets the new state of the checkbox, not the event.
   */
  onChange: (isChecked: boolean) => void;
}

/** A ready-made set to be ticked. */
export function OverlayRow({ overlay, isChecked, disabled, onChange }: OverlayRowProps) {
  // Ties the label to the checkbox, so a press on the name ticks it too. Each row gets its own id,
  // so rows in one list do not collide.
  const id = useId();
  const { category, description, display_name } = overlay;
  return (
    <CardRow
      mark={<SquareSvgIcon iconName={getIconByCategory(category)} />}
      name={<label htmlFor={id}>{display_name}</label>}
      hint={
        description && (
          <ShowMore maxChar={50} showMoreLabel={translate('DEVICE.DETAILS.VIGILS.MORE_INFO')}>
            {description}
          </ShowMore>
        )
      }
    >
      <Checkbox
        id={id}
        checked={isChecked}
        disabled={disabled}
        onChange={({ target }) => onChange(target.checked)}
      />
    </CardRow>
  );
}
