import { joinAddress, path } from './address';

test.each([
  ['a typed value', path`/users/${'a+b@example.org/x?y#z'}`, '/users/a%2Bb%40example.org%2Fx%3Fy%23z'],
  ['a value that would climb out of its folder', path`/posts/${'..'}/likes`, '/posts/..%20/likes'],
  ['two slashes', joinAddress('https://api.example.org/api/', '/posts'), 'https://api.example.org/api/posts'],
  ['no slash', joinAddress('https://api.example.org/api', 'v2/device'), 'https://api.example.org/api/v2/device'],
  ['absent, empty and false query values', joinAddress('/api', '/s', { a: undefined, b: null, c: '', d: false, e: 0 }), '/api/s?c=&d=false&e=0'],
  ['a typed query value', joinAddress('/api', '/s', { text: 'Müller & Söhne' }), '/api/s?text=M%C3%BCller%20%26%20S%C3%B6hne'],
])('%s', (_name, address, expected) => expect(address).toBe(expected));
