/*
 * Shows a button for a new site if there is a way to set one up, and starts that way on a press.
 * In the native app this is a page of the router, elsewhere a popup that a feature provides
 * through the `siteSetup` slot.
 */
import type { ComponentType } from 'react';
import { neededScript } from '@/components/neededScript';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import { SvgIcon } from '@/kit/SvgIcon';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { track } from '@/platform/track';
import { translate } from '../sites.texts';

/**
 * Adds the slot to the shared `Feature` type, so that `slot('siteSetup')` below is typed.
 */
declare module '@/platform/feature' {
  interface Feature {
    /** Leads people through the set-up of a new site. */
    siteSetup?: (() => Promise<ComponentType<OpenedProps>>)[];
  }
}

const DISCOVERY = 'app.agent_discovery';

/** Starts a new site: the phone app looks for a collector nearby, elsewhere one is set up first. */
export function AddSiteButton({ isSmall = false }: { isSmall?: boolean }) {
  const popups = usePopupManager();
  // Only the first set-up offered is used; with none, `loadSetup` is undefined and the button is
  // left out off the phone.
  const [loadSetup] = slot('siteSetup');
  const router = inject('router');
  const isOnPhone = isNativeApp();
  if (isOnPhone ? !inject('canOpen')(DISCOVERY) : !loadSetup) return null;

  // The set-up is loaded on the press and not with the page, so the popup opens only once its
  // script is there.
  async function start() {
    track('SIDEMENU_ADD_AGENT');
    if (isOnPhone) router.stateService.go(DISCOVERY, { searching: true });
    else if (loadSetup) popups.open(await neededScript(loadSetup), {});
  }
  const text = translate('SITES_EXPLORER.ADD_SITE');
  return isSmall ? (
    <Button
      type="option"
      variant="positive"
      height="small"
      aria-label={text}
      title={text}
      onClick={start}
    >
      <SvgIcon iconName="plus" />
    </Button>
  ) : (
    <Button
      variant="positive"
      data-testid="addSiteBtn"
      leftIcon={<SvgIcon iconName="plus" />}
      onClick={start}
    >
      {text}
    </Button>
  );
}
