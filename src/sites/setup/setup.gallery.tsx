import { useEffect, useState } from 'react';
import { openSampleSite } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { AgentSetupLauncherWrapper } from './AgentSetupLauncherWrapper';

export const entry: GalleryEntry = {
  name: 'Set-up of a site',
  use: 'To add a site: the dialog behind "Add site". For who has none yet: in place, with a way out.',
  examples: { 'In place': InPlace },
  isDrawnOnce: true,
};

function InPlace() {
  const [isSignedIn, setSignedIn] = useState(false);
  useEffect(() => void openSampleSite().then(() => setSignedIn(true)), []);
  return isSignedIn && <AgentSetupLauncherWrapper showLogout />;
}
