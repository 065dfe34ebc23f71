import type { ReactNode } from 'react';
import { Tile } from '@/kit/cards/Tile';
import type { IconName } from '@/kit/SvgIcon';

interface SquareButtonProps {
  iconClass?: IconName | undefined;
  /** An icon of several layers, in place of the other one. */
  iconMultilayer?: ReactNode;
  label: string;
  isDisabled?: boolean;
  /** Drawn paler, for a place among more important ones. */
  isLightVersion?: boolean;
  onClick: () => void;
}

/** The kit's tile, under the name that classic screens know. */
export function SquareButton({
  iconClass,
  iconMultilayer,
  label,
  isDisabled = false,
  isLightVersion = false,
  onClick,
}: SquareButtonProps) {
  const color = isLightVersion ? 'dark-gray' : 'dark-blue';
  return (
    <Tile
      iconName={iconClass}
      icon={iconMultilayer}
      title={label}
      tileColor={isDisabled ? 'sad-sky' : color}
      aria-disabled={isDisabled}
      onClick={isDisabled ? undefined : onClick}
    />
  );
}
