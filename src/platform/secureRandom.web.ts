/** Every browser has its secure source. */
export {};
