/*
 * Shows the set-up of a site in the gallery, once through the wrapper with a logout and once as a
 * section with an installer of its own. Both examples go through SignedIn, which opens the sample
 * site first and mounts its content only afterwards.
 */
import { type ComponentType, Suspense, useEffect, useState } from 'react';
import { lazyPart } from '@/kit/lazyPart';
import { openSampleSite } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { useInstaller } from './windows/useInstaller';

// As in the application, where they come with a script of their own.
const AgentSetupLauncherWrapper = lazyPart(
  async () => (await import('./AgentSetupLauncherWrapper')).AgentSetupLauncherWrapper,
);
const AgentSetupLauncher = lazyPart(
  async () => (await import('./AgentSetupLauncher')).AgentSetupLauncher,
);

export const entry: GalleryEntry = {
  name: 'Set-up of a site',
  use: 'To add a site: the dialog behind "Add site". For who has none yet: in place, with a way out.',
  examples: {
    'In place': () => <SignedIn Content={InPlace} />,
    'Among other things': () => <SignedIn Content={Section} />,
  },
  isDrawnOnce: true,
};

const InPlace = () => <AgentSetupLauncherWrapper showLogout />;
const Section = () => <AgentSetupLauncher installer={useInstaller()} />;

function SignedIn({ Content }: { Content: ComponentType }) {
  const [isSignedIn, setSignedIn] = useState(false);
  // An effect may return nothing but a clean-up function, so void drops the promise. The empty
  // list keeps later renders from opening the sample site again.
  useEffect(() => void openSampleSite().then(() => setSignedIn(true)), []);
  return <Suspense>{isSignedIn && <Content />}</Suspense>;
}
