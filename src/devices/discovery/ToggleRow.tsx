/*
 * Draws a row with an icon, a title, the state in words and a toggle. It keeps no state: `value`
 * decides on the word, its colour and the toggle together.
 */
import { Box } from '@/kit/Box';
import { Label } from '@/kit/Label';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { Toggle } from '@/kit/Toggle';
import { translate } from './discovery.texts';

interface ToggleRowProps {
  iconName: IconName;
  title: string;
  /** Active, or suspended. */
  value: boolean;
  disabled?: boolean;
  /**
   * Gets no new value. The owner decides what a press means and may ask first; until `value`
   * changes, the row stays as it is.
   */
  onChange: () => void;
}

/** Something that works by itself until it is suspended. A card of settings has `SwitchField`. */
export function ToggleRow({ iconName, title, value, disabled = false, onChange }: ToggleRowProps) {
  const state = value ? 'ACTIVE' : 'SUSPENDED';
  // Gives way to gray when the row is disabled, though the word still tells the state: a disabled
  // active row reads `Active` in `section-gray`.
  const color = value ? 'light-blue' : 'offline';
  return (
    <Box center="vertically" justifyContent="space-between" gap="md">
      <Box center="vertically" gap="sm">
        <SvgIcon iconName={iconName} color="dark-blue" />
        <Box flexDirection="column">
          <Label fontStyle="bold" color="dark-blue">
            {title}
          </Label>
          <Label color={disabled ? 'section-gray' : color}>
            {translate(`DEVICE.DEVICE_AUTO_DISCOVERY.TOGGLE_ROW.STATUS.${state}`)}
          </Label>
        </Box>
      </Box>
      <Toggle aria-label={title} checked={value} disabled={disabled} onChange={onChange} />
    </Box>
  );
}
