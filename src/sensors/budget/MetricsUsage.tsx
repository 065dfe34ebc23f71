/*
 * Shows the sensor budget of a site as a bar, as figures and by kind. The props choose the frame
 * and the details: a titled card with a link to the settings, or a plain card where people are
 * there already. With a `deviceId` the kinds are those of the device, read from the store, while
 * the bar and the figures remain those of the whole site.
 */
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { StateLink } from '@/components/StateLink';
import type { RootState } from '@/domain/core/store';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import { maySeeScripts } from '@/domain/people/userRights';
import type { SiteSensorsUsage } from '@/domain/sites/agentState';
import { Card } from '@/kit/Card';
import { TitledCard } from '@/kit/cards/TitledCard';
import { ProgressBar } from '@/kit/status/ProgressBar';
import { figure } from '@/platform/figures';
import { inject } from '@/platform/injector';
import { ScriptsMetric } from '@/scripts/usage/ScriptsMetric';
import { translate } from './budget.texts';
import { sensorBudget } from './sensorBudget';
import './MetricsUsage.css';

const MANAGEMENT = 'app.agent.tarvex_vigils_setting';

interface MetricsUsageProps {
  agentId: number;
  /** Tells what this device has of them. */
  deviceId?: number;
  /** Where the sensors are managed already. */
  showOnlyMetricsConsumption?: boolean;
}

/** How many of the sensors that a site may have are in use. */
export function MetricsUsage({
  agentId,
  deviceId,
  showOnlyMetricsConsumption = false,
}: MetricsUsageProps) {
  const budget = useAnswer(sensorBudget(agentId));
  // Without a device there is nothing to select. A device whose usage isn't known gives
  // `undefined` as well, which `kindsText` turns into zeros.
  const ofDevice = useSelector((state: RootState) =>
    deviceId ? deviceSelectors.selectSensorsUsageById(state, deviceId) : undefined,
  );
  const user = inject('userService').getUser();
  // Undefined until the budget is answered, so the card starts with its ordinary title and look.
  const isFull = budget.answer?.isFull;
  const frame = {
    className: isFull ? 'tvx-metrics-usage tvx-metrics-usage--full' : 'tvx-metrics-usage',
    'data-testid': 'metrics-usage',
  };
  // The same content goes into either frame. The bar takes a rounded share: 45 of 60 sensors fill
  // 75%, and a limit of 0 counts as 100% instead of being divided by. The way to the scripts
  // appears only on the full card of a site, for people who may see scripts; without a count for
  // them it gets 0.
  const usage = (
    <Loaded reply={budget}>
      {({ used: consumption, limit, kinds }) => (
        <>
          <ProgressBar
            // A site that may have none has none left.
            filledPercentage={limit > 0 ? Math.round((consumption / limit) * 100) : 100}
            showPercentage={false}
            fillColor={isFull ? 'offline' : 'light-blue'}
          />
          <div className="tvx-metrics-usage__figures">
            <span>{translate('SITE_METRICS_MANAGER.METRICS_CONSUMPTION')}</span>
            <strong>
              {figure(consumption)}/{figure(limit)}
            </strong>
          </div>
          <small>
            {deviceId
              ? translate('SITE_METRICS_MANAGER.ON_DEVICE', { kinds: kindsText(ofDevice) })
              : kindsText(kinds)}
          </small>
          {!showOnlyMetricsConsumption && !deviceId && maySeeScripts(user) === true && (
            <ScriptsMetric agentId={agentId} consumption={kinds.customDrivers ?? 0} />
          )}
        </>
      )}
    </Loaded>
  );
  if (showOnlyMetricsConsumption) {
    return (
      <Card flexDirection="column" gap="sm" {...frame}>
        {usage}
      </Card>
    );
  }
  // The title changes along with the bar's colour once the budget is full. The link is left out
  // for people who can't open the settings.
  return (
    <TitledCard
      title={translate(isFull ? 'SITE_METRICS_MANAGER.FULL' : 'SITE_METRICS_MANAGER.TITLE')}
      actions={
        inject('canOpen')(MANAGEMENT) && (
          <StateLink to={MANAGEMENT} params={{ agentId }}>
            {translate('SITE_METRICS_MANAGER.MANAGE')}
          </StateLink>
        )
      }
      {...frame}
    >
      {usage}
    </TitledCard>
  );
}

/**
 * Kinds that are present replace the zeros: `{ tcp: 3 }` is told as 0 SNMP and 3 TCP. The
 * component above can use this constant because it is called only on rendering, after the module
 * has loaded.
 */
const kindsText = (kinds: Partial<SiteSensorsUsage> = {}) =>
  translate('SITE_METRICS_MANAGER.KINDS', { snmp: 0, tcp: 0, ...kinds });
