import { generateStrongPassword } from './generateStrongPassword';

jest.mock('expo-crypto', () => ({ getRandomValues: jest.requireActual('node:crypto').randomFillSync }));

test('a generated password is strong, and no character is likelier than another', () => {
  const counts = new Map<string, number>();
  for (let round = 0; round < 3000; round++) {
    const password = generateStrongPassword(34);
    expect(password).toMatch(/^[a-z][A-Z]\d[^a-zA-Z\d\s].{30}$/);
    for (const character of password.slice(4)) counts.set(character, (counts.get(character) ?? 0) + 1);
  }
  // 90,000 draws from 91 characters: 989 each. A plain remainder of a byte would give the first ones 1055 and the last ones 703.
  expect(counts.size).toBe(91);
  expect(Math.min(...counts.values())).toBeGreaterThan(820);
});
