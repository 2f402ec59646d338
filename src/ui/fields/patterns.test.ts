import { isValidUrl, patterns, validateInput } from './patterns';

const right: Record<keyof typeof patterns, string[]> = {
  email: ['anna@example.org', 'jörg.müller+fest@mail.example.org', '"anna b"@example.org', 'a@[127.0.0.1]'],
  characters: ['abcdef'],
  required: [' '],
  phone: ['(030) 123-4567', '123.456.7890', '1234567890', '123\n456 7890'],
  password: ['ABCDEFG1!', 'Ää1!\\^`~Xy'],
  link: ['', 'https://example.org:8080/a/b?c=d#e', 'http://a_b.example.org'],
};
const wrong: Record<keyof typeof patterns, string[]> = {
  email: ['anna', 'anna@example', 'anna@example.o', 'an na@example.org', 'anna.@example.org', 'anna@example.org\n'],
  characters: ['abcde', 'abc\ndef'],
  required: ['', '\n'],
  phone: ['+49 30 1234567'],
  password: ['Abcd12!', 'abcdefg1!', 'Äbcdefg1!', 'Abcdefg!!', 'Abcdefg11', 'Abcdef 1!', 'Abcdefé1!'],
  link: ['example.org', 'https://localhost', 'ftp://example.org', 'https://example.org/a.', 'https://example.org,'],
};

test.each(Object.keys(patterns) as (keyof typeof patterns)[])('%s', (name) => {
  expect(right[name].filter((text) => !validateInput(text, patterns[name]))).toEqual([]);
  expect(wrong[name].filter((text) => validateInput(text, patterns[name]))).toEqual([]);
});

test('web addresses', () => {
  const addresses = ['example.org', 'www.example.org/a?b', 'ftp://example.org', 'example.org?x=1', 'example.org:8080', 'HTTPS://example.org', 'a b.org'];
  expect(addresses.filter(isValidUrl)).toEqual(['example.org', 'www.example.org/a?b', 'ftp://example.org']);
});

test('a long text is judged at once', () => {
  const start = performance.now();
  for (const text of ['a.'.repeat(20_000), `https://${'a.aa'.repeat(10_000)} `, `${'a'.repeat(40_000)}@`]) {
    Object.values(patterns).forEach((pattern) => pattern.test(text));
    isValidUrl(text);
  }
  expect(performance.now() - start).toBeLessThan(500);
});
