import { Suspense, useEffect, useState } from 'react';
import { lazyPart } from '@/kit/lazyPart';
import { openSampleSite } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';

// As in the application, where it comes with a script of its own.
const AgentSetupLauncherWrapper = lazyPart(
  async () => (await import('./AgentSetupLauncherWrapper')).AgentSetupLauncherWrapper,
);

export const entry: GalleryEntry = {
  name: 'Set-up of a site',
  use: 'To add a site: the dialog behind "Add site". For who has none yet: in place, with a way out.',
  examples: { 'In place': InPlace },
  isDrawnOnce: true,
};

function InPlace() {
  const [isSignedIn, setSignedIn] = useState(false);
  useEffect(() => void openSampleSite().then(() => setSignedIn(true)), []);
  return <Suspense>{isSignedIn && <AgentSetupLauncherWrapper showLogout />}</Suspense>;
}
