import { pageQuery } from './pageQuery';

/**
 * Links from e-mails may carry their parameters ahead of the route, "/?agentid=42#/sites"; the router
 * reads, and later takes away, only what stands behind it.
 */
export function movePageQueryBehindRoute(): void {
  if (!location.search) return;
  for (const [name, value] of new URLSearchParams(location.search)) pageQuery.append(name, value);
  const [route = '', query] = location.hash.slice(1).split('?');
  const all = [location.search.slice(1), query].filter(Boolean).join('&');
  history.replaceState(history.state, '', `${location.pathname}#${route || '/'}?${all}`);
}
