import type { CSSProperties } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { translate } from './tools.texts';
import './TransferIcons.css';

interface TransferIconsProps {
  topIconClass?: IconName;
  topText?: string;
  bottomIconClass?: IconName;
  bottomText?: string;
  /** Who sends; with the last one both wait. */
  animationType: 'FROM_TOP_TO_BOTTOM' | 'FROM_BOTTOM_TO_TOP' | 'BOUNCE_INFINITE';
  /** How long a point takes, as a style sheet has it. */
  animationSpeed?: string;
  /** Nothing moves, and both icons stand out. */
  animationDisabled?: boolean;
}

/** What goes between two ends while something is measured: between the site and the Internet. */
export function TransferIcons({
  topIconClass = 'network-stroke',
  topText = translate('TOOLS.SITE'),
  bottomIconClass = 'internet',
  bottomText = translate('TOOLS.INTERNET'),
  animationType,
  animationSpeed = '1.2s',
  animationDisabled = false,
}: TransferIconsProps) {
  const type = animationDisabled ? 'none' : animationType;
  const end = (icon: IconName, text: string, isActive: boolean) => (
    <span className={classNames('tvx-transfer-icons__end', isActive && 'tvx-active')}>
      <SvgIcon iconName={icon} />
      <small>{text}</small>
    </span>
  );
  return (
    <div
      className={`tvx-transfer-icons tvx-transfer-icons--${type.toLowerCase()}`}
      style={{ '--speed': animationSpeed } as CSSProperties}
    >
      {end(topIconClass, topText, type !== 'FROM_BOTTOM_TO_TOP')}
      <span className="tvx-transfer-icons__points" aria-hidden="true">
        <i />
        <i />
        <i />
      </span>
      {end(bottomIconClass, bottomText, type !== 'FROM_TOP_TO_BOTTOM')}
    </div>
  );
}
