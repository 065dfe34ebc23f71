import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import type { OutletNetwork } from '@/requests/devices/deviceRecord';
import { translate } from '../panels.texts';

interface NetworkRowProps {
  name: string;
  network: OutletNetwork | undefined;
  disabled: boolean;
  /** Undefined where nobody may change it. */
  onEdit?: (() => void) | undefined;
}

/** The addresses of a port, and the way to change them. */
export const NetworkRow = ({ name, network = {}, disabled, onEdit }: NetworkRowProps) => (
  <CardRow
    name={name}
    hint={
      <>
        {[network.address, network.subnet_mask].filter(Boolean).join(' / ')}
        {network.gateway && (
          <>
            <br />
            {translate('PANELS.NETWORK.GATEWAY_AT', { gateway: network.gateway })}
          </>
        )}
      </>
    }
  >
    {onEdit && (
      <Button
        height="small"
        aria-label={translate('PANELS.NETWORK.EDIT_WHAT', { name })}
        disabled={disabled}
        onClick={onEdit}
      >
        {translate('PANELS.NETWORK.EDIT')}
      </Button>
    )}
  </CardRow>
);
