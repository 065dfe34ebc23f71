/*
 * Shows the log of the open site in a card, with a button that opens the window for a new note.
 * The id and the time zone of the site are read here once and handed to both, so that they agree
 * on the site and its clocks. The window is mounted only while it is open.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './activity.texts';
import { Logging } from './Logging';
import { NoteModal } from './NoteModal';

/** What people did on the open site, and what they wrote down for one another. */
export function SiteActivity() {
  const [isAdding, setAdding] = useState(false);
  // Without an open site the id is 0 and the zone is undefined, and both children are drawn with
  // these values.
  const { siteId, zone } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    return { siteId: site?.id ?? 0, zone: site?.timezone };
  });
  return (
    <TitledCard
      className="tvx-site-activity"
      title={translate('REPORT.LOGGING.TITLE')}
      actions={
        <Button
          data-testid="add-note"
          leftIcon={<SvgIcon iconName="plus" size={2} />}
          onClick={() => setAdding(true)}
        >
          {translate('REPORT.LOGGING.ADD_NOTE')}
        </Button>
      }
    >
      <Logging siteId={siteId} zone={zone} />
      {isAdding && <NoteModal siteId={siteId} zone={zone} onClose={() => setAdding(false)} />}
    </TitledCard>
  );
}
