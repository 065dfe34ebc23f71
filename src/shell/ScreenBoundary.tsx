import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { followReach } from '@/api/reach';
import { Boundary } from '@/kit/Boundary';
import { Box } from '@/kit/Box';
import { translate } from '@/kit/kit.texts';
import { NotLoaded } from '@/kit/NotLoaded';
import { useLifetime } from '@/platform/lifetime';
import { removeInitialLoader } from './initialLoader';

interface ScreenBoundaryProps {
  /** Called whenever the network or the service may be back, until the person goes elsewhere. */
  openAgain: (lifetime: AbortSignal) => Promise<void>;
  children: ReactNode;
}

/** A screen that breaks, or whose script does not arrive, leaves the rest of the application usable. */
export const ScreenBoundary = ({ openAgain, children }: ScreenBoundaryProps) => (
  <Boundary fallback={<BrokenScreen openAgain={openAgain} />}>{children}</Boundary>
);

function BrokenScreen({ openAgain }: Pick<ScreenBoundaryProps, 'openAgain'>) {
  const lifetime = useLifetime();
  const open = useEffectEvent(openAgain);
  useEffect(() => followReach(() => void open(lifetime), lifetime), [lifetime]);
  // The first screen may be the one that doesn't come.
  useEffect(removeInitialLoader, []);
  return (
    <Box p="lg">
      <NotLoaded
        iconName="alert"
        title={translate('SCREEN.BROKEN')}
        hint={translate('SCREEN.BROKEN_HINT')}
      />
    </Box>
  );
}
