import type { ReactNode } from 'react';
import { MenuButton } from '@/components/MenuButton';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import './AppHeader.css';

interface AppHeaderProps {
  name: string;
  icon?: IconName | undefined;
  /** Stands in place of the icon. */
  iconMultilayer?: ReactNode;
  subtitle?: string | undefined;
  /** Beside the name: a state, marks. */
  marks?: ReactNode;
  /** Stands at the right end. */
  children?: ReactNode;
}

/** The name of a screen, on top of it. */
export function AppHeader({
  name,
  icon,
  iconMultilayer,
  subtitle,
  marks,
  children,
}: AppHeaderProps) {
  return (
    <header className="tvx-app-header">
      <MenuButton />
      {iconMultilayer ?? (icon && <SvgIcon iconName={icon} size="large" />)}
      <div className="tvx-app-header__texts">
        <div className="tvx-app-header__name">
          <h1>{name}</h1>
          {marks}
        </div>
        {subtitle && <p>{subtitle}</p>}
      </div>
      {children}
    </header>
  );
}
