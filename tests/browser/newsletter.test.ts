import type { Post } from '../../demo/data/posts';
import { storedFiles } from '../../demo/server/storedFiles';
import { expect, test } from './demo';

test('a newsletter shows its beginning, moves nothing when its link is known, and opens whole', async ({ page, demo }) => {
  const posts = demo.data<Post>('posts');
  const { content } = await posts.get('rundbrief');
  const link = 'https://example.org/foerderung?jahr=2026&art=hof#antrag';
  await posts.change('angepinnt', { pinnedUntil: undefined });
  const asMailProgramsWrite = content
    .replace('<body>', '<body><table width="600"><tr><td>')
    .replace('</style>', 'html, body { height: 100% !important; min-height: 100vh }</style>')
    .replace('Liebe Mitglieder', '<a href="#vorstand">Vorstand</a>')
    .replace('<h2>Aus dem', '<h2 id="vorstand">Aus dem')
    .replace('https://example.org/foerderung', link.replace('&', '&amp;'));
  await posts.change('rundbrief', { createdAt: new Date().toISOString(), content: asMailProgramsWrite });
  await demo.rule({ path: '/api/link-preview', delay: 500 });
  await demo.signIn(page, 'anna');

  const readOn = page.getByRole('button', { name: 'Mehr lesen' }).first();
  const place = async () => (await readOn.boundingBox())?.y;
  await expect(readOn).toBeVisible();
  const before = await place();
  await expect(page.getByRole('link', { name: /Förderung für Entsiegelung/ })).toBeVisible();
  await page.waitForTimeout(500);
  expect(await place()).toBe(before);
  expect((await demo.requests('/api/link-preview')).map(({ query }) => query)).toEqual([{ target: link }]);

  const letter = page.frameLocator('iframe').first();
  await expect(letter.getByRole('heading', { name: 'Rundbrief' })).toBeVisible();
  await expect(letter.locator('body'), 'nothing is drawn smaller').toHaveCSS('transform', 'none');
  await expect(letter.getByRole('heading', { name: 'Rundbrief' })).toHaveCSS('color', 'rgb(15, 76, 92)');
  await letter.getByRole('link', { name: 'Vorstand' }).click();
  await expect(letter.getByRole('heading', { name: 'Aus dem Vorstand' })).toBeInViewport();
  await expect(page.locator('[data-row]').first().getByRole('button', { name: 'Mehr lesen' }), 'its letter is open').toHaveCount(0);
  await letter.getByRole('link', { name: 'rundbrief@example.org' }).scrollIntoViewIfNeeded();
  await expect(letter.getByRole('link', { name: 'rundbrief@example.org' })).toBeInViewport();
});

test('a letter can be read, though it comes late and one of its pictures never', async ({ page, demo }) => {
  await page.addInitScript(() => {
    const begun = new WeakSet();
    const { get } = Object.getOwnPropertyDescriptor(HTMLIFrameElement.prototype, 'contentDocument') ?? {};
    Object.defineProperty(HTMLIFrameElement.prototype, 'contentDocument', {
      get() {
        if (begun.has(this)) return get?.call(this);
        begun.add(this);
        return null;
      },
    });
  });
  const content = `<p>Rundbrief 2009</p><img src="${storedFiles}/feeds/lost.jpg">`;
  await demo.data<Post>('posts').add({ _id: 'old', isEmailPost: true, content });
  await demo.rule({ path: '/files/feeds/lost.jpg', silent: true });
  await demo.signIn(page, 'anna');
  await page.goto('/posts-details/old');
  await expect.poll(async () => (await page.getByTitle('Plemora').last().boundingBox())?.height).toBeGreaterThan(10);
});
