import { useAnswer } from '@/api/useAnswer';
import { StateLink } from '@/components/StateLink';
import { store } from '@/domain/core/store';
import { inject } from '@/platform/injector';
import { siteManufacturers } from '@/sites/sharing/sharingQuestions';
import { useDevice } from '../detail/DeviceHost';
import { Fact } from '../detail/Fact';
import { translate } from './information.texts';

/** Leads to where the maker's own people are let in on the site, if it offers that. */
export function MakerSupport() {
  const siteId = useDevice(({ agent_id }) =>
    store.getState().dashboard.tiles.manufacturerSupport ? agent_id : null,
  );
  // Asked for the service's sake: it knows the makers of the open site by name.
  useAnswer(siteId ? siteManufacturers(siteId) : undefined);
  const maker = useDevice(({ agent_id, enriched_vendor }) => {
    const { data, getManufacturerSupportForVendor } = inject('manufacturersService');
    if (agent_id !== siteId || data.siteId !== siteId) return null;
    const found = getManufacturerSupportForVendor(enriched_vendor.name);
    return found?.user?.name ? found.name : null;
  });
  if (!maker) return null;
  return (
    <Fact name={translate('DEVICE.DETAILS.MAKER_SUPPORT')}>
      <StateLink to="app.agent.manufacturers" params={{ agentId: siteId }}>
        {translate('DEVICE.DETAILS.MAKER_SUPPORT_OFFERED', { maker })}
      </StateLink>
    </Fact>
  );
}
