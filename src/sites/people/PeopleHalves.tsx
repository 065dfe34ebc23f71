import { Segments } from '@/kit/Segments';
import { inject } from '@/platform/injector';
import { translate } from './people.labels.texts';

/** Members of a team can't share a site, but may let a maker in. */
const screens = {
  activity: ['app.agent.activityLog'],
  sharing: ['app.agent.collaboration_owner', 'app.agent.manufacturers'],
};
type Half = keyof typeof screens;

function open(half: Half): void {
  const screen = screens[half].find(inject('canOpen'));
  if (screen) inject('router').stateService.go(screen);
}

/** Leads from one half of the screen to the other, where there is room for one only. */
export function PeopleHalves({ shown }: { shown: Half }) {
  return (
    <div className={`tvx-site-people__halves tvx-site-people__halves--${shown}`}>
      <Segments<Half>
        aria-label={translate('SITE.PEOPLE')}
        choices={[
          { value: 'activity', label: translate('SITE.PEOPLE.ACTIVITY') },
          { value: 'sharing', label: translate('SITE.PEOPLE.SHARING') },
        ]}
        value={shown}
        onChange={open}
      />
    </div>
  );
}
