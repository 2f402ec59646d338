import { isAction } from '@reduxjs/toolkit';

/**
 * An action creator with its type. The action's fields have names of their own, in place of a `payload`:
 * classicAction('GET_POST_REQUEST', (id: string) => ({ id })).
 */
export function classicAction<Type extends string, Given extends unknown[] = [], Fields extends object = object>(
  type: Type,
  fields?: (...given: Given) => Fields,
) {
  const create = (...given: Given) => ({ ...fields?.(...given), type }) as Fields & { type: Type };
  const match = (action: unknown): action is ReturnType<typeof create> => isAction(action) && action.type === type;
  return Object.assign(create, { type, match });
}

export const failureOf = <Type extends string>(type: Type) => classicAction(type, (error: unknown) => ({ error }));

export const typesOf = <Family extends Record<string, { type: string }>>(family: Family) =>
  Object.fromEntries(Object.values(family).map(({ type }) => [type, type])) as {
    readonly [Creator in Family[keyof Family] as Creator['type']]: Creator['type'];
  };
