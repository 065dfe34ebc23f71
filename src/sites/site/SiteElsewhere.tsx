/*
 * Fills the frame when the site can't be shown: with a loading box during a move, otherwise with
 * an alert that the site is gone or not open.
 */
import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './site.texts';

/** In place of a site that is being left for another, or that this user has lost. */
export function SiteElsewhere({ isGone }: { isGone: boolean }) {
  const { globals, stateService } = inject('router');
  const isMoving = useLive(() => Boolean(globals.transition));
  // Checked before isGone, so no alert flashes up while the router is still on its way.
  if (isMoving) {
    return (
      <LoadingBox loading height="100%" center="both" bottomText={translate('SITE.OPENING')} />
    );
  }
  // Opening again is offered only while the site still exists; a reload can't bring back one that
  // is gone.
  return (
    <Box p="lg">
      <Placeholder
        role="alert"
        iconName="no-network"
        title={translate(isGone ? 'SITE.GONE' : 'SITE.NOT_OPEN')}
        hint={translate(isGone ? 'SITE.GONE_HINT' : 'SITE.NOT_OPEN_HINT')}
      >
        {!isGone && (
          <Button onClick={() => stateService.reload()}>{translate('SITE.OPEN_AGAIN')}</Button>
        )}
      </Placeholder>
    </Box>
  );
}
