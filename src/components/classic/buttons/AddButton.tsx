/*
 * Presets the kit's button with a plus and the positive look; a prop that is given replaces its
 * preset.
 */
import { Button, type ButtonProps } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';

/** Adds one more to a list. */
export function AddButton(props: ButtonProps) {
  return (
    <Button
      variant="positive"
      type="action"
      leftIcon={<SvgIcon iconName="plus" size="small" />}
      {...props}
    />
  );
}
