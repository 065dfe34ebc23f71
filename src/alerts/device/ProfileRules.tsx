import { question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { LoadingBox } from '@/kit/LoadingBox';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { DEVICE_EVENT, switchRule, toldByRules } from '../profiles/rules';
import { ToldSwitches } from '../switches/ToldSwitches';
import { translate } from './deviceAlerts.texts';

const withOwnCard: number[] = Object.values(DEVICE_EVENT);

/** What the service can tell about a device, by its own names. */
const alertEvents = question('alertEvents', async () => {
  const options = inject('alertOptionService');
  await options.getAlertOptions();
  return Object.entries(options.data.alert_options?.event ?? {})
    .map(([id, { name }]) => ({ id: Number(id), name }))
    .filter(({ id }) => !withOwnCard.includes(id));
});

/** Which events a profile tells, and how. */
export function ProfileRules({ profileId }: { profileId: number }) {
  const rules = useLive(() => inject('alertService').getAlertById(profileId)?.event_handlers ?? []);
  const { answer: events, hasFailed, askAgain } = useAnswer(alertEvents());
  if (!events) {
    return (
      <LoadingBox loading={!hasFailed}>
        <ErrorPlaceholder show={hasFailed} onTryAgainClickCallback={askAgain} />
      </LoadingBox>
    );
  }
  return (
    <ToldSwitches
      title={translate('ALERTS.EVENT')}
      rows={events.map(({ id, name }) => ({
        id: String(id),
        label: name,
        told: toldByRules(rules, id),
      }))}
      onSwitch={(id, medium, isOn) => switchRule(profileId, Number(id), medium, isOn)}
      failed="ALERT.UNABLE_UPDATE_ALERT_PROFILE_RULES"
    />
  );
}
