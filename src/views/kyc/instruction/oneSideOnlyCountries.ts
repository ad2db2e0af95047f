/** Users from these countries can only use a document with one side. */
export const ONE_SIDE_ONLY_COUNTRIES: readonly string[] = [
  ...['CN', 'IN', 'KR', 'VN', 'ID', 'NG', 'PK', 'TR', 'MY'],
  ...['IR', 'PH', 'TW', 'NP', 'BD', 'RO', 'TH', 'US'],
];
