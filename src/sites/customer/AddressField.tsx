/*
 * A button shows the address and opens a popup for finding a place. The last place reported there
 * becomes a complete address, takes over the former position where that still fits, and goes to
 * the caller through onChange. The time zone takes a separate path: it is looked up from the
 * position of the place and written at once, whether or not the caller ever saves the address.
 */
import { logFailure } from '@/api/failure';
import { write } from '@/api/write';
import { ChooserButton, type ChooserProps } from '@/components/choosers/ChooserButton';
import { PlacesAutocomplete } from '@/components/choosers/PlacesAutocomplete';
import type { Address } from '@/components/choosers/placeAddress';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import type { CustomerAddress } from './agentInstallationHandler';
import { translate } from './customer.texts';
import { addressText } from './customerDetails';
import { detailsService } from './detailsService';

interface AddressFieldProps extends ChooserProps {
  siteId: number;
  value: CustomerAddress;
  onChange: (address: CustomerAddress) => void;
}

/** Where the site stands. A new place also sets its time zone, at once. */
export function AddressField({ siteId, value, onChange, ...button }: AddressFieldProps) {
  async function pick() {
    // Each report from the search overwrites this one, so the last counts. It stays undefined when
    // the popup closes without any, and then neither address nor zone changes.
    let place: Address | undefined;
    await inject('tvxPopup').custom({
      cssClass: 'tvx-place-popup',
      title: translate('CUSTOMER_MANAGEMENT.PICK_ADDRESS'),
      closeIcon: true,
      contentTemplate: ({ closeCurrentPopup }) => (
        <PlacesAutocomplete
          value={value}
          onChange={(address) => {
            place = address;
          }}
          selectionCallback={closeCurrentPopup}
        />
      ),
    });
    if (!place) return;
    const address = placedLike(value, toCustomerAddress(place));
    // A place that reads like the present address is passed on only if it brings a position, since
    // that may be new though the text is not.
    if (addressText(address) !== addressText(value) || place.latitude) onChange(address);
    // Takes the place and not the merged address: a position carried over from the former address
    // starts no lookup.
    void setZoneOf(siteId, place);
  }

  return (
    <ChooserButton
      {...button}
      text={addressText(value) || translate('CUSTOMER_MANAGEMENT.ADD_ADDRESS')}
      onClick={() => void pick()}
    />
  );
}

const toCustomerAddress = (place: Address): CustomerAddress => ({
  street: place.street ?? '',
  city: place.city ?? '',
  zip: place.zip ?? '',
  state: place.state ?? '',
  country: place.country ?? { full_name: '', iso_code: '' },
  latitude: place.latitude ?? null,
  longitude: place.longitude ?? null,
});

/** An address that was typed has no position: within the same town the site stays where it is on the map. */
function placedLike(former: CustomerAddress, address: CustomerAddress): CustomerAddress {
  // From "Zurich" 8001 to "Zürich" 8001 in one country is the same town by its zip. Two empty zips
  // prove nothing, so they are left out.
  const isSameTown =
    address.country.iso_code === former.country.iso_code &&
    // Its name may have been corrected.
    (address.city === former.city || (address.zip !== '' && address.zip === former.zip));
  if (address.latitude || !isSameTown) return address;
  return { ...address, latitude: former.latitude, longitude: former.longitude };
}

/**
 * Nobody waits for this, so a failed lookup is caught and logged here instead of becoming an
 * unhandled rejection.
 */
async function setZoneOf(siteId: number, { latitude, longitude }: Address): Promise<void> {
  if (latitude === undefined || longitude === undefined) return;
  const seconds = Math.floor(now() / 1000);
  try {
    const zone = await detailsService.getTimezoneFromLocation(latitude, longitude, seconds);
    if (!zone) return;
    await write(() => detailsService.saveTimeZone(siteId, zone), {
      failed: 'CUSTOMER_MANAGEMENT.TIMEZONE.NOT_CHANGED',
    });
  } catch (error) {
    logFailure('Error - Something went wrong', error);
  }
}
