/** How far a load or a request has come. */
export enum RequestStatus {
  NONE = 0,
  LOADING = 1,
  SUCCESSFUL = 2,
  FAILURE = 3,
}
