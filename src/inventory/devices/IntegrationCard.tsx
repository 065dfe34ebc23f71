/*
 * Describes one integration of a device and offers the way to use it or to unlock it. The texts
 * come from the integration's type, while the protocol in them comes from the device's own access
 * keys where there are any. The unlock button and the links all lead to the same tab of the
 * device's page.
 */
import { useRouter } from '@uirouter/react';
import { useAnswer } from '@/api/useAnswer';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import type { ListedDevice } from '../listedRows';
import { PanelLink } from '../panels/PanelAction';
import { deviceAccessKeys } from './deviceAccessKeys';
import { translate } from './deviceTable.texts';
import type { IntegrationPanelType } from './integrationPanelTypes';
import './IntegrationCard.css';

interface IntegrationCardProps extends IntegrationPanelType {
  device: Pick<ListedDevice, 'id' | 'agent_id'>;
  isLocked: boolean;
}

/** What the service can do with a device. While it is locked, only the credentials can be entered. */
export function IntegrationCard({
  device,
  isLocked,
  id,
  title,
  description,
  worksWith,
  tab,
  actions,
  purpose,
  getLabelButtonManage,
  getLabelButtonUnlock,
}: IntegrationCardProps) {
  const { stateService } = useRouter();
  // An integration without a purpose has no keys to ask for, so a falsy value is passed in place
  // of the question.
  const keys = useAnswer(purpose && deviceAccessKeys(device.id));
  const protocol = keys.answer?.find((key) => key.purpose === purpose)?.protocol;
  // The general name stands in while the keys are loading, when they cannot be read and when none
  // has this purpose.
  const service = protocol ?? worksWith;
  const place = {
    to: 'app.agent.detail',
    params: { agentId: device.agent_id, device_id: device.id, tab: tab ?? 'info' },
  };
  // The manage label comes after the actions, and the icon depends on whether a name is among the
  // actions. Two actions give three links: two with a plus and one with a lock. The names serve as
  // keys too, so they have to differ.
  const links = isLocked ? [] : [...actions, getLabelButtonManage(service)];
  return (
    <TitledCard
      title={title}
      hint={description}
      className={isLocked ? 'tvx-integration-card--locked' : undefined}
      actions={
        isLocked && (
          <Badge variant="warning" iconName="lock">
            {translate('INTEGRATION_PANEL.LOCKED')}
          </Badge>
        )
      }
    >
      <p>{translate('INTEGRATION_PANEL.WORKS_WITH', { worksWith: service })}</p>
      {isLocked && (
        <Button
          variant="positive"
          width="grow"
          loading={keys.isLoading}
          data-testid={`button-unlock-${id}`}
          onClick={() => void stateService.go(place.to, place.params)}
        >
          {getLabelButtonUnlock(service)}
        </Button>
      )}
      {links.length > 0 && (
        <ul>
          {links.map((name) => (
            <PanelLink
              key={name}
              name={name}
              iconName={actions.includes(name) ? 'plus' : 'lock'}
              {...place}
            />
          ))}
        </ul>
      )}
    </TitledCard>
  );
}
