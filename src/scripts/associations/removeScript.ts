/*
 * Takes a script off a device in two steps that the caller joins: confirmRemoval asks,
 * removeScript acts. removeScript asks nothing, so the answer must be awaited and checked before
 * it is called.
 */
import { store } from '@/domain/core/store';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { translate } from '../scripts.texts';
import type { DriverAssociation } from './driverAssociation';
import { driverAssociationsActions } from './driverAssociationsActions';

/** Whoever takes a script from a device loses what it has read there. */
export const confirmRemoval = (script: string, device = ''): Promise<unknown> =>
  tvxPopup.confirm({
    'data-testid': 'association-removal-popup',
    okTestId: 'delete-association',
    type: 'negative',
    iconClass: 'delete',
    title: translate('DEVICE.DETAILS.DRIVER.REMOVE_ASSOCIATION_POPUP.TITLE', { script, device }),
    subTitle: translate('DEVICE.DETAILS.DRIVER.REMOVE_ASSOCIATION_POPUP.SUBTITLE'),
    okText: translate('REMOVE'),
    okType: 'tvx-destructive',
  });

/**
 * The entry leaves the store after the request has settled; if the thunk rejects, the entry stays.
 */
export const removeScript = ({ id, customDriverId }: DriverAssociation): Promise<void> =>
  store.dispatch(
    driverAssociationsActions.removeAssociation({ driverId: customDriverId, associationId: id }),
  );
