/*
 * Shows the events that an alert can watch as grouped tick boxes, with a count of those that are
 * ticked. Groups come from the known events, and ids found just in the form's value are gathered
 * in a group of their own. A tick sends back a copy of the whole value with one id changed.
 */
import { getGroupedEvents } from '@/domain/alerts/alertEvents';
import { FieldNote } from '@/kit/form/FieldNote';
import { TickField } from '@/kit/form/TickField';
import { useProblem } from '@/kit/form/useProblem';
import type { SharedAlertForm } from './sharedAlertForm';
import { translate } from './sharedAlerts.texts';

interface EventsPartProps {
  value: SharedAlertForm['events'];
  onChange: (value: SharedAlertForm['events']) => void;
}

/** What the alert watches, one column for each group. */
export function EventsPart({ value, onChange }: EventsPartProps) {
  const known = Object.values(getGroupedEvents()).map((group) => ({
    title: translate(group.name),
    events: group.events.map(({ id, name }) => ({ id, name: translate(name) })),
  }));
  const isKnown = (id: string) => known.some((group) => group.events.some((one) => one.id === id));
  // The service may learn to watch more than this application has words for.
  const others = Object.keys(value).filter((id) => !isKnown(id));
  // Empty groups are dropped, so the one for other events appears when the value has an id without
  // words. With `agent_flooded` in the value it shows one box, labelled with the id itself.
  const groups = [
    ...known,
    {
      title: translate('SHARED_ALERTS.OTHER_EVENTS'),
      events: others.map((id) => ({ id, name: id })),
    },
  ].filter((group) => group.events.length > 0);
  // Taken from the groups on screen, so both numbers of the count match the boxes that people see.
  const events = groups.flatMap((group) => group.events);
  // An id set to false counts as not watched: { a: false } is a problem, { a: false, b: true } is
  // not.
  const problem = Object.values(value).some(Boolean)
    ? undefined
    : translate('SHARED_ALERTS.NO_EVENT');
  const { shown, frame } = useProblem({ value, problem });
  return (
    <section {...frame} aria-labelledby="tvx-alert-events">
      <header>
        <h3 id="tvx-alert-events">{translate('SHARED_ALERTS.WATCHED')}</h3>
        <small>
          {translate('SHARED_ALERTS.WATCHED_COUNT', {
            count: events.filter(({ id }) => value[id]).length,
            all: events.length,
          })}
        </small>
        <FieldNote id="tvx-alert-events-note" problem={shown} />
      </header>
      <div className="tvx-shared-alert-editor__events">
        {groups.map((group) => (
          <fieldset key={group.title}>
            <legend>{group.title}</legend>
            {group.events.map(({ id, name }) => (
              <TickField
                key={id}
                label={name}
                value={value[id] ?? false}
                onChange={(isWatched) => onChange({ ...value, [id]: isWatched })}
              />
            ))}
          </fieldset>
        ))}
      </div>
    </section>
  );
}
