/**
 * Lists the countries and the agreement versions by region. A row with only a code and a name
 * falls back to region eu with VAT, as Austria does; others give both values, as Brazil does with
 * row and false.
 */
const country = (iso_code: string, full_name: string, region = 'eu', has_vat = true) => ({
  iso_code,
  full_name,
  region,
  has_vat,
});

/**
 * Sorted by full name. Each region named here needs a key in REGIONS.
 */
export const COUNTRIES = [
  country('AU', 'Australia', 'row', false),
  country('AT', 'Austria'),
  country('BE', 'Belgium'),
  country('BR', 'Brazil', 'row', false),
  country('CA', 'Canada', 'us', false),
  country('CZ', 'Czechia'),
  country('DK', 'Denmark'),
  country('FI', 'Finland'),
  country('FR', 'France'),
  country('DE', 'Germany'),
  country('GR', 'Greece'),
  country('IE', 'Ireland'),
  country('IT', 'Italy'),
  country('JP', 'Japan', 'row', false),
  country('NL', 'Netherlands'),
  country('NZ', 'New Zealand', 'row', false),
  country('NO', 'Norway'),
  country('PL', 'Poland'),
  country('PT', 'Portugal'),
  country('SG', 'Singapore', 'row', false),
  country('ES', 'Spain'),
  country('SE', 'Sweden'),
  country('CH', 'Switzerland'),
  country('GB', 'United Kingdom'),
  country('US', 'United States', 'us', false),
];

/** The agreements in force, by region. */
export const REGIONS = Object.fromEntries(
  ['eu', 'us', 'row'].map((region) => [region, { tc_version: '3-2025', pp_version: '3-2025' }]),
);
