/** Android and browsers read live regions by themselves. */
export const announce = (_text: string) => {};
