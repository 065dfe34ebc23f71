/*
 * Draws a shared alert as a card with its title, a toggle, shortened lists of events and channels,
 * and buttons for what can be done with it. Title, lists and enabled state come from the caller,
 * who is told of actions through the callbacks. The card itself keeps only the state of a running
 * switch and, per list, whether it was opened.
 */
import { useId, useState } from 'react';
import { useWrite } from '@/api/useWrite';
import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { type ColorName, fillColor } from '@/kit/colors';
import { Label } from '@/kit/Label';
import { SvgIcon } from '@/kit/SvgIcon';
import { Toggle } from '@/kit/Toggle';
import { translate } from '@/platform/texts';
import './TeamAlertItem.css';

interface TeamAlertItemProps {
  title: string;
  /** The colour that its owner chose. */
  color?: ColorName;
  alertEvents: readonly string[];
  alertChannels: readonly string[];
  /** How many events and channels show at first. */
  alertDataCountLimit?: number;
  /** It watches the thing that the screen is about. */
  applied?: boolean;
  /**
   * Counts only while applied is false, as onClickRemove counts only while it is true. Without the
   * matching callback the card has no such button.
   */
  onClickApply?: () => void;
  onClickRemove?: () => void;
  onClickEdit?: () => void;
  /**
   * The toggle shows this value and keeps no copy, so the caller has to pass the new one after a
   * switch.
   */
  isEnabled?: boolean;
  /**
   * Has to return a promise that rejects on failure: useWrite follows it for the busy state and
   * the failure text.
   */
  onToggleChange?: (isEnabled: boolean) => Promise<unknown>;
}

/** A shared alert: what raises it, who is told, and what can be done with it. */
export function TeamAlertItem({
  title,
  color = 'light-blue',
  alertEvents,
  alertChannels,
  alertDataCountLimit = 3,
  applied = false,
  onClickApply,
  onClickRemove,
  onClickEdit,
  isEnabled = true,
  onToggleChange = async () => {},
}: TeamAlertItemProps) {
  // The heading's id names both the card and its toggle, so that each is announced with the
  // alert's title.
  const titleId = useId();
  const toggle = useWrite(onToggleChange, { failed: 'TEAM_ALERT.NOT_SWITCHED' });
  const onBind = applied ? onClickRemove : onClickApply;
  return (
    <Card Component="article" aria-labelledby={titleId} className="tvx-team-alert">
      <span className="tvx-team-alert__color" style={{ backgroundColor: fillColor(color) }} />
      <Box justifyContent="space-between" gap="sm">
        <Label
          id={titleId}
          Component="h3"
          ellipsis
          title={title}
          color={isEnabled ? undefined : 'dark-gray'}
        >
          {title}
        </Label>
        <Toggle
          aria-labelledby={titleId}
          checked={isEnabled}
          loading={toggle.isBusy}
          onChange={({ target }) => void toggle.run(target.checked)}
        />
      </Box>
      <ShortList items={alertEvents} limit={alertDataCountLimit} />
      <ShortList items={alertChannels} limit={alertDataCountLimit} />
      <Box gap="xs" justifyContent="flex-end" className="tvx-team-alert__actions">
        {onBind && (
          <Button type="option" variant={applied ? 'negative' : 'positive'} onClick={onBind}>
            {translate(applied ? 'TEAM_ALERT.REMOVE' : 'TEAM_ALERT.APPLY')}
          </Button>
        )}
        {onClickEdit && (
          <Button
            type="navigation"
            aria-label={translate('TEAM_ALERT.EDIT', { title })}
            onClick={onClickEdit}
          >
            <SvgIcon iconName="edit" />
          </Button>
        )}
      </Box>
    </Card>
  );
}

/**
 * Opens for good: there is no way back to the short form while the list is mounted. Events and
 * channels open separately, as each list has its own state.
 */
function ShortList({ items, limit }: { items: readonly string[]; limit: number }) {
  const [isOpen, setOpen] = useState(false);
  // With 5 items and a limit of 3, 2 are hidden, the first 3 are shown and the link counts 2. With
  // 2 items, Math.max turns -1 into 0, so all are shown without a link.
  const hidden = isOpen ? 0 : Math.max(items.length - limit, 0);
  return (
    <Label Component="p" size="light" color="medium-gray" wordBreak="breakWord">
      {items.slice(0, items.length - hidden).join(', ')}{' '}
      {hidden > 0 && (
        <Label isLink onClick={() => setOpen(true)}>
          {translate('TEAM_ALERT.MORE', { count: hidden })}
        </Label>
      )}
    </Label>
  );
}
