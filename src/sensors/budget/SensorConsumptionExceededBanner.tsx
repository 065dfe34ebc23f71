import { useAnswer } from '@/api/useAnswer';
import { StateLink } from '@/components/StateLink';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { inject } from '@/platform/injector';
import { translate } from './budget.texts';
import { sensorBudget } from './sensorBudget';

const MANAGEMENT = 'app.agent.tarvex_vigils_setting';

/** Tells that a site has no sensors left, and where people make room for others. */
export function SensorConsumptionExceededBanner({ agentId }: { agentId: number }) {
  const { answer: budget } = useAnswer(sensorBudget(agentId));
  // Who has none isn't told that all are in use, whatever the limit.
  if (!budget?.isFull || budget.used === 0) return null;
  const settings = translate('DEVICE.DETAILS.VIGILS.CONFIGURE_ADDITIONAL_SENSORS_4');
  return (
    <MessageBanner
      variant="negative"
      titleIconName="alert"
      titleText={translate('DEVICE.DETAILS.VIGILS.SENSORS_CONSUMPTION_EXCEEDED')}
    >
      <p>
        {translate('DEVICE.DETAILS.VIGILS.CONFIGURE_ADDITIONAL_SENSORS_1')}{' '}
        {translate('DEVICE.DETAILS.VIGILS.CONFIGURE_ADDITIONAL_SENSORS_2')}{' '}
        {translate('DEVICE.DETAILS.VIGILS.CONFIGURE_ADDITIONAL_SENSORS_3')}{' '}
        {inject('canOpen')(MANAGEMENT) ? (
          <StateLink to={MANAGEMENT} params={{ agentId }}>
            {settings}
          </StateLink>
        ) : (
          settings
        )}{' '}
        {translate('DEVICE.DETAILS.VIGILS.CONFIGURE_ADDITIONAL_SENSORS_5')}
      </p>
    </MessageBanner>
  );
}
