import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../components.texts';

interface CycleButtonProps {
  isDisabled?: boolean;
  /** The outlet needs credentials first. */
  isLocked?: boolean;
  onClickFn: () => void;
}

/** Takes the power away from an outlet for a moment. */
export function CycleButton({ isDisabled = false, isLocked = false, onClickFn }: CycleButtonProps) {
  return (
    <Button
      type="option"
      aria-label={translate(isLocked ? 'CYCLE_BUTTON.LOCKED' : 'CYCLE_BUTTON.CYCLE')}
      disabled={isDisabled || isLocked}
      onClick={onClickFn}
    >
      <SvgIcon iconName={isLocked ? 'lock' : 'alert-reboot'} />
    </Button>
  );
}
