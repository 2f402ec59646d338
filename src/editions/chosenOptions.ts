const isSame = (text: string, other: string) => text.trim() === other.trim();

/** Texts of a profile are stored trimmed, but some options end in a blank. */
export const isChosen = (chosen: readonly string[], text: string) => chosen.some((other) => isSame(text, other));

export const toggleOption = (chosen: readonly string[], text: string): string[] =>
  isChosen(chosen, text) ? chosen.filter((other) => !isSame(text, other)) : [...chosen, text];
