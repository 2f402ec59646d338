import { environment } from '@/platform/environment';

export interface EditionBranch<Value> {
  /** Values of the build key `APP_NAME`; no edition stands in two branches. */
  editions: readonly string[];
  use: Value;
}

/** The value of the built edition: its own, or the usual one when no branch names it. */
export const forEdition = <Value>(usual: Value, branches: readonly EditionBranch<Value>[]): Value => {
  const own = branches.find(({ editions }) => editions.includes(environment.APP_NAME ?? ''));
  return own ? own.use : usual;
};
