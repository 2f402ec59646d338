/*
 * Holds everything the running server remembers. A reset replaces data with a new object but
 * empties or overwrites the others in place, so data has to be read from here each time and not
 * kept elsewhere.
 */
import { WebSocketServer } from 'ws';
import { createAssociation, type Association } from '../data/association';
import { seedChats } from '../data/chats';
import { RealtimeDatabase } from './realtime/RealtimeDatabase';
import { RequestLog } from './requestLog';
import { Rules } from './rules';

/** One running demo association, with all that a reset puts back. */
export class DemoState {
  data: Association;
  readonly requests = new RequestLog();
  readonly rules = new Rules();
  readonly realtime: RealtimeDatabase;
  /** Through which clients speak to the realtime database. */
  readonly sockets = new WebSocketServer({ noServer: true });

  constructor(private readonly isLarge: boolean) {
    // Comes before the realtime database, whose chats are seeded from these members.
    this.data = createAssociation(this.isLarge);
    this.realtime = new RealtimeDatabase(this.seedChats());
  }

  private seedChats() {
    return seedChats(this.data.members.all, this.isLarge);
  }

  reset(settings: Record<string, unknown> = {}) {
    this.data = createAssociation(this.isLarge);
    // The given settings are laid over the fresh defaults.
    Object.assign(this.data.settings, settings);
    this.requests.clear();
    this.rules.clear();
    this.realtime.write([{ keys: [], value: this.seedChats() }]);
  }

  cutConnections() {
    // Drops the connection at once, without a closing handshake.
    for (const client of this.sockets.clients) client.terminate();
  }
}
