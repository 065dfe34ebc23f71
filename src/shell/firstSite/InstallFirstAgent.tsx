import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import { signOutSlowly } from '../signOutSlowly';
import { translate } from './firstSite.texts';

const openVideo = () =>
  inject('externalBrowser').openUrl(translate('INSTALL_FIRST_AGENT.VIDEO_URL'), false);

/** Help with the first collector, and the way out for who has nothing else to go to. */
export function InstallFirstAgent() {
  return (
    <div className="tvx-no-agent__ways">
      <Button onClick={openVideo}>{translate('INSTALL_FIRST_AGENT.VIDEO')}</Button>
      <Button type="navigation" onClick={signOutSlowly}>
        {translate('INSTALL_FIRST_AGENT.LOGOUT')}
      </Button>
    </div>
  );
}
