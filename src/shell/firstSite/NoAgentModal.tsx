import { maySeeEndpoints } from '@/domain/people/userRights';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { cancelAgentCheckPolling } from '@/sites/newSiteCheck';
import { AgentSetupContent } from '@/sites/setup/AgentSetupContent';
import { translate } from './firstSite.texts';
import { InstallFirstAgent } from './InstallFirstAgent';
import './NoAgentModal.css';

/** Stands over every screen that needs a site, until the first one is there. */
export function NoAgentModal() {
  const hasOffer = maySeeEndpoints(inject('userService').getUser()) === true && !isNativeApp();
  return (
    <div className="tvx-no-agent" data-testid="NoAgentModalContainerBackdrop">
      <section className="tvx-no-agent__box" data-testid="NoAgentModalContainer">
        <AgentSetupContent />
        <InstallFirstAgent />
      </section>
      {hasOffer && (
        <div className="tvx-no-agent__offer" data-testid="discoverBrontelButtonContainer">
          {translate('NOT_INTERESTED_IN')}
          <Button
            type="navigation"
            variant="positive"
            height={59}
            data-testid="discoverBrontelButton"
            leftIcon={<SvgIcon iconName="brontel-logo" />}
            onClick={() => {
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
