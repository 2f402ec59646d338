import { noAnswer } from './noAnswer';
import { sendOnce } from './sendOnce';

const refusal = { message: 'Nein.' };

test.each<[string, { failure: object; arrived?: string; answers: string; sent: number }]>([
  ['arrived without an answer is not sent again', { failure: noAnswer(), arrived: 'earlier', answers: 'earlier', sent: 1 }],
  ['got lost on its way is sent again', { failure: noAnswer(), answers: 'later', sent: 2 }],
  ['was refused is sent again, whatever is there already', { failure: refusal, arrived: 'earlier', answers: 'later', sent: 2 }],
])('what %s', async (name, { failure, arrived, answers, sent }) => {
  let count = 0;
  const send = () => sendOnce(name, () => ((count += 1) === 1 ? Promise.reject(failure) : Promise.resolve('later')), async () => arrived);
  await expect(send()).rejects.toBe(failure);
  await expect(send()).resolves.toBe(answers);
  expect(count).toBe(sent);
  await expect(send()).resolves.toBe('later'); // the same once more is another one
});
