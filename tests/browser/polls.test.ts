import type { Page } from '@playwright/test';
import type { Member } from '../../demo/data/members';
import type { Post } from '../../demo/data/posts';
import type { Account, DemoAssociation } from '../DemoAssociation';
import { expect, test } from './demo';
import { holdBack } from './holdBack';

/** Opens the feed with this post at its top. */
async function openPost(page: Page, demo: DemoAssociation, account: Account, id: string) {
  const posts = demo.data<Post>('posts');
  await posts.change('angepinnt', { pinnedUntil: undefined });
  await posts.change(id, { createdAt: new Date().toISOString() });
  await demo.signIn(page, account);
}

const votesOf = async (demo: DemoAssociation, account: Account, id: string) => {
  const { questions, survey } = await demo.data<Post>('posts').get(id);
  return [...questions.flatMap(({ options }) => options), ...survey]
    .filter(({ voters }) => voters.some(({ user }) => user === account))
    .map(({ title }) => title);
};

test('in a poll and a survey of one post, votes show at once and only the last choice stays', async ({ page, demo }) => {
  await openPost(page, demo, 'cem', 'beides');
  const { survey } = await demo.data<Post>('posts').get('beides');
  const first = await holdBack(page, 'POST', `/api/v2/post/beides/add-vote/${survey[0]?._id}`);
  const choice = (role: 'radio' | 'checkbox', name: RegExp) => page.getByRole(role, { name });
  await choice('radio', /Kopenhagen/).click();
  await expect(choice('radio', /Kopenhagen/)).toBeChecked();
  await choice('checkbox', /Mentoring/).click();
  await choice('checkbox', /Stellenbörse/).click();
  await first.isAsked;
  await choice('radio', /Wien/).click();
  await expect(choice('radio', /Kopenhagen/)).not.toBeChecked();
  first.letThrough();

  await expect.poll(() => votesOf(demo, 'cem', 'beides')).toEqual(['Mentoring', 'Stellenbörse', 'Wien']);
  await page.reload();
  await expect(choice('radio', /Wien/)).toBeChecked();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
});

test('a changed vote that is refused half way leaves none, and says why', async ({ page, demo }) => {
  await openPost(page, demo, 'bert', 'umfrage');
  const money = page.getByRole('radio', { name: /Geld/ });
  await money.click();
  await expect(page.getByText('25 Stimmen')).toBeVisible();
  await demo.rule({ path: '/api/v2/post/*/add-vote-new/*', status: 400, body: { Boolean: false, Status: 'Die Umfrage ist beendet.' } });
  await page.getByRole('radio', { name: /Pflege/ }).click();
  await expect(page.getByText('Die Umfrage ist beendet.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('24 Stimmen')).toBeVisible();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
});

test('a quiz keeps its results until it is answered, once', async ({ page, demo }) => {
  await openPost(page, demo, 'gabi', 'quiz');
  const wrong = page.getByRole('radio', { name: /etwa 20/ });
  await expect(wrong).toHaveText('etwa 20 Liter');
  await expect(page.getByRole('button', { name: '5 Stimmen' })).toBeDisabled();
  await wrong.click();
  await expect(wrong).toHaveText(/%/);
  await expect(page.getByRole('radio', { name: '❌ etwa 20 Liter' })).toBeChecked();
  await expect(page.getByRole('radio', { name: /✅ bis zu 400/ })).toBeDisabled();
  await page.getByRole('button', { name: '6 Stimmen' }).click();
  await expect(page.getByRole('dialog').getByText('Gabi Gast')).toBeVisible();
});

test('the list of voters goes on after a failure, to the last one', async ({ page, demo }) => {
  const members = (await demo.data<Member>('members').all()).slice(10, 40);
  const voters = members.map(({ _id }) => ({ user: _id, time: new Date().toISOString() }));
  await demo.data<Post>('posts').change('befragung', { survey: [{ _id: 'a', title: 'Dienstag', voters: [] }, { _id: 'b', title: 'Freitag', voters }] });
  await openPost(page, demo, 'bert', 'befragung');
  await demo.rule({ path: '/api/v2/post/*/list-vote/b', times: 1, status: 500 });
  await page.getByRole('button', { name: 'Ergebnisse anzeigen' }).click();
  await page.getByRole('button', { name: 'Aktualisieren' }).click();

  const { name, lastname } = members.at(-1) ?? {};
  const last = page.getByText(`${name} ${lastname}`);
  await page.getByText('Freitag: 30 Stimmen').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(last).toBeVisible({ timeout: 100 });
  }).toPass();
});

test('whoever has voted on another device reads so, and can change that vote', async ({ page, demo }) => {
  await openPost(page, demo, 'bert', 'umfrage');
  const choice = (name: RegExp) => page.getByRole('radio', { name });
  await expect(choice(/Geld/)).not.toBeChecked();
  const { questions } = await demo.data<Post>('posts').get('umfrage');
  questions[0]?.options.find(({ title }) => title === 'Geld')?.voters.push({ user: 'bert', time: new Date().toISOString() });
  await demo.data<Post>('posts').change('umfrage', { questions });
  await choice(/Pflege/).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(choice(/Geld/)).toBeChecked();
  await choice(/Pflege/).click();
  await expect.poll(() => votesOf(demo, 'bert', 'umfrage')).toEqual(['Pflege danach']);
});
