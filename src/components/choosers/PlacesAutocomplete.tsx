/*
 * Turns typed text into suggestions and a picked suggestion into an address, or shows a form for
 * typing the address. The outer component loads the service and decides between the two; the inner
 * search asks for predictions first and for the details of one place afterwards. Both ways end in
 * `choose`, which reports the address and then calls `selectionCallback`.
 */
import { useEffect, useState } from 'react';
import { Label } from '@/kit/Label';
import { SearchInput } from '@/kit/SearchInput';
import { useLifetime } from '@/platform/lifetime';
import { translate } from '../forms.texts';
import { AddressByHand } from './AddressByHand';
import {
  type Address,
  type AddressTexts,
  type Suggestion,
  toAddress,
  toSuggestion,
} from './placeAddress';
import { loadPlacesService, type PlacesService } from './placesService';
import './PlacesAutocomplete.css';

interface PlacesAutocompleteProps {
  /** What is known so far, to be corrected by hand. */
  value?: Partial<AddressTexts> | undefined;
  onChange: (address: Address) => void;
  /** A choice was made: closes the popup that the chooser stands in. */
  selectionCallback?: (() => void) | undefined;
}

/** Finds an address with the places service; it can always be typed by hand, too. */
export function PlacesAutocomplete({
  value,
  onChange,
  selectionCallback,
}: PlacesAutocompleteProps) {
  // Undefined while the service loads; until then only the button for typing by hand is shown.
  const [service, setService] = useState<PlacesService>();
  const [isByHand, setByHand] = useState(false);
  useEffect(() => {
    void loadPlacesService().then((loaded) => {
      // An undefined service stands for a missing URL as well as for a script that failed, so both
      // lead to the form.
      if (loaded) setService(loaded);
      else setByHand(true);
    });
  }, []);

  const choose = (address: Address) => {
    onChange(address);
    selectionCallback?.();
  };
  if (isByHand) return <AddressByHand value={value} onChange={choose} />;
  return (
    <div className="tvx-places">
      {service && <PlaceSearch service={service} onChange={choose} />}
      <button type="button" className="tvx-places__by-hand" onClick={() => setByHand(true)}>
        {translate('PLACES.BY_HAND')}
      </button>
    </div>
  );
}

function PlaceSearch({
  service,
  onChange,
}: {
  service: PlacesService;
  onChange: (address: Address) => void;
}) {
  const lifetime = useLifetime();
  const [inputPlace, setInputPlace] = useState('');
  const [suggestions, setSuggestions] = useState<Suggestion[]>();
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    // An emptied field asks nothing and drops the old suggestions; undefined, unlike an empty
    // list, shows no "nothing found".
    if (!inputPlace) {
      setFailed(false);
      return setSuggestions(undefined);
    }
    // Belongs to this run of the effect. If "br" is answered after "bris" was asked, the cleanup
    // has already set its flag to false and the late answer is ignored.
    let isLatest = true;
    service.predict({ input: inputPlace, types: ['geocode'] }, (predictions, status) => {
      if (!isLatest) return;
      // ZERO_RESULTS is an answer too: it leads to an empty list, not to the alert. With any other
      // status the earlier suggestions stay.
      const isAnswered = status === 'OK' || status === 'ZERO_RESULTS';
      setFailed(!isAnswered);
      if (!isAnswered) return;
      // A prediction without terms would give a button with no main text.
      setSuggestions((predictions ?? []).filter(({ terms }) => terms.length > 0).map(toSuggestion));
    });
    return () => {
      isLatest = false;
    };
  }, [service, inputPlace]);

  const selectPlace = ({ placeId }: Suggestion) =>
    service.getDetails({ placeId }, (place, status) => {
      // Whoever types the address meanwhile keeps what was typed.
      if (lifetime.aborted) return;
      if (status === 'OK' && place) onChange(toAddress(place));
      else setFailed(true);
    });

  return (
    <>
      <SearchInput autoFocus placeholder={translate('PLACES.SEARCH')} onChange={setInputPlace} />
      <ul>
        {suggestions?.map((suggestion) => (
          <li key={suggestion.placeId}>
            <button type="button" onClick={() => selectPlace(suggestion)}>
              {suggestion.main}
              <small>{suggestion.additional}</small>
            </button>
          </li>
        ))}
      </ul>
      {suggestions?.length === 0 && !hasFailed && (
        <Label Component="p" color="medium-gray" role="status">
          {translate('KIT.NOTHING_FOUND')}
        </Label>
      )}
      {hasFailed && (
        <Label Component="p" role="alert">
          {translate('SOMETHING_WENT_WRONG')}
        </Label>
      )}
    </>
  );
}
