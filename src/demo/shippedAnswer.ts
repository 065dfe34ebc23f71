const files = import.meta.glob<string>('/demo-fixtures/*.json', {
  eager: true,
  query: '?raw',
  import: 'default',
});

/** The answer to what nobody can change; everything else follows from what people did a moment ago. */
export function shippedAnswer({ method, url }: Request): Response | undefined {
  const { pathname, search } = new URL(url);
  const path = decodeURIComponent(pathname).slice(1).replaceAll('/', '_');
  const text = files[`/demo-fixtures/${method}_${path}${search.replace('?', '$')}.json`];
  if (text === undefined) return undefined;
  const here = text.replace(/(http|ws)s:\/\/demo\.test/g, (_, scheme) =>
    location.origin.replace('http', scheme),
  );
  return new Response(here, { headers: { 'Content-Type': 'application/json' } });
}
