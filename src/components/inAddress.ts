/**
 * A parameter of a screen's state for `useAddressParams`: it stands in the address only once a person has
 * chosen something, and changes without a new screen.
 */
export const inAddress = { value: '', squash: true, dynamic: true };
export const listInAddress = { ...inAddress, value: [], array: true };

/** For `useViewInAddress`; the `url` of the state ends in `?search&filter&sort&page`. */
export const viewInAddress = {
  search: inAddress,
  filter: listInAddress,
  sort: listInAddress,
  page: inAddress,
};
