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
  readonly realtime = new RealtimeDatabase(seedChats());

  constructor(private readonly isLarge: boolean) {
    this.data = createAssociation(this.isLarge);
  }

  reset(settings: Record<string, unknown> = {}) {
    this.data = createAssociation(this.isLarge);
    Object.assign(this.data.settings, settings);
    this.requests.clear();
    this.rules.clear();
    this.realtime.write([{ keys: [], value: seedChats() }]);
  }
}
