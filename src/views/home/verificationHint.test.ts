import { VERIFICATION_HINTS } from './verificationHint';

test('every language names both buttons on the way to the verification', () => {
  for (const [, way] of Object.values(VERIFICATION_HINTS)) {
    expect(way).toMatch(/{profile}.*{verify}/);
  }
});
