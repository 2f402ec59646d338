/** Whoever was born on 29 February turns a year older on 1 March. */
export function getAge(birthday: Date, today: Date) {
  const isStillToCome = today.getMonth() < birthday.getMonth() || (today.getMonth() === birthday.getMonth() && today.getDate() < birthday.getDate());
  return String(Math.max(0, today.getFullYear() - birthday.getFullYear() - (isStillToCome ? 1 : 0)));
}
