/** The routes of the loading stack. */
export type LoadingParams = {
  Loading: undefined;
  Maintenance: undefined;
  Penalty: undefined;
  ServerError: undefined;
};
