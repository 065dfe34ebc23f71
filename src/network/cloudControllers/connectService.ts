import { componentFlows } from '@/components/componentFlows';
import type { usePopupManager } from '@/kit/layers/PopupProvider';
import type { ServiceName } from './cloudConnection';
import { ApiKeyStep } from './meraki/ApiKeyStep';
import { NetworksStep } from './meraki/NetworksStep';
import { OrganizationStep } from './meraki/OrganizationStep';
import { ControllerStep } from './unifi/ControllerStep';
import { SitesStep } from './unifi/SitesStep';

const STEPS = {
  'cisco-meraki': [ApiKeyStep, OrganizationStep, NetworksStep],
  unifi: [ControllerStep, SitesStep],
};

/** Connects a site step by step. Whoever goes back, or begins anew, goes on with the same connection. */
export const connectService = (
  manager: Pick<ReturnType<typeof usePopupManager>, 'open'>,
  serviceName: ServiceName,
  props: { agentId: number; address?: string | undefined },
) =>
  componentFlows(
    manager,
    STEPS[serviceName].map((Component) => ({ Component, props })),
  );
