/*
 * Shows the pages of the portal that a user may open, and opens one on a press. The list of pages
 * is fixed; hiddenPages takes some away by the kind of user and the platform. In the demo a press
 * only explains where the link would lead.
 */
import { tellDemo } from '@/components/tellDemo';
import type { User } from '@/domain/people/User';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { SvgIcon } from '@/kit/SvgIcon';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { isIOS, isNativeApp } from '@/platform/platformDetector';
import { track } from '@/platform/track';
import { translate } from './account.texts';

/**
 * The name is also part of the text keys, so a new page needs its title, a text ending in _HINT
 * and one under ACCOUNT_PAGE.DEMO.
 */
const PAGES = [
  { name: 'INFO', state: 'portal.account.info', event: 'ACCOUNT_INFO' },
  { name: 'SUBSCRIPTIONS', state: 'portal.agentManager.list', event: 'SUBSCRIPTIONS' },
  { name: 'TEAM', state: 'portal.team', event: 'TEAM' },
  { name: 'SERVICES', state: 'portal.settings.services', event: 'SERVICES' },
] as const;

type PageName = (typeof PAGES)[number]['name'];

/** Members of a team neither pay nor choose their colleagues, and nothing is sold in iOS applications. */
function hiddenPages(user: User): PageName[] {
  // Asked before the platform, since a minion loses both pages on any device. A deputy loses only
  // the subscriptions, and those only in the native iOS application.
  if (user.isMinion()) return ['SUBSCRIPTIONS', 'TEAM'];
  return isNativeApp() && isIOS() ? ['SUBSCRIPTIONS'] : [];
}

/** What is kept on the service's portal, which opens signed in. */
export function PortalRows() {
  const hidden = useLive(() => hiddenPages(inject('userService').getUser()));
  return PAGES.filter(({ name }) => !hidden.includes(name)).map((page) => (
    <CardRow
      key={page.name}
      name={translate(`ACCOUNT_PAGE.PORTAL.${page.name}`)}
      hint={translate(`ACCOUNT_PAGE.PORTAL.${page.name}_HINT`)}
    >
      <Button
        type="navigation"
        variant="positive"
        height="small"
        aria-label={`${translate('ACCOUNT_PAGE.OPEN')}: ${translate(`ACCOUNT_PAGE.PORTAL.${page.name}`)}`}
        rightIcon={<SvgIcon iconName="open-outside" />}
        onClick={() => open(page)}
      >
        {translate('ACCOUNT_PAGE.OPEN')}
      </Button>
    </CardRow>
  ));
}

/**
 * Within this module the name hides the browser's own open function.
 */
function open({ name, state, event }: (typeof PAGES)[number]): void {
  // Leaves before tracking, so presses in the demo aren't counted. Otherwise TEAM tracks
  // "SIDEMENU_EXTERNAL_FIRST - TEAM" and opens portal.team.
  if (isDemo()) return void tellDemo(translate(`ACCOUNT_PAGE.DEMO.${name}`));
  track(`SIDEMENU_EXTERNAL_FIRST - ${event}`);
  inject('utilsService').openPortalSSO(state);
}
