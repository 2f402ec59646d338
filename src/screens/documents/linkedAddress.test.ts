import { linkedAddress } from './linkedAddress';

const plan = 'https://files.example.org/Plan%20%231.pdf';

test.each([
  [encodeURIComponent(plan), plan],
  [encodeURIComponent(encodeURIComponent(plan)), plan],
  [plan, plan],
  ['javascript:alert(1)', undefined],
  [encodeURIComponent('file:///etc/passwd'), undefined],
  ['%E0%A4%A', undefined],
  ['', undefined],
])('a link that carries "%s" opens %s', (target, address) => {
  expect(linkedAddress(target)).toBe(address);
});
