import { hideResponse } from './response';
import { sessionEnded } from './session/session';
import { store } from './store';
import { vote } from './votes';

beforeEach(() => void store.dispatch(hideResponse()));

interface Case {
  what: string;
  own?: string[];
  multi?: boolean;
  /** An option, and how long the member waits after tapping it. */
  taps: [option: string, pause: number][];
  refused?: string;
  /** What is chosen on the screen before the server has said anything. */
  shown: string[];
  sent: string[];
  /** What the screen is told last. */
  taken: string;
}

test.each<Case>([
  { what: 'the first vote', taps: [['A', 0]], shown: ['A'], sent: ['+A'], taken: '+A' },
  { what: 'the own choice tapped again', own: ['A'], taps: [['A', 0]], shown: [], sent: ['-A'], taken: '-A' },
  { what: 'a change of mind', own: ['A'], taps: [['B', 0]], shown: ['B'], sent: ['-A', '+B'], taken: '+B' },
  { what: 'two quick taps', taps: [['A', 200], ['B', 0]], shown: ['B'], sent: ['+B'], taken: '+B' },
  { what: 'back to where it was', own: ['A'], taps: [['B', 200], ['A', 0]], shown: ['A'], sent: [], taken: '' },
  { what: 'another tap before the answer', taps: [['A', 600], ['B', 0]], shown: ['B'], sent: ['+A', '-A', '+B'], taken: '+B' },
  { what: 'several answers, tapped quickly', multi: true, own: ['C'], taps: [['A', 100], ['B', 100], ['C', 0]], shown: ['A', 'B'], sent: ['-C', '+A', '+B'], taken: '+B' },
  { what: 'a vote that is refused', taps: [['A', 0]], refused: '+A', shown: ['A'], sent: ['+A'], taken: '' },
  { what: 'a change refused half way', own: ['A'], taps: [['B', 0]], refused: '+B', shown: ['B'], sent: ['-A', '+B'], taken: '-A' },
])('$what', async ({ what, own = [], multi = false, taps, refused, shown, sent, taken }) => {
  const requests: string[] = [];
  const answers: string[] = [];
  const answer = async (request: string) => {
    requests.push(request);
    await new Promise((resolve) => setTimeout(resolve, 1000));
    if (request === refused) throw { message: 'Die Umfrage ist beendet.' };
    return request;
  };
  const ballot = {
    id: what,
    own,
    multi,
    add: (option: string) => answer(`+${option}`),
    remove: (option: string) => answer(`-${option}`),
    take: (text: string) => answers.push(text),
  };

  for (const [option, pause] of taps) {
    void store.dispatch(vote(ballot, option));
    await jest.advanceTimersByTimeAsync(pause);
  }
  expect(store.getState().votes[what]).toEqual(shown);
  await jest.advanceTimersByTimeAsync(10_000);

  expect(requests).toEqual(sent);
  expect(answers.join()).toBe(taken);
  expect(store.getState().votes[what]).toBeUndefined();
  expect(store.getState().response.showResponse).toBe(Boolean(refused));
});

test('nothing is sent for a member who has signed out', async () => {
  const add = jest.fn();
  void store.dispatch(vote({ id: 'left', own: [], multi: false, add, remove: add }, 'A'));
  store.dispatch(sessionEnded());
  await jest.advanceTimersByTimeAsync(10_000);
  expect(add).not.toHaveBeenCalled();
});
