/*
 * Renders the choosers and works them as a person would, by role, label and visible text. Popups
 * are drawn by `Layers`, so tests that open one render it beside or around the chooser. Services
 * are replaced at their edges: the country service by a spy, the places service by an object on
 * `window`. Settings, spies and open layers are shared between tests and are put back after each
 * one.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Field } from '@/kit/form/Field';
import { Layers } from '@/kit/layers/Layers';
import { openLayers } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { settings } from '@/platform/settings';
import type { Country } from '@/requests/catalogues/metadataHandlers';
import { serveSample } from '../../../tests/support/sampleSession';
import { CellOptions } from './CellOptions';
import { CountrySelect } from './CountrySelect';
import { PlacesAutocomplete } from './PlacesAutocomplete';
import { loadPlacesService, type PlacesService } from './placesService';
import { TimeZone } from './TimeZone';
import { UsStatesSelect } from './UsStatesSelect';

beforeEach(() => void serveSample());
afterEach(() => {
  openLayers.closeAll();
  cleanup();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  // The tests write to this shared object directly, so restoring the mocks does not reset it.
  settings.PLACES_URL = '';
});

const user = userEvent.setup();
const chosen = () => screen.getByLabelText('Chosen').textContent;
/**
 * Waits until filtering has left a single row, so that Enter can only mean that one.
 */
const isOnlyOption = () => waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(1));
const press = async (name: string | RegExp) =>
  user.click(await screen.findByRole('button', { name }));

/**
 * Keeps the value as a form would. It prints a country only once it is a record, so a bare code
 * leaves the output without text.
 */
function CountryOf({ start }: { start?: string }) {
  const [country, setCountry] = useState<Country | string | undefined>(start);
  return (
    <>
      <CountrySelect value={country} onChange={setCountry} />
      <output aria-label="Chosen">
        {typeof country === 'object' && `${country.iso_code} ${country.region}`}
      </output>
      <Layers />
    </>
  );
}

// "en-GB" gives the region GB, which is found as United Kingdom. A "No" is an answer and leads on
// to the full list, whereas closing the question would end the choice.
it("proposes the country of the browser's language, and shows all on a no", async () => {
  vi.spyOn(navigator, 'language', 'get').mockReturnValue('en-GB');
  render(<CountryOf />);
  // The list is still on its way.
  await press('Please Select Your Country');
  expect(await screen.findByText('Are you from United Kingdom ?')).toBeTruthy();
  await press('No');
  await user.type(await screen.findByRole('searchbox'), 'ita{Enter}');
  // The region comes from the record of the country, which shows that more than the code was
  // handed on.
  await waitFor(() => expect(chosen()).toBe('IT eu'));
  expect(screen.getByRole('button', { name: 'Italy' })).toBeTruthy();
});

// Nobody clicks here: both choosers replace a code with its record by calling `onChange`
// themselves.
it('starts from a code', async () => {
  render(<CountryOf start="US" />);
  expect(await screen.findByRole('button', { name: 'United States' })).toBeTruthy();
  expect(chosen()).toBe('US us');

  const onChange = vi.fn();
  render(<UsStatesSelect value="DC" onChange={onChange} />);
  expect(screen.getByRole('button', { name: 'District of Columbia' })).toBeTruthy();
  // Exactly one call, with the record in place of "DC".
  expect(onChange.mock.calls).toEqual([[{ code: 'DC', full_name: 'District of Columbia' }]]);
});

it('asks for the country once somebody agrees to terms', async () => {
  render(<CountryOf />);
  const button = await screen.findByRole('button');
  expect(button.className).not.toContain('error');
  // The broadcast sets state outside of any user event, so `act` is needed to have it rendered
  // before the next line.
  act(() => rootScope.$broadcast('AgreementClickedEvent'));
  expect(button.className).toContain('error');
});

// The button still renders, since unanswered countries count as an empty list. Only the click
// brings up the alert.
it('says so when the countries can not be had', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(inject('countryService'), 'getCountries').mockRejectedValue(new Error('offline'));
  render(<CountryOf />);
  await press('Please Select Your Country');
  expect(await screen.findByText('The countries could not be loaded')).toBeTruthy();
});

// Columns are the open regions, the region taken without a click, and the titles offered. One
// region is taken at once; several, or none, get "Rest of the World" added and wait for a choice.
// Undefined makes the request fail, which keeps the initial "eu" and takes it as the only one.
it.each([
  [['us'], 'us', ['North America']],
  [['eu', 'us'], undefined, ['Europe', 'North America', 'Rest of the World']],
  [[], undefined, ['Rest of the World']],
  [undefined, 'eu', ['Europe']],
])('of the open regions %j takes %s and offers %j', async (open, taken, offered) => {
  const onChange = vi.fn();
  render(
    <Field label="Region" value="" onChange={onChange}>
      {(control) => (
        <CellOptions {...control} getUserCells={async () => open ?? Promise.reject()} />
      )}
    </Field>,
  );
  // Waiting for the options first matters where nothing is taken: an empty list of calls would
  // also be found before the regions have arrived.
  await waitFor(() =>
    expect(screen.getAllByRole('radio').map((one) => one.closest('label')?.textContent)).toEqual(
      offered,
    ),
  );
  await waitFor(() => expect(onChange.mock.calls).toEqual(taken ? [[taken]] : []));
});

