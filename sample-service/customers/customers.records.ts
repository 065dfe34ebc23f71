import { LazyMap } from '../core/LazyMap';
import { HARBOUR_CLINIC } from '../sites/harbourClinic';

/** Somebody who uses the customer application of a site. */
export interface Customer {
  id: number;
  name: string;
  /** 1 once they have confirmed their address. */
  confirmed: number;
}

declare module '../core/records' {
  interface Records {
    /** By site, then by id. */
    customers: LazyMap<number, Map<number, Customer>>;
  }
}

const reception: Customer = { id: 1, name: 'reception@harbour.test', confirmed: 1 };

export const records = {
  customers: () =>
    new LazyMap(
      (siteId: number) =>
        new Map<number, Customer>(siteId === HARBOUR_CLINIC ? [[reception.id, reception]] : []),
    ),
};
