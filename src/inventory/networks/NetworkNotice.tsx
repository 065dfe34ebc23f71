import '@/sites/site/networkRange/networkRange.texts';
import { OverlayTrigger } from '@/kit/layers/OverlayTrigger';
import { Tooltip } from '@/kit/layers/Tooltip';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './networks.texts';

/** Before a network that is too large to be watched whole. It stays, calmer, when nobody wants the warning. */
export function NetworkNotice({ isWarned }: { isWarned: boolean }) {
  const text = translate(
    isWarned
      ? 'AGENT.NETWORK_MONITORING_ISSUE.TITLE'
      : 'AGENT.NETWORK_MONITORING_ISSUE.MONITORED_ON_LIMITED_IP_ADDRESS_RANGE',
  );
  return (
    <OverlayTrigger overlay={<Tooltip>{text}</Tooltip>}>
      <SvgIcon
        iconName="warning"
        size={1}
        color={isWarned ? 'offline' : 'dark-gray'}
        aria-label={text}
      />
    </OverlayTrigger>
  );
}
