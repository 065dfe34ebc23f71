type DocumentationIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends DocumentationIcons {}
}

export const icons = {
  'api-gear': 'file-cog',
  'connectwise-manage': 'notebook-text',
  'it-glue': 'book-open-text',
  syncromsp: 'book-text',
} as const;
