import type { Agent } from '@/entities/Agent';
import type { Device } from '@/entities/Device';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { BindingTile } from './BindingTile';
import { SharedAlertPicker } from './SharedAlertPicker';
import './SharedAlertChooser.css';

interface SharedAlertChooserProps extends OpenedProps {
  title: string;
  readWatched: () => readonly (Agent | Device)[];
  /** Each choice takes effect at once. */
  onAdd: (profileId: number) => Promise<unknown>;
  onRemove: (profileId: number) => Promise<unknown>;
  onRemoveAll?: (() => Promise<unknown>) | undefined;
}

/** Which shared alerts watch a site, a device, or several at once. */
export function SharedAlertChooser({
  show,
  onCloseClick,
  title,
  readWatched,
  onAdd,
  onRemove,
  onRemoveAll,
}: SharedAlertChooserProps) {
  const { activeIds, hasActive, place } = useLive(() => {
    const watched = readWatched();
    const [first, ...others] = watched.map(({ event_profile_ids }) => event_profile_ids);
    return {
      activeIds: first?.filter((id) => others.every((ids) => ids.includes(id))) ?? [],
      hasActive: watched.some(({ event_profile_ids }) => event_profile_ids.length > 0),
      place: watched[0]?.className === 'Device' ? ('device' as const) : ('site' as const),
    };
  });
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      title={title}
      modalWrapperClassName="tvx-shared-alert-chooser"
    >
      <section>
        <header>
          <h3>{translate('SHARED_ALERTS.ACTIVE')}</h3>
          {onRemoveAll && hasActive && (
            <Button type="option" height="small" onClick={() => void onRemoveAll()}>
              {translate('SHARED_ALERTS.REMOVE_ALL')}
            </Button>
          )}
        </header>
        {activeIds.length === 0 && <p>{translate('SHARED_ALERTS.NONE_ACTIVE')}</p>}
        {activeIds.map((id) => (
          <BindingTile key={id} profileId={id} place={place} onRemove={onRemove} />
        ))}
      </section>
      <SharedAlertPicker
        activeIds={activeIds}
        place={place}
        onPick={onAdd}
        onLeave={() => onCloseClick()}
      />
    </Modal>
  );
}
