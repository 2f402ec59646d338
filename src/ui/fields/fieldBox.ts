/** The look of a field that is pressed: its value is picked, not typed. */
export const fieldBox = 'min-h-field w-full flex-row items-center justify-between rounded-field border border-border px-4 py-2';
