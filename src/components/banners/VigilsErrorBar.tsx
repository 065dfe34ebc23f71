/*
 * Compares the number of sensors of the current site with its limit and draws a banner when the
 * limit is reached or passed. The site comes from the agent service through a live read, both
 * numbers from the Redux store by the id of that site. The result of the comparison picks the
 * colour and the texts, and goes along to the popup that the button opens.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { TvxButton } from '../classic/TvxButton';
import { translate } from './banners.texts';
import { openVigilsLimitPopup } from './openVigilsLimitPopup';

interface VigilsErrorBarProps {
  /** A site that has just as many sensors as it may is fine here. */
  displayOnlyIfExceedes?: boolean | undefined;
  /** Where the sensors are managed already. */
  hideManageButton?: boolean | undefined;
}

/** Tells that the open site has no sensors left, or more than it may have. */
export function VigilsErrorBar({
  displayOnlyIfExceedes = false,
  hideManageButton = false,
}: VigilsErrorBarProps) {
  // Without a current site the id is 0, so that the selectors below can still run: hooks may not
  // be skipped.
  const site = useLive(() => {
    const { id = 0, settings } = inject('agentService').getCurrentAgent() ?? {};
    return { id, hourly: settings?.vigils_hourly_frequency };
  });
  const { selectAgentSensorLimit, selectAgentMetricsTotalById } = agentsSelectors;
  const limit = useSelector((state: RootState) => selectAgentSensorLimit(state, site.id));
  const count = useSelector((state: RootState) => selectAgentMetricsTotalById(state, site.id));
  // A limit of 0 is a known limit and passes; 0 of 0 sensors counts as reached.
  if (limit === undefined || count === undefined) return null;
  const isExceeded = count > limit;
  // With a limit of 50, 49 sensors draw nothing, 50 a warning unless displayOnlyIfExceedes is set,
  // and 51 an error either way.
  if (!isExceeded && (count < limit || displayOnlyIfExceedes)) return null;

  // Turns readings per hour into whole minutes between them: 4 gives 15, 7 gives 8. A missing rate
  // or 0 counts as 1, which gives 60 and avoids dividing by zero.
  const usage = { count, limit, frequency: Math.floor(60 / (site.hourly || 1)) };
  return (
    <MessageBanner
      variant={isExceeded ? 'negative' : 'warning'}
      titleIconName="warning"
      titleText={translate(
        isExceeded
          ? 'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.LIMIT_EXCEEDED.ERROR'
          : 'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.LIMIT_REACHED',
      )}
      description={translate(
        isExceeded
          ? 'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.LIMIT_EXCEEDED.ERROR_SUBTITLE'
          : 'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.LIMIT_REACHED_SUBTITLE',
        usage,
      )}
    >
      <TvxButton
        mt="sm"
        label={translate('SENSOR_LIMIT.MORE')}
        onClick={() => openVigilsLimitPopup(site.id, { isExceeded, hideManageButton })}
      />
    </MessageBanner>
  );
}
