import type { ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { type ClassicIconSize, iconSizeClass } from './iconSizes';
import '@/kit/SvgIcon.css';
import './SvgMultilayerIcon.css';

interface SvgMultilayerIconProps {
  /** Without it the icon is as large as its largest layer. */
  size?: ClassicIconSize | undefined;
  children: ReactNode;
}

/** Icons that lie on one another and look like one. */
export function SvgMultilayerIcon({ size, children }: SvgMultilayerIconProps) {
  const sizeClass = iconSizeClass(size);
  return (
    <span className={classNames('tvx-multilayer-icon', sizeClass && `tvx-icon ${sizeClass}`)}>
      {children}
    </span>
  );
}
