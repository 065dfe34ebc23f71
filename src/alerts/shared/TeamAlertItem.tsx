import { type ReactNode, useId, useState } from 'react';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { classNames } from '@/kit/htmlEnhancer';
import { Label } from '@/kit/Label';
import { SvgIcon } from '@/kit/SvgIcon';
import { AlertLabel } from './AlertLabel';
import type { ChannelsOfKind } from './channelsByKind';
import type { AlertColor } from './readSharedAlert';
import { translate } from './sharedAlerts.texts';
import { AlertSwitch, BindButton } from './TeamAlertControls';
import './TeamAlertItem.css';

interface TeamAlertItemProps {
  title: string;
  /** The colour that its owner chose. */
  color?: AlertColor | undefined;
  alertEvents: readonly string[];
  alertChannels?: readonly ChannelsOfKind[] | undefined;
  /** How many events and kinds of channels show at first. */
  alertDataCountLimit?: number | undefined;
  /** What is wrong with it, and what editing it would mend; only who can edit it sees that. */
  problem?: { text: string; remedy: string } | undefined;
  isEnabled?: boolean | undefined;
  /** Called by the switch; without it there is none. */
  onToggleChange?: ((isEnabled: boolean) => Promise<unknown>) | undefined;
  /** Lets it watch the thing that the screen is about. */
  onClickApply?: (() => Promise<unknown>) | undefined;
  onClickRemove?: (() => Promise<unknown>) | undefined;
  onClickEdit?: (() => void) | undefined;
  /** Stands below the events. */
  children?: ReactNode;
}

/** A shared alert: what raises it, who is told, and what can be done with it. */
export function TeamAlertItem({
  title,
  color = 'light-blue',
  alertEvents,
  alertChannels = [],
  alertDataCountLimit = 3,
  problem,
  isEnabled = true,
  onToggleChange,
  onClickApply,
  onClickRemove,
  onClickEdit,
  children,
}: TeamAlertItemProps) {
  const titleId = useId();
  const channels = useShortList(alertChannels, alertDataCountLimit);
  return (
    <Card
      Component="article"
      aria-labelledby={titleId}
      className={classNames(
        'tvx-team-alert',
        problem && 'tvx-team-alert--problem',
        !isEnabled && 'tvx-alert-disabled',
      )}
    >
      <header>
        <AlertLabel color={color} />
        <h3 id={titleId} title={title}>
          {title}
        </h3>
        {onClickEdit && !problem && (
          <Button
            type="navigation"
            height="small"
            aria-label={translate('TEAM_ALERT.EDIT', { title })}
            onClick={onClickEdit}
          >
            <SvgIcon iconName="edit" />
          </Button>
        )}
        {onToggleChange && (
          <AlertSwitch titleId={titleId} isEnabled={isEnabled} onChange={onToggleChange} />
        )}
        {onClickRemove && (
          <BindButton title={title} text="TEAM_ALERT.REMOVE" bind={onClickRemove} />
        )}
        {onClickApply && (
          <BindButton
            title={title}
            text="TEAM_ALERT.APPLY"
            variant="positive"
            bind={onClickApply}
          />
        )}
      </header>
      <EventNames names={alertEvents} limit={alertDataCountLimit} />
      {children}
      {problem ? (
        <footer>
          <strong>
            <SvgIcon iconName="warning" size={2} />
            {problem.text}
          </strong>
          {onClickEdit && (
            <Button
              type="option"
              height="small"
              aria-label={`${problem.remedy}: ${title}`}
              onClick={onClickEdit}
            >
              {problem.remedy}
            </Button>
          )}
        </footer>
      ) : (
        <ul tabIndex={-1}>
          {channels.shown.map(({ icon, names, note }) => (
            <li key={icon + names}>
              <SvgIcon iconName={icon} size={1} />
              <span title={names}>{names}</span>
              <small>{note}</small>
            </li>
          ))}
          {channels.more && <li>{channels.more}</li>}
        </ul>
      )}
    </Card>
  );
}

function EventNames({ names, limit }: { names: readonly string[]; limit: number }) {
  const { shown, more } = useShortList(names, limit);
  return (
    <Label Component="p" tabIndex={-1} size="light" color="medium-gray" wordBreak="breakWord">
      {shown.join(', ')} {more}
    </Label>
  );
}

/** The first of many, and what shows the others. */
function useShortList<Item>(items: readonly Item[], limit: number) {
  const [isOpen, setOpen] = useState(false);
  const hidden = isOpen ? 0 : Math.max(items.length - limit, 0);
  const more = hidden > 0 && (
    <Label
      isLink
      onClick={({ currentTarget }) => {
        // The link goes: what it adds to is read from its beginning.
        currentTarget.closest<HTMLElement>('[tabindex="-1"]')?.focus();
        setOpen(true);
      }}
    >
      {translate('TEAM_ALERT.MORE', { count: hidden })}
    </Label>
  );
  return { shown: items.slice(0, items.length - hidden), more };
}
