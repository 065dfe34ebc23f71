import { Button } from '@/kit/Button';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import { SvgIcon } from '@/kit/SvgIcon';
import type { ServiceName } from './cloudConnection';
import { translate } from './cloudControllers.texts';
import { connectService } from './connectService';
import { externalServices } from './externalServices';

interface ConnectionButtonProps {
  serviceName: ServiceName;
  agentId: number;
  /** Where the controller is, if that is known. */
  address?: string | undefined;
}

/** Starts the steps that connect a site. It needs no answer, so it also works when none came. */
export function ConnectionButton({ serviceName, agentId, address }: ConnectionButtonProps) {
  const manager = usePopupManager();
  return (
    <Button
      type="option"
      leftIcon={<SvgIcon iconName="plus" size={1} />}
      data-testid="open-connect-external-service-popup"
      onClick={() => void connectService(manager, serviceName, { agentId, address })}
    >
      {translate(externalServices[serviceName].connect)}
    </Button>
  );
}
