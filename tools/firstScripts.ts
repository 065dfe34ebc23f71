import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite';

/**
 * What the first screens need comes in few files: cut up by who shares what, the list of sites alone
 * would ask for eighty. Each takes along all that it imports; the rest is cut by the bundler.
 */
export const firstScripts: Rolldown.CodeSplittingOptions = {
  groups: [
    { name: 'index', tags: ['$initial'], priority: 2 },
    { name: 'signIn', test: /[\\/](WelcomeScreen\.tsx|ssoService\.ts)$/, priority: 1 },
    // The demo sets its clock before anything of the list may run.
    { name: 'dates', test: /[\\/]platform[\\/](dates|files)\.ts$/, priority: 1 },
    {
      name: 'firstList',
      test: /[\\/](listServices\.ts|shellStateResolve\.tsx|AppFrame\.tsx|SitesExplorer\.tsx|siteResources\.ts)$/,
    },
    { name: 'signUp', test: /[\\/](SignUpScreen|MarketplaceScreen)\.tsx$/ },
    { name: 'firstSite', test: /[\\/](featureServices\.ts|SiteFrame\.tsx|SiteDashboard\.tsx)$/ },
    // Whatever several screens share: else each of them would ask for a hundred small files.
    { name: 'shared', minShareCount: 3 },
    // Cards that no other screen has. One that shares its parts would make that screen heavier.
    {
      name: 'deviceCards',
      test: /[\\/](ScriptRequests|DevicePower|OpenServices|TcpSummary|CredentialsCard|SnmpCard|DeviceHistory|PortalLink|ConnectedServices)\.tsx$/,
    },
    {
      name: 'siteSettings',
      test: /[\\/](SiteSettings|CustomerCard|SiteCard|SubnetsCard|ControllersCard|ClientApp|SiteSensors|PortStatus)\.tsx$/,
    },
  ],
};

/** Most first visits begin at the sign-in, which would else be asked for only once the first script runs. */
export function signInAhead(): Plugin {
  return {
    name: 'sign-in-ahead',
    transformIndexHtml: {
      order: 'post',
      handler(_html, { bundle = {} }) {
        const script = Object.values(bundle).find(({ name }) => name === 'signIn');
        if (script?.type !== 'chunk') return [];
        const styles = [...(script.viteMetadata?.importedCss ?? [])];
        return [
          ahead(script.fileName, { rel: 'modulepreload' }),
          ...styles.map((style) => ahead(style, { rel: 'preload', as: 'style' })),
        ];
      },
    },
  };
}

const ahead = (file: string, attrs: HtmlTagDescriptor['attrs']): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: { ...attrs, crossorigin: true, href: `./${file}` },
  injectTo: 'head',
});
