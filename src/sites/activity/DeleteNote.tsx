/*
 * Asks for confirmation before a note is deleted from a site's log. The button runs the write,
 * which sends the deletion, broadcasts an event and names the site's activity as what to renew;
 * the popup closes after that.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { Popup } from '@/kit/layers/Popup';
import { rootScope } from '@/platform/rootScope';
import { translate } from './activity.texts';
import { activityLog } from './activityLog';
import { type LogEntry, siteActivity, timeOf } from './activityRequests';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** A note about a site was deleted. */
    ActivityListUpdatedEvent: [];
  }
}

interface DeleteNoteProps {
  siteId: number;
  note: LogEntry;
  onClose: () => void;
}

export function DeleteNote({ siteId, note, onClose }: DeleteNoteProps) {
  async function remove() {
    // A note is addressed by its site and its time, not by an id. If this await throws, the
    // broadcast below is skipped.
    await goneAnyway(activityLog.deleteActivityNote(siteId, timeOf(note)));
    rootScope.$broadcast('ActivityListUpdatedEvent');
  }
  // The popup closes only when `run()` resolves to something truthy, so after a failed deletion it
  // stays open for another try.
  const deletion = useWrite(remove, {
    failed: 'ACTIVITIES.DELETE_NOTE.NOT_DELETED',
    renews: [siteActivity],
  });
  return (
    <Popup.Confirm
      show
      data-testid="remove-note-popup"
      variant="negative"
      icon="delete"
      title={translate('ACTIVITIES.DELETE_NOTE.DELETE_NOTE_DESCRIPTION')}
      subTitle={
        <>
          <span className="tvx-two-lines">{`“${note.description}”`}</span>
          {translate('ACTIVITIES.DELETE_NOTE.SUBTITLE')}
        </>
      }
      onCloseClick={onClose}
      primaryButton={
        <Button
          data-testid="delete-note-button"
          loading={deletion.isBusy}
          onClick={async () => (await deletion.run()) && onClose()}
        >
          {translate('ACTIVITIES.DELETE_NOTE.OK_BUTTON')}
        </Button>
      }
    />
  );
}
