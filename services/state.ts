/** The data of all services, each part with its start value. */
export const initialState = {};

export type ServiceState = typeof initialState;
