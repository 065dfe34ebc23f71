/*
 * Lets the gallery open the popup for reporting a problem. Both outcomes become a text, so a
 * rejected promise is shown as an answer.
 */
import { type Call, Calls } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { openModalTroubleShooterReport } from './problemReport';

export const entry: GalleryEntry = {
  name: 'Services: reports',
  use: 'What people tell the makers of the application, sent to the sample service.',
  examples: { 'On the open site': () => <Calls calls={calls} /> },
  isDrawnOnce: true,
};

/**
 * The entry above can name this constant early, because its example reads it only when drawn.
 */
const calls: Record<string, Call> = {
  'Report a problem': () =>
    openModalTroubleShooterReport({ siteId: 107_001, path: 'camera/offline' }).then(
      () => 'It was sent',
      () => 'It was not sent',
    ),
};
