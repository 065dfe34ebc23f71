/*
 * Turns a count and a limit into a bar and a sentence, with separate wording for below, at and
 * above the limit. The bar knows only two cases: still room, or full.
 */
import { TitledCard } from '@/kit/cards/TitledCard';
import { ProgressBar } from '@/kit/status/ProgressBar';
import { translate } from './subnets.texts';

interface SubnetUsageProps {
  count: number;
  limit: number;
}

/** How many of the subnets that a site may have are in use. */
export function SubnetUsage({ count, limit }: SubnetUsageProps) {
  // 3 of 8 is 37.5 percent, rounded to 38. From the limit on the bar stays at 100, which also
  // keeps a limit of 0 out of the division.
  return (
    <TitledCard
      title={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.USAGE')}
      hint={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SUBNETS_USED', { count, limit })}
    >
      <ProgressBar
        filledPercentage={count < limit ? Math.round((count / limit) * 100) : 100}
        showPercentage={false}
        fillColor={count < limit ? 'light-blue' : 'offline'}
      />
      <small>{translate(consumptionText(count, limit), { left: limit - count })}</small>
    </TitledCard>
  );
}

/**
 * With 9 of 8, `left` is -1, but only the text for below the limit uses it.
 */
function consumptionText(count: number, limit: number) {
  if (count < limit) return 'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SUBNETS_CONSUMPTION';
  return count === limit
    ? 'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SUBNETS_CONSUMPTION_REACHED'
    : 'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SUBNETS_CONSUMPTION_OVER_LIMIT';
}
