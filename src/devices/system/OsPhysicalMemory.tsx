/*
 * Loads the variables under 'system/ram' and splits them by their path into the total and the
 * share in use. The total is printed as a size, the share as a progress bar in a cell that offers
 * its history. Each row appears only if its variable was found, so the card may hold just a title.
 */
import { useAnswer } from '@/api/useAnswer';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { aboutVariable } from '@/components/variables/aboutVariable';
import { WithCallToActionCell } from '@/components/variables/WithCallToActionCell';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Spinner } from '@/kit/Spinner';
import { ProgressBar } from '@/kit/status/ProgressBar';
import { humanFileSize } from '@/kit/values/humanFileSize';
import { ONE_MINUTE } from '@/platform/dates';
import { alertedVariables } from '@/requests/alerts/monitoringProfiles';
import { deviceVariables, type Variable } from '@/requests/variables/variableRequests';
import { useDeviceHost } from '../detail/DeviceHost';
import { translate } from './system.texts';

/**
 * Compares whole parts of the path: 'system/ram/total' is a total, 'system/ram/totals' would not
 * be.
 */
const isTotal = ({ path }: Variable) => path.split('/').includes('total');

/** How much memory there is, and how much of it is in use. */
export function OsPhysicalMemory({ siteId }: { siteId: number }) {
  const { deviceId } = useDeviceHost();
  const { answer, hasFailed, askAgain } = useAnswer(
    deviceVariables(siteId, deviceId, 'system/ram'),
    { every: 5 * ONE_MINUTE },
  );
  // The card does not wait for this one. Until it is there, hasMonitoringProfileBound is undefined
  // and the bar is drawn all the same.
  const { answer: alerted } = useAnswer(alertedVariables(siteId, deviceId));
  const total = answer?.find(isTotal);
  // Takes the first variable without a 'total' part, whatever its name, so it relies on the usage
  // being the only other one or coming first.
  const used = answer?.find((variable) => !isTotal(variable));
  const usedLabel = translate('DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.MEMORY_USED');
  return (
    <TitledCard
      title={translate('DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.MEMORY')}
      className="tvx-os-facts"
    >
      {!answer && !hasFailed && <Spinner />}
      <ErrorPlaceholder show={!answer && hasFailed} onTryAgainClickCallback={askAgain} />
      <dl>
        {total && (
          <div>
            <dt>{translate('DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.PHYSICAL_MEMORY')}</dt>
            <dd>{humanFileSize(total.value) || '-'}</dd>
          </div>
        )}
        {used && (
          <div>
            <dt>{usedLabel}</dt>
            <dd>
              <WithCallToActionCell
                columnLabel={usedLabel}
                columnUnit="%"
                renderHistoryButton
                agentId={siteId}
                deviceId={deviceId}
                {...aboutVariable(used)}
                variablePath="system/ram/usage"
                hasMonitoringProfileBound={alerted?.includes(used.id)}
              >
                <ProgressBar filledPercentage={used.value} />
              </WithCallToActionCell>
            </dd>
          </div>
        )}
      </dl>
    </TitledCard>
  );
}
