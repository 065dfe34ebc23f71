/**
 * A parameter of a screen's state for `useAddressParams`: it stands in the address only once a person has
 * chosen something, and changes without a new screen.
 */
export const inAddress = { value: '', squash: true, dynamic: true };
export const listInAddress = { ...inAddress, value: [], array: true };
