import { Segments } from '@/kit/Segments';
import { inject } from '@/platform/injector';
import { translate } from './people.labels.texts';

const screens = {
  activity: 'app.agent.activityLog',
  sharing: 'app.agent.collaboration_owner',
} as const;
type Half = keyof typeof screens;

/** Leads from one half of the screen to the other, where there is room for one only. */
export function PeopleHalves({ open }: { open: Half }) {
  return (
    <div className={`tvx-site-people__halves tvx-site-people__halves--${open}`}>
      <Segments<Half>
        aria-label={translate('SITE.PEOPLE')}
        choices={[
          { value: 'activity', label: translate('SITE.PEOPLE.ACTIVITY') },
          { value: 'sharing', label: translate('SITE.PEOPLE.SHARING') },
        ]}
        value={open}
        onChange={(half) => inject('router').stateService.go(screens[half])}
      />
    </div>
  );
}
