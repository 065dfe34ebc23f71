/*
 * Draws the state of one sensor from its props alone: a tick, or a plus button that shows loading
 * during the write. It keeps no state, so the caller has to turn isAdded on.
 */
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../snmpSensors.texts';

interface AddMarkProps {
  name: string;
  isAdded: boolean;
  isAdding: boolean;
  onAdd: () => void;
}

/** The button that adds a sensor; once it is there, a tick. */
export function AddMark({ name, isAdded, isAdding, onAdd }: AddMarkProps) {
  // Comes first, so the tick wins even while isAdding is still true.
  if (isAdded) {
    return (
      <Badge variant="success" iconName="tick">
        {translate('ADD_SNMP.ADDED')}
      </Badge>
    );
  }
  return (
    <Button
      type="option"
      variant="positive"
      loading={isAdding}
      aria-label={translate('ADD_SNMP.ADD', { name })}
      onClick={onAdd}
    >
      <SvgIcon iconName="plus" />
    </Button>
  );
}