// No zone is listed before something is typed. "new york" has to find America/New_York although
// the id has an underscore.
it('finds a time zone by the words people use', async () => {
  const onChange = vi.fn();
  const selectionCallback = vi.fn();
  render(<TimeZone onChange={onChange} selectionCallback={selectionCallback} />);
  expect(screen.queryByRole('radio')).toBeNull();
  await user.type(screen.getByRole('searchbox'), 'utc');
  await screen.findByText('Nothing matches');
  await user.clear(screen.getByRole('searchbox'));
  await user.type(screen.getByRole('searchbox'), 'new york');
  await isOnlyOption();
  await user.keyboard('{Enter}');
  expect(onChange.mock.calls).toEqual([['America/New_York']]);
  expect(selectionCallback).toHaveBeenCalledOnce();
});

it('always offers to type the address, and says when a place that was found can not be read', async () => {
  Object.assign(settings, { PLACES_URL: 'https://places.example/api' });
  // The element never gets into the document, so nothing is fetched; it only reports that it has
  // loaded.
  vi.spyOn(document.head, 'append').mockImplementation((script) =>
    (script as HTMLElement).dispatchEvent(new Event('load')),
  );
  const onChange = vi.fn();
  // Any status but OK counts as a failure, and the suggestions stay in place to be pressed again.
  const getDetails = vi.fn<PlacesService['getDetails']>((_, tell) =>
    tell(null, 'OVER_QUERY_LIMIT'),
  );
  window.placesService = {
    predict: (_, tell) => tell([{ place_id: 'p1', terms: [{ value: 'Bristol' }] }], 'OK'),
    getDetails,
  };
  render(<PlacesAutocomplete onChange={onChange} />);
  await user.type(await screen.findByRole('searchbox'), 'bris');
  await screen.findByText('Bristol');
  screen.getByRole('button', { name: 'Enter the address by hand' });
  await press(/Bristol/);
  await screen.findByText(/^Something went wrong/);
  // From now on the details stay unanswered, which leaves time to switch to typing by hand.
  getDetails.mockImplementation(() => {});
  await press(/Bristol/);
  await press('Enter the address by hand');
  expect(screen.getByLabelText('City')).toBeTruthy();
  // The place that was found comes late.
  getDetails.mock.lastCall?.[1]({}, 'OK');
  // The switch has removed the search, so its late answer is dropped. Otherwise the empty place
  // would arrive here as an empty address.
  expect(onChange).not.toHaveBeenCalled();
});

it('says in the log that the script of the service is another one', async () => {
  Object.assign(settings, { PLACES_URL: 'https://places.example/other' });
  vi.spyOn(document.head, 'append').mockImplementation((script) =>
    (script as HTMLElement).dispatchEvent(new Event('load')),
  );
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  // The script loads, but its object lacks both methods. That is logged and settles as no service,
  // without a rejection.
  window.placesService = {} as never;
  await expect(loadPlacesService()).resolves.toBeUndefined();
  expect(log).toHaveBeenCalledWith(expect.anything(), expect.stringContaining('predict'));
});

it('takes an address by hand where no service finds it', async () => {
  const onChange = vi.fn();
  render(<Layers />);
  // It stands in a popup, and what it asks opens above that.
  act(() => {
    // Not awaited, because the popup stays open while the test goes on.
    void inject('tvxPopup').custom({ contentTemplate: <PlacesAutocomplete onChange={onChange} /> });
  });
  // The form appears only after loading has ended without a service, hence the wait for its field.
  await user.type(await screen.findByLabelText('City'), 'Bristol');
  await press('Use this address');
  // A city alone is not handed on; the address needs its country first.
  expect(onChange).not.toHaveBeenCalled();
  await press(/Your Country|Country/);
  // Declines the proposed country to get to the list of all.
  await press('No');
  await user.type(await screen.findByRole('searchbox'), 'ita{Enter}');
  await press('Use this address');
  await waitFor(() => expect(onChange).toHaveBeenCalledOnce());
  // Of the country only name and code are kept, not its region or VAT flag.
  expect(onChange.mock.calls[0]?.[0]).toEqual({
    city: 'Bristol',
    country: { full_name: 'Italy', iso_code: 'IT' },
  });
});
