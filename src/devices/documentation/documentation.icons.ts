/**
 * Adds two icon names, with their sources, to the kit's `Icons` type.
 */
type DocumentationIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends DocumentationIcons {}
}

export const icons = {
  'api-gear': 'file-cog',
  'it-glue': './itGlue.svg',
} as const;
