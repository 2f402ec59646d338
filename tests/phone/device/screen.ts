export const window = { width: 390, height: 844 };
export const insets = { top: 24, right: 0, bottom: 0, left: 0 };
