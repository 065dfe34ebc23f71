/*
 * Lets people add shared alerts to the watched sites or devices, and take them off. Counts are
 * worked out live from `readWatched` and the user's alerts: those in use somewhere are listed
 * first, and the picker offers the rest. Nothing is collected for a later save, since a choice
 * calls `onAdd` or `onRemove` directly and the lists follow from the changed data.
 */
import type { Device } from '@/domain/devices/Device';
import type { Agent } from '@/domain/sites/Agent';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { BindingTile } from './BindingTile';
import { RemoveAll } from './RemoveAll';
import { SharedAlertPicker } from './SharedAlertPicker';
import { translate } from './sharedAlerts.texts';
import './SharedAlertChooser.css';

interface SharedAlertChooserProps extends OpenedProps {
  title: string;
  /**
   * A function instead of a list, so that it is read anew inside `useLive`.
   */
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
  // With three devices watched, an alert on two of them gets `partly` { count: 2, all: 3 } and can
  // be added or removed; one on all three can just be removed; one on none is left to the picker.
  // The first entry decides between site and device, and an empty list counts as a site.
  const { active, all, place } = useLive(() => {
    const watched = readWatched();
    const countOf = (id: number) =>
      watched.filter(({ event_profile_ids }) => event_profile_ids.includes(id)).length;
    const alerts = inject('userService').getUser().getEventProfiles() ?? [];
    return {
      active: alerts.map(({ id }) => ({ id, count: countOf(id) })).filter(({ count }) => count > 0),
      all: watched.length,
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
          <h3>{translate('SHARED_ALERTS.ADDED')}</h3>
          {onRemoveAll && active.length > 0 && <RemoveAll onRemoveAll={onRemoveAll} />}
        </header>
        {active.length === 0 && <p>{translate('SHARED_ALERTS.NONE_ACTIVE')}</p>}
        {active.map(({ id, count }) => (
          <BindingTile
            key={id}
            profileId={id}
            place={place}
            partly={count < all ? { count, all } : undefined}
            onAdd={count < all ? onAdd : undefined}
            onRemove={onRemove}
          />
        ))}
      </section>
      <SharedAlertPicker
        activeIds={active.map(({ id }) => id)}
        place={place}
        onPick={onAdd}
        onLeave={() => onCloseClick()}
      />
    </Modal>
  );
}
