export const welcome = (origin: string): string => `
Velmora runs at   ${origin}
Sent messages     ${origin}/outbox
`;
