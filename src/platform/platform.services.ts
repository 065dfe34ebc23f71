/*
 * Maps service names to factories for the injector. The first four return what their modules
 * export, so whoever injects such a service shares it with those who import it directly.
 */
import { createElectronEventService } from './electronEventService';
import { externalBrowser } from './externalBrowser';
import { $localStorage } from './localStorage';
import type { ServiceManifest } from './serviceManifest';
import { createSoftwareUpdate } from './softwareUpdate';
import { tvxBase64 } from './tvxBase64';
import { XORCipher } from './XORCipher';

export const manifest: ServiceManifest = {
  services: {
    $localStorage: () => $localStorage,
    XORCipher: () => XORCipher,
    tvxBase64: () => tvxBase64,
    externalBrowser: () => externalBrowser,
    electronEventService: createElectronEventService,
    softwareUpdate: createSoftwareUpdate,
  },
};
