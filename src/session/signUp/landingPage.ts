interface LandingPage {
  stateName: string;
  stateParameters: object;
}

/** Where a new account begins: where its visit was going, else at the product that it signed up for. */
export function getLandingPageState(
  source: string | undefined,
  { stateToGo, stateToGoParams }: { stateToGo?: string; stateToGoParams?: object },
): LandingPage {
  if (stateToGo) return { stateName: stateToGo, stateParameters: stateToGoParams ?? {} };
  return { stateName: source === 'brontel' ? 'app.endpoint' : 'app.overview', stateParameters: {} };
}
