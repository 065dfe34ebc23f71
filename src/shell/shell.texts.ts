type ShellTexts = typeof shellTexts;
declare module '@/platform/texts' {
  interface Texts extends ShellTexts {}
}

export const shellTexts = {
  'SCREEN.BROKEN': 'This screen could not be shown',
  'SCREEN.BROKEN_HINT':
    'Check your connection and load the page again. Your work on the service is safe.',
  'SCREEN.RELOAD': 'Load again',
  'SHELL.MENU': 'Menu',
  'SHELL.SIGN_OUT': 'Sign out',
  'AGENT_NOT_AVAILABLE_REDIRECT.TITLE': 'This site is not available',
  'AGENT_NOT_AVAILABLE_REDIRECT.SUBTITLE':
    'It was removed, was only offered to you, or your access to it has ended. Here are the sites that you can open.',
  'NAVIGATION_ERROR_POPUP.TITLE': 'The site could not be opened',
  'NAVIGATION_ERROR_POPUP.SUBTITLE': 'The service did not send its data. Try again in a moment.',
};
