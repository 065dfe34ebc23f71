import { Button, type ButtonProps } from '@/kit/Button';
import { OverlayTrigger } from '@/kit/layers/OverlayTrigger';
import { Tooltip } from '@/kit/layers/Tooltip';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';

interface CallToActionButtonProps extends ButtonProps {
  iconName: IconName;
  label: string;
  onClick: () => void;
}

/** Something to do with the value beside it. The row behind doesn't take the click for its own. */
export function CallToActionButton({
  iconName,
  label,
  onClick,
  ...props
}: CallToActionButtonProps) {
  return (
    <OverlayTrigger overlay={<Tooltip>{label}</Tooltip>}>
      <Button
        type="option"
        height="small"
        {...props}
        aria-label={label}
        onClick={(event) => {
          event.stopPropagation();
          onClick();
        }}
      >
        <SvgIcon iconName={iconName} />
      </Button>
    </OverlayTrigger>
  );
}
