let handedOver = new URLSearchParams();

/**
 * What the address of a hand-off holds. It opens a session, so it leaves the address and the history at
 * once; the entry does this before any other code runs, and the landing finds it here.
 */
export function readHandOver(): URLSearchParams {
  const [route = '', query] = location.hash.split(/\?(.*)/s);
  if (route === '#/sso' && query !== undefined) {
    history.replaceState(history.state, '', route);
    handedOver = new URLSearchParams(query);
  }
  return handedOver;
}

/** It is good for one sign-in. */
export function takeHandOver(): URLSearchParams {
  const taken = readHandOver();
  handedOver = new URLSearchParams();
  return taken;
}
