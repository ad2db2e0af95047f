import { createContext } from 'react';

/** Whether the drawer lies over the page that asks. Users without verification have no drawer. */
export const IsDrawerOpen = createContext(false);
