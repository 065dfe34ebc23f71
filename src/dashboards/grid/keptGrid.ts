/** Under which name the tables of a dashboard are kept while another one is shown. */
export const keptGrid = (dashboardId: number) => `dashboard ${dashboardId}`;
