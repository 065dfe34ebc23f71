import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../components.texts';

interface CycleButtonProps {
  isDisabled?: boolean;
  /** What the outlet belongs to asks for credentials first: the press leads there. */
  isLocked?: boolean;
  onClickFn: () => void;
}

/** Takes the power away from an outlet for a moment. */
export function CycleButton({ isDisabled = false, isLocked = false, onClickFn }: CycleButtonProps) {
  return (
    <Button
      type="option"
      aria-label={translate(isLocked ? 'CYCLE_BUTTON.LOCKED' : 'CYCLE_BUTTON.CYCLE')}
      disabled={isDisabled}
      onClick={onClickFn}
    >
      <SvgIcon iconName={isLocked ? 'lock' : 'alert-reboot'} />
    </Button>
  );
}
