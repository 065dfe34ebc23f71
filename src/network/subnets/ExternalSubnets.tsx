/*
 * Shows the routed networks of the open site as a settings page. The outer component finds the
 * site and frames the page; the inner one reads the subnets and shows them as a list, or a view of
 * their own when there are none. A banner warns above the limit, and the usage follows below the
 * card. Texts come from two files, so the page title uses translateLabel and the rest translate.
 */
import { Loaded } from '@/components/Loaded';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { SvgIcon } from '@/kit/SvgIcon';
import { SettingsPage } from '@/sites/site/settings/SettingsPage';
import { NoSubnetsView } from './NoSubnetsView';
import { SubnetRow } from './SubnetRow';
import { SubnetUsage } from './SubnetUsage';
import { translate as translateLabel } from './subnets.labels.texts';
import { translate } from './subnets.texts';
import { useRoutedNetworks } from './useRoutedNetworks';
import './ExternalSubnets.css';

/** Networks that the collector of the open site reaches only through a router. */
export function ExternalSubnets() {
  const agentId = useOpenSiteId();
  return (
    <SettingsPage
      title={translateLabel('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.NAME')}
      subtitle={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.MANAGE_SUBNETS')}
    >
      <RoutedNetworksConfig agentId={agentId} />
    </SettingsPage>
  );
}

/**
 * The button for adding belongs to the card and not to the loaded part, so it is there before the
 * list has been read and also when reading fails.
 */
function RoutedNetworksConfig({ agentId }: { agentId: number }) {
  const { subnets, externalSubnetLimit: limit, openAddSubnetPopup } = useRoutedNetworks(agentId);
  // Undefined until there is an answer, which is not the same as 0: the banner and the usage wait
  // for a number, while a site without subnets does get its usage shown. The banner needs more
  // than the limit, so with a limit of 5 it stays away at 5 and appears at 6.
  const count = subnets.answer?.length;
  return (
    <>
      <TitledCard
        title={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.LIST.TITLE')}
        count={count}
        hint={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.LIST.SUBTITLE')}
        className="tvx-subnets"
        actions={
          <Button
            type="option"
            leftIcon={<SvgIcon iconName="plus" size={1} />}
            aria-label={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.ADD_EXTERNAL_SUBNET')}
            onClick={openAddSubnetPopup}
          >
            {translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.ADD')}
          </Button>
        }
      >
        {count !== undefined && count > limit && (
          <MessageBanner
            variant="negative"
            titleText={translate(
              'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SUBNETS_CONSUMPTION_OVER_LIMIT',
            )}
            description={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.LIST.WARNING')}
          />
        )}
        <Loaded reply={subnets}>
          {(known) =>
            known.length === 0 ? (
              <NoSubnetsView />
            ) : (
              <ul>
                {known.map((subnet) => (
                  <SubnetRow key={subnet.id} agentId={agentId} subnet={subnet} />
                ))}
              </ul>
            )
          }
        </Loaded>
      </TitledCard>
      {count !== undefined && <SubnetUsage count={count} limit={limit} />}
    </>
  );
}
