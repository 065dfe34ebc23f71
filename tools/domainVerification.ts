import type { Plugin } from 'vite';

/** The tag by which a social network sees whose domain the page stands on: `name=token`, or nothing. */
export function domainVerification(tag: string): Plugin {
  const [name = '', content = ''] = tag.split(/=(.*)/s);
  return {
    name: 'domain-verification',
    transformIndexHtml: () =>
      name && content ? [{ tag: 'meta', attrs: { name, content }, injectTo: 'head' }] : [],
  };
}
