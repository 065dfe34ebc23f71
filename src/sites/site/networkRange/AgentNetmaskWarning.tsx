/*
 * Renders the explanation of a partly watched network, for the strip's popup as well as for the
 * box. It holds no state: the warning comes in ready made, and a tick goes straight back to the
 * parent. The two paragraphs with example ranges appear only if the warning asks for them and has
 * both ranges.
 */
import { TickField } from '@/kit/form/TickField';
import { classNames } from '@/kit/htmlEnhancer';
import type { AddressRange } from './addressRange';
import { translate } from './networkRange.texts';
import type { RangeWarning } from './watchedNetwork';
import './AgentNetmaskWarning.css';

interface AgentNetmaskWarningProps {
  warning: RangeWarning;
  warningType?: 'STATUS_BAR' | 'BOX';
  /**
   * Matters only for 'STATUS_BAR', the default; the box has no tick. The parent must hand the new
   * value back, or the tick does not move.
   */
  isDismissChecked?: boolean;
  onDismissChecked?: (isChecked: boolean) => void;
}

/** Which part of a large network is watched, and who can change that. */
export function AgentNetmaskWarning({
  warning,
  warningType = 'STATUS_BAR',
  isDismissChecked = false,
  onDismissChecked = () => {},
}: AgentNetmaskWarningProps) {
  // `greatestNetmask` is a prefix length. With 22, 32 - 22 = 10 bits are left for hosts, so the
  // text speaks of 2 ** 10 = 1,024 addresses.
  const { greatestNetmask, currentRange, potentialRange, showExamples } = warning;
  // The mail address is itself a text, and serves as both the link's target and its label.
  const mail = translate('SUPPORT_MAIL');
  return (
    <div
      data-testid="AgentNetmaskWarning"
      className={classNames(
        'tvx-netmask-warning',
        warningType === 'BOX' && 'tvx-netmask-warning--box',
      )}
    >
      <p>
        {translate('AGENT.NETWORK_MONITORING_ISSUE.DESCRIPTION_1', {
          greatestNetmask,
          addresses: (2 ** (32 - greatestNetmask)).toLocaleString('en'),
        })}
      </p>
      {showExamples && currentRange && potentialRange && (
        <>
          <p>
            {translate('AGENT.NETWORK_MONITORING_ISSUE.DESCRIPTION_4', {
              currentRange: rangeText(currentRange),
              interfaceName: warning.interface,
              netmask: potentialRange.netmask,
              potentialRange: rangeText(potentialRange.ips),
            })}
          </p>
          <p>
            {translate('AGENT.NETWORK_MONITORING_ISSUE.DESCRIPTION_5', {
              currentRange: rangeText(currentRange),
            })}
          </p>
        </>
      )}
      <p>
        {translate('AGENT.NETWORK_MONITORING_ISSUE.DESCRIPTION_2')}{' '}
        <a href={`mailto:${mail}`} target="_blank" rel="noopener">
          {mail}
        </a>{' '}
        {translate('AGENT.NETWORK_MONITORING_ISSUE.DESCRIPTION_3')}
      </p>
      {warningType === 'STATUS_BAR' && (
        <div data-testid="neverShowThisAgainBox">
          <TickField
            label={translate('NEVER_SHOW_THIS_AGAIN')}
            value={isDismissChecked}
            onChange={onDismissChecked}
          />
        </div>
      )}
    </div>
  );
}

const rangeText = ([first, last]: AddressRange): string =>
  translate('AGENT.NETWORK_MONITORING_ISSUE.RANGE', { first, last });
