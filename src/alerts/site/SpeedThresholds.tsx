/*
 * Shows the download and upload limits of a site and lets each be edited in place. The text typed
 * is checked by findProblem, turned into a speed by toSpeed and saved for one direction;
 * speedThresholds is then renewed, so the card shows what is stored.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { TitledCard } from '@/kit/cards/TitledCard';
import { EditableField } from '@/kit/form/EditableField';
import { figure } from '@/platform/figures';
import { translate } from './siteAlerts.texts';
import { saveThreshold, speedThresholds } from './speedLimits';
import { toSpeed, UNIT } from './speeds';
import './SpeedThresholds.css';

/**
 * The first of each pair is both the key in the stored limits and the name saveThreshold gets; as
 * const keeps it a literal type.
 */
const directions = [
  ['download', 'ALERTS.DOWNLOAD'],
  ['upload', 'ALERTS.UPLOAD'],
] as const;

/** Below which speeds the internet connection counts as slow. */
export function SpeedThresholds({ siteId }: { siteId: number }) {
  // A limit of 0 is shown as an empty field with its placeholder, the same as one that is not set.
  return (
    <TitledCard
      title={translate('ALERTS.SLOW_BELOW')}
      hint={translate('ALERTS.SLOW_BELOW_HINT')}
      className="tvx-speed-thresholds"
    >
      <Loaded reply={useAnswer(speedThresholds(siteId))}>
        {(speeds) => (
          <dl>
            {directions.map(([name, label]) => (
              <div key={name}>
                <dt>{translate(label)}</dt>
                <dd>
                  <EditableField
                    label={translate(label)}
                    value={speeds[name] ? `${figure(speeds[name])} ${UNIT}` : ''}
                    placeholder={translate('ALERTS.SET_LIMIT')}
                    findProblem={findProblem}
                    onSave={(text) => saveThreshold(siteId, name, toSpeed(text))}
                    failed="ALERTS.LIMIT_NOT_SAVED"
                    renews={[speedThresholds]}
                  />
                </dd>
              </div>
            ))}
          </dl>
        )}
      </Loaded>
    </TitledCard>
  );
}

/**
 * Zero, negative and unreadable input all end here, since NaN > 0 is false too.
 */
const findProblem = (text: string): string | undefined =>
  toSpeed(text) > 0 ? undefined : translate('ALERTS.NO_SPEED');
