/*
 * Renders the button for one platform and decides on a press where it leads.
 */
import { usePopupManager } from '@/kit/layers/PopupProvider';
import { SvgIcon } from '@/kit/SvgIcon';
import { architectureOptions } from './architectureOptions';
import { buyTarvexBox } from './buyTarvexBox';
import { InstallationOptionsPopup } from './InstallationOptionsPopup';
import type { Installation } from './installations';
import { openInstructions } from './openInstructions';
import './InstallationTile.css';

/** Leads to how a collector gets onto one platform. */
export function InstallationTile({ platform, name, iconName }: Installation) {
  const popups = usePopupManager();
  // Undefined for a platform without a choice of processors, which is what open tests first.
  const options = architectureOptions[platform];

  // Three ways out: "debian" has options and opens the popup, "tarvex-box" goes to the shop, and a
  // platform with neither goes straight to its instructions. An entry in architectureOptions takes
  // precedence over the other two.
  function open() {
    if (options) popups.open(InstallationOptionsPopup, { platform: name, ...options });
    else if (platform === 'tarvex-box') void buyTarvexBox();
    else openInstructions(platform);
  }
  return (
    <button
      type="button"
      className="tvx-installation-tile"
      data-testid={`installation-tile-${platform}`}
      onClick={open}
    >
      <span className="tvx-installation-tile__icon">
        <SvgIcon iconName={iconName} size={2} />
      </span>
      <span className="tvx-text-ellipsis">{name}</span>
      <SvgIcon iconName="open-outside" size="extra-small" color="section-gray" />
    </button>
  );
}
