/** The screens that list all sites. Each user has one of them; what their addresses say means the same. */
export const siteLists = ['app.sitesExplorer', 'app.overview'];
