import { environment } from '@/platform/environment';

interface EditionBranch<Value> {
  /** Values of `APP_NAME`. Each edition stands in one branch at most. */
  editions: readonly string[];
  use: Value;
}

export const forEdition = <Value>(usual: Value, branches: readonly EditionBranch<Value>[]): Value => {
  const own = branches.find(({ editions }) => editions.includes(environment.APP_NAME));
  return own ? own.use : usual;
};
