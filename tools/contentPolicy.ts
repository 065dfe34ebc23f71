import type { Plugin } from 'vite';

const developmentNonce = 'development';

/**
 * The page's content policy, the same in development and production. Only the scripts and styles
 * that the development server adds to the page carry its nonce.
 */
export function contentPolicy(scriptHosts: string): Plugin {
  let isServing = false;
  return {
    name: 'content-policy',
    config: (_config, { command, isPreview }) => {
      isServing = command === 'serve' && !isPreview;
      return isServing ? { html: { cspNonce: developmentNonce } } : {};
    },
    transformIndexHtml: () => {
      const nonce = isServing ? ` 'nonce-${developmentNonce}'` : '';
      const policy = [
        "default-src 'self'",
        `script-src 'self' ${scriptHosts}${nonce}`,
        `style-src 'self'${nonce}`,
        "img-src 'self' data: blob: https:",
        "font-src 'self' data:",
        // The user's cell is known only after sign-in. A phone looks for collectors on its own network,
        // which a policy can't name; they answer on this port.
        "connect-src 'self' https: wss: http://*:3000",
        "worker-src 'self' blob:",
        "frame-src 'self' https:",
        "object-src 'none'",
        "base-uri 'self'",
        "form-action 'self'",
      ];
      return [
        {
          tag: 'meta',
          attrs: { 'http-equiv': 'Content-Security-Policy', content: policy.join('; ') },
          injectTo: 'head-prepend',
        },
      ];
    },
  };
}
