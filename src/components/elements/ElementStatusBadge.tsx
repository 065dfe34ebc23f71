/*
 * Shows the label and variant that elementStatus picks for a state as a badge, or nothing where it
 * gives undefined, as for a family.
 */
import { Badge } from '@/kit/Badge';
import { translate } from '@/platform/texts';
import { type ElementState, elementStatus } from './elementStatus';

const icons = { success: 'online', negative: 'offline', neutral: 'idle' } as const;

/** The state of an element in a word. */
export function ElementStatusBadge(state: ElementState) {
  const status = elementStatus(state);
  if (!status) return null;
  const { label, variant } = status;
  return (
    <Badge variant={variant} iconName={icons[variant]}>
      {translate(label)}
    </Badge>
  );
}
