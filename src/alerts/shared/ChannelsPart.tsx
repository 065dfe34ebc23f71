/*
 * Shows which contact channels a shared alert tells, and lets people choose or leave out some. The
 * form holds ids; the channels themselves are looked up live among those of the user, and the
 * warning, the list and the note about tickets all follow from that lookup. Changes go back
 * through `onChange` as a new list of ids.
 */
import { Button } from '@/kit/Button';
import { useProblem } from '@/kit/form/useProblem';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { ChosenChannels } from '../channels/ChosenChannels';
import { closesTickets } from './channelsByKind';
import { chooseChannels } from './chooseChannels';
import { translate } from './sharedAlerts.texts';

interface ChannelsPartProps {
  value: readonly number[];
  onChange: (value: readonly number[]) => void;
}

/** Who is told: the contact channels that were chosen. */
export function ChannelsPart({ value, onChange }: ChannelsPartProps) {
  // An id that the user has no channel for drops out here. With the value [301, 399] and no
  // channel 399, one channel is shown; with [399] alone the part counts as missing, although the
  // value isn't empty.
  const channels = useLive(() =>
    (inject('userService').getUser().communicationChannels ?? []).filter(({ id }) =>
      value.includes(id),
    ),
  );
  const closes = closesTickets(channels);
  const isMissing = channels.length === 0;
  const { shown, frame } = useProblem({
    value,
    problem: isMissing ? translate('SHARED_ALERTS.NO_CHANNEL') : undefined,
  });
  // The dialog starts from the channels that were found, so its answer replaces the whole value.
  // Without an answer the value stays as it was.
  async function choose() {
    const chosen = await chooseChannels(channels.map(({ id }) => id));
    if (chosen) onChange(chosen);
  }

  return (
    <section {...frame} aria-labelledby="tvx-alert-channels">
      <h3 id="tvx-alert-channels">{translate('SHARED_ALERTS.TOLD')}</h3>
      <div
        className={classNames(
          'tvx-shared-alert-editor__channels',
          shown && 'tvx-shared-alert-editor__channels--missing',
        )}
      >
        {isMissing ? (
          <p aria-live="polite">
            {shown && <SvgIcon iconName="warning" size={2} />}
            <span>
              <b>{shown ?? translate('SHARED_ALERTS.NOBODY_YET')}</b>
              {translate('SHARED_ALERTS.REACHES_NOBODY')}
            </span>
          </p>
        ) : (
          <ChosenChannels
            channels={channels}
            onRemove={(id) => onChange(value.filter((other) => other !== id))}
          />
        )}
        <Button type="option" onClick={() => void choose()}>
          {translate('SHARED_ALERTS.CHOOSE_CHANNELS')}
        </Button>
      </div>
      {closes !== undefined && (
        <small>
          {translate(closes ? 'SHARED_ALERTS.TICKETS_CLOSE' : 'SHARED_ALERTS.TICKETS_STAY')}
        </small>
      )}
    </section>
  );
}
