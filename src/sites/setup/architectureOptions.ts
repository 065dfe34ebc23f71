/*
 * Lists the platforms that need a choice of processor, with the buttons to offer for each. A
 * platform without an entry gets no popup, so adding one here is enough to make its tile ask. The
 * labels are translated once, while the module loads, and stay as they were then.
 */
import type { Installation } from './installations';
import { translate } from './setup.texts';

/**
 * The keys of architectures are passed on as they stand to openInstructions, so they must match
 * what the instructions use. Their order is the order of the buttons: Debian shows x64, then
 * arm64, then armhf.
 */
export interface ArchitectureOptions {
  /** The platform's name in the address of its instructions. */
  hardware: string;
  /** What the instructions call each processor, and what people do. */
  architectures: Record<string, string>;
}

/** The platforms that run on several kinds of processors. */
export const architectureOptions: Partial<Record<Installation['platform'], ArchitectureOptions>> = {
  debian: {
    hardware: 'debian',
    architectures: {
      x64: translate(
        'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALLATION_TILE.INSTALLATION_OPTIONS_POPUP.DEBIAN_INTEL',
      ),
      arm64: translate(
        'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALLATION_TILE.INSTALLATION_OPTIONS_POPUP.DEBIAN_ARM64',
      ),
      armhf: translate(
        'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALLATION_TILE.INSTALLATION_OPTIONS_POPUP.DEBIAN_ARM32',
      ),
    },
  },
  netgear: {
    hardware: 'readynas',
    architectures: {
      arm: translate(
        'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALLATION_TILE.INSTALLATION_OPTIONS_POPUP.NEATGEAR_ARM',
      ),
      x64: translate(
        'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALLATION_TILE.INSTALLATION_OPTIONS_POPUP.NEATGEAR_X64',
      ),
    },
  },
  raspberry: {
    hardware: 'raspberry',
    architectures: {
      arm64: translate(
        'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALLATION_TILE.INSTALLATION_OPTIONS_POPUP.RASPEBERRY_ARM64',
      ),
      armhf: translate(
        'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALLATION_TILE.INSTALLATION_OPTIONS_POPUP.RASPEBERRY_ARMHF',
      ),
    },
  },
};
