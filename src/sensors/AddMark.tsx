/*
 * Shows one of two states of a sensor: a badge when it is added, otherwise a button that shows it
 * is busy while `isAdding`. It keeps no state itself; the caller changes the props after `onAdd`.
 */
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './sensors.texts';

interface AddMarkProps {
  name: string;
  isAdded: boolean;
  isAdding: boolean;
  onAdd: () => void;
}

/** The button that adds a sensor; once it is there, a tick. */
export function AddMark({ name, isAdded, isAdding, onAdd }: AddMarkProps) {
  if (isAdded) {
    return (
      <Badge variant="success" iconName="tick">
        {translate('ADDED')}
      </Badge>
    );
  }
  // The button has only an icon, so its label names the sensor; otherwise all such buttons in a
  // list would sound alike.
  return (
    <Button
      type="option"
      variant="positive"
      loading={isAdding}
      aria-label={translate('SENSORS.ADD', { name })}
      onClick={onAdd}
    >
      <SvgIcon iconName="plus" />
    </Button>
  );
}
