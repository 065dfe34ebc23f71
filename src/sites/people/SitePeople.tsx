import { useCurrentStateAndParams } from '@uirouter/react';
import { CardSections } from '@/components/CardSections';
import { slot } from '@/platform/feature';
import { useLive } from '@/platform/live';
import { PeopleHalves } from './PeopleHalves';
import { shownPeopleSections } from './sitePeopleParts';
import './SitePeople.css';

/**
 * Who did what on the open site, and beside it who may come in. Where there is no room for both, the
 * address says which of them shows.
 */
export function SitePeople() {
  const { state } = useCurrentStateAndParams();
  const shown = useLive(() => shownPeopleSections().map(({ id }) => id));
  const sections = slot('sitePeopleSections').filter(({ id }) => shown.includes(id));
  const hasBoth = new Set(sections.map(({ isBeside = false }) => isBeside)).size > 1;
  return (
    <div className="tvx-site-people">
      {hasBoth && (
        <PeopleHalves shown={state.name === 'app.agent.activityLog' ? 'activity' : 'sharing'} />
      )}
      <CardSections sections={sections} />
    </div>
  );
}
