/*
 * Shows a popup with one button for each processor a platform supports, and opens the matching
 * instructions on a press. The tile supplies the platform's entry from architectureOptions, and
 * the remaining props go to the popup unchanged.
 */
import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Popup } from '@/kit/layers/Popup';
import { SvgIcon } from '@/kit/SvgIcon';
import type { ArchitectureOptions } from './architectureOptions';
import { openInstructions } from './openInstructions';
import { translate } from './setup.texts';

interface InstallationOptionsPopupProps extends ArchitectureOptions, OpenedProps {
  /**
   * The name people read, used in the message alone. The address is built from hardware instead:
   * for a NETGEAR device the ARM button calls openInstructions with "readynas" and "arm".
   */
  platform: string;
}

/** Asks for the processor. It stays open: the first answer may have been a guess. */
export function InstallationOptionsPopup({
  platform,
  hardware,
  architectures,
  ...popup
}: InstallationOptionsPopupProps) {
  return (
    <Popup.Alert
      {...popup}
      title={translate(
        'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALLATION_TILE.INSTALLATION_OPTIONS_POPUP.TITLE',
      )}
      message={translate(
        'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALLATION_TILE.INSTALLATION_OPTIONS_POPUP.SUBTITLE',
        { platform },
      )}
    >
      <Box
        flexDirection="column"
        gap="sm"
        data-testid="installation-options-architectures-selection"
      >
        {Object.entries(architectures).map(([arch, label]) => (
          <Button
            key={arch}
            width="grow"
            rightIcon={<SvgIcon iconName="open-outside" size="small" />}
            onClick={() => openInstructions(hardware, arch)}
          >
            {label}
          </Button>
        ))}
      </Box>
    </Popup.Alert>
  );
}
