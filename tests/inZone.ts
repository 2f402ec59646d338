import vm from 'node:vm';

/** Tests see a copy of the environment, the clock reads the process's own. */
const setZone = vm.runInThisContext(`(zone) => {
  const before = process.env.TZ;
  if (zone) process.env.TZ = zone;
  else delete process.env.TZ;
  return before;
}`) as (zone?: string) => string | undefined;

/** What comes out on a device in this time zone. */
export function inZone<Result>(zone: string, run: () => Result) {
  const before = setZone(zone);
  try {
    return run();
  } finally {
    setZone(before);
  }
}
