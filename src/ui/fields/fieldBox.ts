export const fieldBox = 'min-h-field w-full flex-row items-center justify-between rounded-field border border-border px-4 py-2';
