import { goneAnyway } from '@/api/goneAnyway';
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { Popup } from '@/kit/layers/Popup';
import { rootScope } from '@/platform/rootScope';
import { translate } from './activity.texts';
import { activityLog } from './activityLog';
import { siteActivity } from './activityRequests';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** A note about a site was deleted. */
    ActivityListUpdatedEvent: [];
  }
}

interface DeleteNoteProps {
  siteId: number;
  /** When it was written, in milliseconds since 1970. */
  activityId: number;
  onClose: () => void;
}

export function DeleteNote({ siteId, activityId, onClose }: DeleteNoteProps) {
  async function remove() {
    await goneAnyway(activityLog.deleteActivityNote(siteId, activityId));
    rootScope.$broadcast('ActivityListUpdatedEvent');
  }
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
      subTitle={translate('ACTIVITIES.DELETE_NOTE.SUBTITLE')}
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
