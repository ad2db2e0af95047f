/**
 * The calls that read and write tables, by the tables' names. They never reject, and without a name
 * they do nothing. They run in the order in which they were called. A write that fails leaves the
 * table as it was.
 */
export * from './pages';
export * from './reads';
export * from './writes';
