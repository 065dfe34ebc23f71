import { createContext, use } from 'react';
import { translate } from '@/kit/kit.texts';
import { SvgIcon } from '@/kit/SvgIcon';
import './MenuButton.css';

/** Opens the side menu; nothing where the menu stands beside the screen. */
export const OpenMenuContext = createContext<(() => void) | undefined>(undefined);

/** Stands before the title of a screen on phones. A screen without one gets a bar with it above. */
export function MenuButton() {
  const openMenu = use(OpenMenuContext);
  if (!openMenu) return null;
  return (
    <button
      type="button"
      className="tvx-menu-button"
      aria-label={translate('SHELL.MENU')}
      aria-haspopup="dialog"
      onClick={openMenu}
    >
      <SvgIcon iconName="menu" />
    </button>
  );
}
