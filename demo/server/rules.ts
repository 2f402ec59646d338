import { refuse } from './answers';
import type { Incoming } from './incoming';

/** What a test asks of the next requests. */
export interface Rule {
  method?: string;
  /** The whole path; `*` stands for any text. */
  path: string;
  status?: number;
  body?: unknown;
  /** In milliseconds. */
  delay?: number;
  /** How many requests it holds for; all, unless given. */
  times?: number;
  /** Taken and never answered. */
  silent?: boolean;
}

const escaped = (text: string) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&');
const pattern = (path: string) => new RegExp(`^${escaped(path).replaceAll('*', '.*')}$`);

export class Rules {
  private rules: Rule[] = [];

  add(rule?: Partial<Rule>) {
    const path = rule?.path ?? refuse(400, 'A rule needs a path.');
    this.rules.push({ ...rule, path });
  }

  /** The first rule that fits, which is then used up by one. */
  take({ method, path }: Pick<Incoming, 'method' | 'path'>) {
    const rule = this.rules.find((each) => (!each.method || each.method.toUpperCase() === method) && pattern(each.path).test(path));
    if (rule?.times !== undefined && --rule.times <= 0) this.rules = this.rules.filter((each) => each !== rule);
    return rule;
  }

  clear() {
    this.rules = [];
  }
}
