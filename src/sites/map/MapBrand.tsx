import { tellsProviderOnMap } from '@/domain/people/userRights';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../sites.texts';
import './MapBrand.css';

/** The logo that a company has set for itself, and who stands behind the service. */
export function MapBrand() {
  const { logo, isPoweredBy } = useLive(() => {
    const user = inject('userService').getUser();
    return {
      logo: user.getCustomizations().gui?.logo_url,
      isPoweredBy: tellsProviderOnMap(user),
    };
  });
  return (
    <>
      {isPoweredBy && <p className="tvx-map-powered-by">{translate('SITES.POWERED_BY')}</p>}
      {logo && <img className="tvx-map-logo" src={logo} alt="" />}
    </>
  );
}
