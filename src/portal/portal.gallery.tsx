/*
 * Offers calls of `utilsService` to be tried by hand. Each one looks the service up through
 * `inject` only when it runs.
 */
import { inject } from '@/platform/injector';
import { Calls } from '../../gallery/Calls';
import type { GalleryEntry } from '../../gallery/galleryEntry';

/**
 * The name with several dots is kept as `settings.of.today.zip`, since only what follows the last
 * dot counts as the extension.
 */
export const entry: GalleryEntry = {
  name: 'Services: files, clipboard, portal',
  use: 'What reaches outside of the application.',
  examples: {
    'For any screen': () => (
      <Calls
        calls={{
          'Public address': () => inject('utilsService').getPublicIpAddress(),
          'Keep a text': () =>
            inject('utilsService').downloadFile('/config_variables.js', 'settings.of.today.txt'),
          'Keep a file that is gone': () =>
            inject('utilsService').downloadFile('/portal-api/v1/gone', 'gone.txt'),
          'Copy a text': () =>
            inject('utilsService').copyOnClipboard('192.168.1.4', 'Copied', '192.168.1.4'),
          'Open the portal': () => inject('utilsService').openPortalSSO('HOME'),
        }}
      />
    ),
  },
  isDrawnOnce: true,
};
