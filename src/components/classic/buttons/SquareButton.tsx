import { Tile } from '@/kit/cards/Tile';
import type { IconName } from '@/kit/SvgIcon';

interface SquareButtonProps {
  iconClass: IconName;
  label: string;
  isDisabled?: boolean;
  onClick: () => void;
}

/** The kit's tile, under the name that classic screens know. */
export function SquareButton({ iconClass, label, isDisabled = false, onClick }: SquareButtonProps) {
  return (
    <Tile
      iconName={iconClass}
      title={label}
      tileColor={isDisabled ? 'sad-sky' : 'dark-blue'}
      aria-disabled={isDisabled}
      onClick={isDisabled ? undefined : onClick}
    />
  );
}
