/*
 * Reads and replaces what is noted about the customer of a site. Clients see one flat object,
 * while the position is stored in the site's `location` and the rest in `installation_info`. Both
 * directions therefore rename and split: `customer_tag` outside is `customer_id` inside.
 */
import { COUNTRIES } from '../catalogues/countries';
import { isOneOf, isText, refuseNonsense } from '../core/changes';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Site } from '../sites/sites.records';
import { emptied } from './installation';

/**
 * `Number.isFinite` converts nothing, so a number written as text does not pass.
 */
const isDegree = (value: unknown) => value === null || Number.isFinite(value);

const FIELDS = {
  city: isText,
  contract_id: isText,
  country: isOneOf(null, ...COUNTRIES.map(({ iso_code }) => iso_code)),
  customer_tag: isText,
  email: isText,
  last_name: isText,
  latitude: isDegree,
  longitude: isDegree,
  mobile_phone: isText,
  name: isText,
  note: isText,
  phone: isText,
  post_code: isText,
  state: isText,
  street_address: isText,
};

type Installation = { [Field in keyof typeof FIELDS]: string | null } & Position;
interface Position {
  latitude: number | null;
  longitude: number | null;
}

/** The customer's details are written whole: a field that isn't named is empty afterwards. */
export const addRoutes: AddRoutes = ({ site }) => {
  site.get('/installation', (c) => c.json(installationOf(c.var.site)));
  site.put('/installation', async (c) => {
    const body = await c.req.json<Partial<Installation>>();
    refuseNonsense(body, FIELDS);
    const { latitude = null, longitude = null, customer_tag, ...told } = body;
    const { installation_info } = c.var.site;
    // Later sources win, so the order matters: everything becomes null first, then the named
    // fields are put back. A body with just a city leaves the city and nulls.
    Object.assign(installation_info, emptied(installation_info), told, {
      customer_id: customer_tag ?? null,
    });
    c.var.site.location = { latitude, longitude };
    return done(c);
  });
};

/**
 * The stored ISO code becomes an object with the full name. Without a known country the value is
 * undefined, and JSON leaves the member out.
 */
function installationOf({ installation_info, location }: Site) {
  const { customer_id, country, ...info } = installation_info;
  const known = COUNTRIES.find(({ iso_code }) => iso_code === country);
  return {
    ...info,
    ...location,
    customer_tag: customer_id,
    country: known && { iso_code: known.iso_code, full_name: known.full_name },
  };
}
