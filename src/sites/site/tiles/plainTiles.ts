/*
 * Holds a table of tiles that need no live data: an icon, two texts and the screen to go to. Title
 * and hint are keys, so whoever draws a tile has to translate them.
 */
import '../site.texts';
import type { IconName } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';

interface PlainTile {
  /**
   * The names are a closed union: an entry with a new name does not compile until the name is
   * added here.
   */
  tile: 'accessManagement' | 'manufacturerSupport' | 'dtools' | 'thirdPartyIntegrations';
  icon: IconName;
  title: TextKey;
  hint: TextKey;
  navigationState: string;
  /**
   * Meant for the screen that opens; of the entries below only the dtools one sets it.
   */
  navigationParams?: Record<string, unknown>;
}

/** Screens of the site that have no figure to tell: their tiles come with them. */
export const plainTiles: PlainTile[] = [
  {
    tile: 'accessManagement',
    icon: 'team',
    title: 'SITE.SHARING',
    hint: 'SITE.SHARING_HINT',
    navigationState: 'app.agent.collaboration_owner',
  },
  {
    tile: 'manufacturerSupport',
    icon: 'manufacturer-support',
    title: 'SITE.MANUFACTURER_SUPPORT',
    hint: 'SITE.MANUFACTURER_SUPPORT_HINT',
    navigationState: 'app.agent.manufacturers',
  },
  {
    tile: 'dtools',
    icon: 'projects',
    title: 'SITE.DTOOLS',
    hint: 'SITE.DTOOLS_HINT',
    navigationState: 'app.agent.dtools_activate',
    navigationParams: { loadController: true },
  },
  {
    tile: 'thirdPartyIntegrations',
    icon: 'plug',
    title: 'SITE.INTEGRATIONS',
    hint: 'SITE.INTEGRATIONS_HINT',
    navigationState: 'app.agent.deviceExternalServices',
  },
];
