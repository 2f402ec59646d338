/** Android and browsers read by themselves what changes in a live region. */
export const announce = (_text: string) => {};
