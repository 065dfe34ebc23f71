/*
 * Draws the setup launcher with a way to sign out, a button for the video and, for some users, an
 * offer that leads to 'app.endpoint'. The component keeps no state of its own: the user, the
 * platform and the texts decide at each drawing what is shown.
 */
import { maySeeEndpoints } from '@/domain/people/userRights';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { cancelAgentCheckPolling } from '@/sites/newSiteCheck';
import { AgentSetupLauncherWrapper } from '@/sites/setup/AgentSetupLauncherWrapper';
import { translate } from './firstSite.texts';
import './NoAgentModal.css';

/** Stands over every screen that needs a site, until the first one is there. */
export function NoAgentModal() {
  // The address comes out of the texts; when it is empty, the button is left out.
  const video = translate('INSTALL_FIRST_AGENT.VIDEO_URL');
  // Only a plain true counts as permission, as in isForbidden; any other result hides the offer.
  // Native apps never show it.
  const hasOffer = maySeeEndpoints(inject('userService').getUser()) === true && !isNativeApp();
  return (
    <div className="tvx-no-agent" data-testid="NoAgentModalContainerBackdrop">
      <section className="tvx-no-agent__box" data-testid="NoAgentModalContainer">
        <AgentSetupLauncherWrapper show showLogout />
        {video && (
          <Button
            className="tvx-no-agent__video"
            onClick={() => inject('externalBrowser').openUrl(video, false)}
          >
            {translate('INSTALL_FIRST_AGENT.VIDEO')}
          </Button>
        )}
      </section>
      {hasOffer && (
        <div className="tvx-no-agent__offer tvx-night" data-testid="discoverBrontelButtonContainer">
          {translate('NOT_INTERESTED_IN')}
          <Button
            type="navigation"
            variant="positive"
            height={59}
            data-testid="discoverBrontelButton"
            leftIcon={<SvgIcon iconName="brontel-logo" />}
            onClick={() => {
              // The polling is stopped before the navigation starts, so that it does not run on
              // once the user has turned to the offer.
              cancelAgentCheckPolling();
              inject('router').stateService.go('app.endpoint');
            }}
          >
            {translate('DISCOVER_BRONTEL_FOR_BUSINESS')}
          </Button>
        </div>
      )}
    </div>
  );
}
