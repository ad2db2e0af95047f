/**
 * Reads and writes the tables of the database by their names. No call rejects; one without a name
 * does nothing and gives nothing. They take effect in the order in which they are made, and each
 * write is kept whole or not at all.
 */
export * from './pages';
export * from './reads';
export * from './writes';
