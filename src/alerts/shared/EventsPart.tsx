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
  const groups = Object.values(getGroupedEvents());
  const events = groups.flatMap((group) => group.events);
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
          <fieldset key={group.name}>
            <legend>{translate(group.name)}</legend>
            {group.events.map(({ id, name }) => (
              <TickField
                key={id}
                label={translate(name)}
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
