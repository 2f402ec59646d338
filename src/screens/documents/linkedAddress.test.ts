import { storage } from '@/platform/storage/storage';
import { isOwnAddress } from './isOwnAddress';
import { linkedAddress } from './linkedAddress';

const plan = 'https://files.example.org/Plan%20%231.pdf';

test.each([
  [encodeURIComponent(plan), plan],
  [encodeURIComponent(encodeURIComponent(plan)), plan],
  [plan, plan],
  ['https://files.example.org/Plan 1.pdf', 'https://files.example.org/Plan%201.pdf'],
  ['javascript:alert(1)', undefined],
  ['javascript:alert(1)//https://demo.test/', undefined],
  ['data:text/html,<script>alert(1)</script>', undefined],
  [encodeURIComponent('file:///etc/passwd'), undefined],
  ['//evil.example/login', undefined],
  ['%2F%2Fevil.example', undefined],
  ['https://', undefined],
  ['https://demo.test%00.evil.example/', undefined],
  ['%E0%A4%A', undefined],
  ['', undefined],
])('a link that carries "%s" opens %s', (target, address) => {
  expect(linkedAddress(target)).toBe(address);
});

test.each([
  ['http://demo.test/files/Plan.pdf', true],
  ['http%3A%2F%2Fdemo.test%2Ffiles%2FPlan.pdf', true],
  ['HTTP://DEMO.TEST:80/files/Plan.pdf', true],
  ['https://storage.example/our-files/Plan.pdf', true],
  ['https://storage.example/our-files-not/login', false],
  ['https://storage.example/our-files/../theirs/login', false],
  ['https://storage.example/our-files/%2e%2e/theirs/login', false],
  ['https://evil.example/login', false],
  ['https%253A%252F%252Fevil.example%252Flogin', false],
  ['http://demo.test@evil.example/', false],
  ['http://demo.test:80@evil.example/', false],
  ['http://demo.test%40evil.example/', undefined],
  ['http://evil.example\\@demo.test/', false],
  ['http://evil.example\\.demo.test/', false],
  ['http://\\evil.example/demo.test', false],
  ['http://evil.example#@demo.test/', false],
  ['http://evil.example?http://demo.test/', false],
  ['http://demo.test.evil.example/', false],
  ['http://evil-demo.test/', false],
  ['http://demo.test:8080/', false],
  ['http://d\u0435mo.test/', false], // a Cyrillic letter
  ['http://demo\t.test\n.evil.example/', false],
])('what lies at "%s" is the association\'s own: %s', (target, isOwn) => {
  storage.set('s3Prefix', 'https://storage.example/our-files');
  const address = linkedAddress(target);
  expect(address && isOwnAddress(address)).toBe(isOwn);
});

test('without private files, or with an address of theirs that is none, only the own hosts count', () => {
  for (const prefix of ['', 'undefined', 'https:']) {
    storage.set('s3Prefix', prefix);
    expect(isOwnAddress('https://evil.example/')).toBe(false);
    expect(isOwnAddress('http://demo.test/')).toBe(true);
  }
});
