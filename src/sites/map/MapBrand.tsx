import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../sites.texts';
import './MapBrand.css';

/** The logo that a company has set for itself, and who stands behind the service. */
export function MapBrand() {
  const logo = useLive(() => inject('userService').getUser().getCustomizations().gui?.logo_url);
  const isPoweredBy = useSelector(({ overview }: RootState) => overview.items.poweredByOnMap);
  return (
    <>
      {isPoweredBy && <p className="tvx-map-powered-by">{translate('SITES.POWERED_BY')}</p>}
      {logo && <img className="tvx-map-logo" src={logo} alt="" />}
    </>
  );
}
