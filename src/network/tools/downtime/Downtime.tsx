/*
 * Lists the periods in which a site was connected or away, each with its start and length, and
 * explains in a dialog what counts as offline. The periods come from connectionHistory, which is
 * asked again every minute; if it knows none, the present status of the site can supply a single
 * outage. Periods are expected newest first, because each row takes its end from the one above.
 * All help buttons open the one dialog that belongs to the head of the card.
 */
import { useRef } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { TvxTooltip } from '@/components/TvxTooltip';
import { spanText } from '@/devices/delay/spanText';
import type { Agent } from '@/domain/sites/Agent';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import { momentText, now, ONE_MINUTE } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { connectionHistory } from './connectionHistory';
import type { ConnectionPeriod } from './connectionPeriods';
import { translate } from './downtime.texts';
import './Downtime.css';

/** When the site was away and when it came back. */
export function Downtime({ siteId }: { siteId: number }) {
  const { timezone, outage } = useLive(() => {
    const site = inject('agentService').getAgent(siteId);
    // A site that is online, or not known, gives no outage to fall back on.
    return { timezone: site?.timezone, outage: site?.is_offline ? outageOf(site) : [] };
  });
  // The rows need nothing of the tooltip but a way to open its dialog. The ref is null until the
  // tooltip is mounted, hence the `?.` at the call.
  const help = useRef<{ openDialog(): void }>(null);
  const reply = useAnswer(connectionHistory(siteId), { every: ONE_MINUTE });
  return (
    <TitledCard
      title={translate('DOWNTIME.TITLE')}
      hint={translate('DOWNTIME.HINT')}
      actions={
        <TvxTooltip
          ref={help}
          app="tarvex"
          tooltipName="network-history"
          title={translate('DOWNTIME.EXPLAIN')}
          template={<WhatCounts />}
          additionalTemplate={<WhatToLookAt />}
        />
      }
    >
      <Loaded reply={reply}>
        {(known) => {
          // A history with entries comes first and the status is then ignored. Only if both are
          // empty does the card say that there was no outage.
          const periods = known.length > 0 ? known : outage;
          return periods.length === 0 ? (
            <p>{translate('DOWNTIME.NONE')}</p>
          ) : (
            <ul>
              {periods.map((period, index) => {
                // The entry above is the later one, and its start is the end of this period. With
                // UP at 10:00 above DOWN at 9:30, the outage lasted 1800 seconds. The first row
                // reads index -1, which is undefined: that period still lasts, so it says "since"
                // and is counted until now.
                const next = periods[index - 1];
                // If this comes back empty, the row is shown without a hint.
                const time = momentText(period.timestamp, timezone);
                return (
                  <CardRow
                    key={period.timestamp}
                    mark={
                      <SvgIcon
                        iconName={period.event === 'UP' ? 'online' : 'offline'}
                        color={period.event === 'UP' ? 'online' : 'offline'}
                        size="small"
                      />
                    }
                    name={translate(wordOf(period))}
                    hint={time && translate(next ? 'DOWNTIME.FROM' : 'DOWNTIME.SINCE', { time })}
                  >
                    <span>{spanText(secondsBetween(period.timestamp, next?.timestamp))}</span>
                    <span className="tvx-downtime__help">
                      {period.alarm && (
                        <Button
                          type="navigation"
                          aria-label={translate('DOWNTIME.EXPLAIN')}
                          onClick={() => help.current?.openDialog()}
                        >
                          <SvgIcon iconName="info" />
                        </Button>
                      )}
                    </span>
                  </CardRow>
                );
              })}
            </ul>
          );
        }}
      </Loaded>
    </TitledCard>
  );
}

/** It may have begun before all that is looked at. */
const outageOf = ({ status }: Agent): ConnectionPeriod[] => [
  { event: 'DOWN', timestamp: status?.last_change ?? '', alarm: true },
];

/** The length of an outage; one that still lasts is counted until now. */
const secondsBetween = (from: string, to: string | undefined) =>
  ((to ? Date.parse(to) : now()) - Date.parse(from)) / 1000;

/**
 * `alarm` matters only for a period offline, as UP has returned before it is looked at. The words
 * distinguish outages that raised an alarm from the others.
 */
function wordOf({ event, alarm }: ConnectionPeriod) {
  if (event === 'UP') return 'DOWNTIME.UP';
  return alarm ? 'DOWNTIME.ALARM' : 'DOWNTIME.DOWN';
}

/**
 * JSX drops the line breaks between the three texts of the paragraph, so any space between them
 * has to be part of the texts. The address of the picture is looked up by key too, so it can
 * change along with the words.
 */
const WhatCounts = () => (
  <div className="tvx-downtime-explained">
    <h2>{translate('TOOLTIP.NETWORK.HISTORY.INFO.TITLE')}</h2>
    <p>
      {translate('TOOLTIP.NETWORK.HISTORY.INFO.PARAGRAPH_1')}
      {translate('TOOLTIP.NETWORK.HISTORY.INFO.PARAGRAPH_2')}
      {translate('TOOLTIP.NETWORK.HISTORY.INFO.PARAGRAPH_3')}
    </p>
    <img src={translate('TOOLTIP.NETWORK.HISTORY.INFO.IMG_1')} alt="" />
    <p>{translate('TOOLTIP.NETWORK.HISTORY.INFO.PARAGRAPH_4')}</p>
  </div>
);

/**
 * The second part of the help, passed as the additional template. Its three texts also run
 * together without a space of their own.
 */
const WhatToLookAt = () => (
  <div className="tvx-downtime-explained">
    <h2>{translate('TOOLTIP.NETWORK.HISTORY.ADDITIONAL_INFO.TITLE')}</h2>
    <p>
      {translate('TOOLTIP.NETWORK.HISTORY.ADDITIONAL_INFO.PARAGRAPH_1')}
      {translate('TOOLTIP.NETWORK.HISTORY.ADDITIONAL_INFO.PARAGRAPH_2')}
      {translate('TOOLTIP.NETWORK.HISTORY.ADDITIONAL_INFO.PARAGRAPH_3')}
    </p>
  </div>
);
